import { demandRecords, demandTexts, intFields, type Json, parseJsonToDouble, textFields } from "#/core";
import { LiveTicketBet, LiveTicketCombinationGroup } from "#/features/sports/tickets";
import { SlipState } from "../slip/slip-state";
import { usualStake } from "../slip/slip-values";

/** In system mode `oddsMax` holds the largest win before the cap. */
export interface LiveTicketState extends SlipState {
  /** One for each match, in the order added. */
  readonly bets: readonly LiveTicketBet[];
  /** Outcome ids. */
  readonly lockedBets: ReadonlySet<string>;
  /** The stake of the whole ticket. */
  readonly payIn: number;
  readonly ticketType: number;
  readonly ticketOddsOptions: number;
  readonly ticketComment: string;
  readonly ticketCombinationGroups: readonly LiveTicketCombinationGroup[];
}

const fromJson = (json: Json): LiveTicketState => ({
  ...SlipState.fromJson(json),
  bets: demandRecords(json, "bets", LiveTicketBet.fromJson),
  lockedBets: new Set(demandTexts(json, "lockedBets")),
  payIn: parseJsonToDouble(json, "payin"),
  ...textFields(json, "ticketComment"),
  ...intFields(json, "ticketType", "ticketOddsOptions"),
  ticketCombinationGroups: demandRecords(json, "ticketCombinationGroups", (group) =>
    intFields(group, "events", "parlays"),
  ),
});

const initial: LiveTicketState = {
  ...fromJson({ payin: usualStake, ticketType: 0, ticketOddsOptions: 0 }),
  ...SlipState.initial,
};

export const LiveTicketState = {
  initial,
  fromJson,

  toJson: ({ payIn, ...state }: LiveTicketState) => ({
    ...SlipState.toJson(state),
    // The stored form has these keys, which nothing reads.
    agencyTicketHash: "",
    onlineTicketHash: "",
    payin: payIn,
    bets: state.bets.map(LiveTicketBet.toMapState),
    lockedBets: [...state.lockedBets],
    ticketCombinationGroups: state.ticketCombinationGroups.map(LiveTicketCombinationGroup.toMap),
  }),

  picksOf: ({ bets }: LiveTicketState) => bets.map((bet) => bet.idMatchBetOutcome),
};
