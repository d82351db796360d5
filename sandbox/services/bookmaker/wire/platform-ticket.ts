// A prematch ticket as the platform spells it in prices, verdicts, checks and prepared tickets.
import { bankersOf, othersOf, possibleBonus, priceOf, stakePerCombination } from "../../../domain/bookmaker/pricing";
import { resultOf } from "../../../domain/bookmaker/settlement";
import {
  type Bet,
  type Leg,
  type Pick,
  roundMoney,
  type Slip,
  type Ticket,
  type Unit,
} from "../../../domain/bookmaker/ticket";
import { type Fixture, type Language, settle } from "../../../domain/offer";

export const customBetName = "Custom bet";

export const resolutionOf = (result: ReturnType<typeof settle>) =>
  result === "void" ? "VOIDED" : result.toUpperCase();

/** The market and outcome under which a bet stands. A custom bet has none of the offer's, but an id of its own. */
export function namesOf(bet: Bet, language: Language) {
  const { market, outcome } = bet.picks[0]!;
  if (bet.isCustom) {
    return {
      eventMarketId: 0,
      eventMarketOutcomeId: bet.fixture.id * 10_000,
      marketId: 0,
      marketOutcomeId: 0,
      marketName: customBetName,
      marketOutcomeName: customBetName,
    };
  }
  return {
    eventMarketId: market.id,
    eventMarketOutcomeId: outcome.id,
    marketId: market.type.id,
    marketOutcomeId: outcome.typeId,
    marketName: market.type.name[language],
    marketOutcomeName: outcome.name[language],
  };
}

export const competitorsOf = ({ teams, id, name }: Fixture) =>
  (teams.length === 2 ? teams : [{ id, name }]).map((team, at) => ({
    id: team.id,
    teamId: team.id,
    teamName: team.name,
    type: at + 1,
  }));

/** Half time and full time, once the match is over. */
export const scoresOf = ({ result, teams }: Fixture) =>
  result && teams.length === 2 ? { ht: result.firstPeriod.join(":"), ft: result.final.join(":") } : undefined;

export const betIdOf = (slip: Slip, bet: Bet) => slip.bets.indexOf(bet) + 1;

/** The parts of a custom bet, with the keys of a verdict and those of the history. */
export function selectionsOf(slip: Slip, bet: Bet, language: Language) {
  return (bet.isCustom ? bet.picks : []).map((pick: Pick) => {
    const names = namesOf({ ...bet, picks: [pick], isCustom: false }, language);
    return {
      ...names,
      ticketBetId: betIdOf(slip, bet),
      odd: pick.odd,
      resolutionStatus: resolutionOf(settle(pick)),
      market: { id: names.marketId, name: names.marketName },
      marketOutcome: { id: names.marketOutcomeId, name: names.marketOutcomeName },
    };
  });
}

export const isBanker = (slip: Slip, bet: Bet) =>
  bankersOf(slip.units[0]?.legs ?? []).some((leg) => leg.bets.includes(bet));

function betOf(slip: Slip, bet: Bet, language: Language) {
  const { fixture } = bet;
  const { tournament } = fixture;
  const { marketId, marketOutcomeId, marketOutcomeName, ...names } = namesOf(bet, language);
  return {
    ...names,
    id: betIdOf(slip, bet),
    eventId: fixture.id,
    odd: bet.odd,
    banker: isBanker(slip, bet),
    combineResolutionStatus: { id: resolutionOf(resultOf(bet)), name: resolutionOf(resultOf(bet)) },
    event: { id: fixture.id, name: fixture.name, startsAt: fixture.startsAt, displayId: fixture.displayId },
    market: { id: marketId, name: names.marketName },
    marketOutcome: { id: marketOutcomeId, name: marketOutcomeName },
    eventCompetitors: competitorsOf(fixture),
    eventResults: Object.entries(scoresOf(fixture) ?? {}).map(([when, value]) => ({
      value,
      resultType: { name: when === "ht" ? "Half time" : "Full time", shortName: when.toUpperCase() },
    })),
    tournament: { id: tournament.id, name: tournament.name },
    category: { id: tournament.category.id, name: tournament.category.name[language] },
    sport: { id: tournament.sport.id, name: tournament.sport.name[language] },
    selections: selectionsOf(slip, bet, language),
  };
}

export const independentBetsOf = (legs: Leg[]) => ({
  banker: bankersOf(legs).length,
  nonBanker: othersOf(legs).length,
  total: legs.length,
});

export const unitOf = (slip: Slip, unit: Unit) => ({
  id: slip.units.indexOf(unit) + 1,
  ...priceOf(slip, [unit]),
  stakePerCombination: roundMoney(stakePerCombination(slip)),
  selectedSystems: [unit.size],
  independentBets: independentBetsOf(unit.legs),
  ticketUnitBets: unit.legs.flatMap(({ bets, isBanker: banker }) =>
    bets.map((bet) => ({
      betId: betIdOf(slip, bet),
      ticketBetIndex: slip.bets.indexOf(bet),
      banker,
      ways: bets.length > 1,
    })),
  ),
});

export function platformSlip(slip: Slip, language: Language = "ro") {
  const [price, { percent, amount }] = [priceOf(slip), possibleBonus(slip)];
  const bonus = { minPercentage: percent, maxPercentage: percent, amountMin: amount, amountMax: amount };
  return {
    type: slip.kind,
    ...price,
    paymentAmount: slip.payment,
    paymentTaxAmount: slip.tax,
    payoutAmountMin: roundMoney(price.winningAmountMin + amount),
    payoutAmountMax: roundMoney(price.winningAmountMax + amount),
    ticketBets: slip.bets.map((bet) => betOf(slip, bet, language)),
    ticketUnits: slip.units.map((unit) => unitOf(slip, unit)),
    ticketAppliedBonus: bonus,
    ticketAppliedBonuses: percent ? [bonus] : [],
  };
}

const statuses: Record<Ticket["state"], string> = {
  prepared: "PREPARED",
  pending: "PENDING",
  reOffered: "PENDING",
  rejected: "REJECTED",
  cancelled: "CANCELLED",
  open: "OPEN",
  won: "WON",
  lost: "LOST",
  cashedOut: "PAIDOUT",
};

export const platformTicket = (ticket: Ticket, language?: Language) => ({
  ...platformSlip(ticket, language),
  id: ticket.code,
  product: ticket.product === "live" ? "LiveBetting" : "SportsbookSM",
  status: { id: statuses[ticket.state], value: statuses[ticket.state] },
  createdAt: new Date(ticket.placedAt).toISOString(),
  createdAtMs: ticket.placedAt,
  ticketHashes: [{ type: "NORMAL", hash: ticket.code }],
  requestUuid: ticket.requestUuid,
  ticketRequest: { requestUuid: ticket.requestUuid },
  cashouted: ticket.state === "cashedOut",
  paidOutAmount: ticket.paidOut,
  paidOutWinningAmount: ticket.paidOut,
  paidOutTaxAmount: 0,
});
