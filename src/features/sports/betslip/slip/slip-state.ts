// What both slips store alike. A reader throws at a damaged list: a slip must not come back with a bet left out.
import {
  demandObject,
  demandRecords,
  doubleFields,
  intFields,
  type Json,
  parseJsonToIntList,
  parseJsonToMap,
  parseJsonToString,
} from "#/core";
import type { OddValueChange } from "#/features/sports/offer";
import type { BetPlacementMode, TicketMode } from "#/features/sports/tickets";
import { MyTicketStates } from "./my-ticket-states";
import type { BetCombination, BetOddValueChange } from "./slip-values";

export interface SlipState {
  readonly actualBetMode: BetPlacementMode;
  readonly actualTicketMode: TicketMode;
  /** The chosen system sizes: k on the prematch slip, k - 1 on the live one. */
  readonly selectedCombinations: ReadonlySet<number>;
  readonly combinations: readonly BetCombination[];
  readonly isUserAuthenticated: boolean;
  readonly winningAmountMin: number;
  readonly winningAmountMax: number;
  readonly oddsMax: number;
  readonly numberOfCombinations: number;
  readonly numberOfFixBets: number;
  readonly myTicketState: MyTicketStates;
  /** A restored slip has not yet been compared with the offer. */
  readonly coldStart: boolean;
  /** By outcome id. */
  readonly betOddChanges: ReadonlyMap<string, BetOddValueChange>;
  /** By outcome id: the arrows of the latest update. */
  readonly oddChanges: ReadonlyMap<string, OddValueChange>;
}

export const readIdSet = (json: unknown, key: string): ReadonlySet<number> => new Set(parseJsonToIntList(json, key));

const readMap = <T>(json: Json, key: string, read: (value: unknown) => T) =>
  new Map(Object.entries(parseJsonToMap(json, key)).map(([id, value]) => [id, read(value)]));

const readChange = (name: unknown): OddValueChange =>
  name === "increase" || name === "decrease" || name === "locked" ? name : "none";

/** The odd changes of these outcomes alone: an entry leaves the slip with its bet. */
export const changesOf = (state: SlipState, outcomeIds: readonly string[]) => ({
  betOddChanges: new Map([...state.betOddChanges].filter(([id]) => outcomeIds.includes(id))),
  oddChanges: new Map([...state.oddChanges].filter(([id]) => outcomeIds.includes(id))),
});

const storedModes = ["single", "system"] as const;

const initial: SlipState = {
  actualBetMode: "online",
  actualTicketMode: "combo",
  selectedCombinations: new Set(),
  combinations: [],
  isUserAuthenticated: false,
  winningAmountMin: 0,
  winningAmountMax: 0,
  oddsMax: 0,
  numberOfCombinations: 0,
  numberOfFixBets: 0,
  myTicketState: "initial",
  coldStart: false,
  betOddChanges: new Map(),
  oddChanges: new Map(),
};

export const SlipState = {
  initial,

  /** A login does not outlive the app. */
  fromJson: (json: Json): SlipState => ({
    ...initial,
    actualBetMode: json.actualBetMode === "BetPlacementMode.online" ? "online" : "agency",
    actualTicketMode: storedModes.find((mode) => json.actualTicketMode === `TicketMode.${mode}`) ?? "combo",
    selectedCombinations: readIdSet(json, "selectedCombinations"),
    combinations: demandRecords(json, "combinations", (each) =>
      intFields(each, "numberOfBets", "numberOfWins", "possibleCombinations"),
    ),
    ...doubleFields(json, "winningAmountMin", "winningAmountMax", "oddsMax"),
    ...intFields(json, "numberOfCombinations", "numberOfFixBets"),
    myTicketState: MyTicketStates.fromText(parseJsonToString(json, "myTicketState")),
    coldStart: json.coldStart === true,
    betOddChanges: readMap(json, "betOddChanges", (value) => ({
      oddValueChange: readChange(demandObject(value).oddValueChange),
      ...doubleFields(demandObject(value), "previousValue", "newValue"),
    })),
    oddChanges: readMap(json, "oddChanges", readChange),
  }),

  /** Fields that a slip adds to these go through as they are. */
  toJson: <State extends SlipState>(state: State) => ({
    ...state,
    actualBetMode: `BetPlacementMode.${state.actualBetMode}`,
    actualTicketMode: `TicketMode.${state.actualTicketMode}`,
    selectedCombinations: [...state.selectedCombinations],
    // The stored form has these keys, which nothing reads. The second means the opposite of what it says.
    errorMessage: "",
    isTicketPlacementOngoing: true,
    betOddChanges: Object.fromEntries(state.betOddChanges),
    oddChanges: Object.fromEntries(state.oddChanges),
  }),
};
