/*
 * Turns the money that players stake into points, and the points into a level. Stakes arrive from
 * the ledger through `booked` and add up in one sum per player. The level is not stored but worked
 * out from that sum whenever it is asked for.
 */
import { command, news, type World } from "../core";
import { booked, toBani } from "./ledger";
import { type Player, playerNamed, playerState } from "./players";

/** From the entry level up, with the points that each asks for. */
const ladder = [
  { level: "NONE", points: 0 },
  { level: "VIP3", points: 1000 },
  { level: "VIP2", points: 5000 },
  { level: "VIP1", points: 20_000 },
];

const baniPerPoint = toBani(10);

const standingOf = playerState(() => ({ stakedBani: 0, isPlatinum: false }));

/** Told when a player's points have lifted them to a higher level. */
export const levelRaised = news<{ player: Player; level: string }>();

export function loyaltyOf(world: World, player: Player) {
  const { stakedBani, isPlatinum } = standingOf(world, player);
  // The sum stays in bani, so fractions of a point are not lost: 2599 bani give 2 points, and 401
  // more make the third.
  const points = Math.floor(stakedBani / baniPerPoint);
  // The 0 at the bottom catches low sums. 8000 points stop at VIP2 with VIP1 as `next`; on the
  // last rung `next` is undefined.
  const rung = ladder.findLastIndex((each) => points >= each.points);
  return {
    points,
    current: isPlatinum ? { level: "VIP4", points: 0 } : ladder[rung]!,
    next: isPlatinum ? undefined : ladder[rung + 1],
  };
}

function setStaked(world: World, player: Player, bani: number, announce = true) {
  // Has to be read before the sum changes. A platinum player has 0 points on both sides, so no
  // rise is told.
  const before = loyaltyOf(world, player).current;
  standingOf(world, player).stakedBani = bani;
  const { level, points } = loyaltyOf(world, player).current;
  if (announce && points > before.points) levelRaised.tell(world, { player, level });
}

booked.listen((world, { player, entry }) => {
  // Stakes are booked as negative amounts, so subtracting one adds to the sum. Bonus stakes earn
  // nothing.
  if (entry.kind === "stake" && entry.account === "money")
    setStaked(world, player, standingOf(world, player).stakedBani - entry.bani);
});

command(
  "vip",
  "Sets a player's VIP points: Silver from 1 000, Gold from 5 000, Diamond from 20 000. Ten lei staked earn one.",
  { player: "demo", points: 8000, platinum: false, announce: false },
  (world, given) => {
    const player = playerNamed(world, given.player);
    standingOf(world, player).isPlatinum = given.platinum;
    setStaked(world, player, given.points * baniPerPoint, given.announce);
  },
);
