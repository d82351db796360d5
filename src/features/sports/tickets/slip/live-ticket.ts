import { type Json, toLocalIsoString } from "#/core";
import { LiveCubit } from "#/features/sports/offer";
import { SportsbookLocale } from "#/texts";
import type { LiveMatchCustomBet } from "../bet-builder/custom-bets";
import { LiveBetBuilderRowData } from "../bet-builder/rows";
import { decimals, integers, type Read, recordOf, texts } from "../wire/record-of";

const stored = recordOf({
  ...texts("idMatchBetOutcome", "match", "matchDate"),
  ...decimals("mboOddValue"),
  ...texts("outcome", "pick"),
  ...decimals("stake"),
  ...integers("ticketBetBank", "ticketBetWay"),
  ...texts("matchId"),
});

/** One live selection. `outcome` is the market's label, `pick` the outcome's; `ticketBetBank` is 1 for a banker. */
export interface LiveTicketBet extends Read<typeof stored> {
  readonly isCustomBet: boolean;
  readonly selections: readonly LiveBetBuilderRowData[];
  /** Of a custom bet only. */
  readonly marketName: string;
}

const fromJson = (json: Json): LiveTicketBet => ({
  ...stored.fromJson(json),
  isCustomBet: false,
  selections: [],
  marketName: "",
});

const initial = fromJson({ ticketBetBank: 0, ticketBetWay: 0 });
const toMapState = (bet: LiveTicketBet) => stored.fromJson({ ...bet });

export const LiveTicketBet = {
  initial,
  /** Reads the stored form, which is never a custom bet. */
  fromJson,
  toMapState,

  fromCustomBet({ matchBet, selections, odd, eventCalculation }: LiveMatchCustomBet): LiveTicketBet {
    const [idMatch = ""] = matchBet.idMb.replaceAll("sr:match:", "").split("/");
    const match = LiveCubit.instance.liveFullState.peek().getMatchById(idMatch);
    return {
      ...initial,
      isCustomBet: true,
      selections,
      mboOddValue: odd,
      match: `${match.team1Name} - ${match.team2Name}`,
      idMatchBetOutcome: eventCalculation.matchBetOutcomeId,
      matchId: String(eventCalculation.eventId),
      outcome: eventCalculation.betOutcomeId,
      matchDate: toLocalIsoString(match.matchDateTime),
      marketName: SportsbookLocale.current.betBuilder,
    };
  },

  toMap(bet: LiveTicketBet) {
    const { matchId: _notSent, ...sent } = toMapState(bet);
    return {
      ...sent,
      type: bet.isCustomBet ? "CUSTOM_BET" : "",
      selections: bet.isCustomBet ? bet.selections.map(LiveBetBuilderRowData.toMap) : [],
    };
  },
};

/** One chosen system size: `parlays` out of the `events` selections that are not bankers. */
export interface LiveTicketCombinationGroup {
  readonly events: number;
  readonly parlays: number;
}

export const LiveTicketCombinationGroup = {
  toMap: ({ events, parlays }: LiveTicketCombinationGroup) => ({ events, parlays, amount: null }),
};

export interface LiveTicket {
  readonly payin: number;
  /** 2 for a system ticket, 1 for every other. */
  readonly ticketType: number;
  readonly bets: readonly LiveTicketBet[];
  readonly ticketCombinationGroups: readonly LiveTicketCombinationGroup[];
}

export const LiveTicket = {
  toMap: (ticket: LiveTicket, isAgencyTicket: boolean) => ({
    payin: ticket.payin,
    ticketCombinationGroups: ticket.ticketCombinationGroups.map(LiveTicketCombinationGroup.toMap),
    ...(!isAgencyTicket && { ticketComment: "", ticketOddsOptions: 1 }),
    ticketType: ticket.ticketType,
    bets: ticket.bets.map(LiveTicketBet.toMap),
  }),
};
