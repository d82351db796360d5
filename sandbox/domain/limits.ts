import { command, days, hours, stateReport, type World, worldState } from "../core";
import { paymentsOf } from "./payments/payments";
import { type Player, playerNamed, playersOf, playerState } from "./players";

/** Each limit counts the deposits of the stretch of time that ends now. */
export const periods = { Day: days(1), Week: days(7), Month: days(30) };

export type Period = keyof typeof periods;

interface Limit {
  readonly id: number;
  readonly period: Period;
  /** 0 in a pending limit: the active one is to be removed. */
  readonly bani: number;
  /** Pending until then. */
  readonly from: number;
}

const waitForRaise = hours(48);
const serialOf = worldState(() => ({ last: 500 }));
const storeOf = playerState(() => ({ active: new Map<Period, Limit>(), pending: new Map<Period, Limit>() }));

export function limitsOf(world: World, player: Player) {
  const { active, pending } = storeOf(world, player);
  for (const [period, limit] of pending) {
    if (limit.from > world.now) continue;
    pending.delete(period);
    if (limit.bani > 0) active.set(period, limit);
    else active.delete(period);
  }
  return { active, pending };
}

/** A first or stricter limit holds at once. A higher one, or none (0), waits. Either replaces a waiting change. */
export function setLimit(world: World, player: Player, period: Period, bani: number) {
  const { active, pending } = limitsOf(world, player);
  const current = active.get(period);
  const id = ++serialOf(world).last;
  pending.delete(period);
  if (current && (bani === 0 || bani > current.bani))
    pending.set(period, { id, period, bani, from: world.now + waitForRaise });
  else if (bani > 0) active.set(period, { id, period, bani, from: world.now });
}

export function leftOf(world: World, player: Player, { period, bani }: Limit) {
  const deposited = paymentsOf(world, player)
    .filter(({ direction, status }) => direction === "deposit" && status === "Approved")
    .filter(({ at }) => at > world.now - periods[period])
    .reduce((sum, payment) => sum + payment.bani, 0);
  return Math.max(bani - deposited, 0);
}

/** The most that the player may deposit now, in bani. Infinity without a limit. */
export const depositRoomOf = (world: World, player: Player) =>
  Math.min(...[...limitsOf(world, player).active.values()].map((limit) => leftOf(world, player, limit)));

command(
  "limit",
  "Sets a deposit limit in lei, as the player would: a raise or a removal (0) waits 48 hours.",
  { player: "demo", period: ["Day", "Week", "Month"], lei: 500 },
  (world, { player, period, lei }) => setLimit(world, playerNamed(world, player), period, Math.round(lei * 100)),
);

stateReport("limits", (world) =>
  Object.fromEntries(
    playersOf(world).flatMap((player) => {
      const { active, pending } = limitsOf(world, player);
      const report = { active: [...active.values()], pending: [...pending.values()] };
      return active.size ? [[player.userName, { ...report, room: depositRoomOf(world, player) }]] : [];
    }),
  ),
);
