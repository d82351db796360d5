// A live ticket, spelled alike on the live feed, in a check and in the history.
import { bankersOf, othersOf, priceOf } from "../../../domain/bookmaker/pricing";
import { resultOf, unitResult } from "../../../domain/bookmaker/settlement";
import type { Bet, Pick, Ticket, Unit } from "../../../domain/bookmaker/ticket";
import { type Fixture, type Language, liveIds, settle } from "../../../domain/offer";
import { competitorsOf, customBetName, isBanker, resolutionOf, scoresOf } from "./platform-ticket";

export const liveStatuses: Record<Ticket["state"], string> = {
  prepared: "PREPARED",
  pending: "PENDING",
  reOffered: "PENDING",
  rejected: "REJECTED",
  cancelled: "CLOSED",
  open: "OPEN",
  won: "WON",
  lost: "LOST",
  cashedOut: "PAYEDOUT",
};

/** The market and the outcome under which every custom bet on a match stands. */
export const customBetIds = ({ id }: Fixture) => ({
  betId: "custombet",
  betOutcomeId: "custombet/1",
  matchBetId: `sr:match:${id}/custombet`,
  matchBetOutcomeId: `sr:match:${id}/custombet/1`,
});

const labels = (idBet: string, idMatchBet: string, idMatchBetOutcome: string, market: string, outcome: string) => ({
  bet: { idBet, idMatchBet, betDisplayName: market, betShortName: market },
  betOutcome: { idMatchBetOutcome, betOutcomeDisplayName: outcome, betOutcomeShortName: outcome },
});

function pickOf(pick: Pick, language: Language) {
  const { idMatch, idBet, idMb, idMbo } = liveIds(pick);
  return {
    matchId: idMatch,
    oddValue: pick.odd,
    statusInfo: { value: resolutionOf(settle(pick)) },
    ...labels(idBet, idMb, idMbo, pick.market.type.name[language], pick.outcome.name[language]),
  };
}

function betOf(ticket: Ticket, bet: Bet, language: Language) {
  const { fixture } = bet;
  const picks = bet.picks.map((pick) => pickOf(pick, language));
  const { betId, matchBetId, matchBetOutcomeId } = customBetIds(fixture);
  return {
    ...picks[0],
    ...(bet.isCustom && {
      type: "CUSTOM_BET",
      selections: picks,
      ...labels(betId, matchBetId, matchBetOutcomeId, customBetName, customBetName),
    }),
    oddValue: bet.odd,
    statusInfo: { value: resolutionOf(resultOf(bet)) },
    ticketBetBank: ticket.kind !== "System" || isBanker(ticket, bet) ? "1" : "0",
    idSport: String(fixture.tournament.sport.id),
    matchName: fixture.name,
    matchDisplayName: fixture.name,
    matchDisplayId: fixture.displayId,
    matchDateTimeUTC: fixture.startsAt,
    teams: competitorsOf(fixture).map(({ id, type, teamName }) => ({
      idTeam: id,
      teamType: type,
      teamDisplayName: teamName,
    })),
    results: Object.values(scoresOf(fixture) ?? {}).map((matchResultValue) => ({ matchResultValue })),
  };
}

function groupOf(ticket: Ticket, unit: Unit) {
  const [events, bankers] = [othersOf(unit.legs).length, bankersOf(unit.legs).length];
  const { numberOfCombinations, stakeAmount, winningAmountMin, winningAmountMax } = priceOf(ticket, [unit]);
  return {
    parlays: unit.size,
    events,
    displayType: `${bankers ? `${bankers}B+` : ""}${unit.size}/${events}`,
    numberOfCombinations,
    amount: stakeAmount,
    minGain: winningAmountMin,
    maxGain: winningAmountMax,
    resolutionStatus: { open: 0, won: 10, lost: 15 }[unitResult(unit)],
  };
}

export function liveTicket(ticket: Ticket, language: Language) {
  const { stakeAmount, oddMax, winningAmountMax } = priceOf(ticket);
  const isSystem = ticket.kind === "System";
  return {
    id: ticket.code,
    product: "LiveBetting",
    requestUuid: ticket.requestUuid,
    type: isSystem ? "2" : "1",
    ticketType: isSystem ? { id: 2, title: "System" } : { id: 1, title: "Combo" },
    status: { name: liveStatuses[ticket.state], value: liveStatuses[ticket.state] },
    message: ticket.message,
    cashouted: ticket.state === "cashedOut",
    ticketDateTimeUTC: ticket.placedAt,
    payin: ticket.payment,
    payinTax: ticket.tax,
    bet: stakeAmount,
    totalOdd: oddMax,
    maxPossibleWin: winningAmountMax,
    winnings: ticket.paidOut,
    payout: ticket.paidOut,
    bets: ticket.bets.map((bet) => betOf(ticket, bet, language)),
    ticketCombinationGroups: isSystem ? ticket.units.map((unit) => groupOf(ticket, unit)) : [],
  };
}
