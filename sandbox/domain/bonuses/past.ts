/*
 * Makes up the bonuses that two sample players already have when the world begins, and the ledger
 * entries that go with the active ones. Fixed rows are turned into bonuses by `pastBonuses`, whose
 * dates count from the start of the world. Nothing is stored: each call builds new objects with
 * equal values, so they can be compared by id but not by identity.
 */
import { days, hours, type World } from "../../core";
import { ledgerPast, toBani } from "../ledger";
import { type Player, samplePlayer } from "../players";
import { accountOf, type Bonus, type BonusStatus } from "./bonus";
import type { Plan, Wording } from "./catalogue";

const collector = samplePlayer("collector", "200 lei, and bonuses of every kind being wagered");

/**
 * Amounts are in lei and become bani later. `daysLeft` counts from the start of the world and is
 * negative for what has already run out.
 */
type Row = [BonusStatus, Plan["type"], Wording, lei: number, daysLeft: number, wagered?: number, gameId?: string];

const closed: Row[] = [
  ["Redeemed", "Casino", ["Bonus de bun venit", "Welcome bonus"], 100, -95, 1000],
  ["Lost", "Sportsbook", ["Bonusul derby-ului", "Derby bonus"], 30, -102, 60],
  ["Expired", "External", ["50 de rotiri de ziua ta", "50 birthday spins"], 10, -110],
  ["Declined", "Casino", ["Cashback de luni", "Monday cashback"], 40, -117],
];

/**
 * The 0 wagered in the first row is the default anyway; it is spelled out so that the game id can
 * follow in its place.
 */
const gifts: Row[] = [
  [
    "AwardedExternal",
    "External",
    ["30 de rotiri la Vulpea Polară", "30 spins on Vulpea Polară"],
    6,
    5,
    0,
    "vulpea-polara",
  ],
  ["AwardedExternal", "Sportsbook", ["Pariu gratuit", "Free bet"], 10, 6],
];

/**
 * With 0 days left the match-day bonus still has twelve hours to run, for `pastBonuses` adds half
 * a day to each expiry.
 */
const inPlay: Row[] = [
  ["Active", "Casino", ["Bonusul săptămânii", "Bonus of the week"], 100, 2, 250, "sapte-de-foc"],
  ["Active", "Sportsbook", ["Bonusul etapei", "Match-day bonus"], 20, 0, 50],
  ["Pending", "Casino", ["Premiu de turneu", "Tournament prize"], 35, 12, 0, "joc-retras"],
  ["Frozen", "Casino", ["Bonus în verificare", "Bonus under review"], 15, 9],
];

/**
 * The position in these lists makes the ids: for a player with id 7 the third row becomes bonus
 * 7002 with plan 102. A row put in the middle shifts the ids after it.
 */
const rows: Partial<Record<string, Row[]>> = {
  demo: [...closed, ...gifts],
  [collector]: [...closed, ...inPlay, ...gifts],
};

export const pastBonuses = (world: World, player: Player): Bonus[] =>
  (rows[player.userName] ?? []).map(([status, type, name, lei, daysLeft, wagered = 0, gameId], at) => ({
    id: player.id * 1000 + at,
    plan: { id: 100 + at, name, type, lei, gameId, turnover: type === "External" ? 0 : 10, days: 7 },
    origin: "gift",
    status,
    expiresAt: world.options.at + days(daysLeft) + hours(12),
    awarded: toBani(lei),
    wagered: toBani(wagered),
    redeemed: status === "Redeemed" ? toBani(lei) : 0,
  }));

ledgerPast((world, player) => {
  if (player.userName !== collector) return [];
  const at = world.options.at - days(4);
  // Pending and frozen rows get no entry. The collector thus starts with 200 lei as a correction
  // and two awards, of 100 and 20 lei, each on the account that its plan belongs to.
  const awards = pastBonuses(world, player)
    .filter(({ status }) => status === "Active")
    .map(
      ({ awarded, plan }) =>
        ({ at, account: accountOf(plan), kind: "bonus", bani: awarded, label: plan.name[0] }) as const,
    );
  return [{ at, kind: "correction", bani: toBani(200) }, ...awards];
});
