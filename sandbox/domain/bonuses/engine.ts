// The life of a bonus: it waits for a deposit, is awarded, is wagered, and ends. Its money goes through the ledger.
import { days, minutes, news, stateReport, type World } from "../../core";
import { balanceOf, book, booked, type Entry, toBani } from "../ledger";
import { type Player, playersOf, playerState } from "../players";
import { accountOf, type Bonus, type BonusStatus, isOpen, requirementOf } from "./bonus";
import type { Plan } from "./catalogue";
import { pastBonuses } from "./past";

/** Deposits are booked after their tax, and bonuses go by what the player paid. */
const shareAfterTax = 0.98;

/** Told when a bonus has been awarded or has ended. */
export const bonusChanged = news<{ player: Player; bonus: Bonus }>();

/** Oldest first. */
export const bonusesOf = playerState((world, player) => {
  const bonuses = pastBonuses(world, player);
  for (const bonus of bonuses.filter(isOpen)) planExpiry(world, player, bonus);
  return bonuses;
});

const withStatus = (world: World, player: Player, status: BonusStatus) =>
  bonusesOf(world, player).filter((bonus) => bonus.status === status);

/** Those that hold money on the bonus account. */
export const activeBonusesOf = (world: World, player: Player) => withStatus(world, player, "Active");

function planExpiry(world: World, player: Player, bonus: Bonus) {
  world.clock.after(bonus.expiresAt - world.now, () => {
    if (isOpen(bonus) && bonus.expiresAt <= world.now) endBonus(world, player, bonus, "Expired");
  });
}

const bookingOf = (bonus: Bonus) =>
  ({ kind: "bonus", reference: String(bonus.id), label: bonus.plan.name[0] }) as const;

function award(world: World, player: Player, bonus: Bonus, bani: number) {
  bonus.awarded = bani;
  bonus.status = bonus.plan.type === "External" ? "AwardedExternal" : "Active";
  bonus.expiresAt = world.now + days(bonus.plan.days);
  planExpiry(world, player, bonus);
  if (bonus.status === "Active") book(world, player, { ...bookingOf(bonus), account: accountOf(bonus.plan), bani });
  bonusChanged.tell(world, { player, bonus });
}

/** A deposit bonus begins to wait; any other is awarded at once. */
export function grantBonus(world: World, player: Player, plan: Plan, origin: Bonus["origin"]) {
  const bonuses = bonusesOf(world, player);
  const id = player.id * 1000 + bonuses.length;
  const expiresAt = world.now + days(plan.days);
  const bonus: Bonus = { id, plan, origin, status: "Waiting", expiresAt, awarded: 0, wagered: 0, redeemed: 0 };
  bonuses.push(bonus);
  if (plan.deposit) planExpiry(world, player, bonus);
  else award(world, player, bonus, toBani(plan.lei));
  return bonus;
}

/** Takes the bonus's share off its product's bonus account. A redeemed one turns it into money. */
export function endBonus(world: World, player: Player, bonus: Bonus, status: BonusStatus) {
  const account = accountOf(bonus.plan);
  const active = activeBonusesOf(world, player).filter(({ plan }) => accountOf(plan) === account);
  const total = active.reduce((sum, { awarded }) => sum + awarded, 0);
  const bani = active.includes(bonus) ? Math.round((balanceOf(world, player, account) * bonus.awarded) / total) : 0;
  bonus.status = status;
  if (bani) book(world, player, { ...bookingOf(bonus), account, bani: -bani });
  if (bani && status === "Redeemed") {
    bonus.redeemed = bani;
    book(world, player, { ...bookingOf(bonus), bani });
  }
  bonusChanged.tell(world, { player, bonus });
}

function awardOnDeposit(world: World, player: Player, { bani, label }: Entry) {
  const paid = Math.round(bani / shareAfterTax);
  for (const bonus of withStatus(world, player, "Waiting")) {
    const { deposit, lei } = bonus.plan;
    if (!deposit || paid < toBani(deposit.minLei) || deposit.methods?.every(({ name }) => name !== label)) continue;
    award(world, player, bonus, Math.min(Math.round((paid * deposit.percent) / 100), toBani(lei)));
  }
}

/** A stake counts for the oldest bonus of its product. */
function wager(world: World, player: Player, { bani, product }: Entry) {
  const type = product === "sport" ? "Sportsbook" : "Casino";
  const bonus = activeBonusesOf(world, player).find(({ plan }) => plan.type === type);
  if (!bonus) return;
  bonus.wagered -= bani;
  if (bonus.wagered >= requirementOf(bonus)) return endBonus(world, player, bonus, "Redeemed");
  // The round may still bring a win.
  world.clock.after(minutes(1), () => {
    if (bonus.status === "Active" && balanceOf(world, player, accountOf(bonus.plan)) === 0)
      endBonus(world, player, bonus, "Lost");
  });
}

booked.listen((world, { player, entry }) => {
  if (entry.kind === "deposit") awardOnDeposit(world, player, entry);
  if (entry.kind === "stake") wager(world, player, entry);
  if (entry.kind === "withdrawal")
    for (const bonus of activeBonusesOf(world, player)) endBonus(world, player, bonus, "Lost");
});

stateReport("bonuses", (world) =>
  Object.fromEntries(playersOf(world).map((player) => [player.userName, bonusesOf(world, player)])),
);
