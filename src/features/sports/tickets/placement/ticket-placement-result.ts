import { SportsbookLocale } from "#/texts";
import type { BetPlacementMode } from "../slip/modes";
import type { CheckLiveTicketResponse, LiveBetBuilderTicketResponseSelection } from "./check-live-ticket-response";
import type { CheckTicketHash, CheckTicketResponse } from "./check-ticket-response";
import type { CodeTemplateTicketAccepted, Selection } from "./verdicts";

export interface TicketPlacementBet {
  /** The bet's id on a prematch ticket; the match id on a live one. */
  readonly id: number;
  readonly banker: boolean;
  readonly odd: number;
  readonly marketName: string;
  readonly outcomeName: string;
  readonly eventName: string;
  /** The parts of a live custom bet. */
  readonly selections: readonly LiveBetBuilderTicketResponseSelection[];
  /** The parts of a prematch custom bet. */
  readonly preMatchSelections: readonly Selection[];
}

/** A system of `selectedSystem` out of `nonBanker`, with `banker` bankers. */
export interface SelectedSystemConfig {
  readonly selectedSystem: number;
  readonly nonBanker: number;
  readonly banker: number;
}

/** What the player sees of a ticket just placed. */
export interface TicketPlacementResult {
  readonly type: string;
  readonly placementMode: BetPlacementMode;
  readonly isPreMatch: boolean;
  readonly paymentAmount: number;
  readonly winningAmountMax: number;
  readonly winningAmountMin: number;
  readonly oddMax: number;
  readonly numberOfCombinations: number;
  /** By event or match, in the order of first appearance. */
  readonly bets: ReadonlyMap<number, readonly TicketPlacementBet[]>;
  readonly ticketHash: CheckTicketHash;
  readonly systems: readonly SelectedSystemConfig[];
  readonly taxValue: number;
  /** Shown instead of `winningAmountMax` for an agency ticket. */
  readonly agencyWinningAmountMax: number;
}

const initial: TicketPlacementResult = {
  type: "",
  placementMode: "online",
  isPreMatch: true,
  paymentAmount: 0,
  winningAmountMax: 0,
  winningAmountMin: 0,
  oddMax: 0,
  numberOfCombinations: 0,
  bets: new Map(),
  ticketHash: { type: "", hash: "" },
  systems: [],
  taxValue: 0,
  agencyWinningAmountMax: 0,
};

const isSystem = ({ type }: { type: string }) => type.toLowerCase() === "system";
/** The platform has a name of its own for a built bet. */
export const outcomeLabel = (name: string) =>
  name.toLowerCase().includes("custom bet") ? SportsbookLocale.current.betBuilder : name;

function fromPreMatch(ticket: CheckTicketResponse | CodeTemplateTicketAccepted): TicketPlacementResult {
  const { type, paymentAmount, winningAmountMax, winningAmountMin, oddMax, numberOfCombinations, ticketUnits } = ticket;
  const bets = new Map<number, TicketPlacementBet[]>();
  for (const bet of ticket.ticketBets) {
    const ofEvent = bets.get(bet.event.id) ?? [];
    if (ofEvent.some(({ id }) => id === bet.id)) continue;
    ofEvent.push({
      id: bet.id,
      banker: ticketUnits[0]?.ticketUnitBets.find(({ betId }) => betId === bet.id)?.banker ?? false,
      odd: bet.odd,
      marketName: bet.market.name,
      outcomeName: outcomeLabel(bet.marketOutcome.name),
      eventName: bet.event.name,
      selections: [],
      preMatchSelections: "selections" in bet ? bet.selections : [],
    });
    bets.set(bet.event.id, ofEvent);
  }
  const systems = (isSystem(ticket) ? ticketUnits : []).flatMap(({ selectedSystems, independentBets }) => {
    const { nonBanker, banker } = independentBets;
    return selectedSystems.slice(0, 1).map((selectedSystem) => ({ selectedSystem, nonBanker, banker }));
  });
  return {
    ...initial,
    type,
    paymentAmount,
    winningAmountMax,
    winningAmountMin,
    oddMax,
    numberOfCombinations,
    bets,
    systems,
  };
}

const fromPreMatchTicketAccepted = (ticket: CodeTemplateTicketAccepted): TicketPlacementResult => ({
  ...fromPreMatch(ticket),
  ticketHash: ticket.ticketHashes[0] ?? initial.ticketHash,
});

function liveBetsOf({ ticketBets }: CheckLiveTicketResponse) {
  return new Map(
    ticketBets.map((bet, at): [number, TicketPlacementBet[]] => {
      // A match id that is no number gets a key that no match can have.
      const id = /^\d+$/.test(bet.matchId) ? Number(bet.matchId) : -1 - at;
      const shown = {
        id,
        banker: bet.ticketBetBank === "1",
        odd: bet.oddValue,
        marketName: bet.bet.betDisplayName,
        outcomeName: outcomeLabel(bet.betOutcome.betOutcomeDisplayName),
        eventName: bet.matchDisplayName,
        selections: bet.selections,
        preMatchSelections: [],
      };
      return [id, [shown]];
    }),
  );
}

export const TicketPlacementResult = {
  isSystem,
  numberOfBets: ({ bets }: TicketPlacementResult) => [...bets.values()].flat().length,

  /** Leaves `ticketHash` empty: the serial is the answer's own `serial`. */
  fromPreMatchCheckTicket: (answer: CheckTicketResponse) => fromPreMatch(answer),
  fromPreMatchTicketAccepted,

  /** The wins and the tax are the slip's own, which it had priced for the stake less the tax. */
  fromAgencyTicket: (
    ticket: CodeTemplateTicketAccepted,
    winningAmountMin: number,
    taxValue: number,
    winningAmountMax: number,
  ): TicketPlacementResult => ({
    ...fromPreMatchTicketAccepted(ticket),
    placementMode: "agency",
    winningAmountMin,
    taxValue,
    agencyWinningAmountMax: winningAmountMax,
  }),

  fromLiveTicket(answer: CheckLiveTicketResponse): TicketPlacementResult {
    const groups = answer.ticketCombinationGroups.toSorted((a, b) => a.minGain - b.minGain);
    const isSystemTicket = answer.type === "2";
    return {
      ...initial,
      type: isSystemTicket ? "System" : "Simple",
      isPreMatch: false,
      paymentAmount: answer.payIn,
      winningAmountMax: answer.maxPossibleWin,
      winningAmountMin: groups[0]?.minGain ?? 0,
      oddMax: answer.totalOdd,
      numberOfCombinations: groups.length ? groups.reduce((sum, group) => sum + group.numberOfCombinations, 0) : 1,
      bets: liveBetsOf(answer),
      systems: (isSystemTicket ? groups : []).map(({ parlays, events }) => ({
        selectedSystem: parlays,
        nonBanker: events,
        banker: answer.ticketBets.length - events,
      })),
    };
  },
};
