// What the platform checks itself, whatever the app has checked before.
import { command, type World } from "../../core";
import { flagsOf } from "../flags";
import { isVerified } from "../identity";
import { balanceOf, toBani } from "../ledger";
import { depositRoomOf } from "../limits";
import { type Player, playerNamed, playerState } from "../players";
import { type Instrument, instruments } from "./instruments";
import type { Payment } from "./payment";
import { paymentsOf } from "./payments";

/** A payment that is asked for. `bani` is what the player has entered, before any tax. */
export interface Order {
  readonly player: Player;
  readonly direction: Payment["direction"];
  readonly instrument: Instrument;
  readonly bani: number;
}

/** The checks by the names that the platform reports. */
export const checks = {
  deposit: {
    identity: "FR_RULE_DepositPlayerEligibilityCheckPlayerEligibility",
    ownLimit: "FR_RULE_DepositSystemPersonalLimitsCheckPersonalLimits",
    range: "FR_RULE_DepositSystemPersonalLimitsCheckSystemLimitsMatrix",
  },
  withdrawal: {
    identity: "FR_RULE_WithdrawalCDDKYCCheck",
    eligibility: "FR_RULE_WithdrawalPlayerEligibilityCheckPlayerEligibility",
    method: "FR_RULE_WithdrawalPaymentMethodCheck",
    balance: "FR_RULE_WithdrawalBalanceCheck",
  },
};

/**
 * The most that a player may pay in, before tax and over all approved deposits, without being
 * verified.
 */
const unverifiedCap = toBani(900);
/**
 * Both ways stay open to a player until the "withdrawal-eligibility" command closes one.
 */
const waysOf = playerState(() => ({ online: true, cash: true }));

export const mayWithdraw = (world: World, player: Player, way: "online" | "cash") =>
  isVerified(world, player) && waysOf(world, player)[way];

/** A deposit pays 2 % tax. */
export const creditOf = (bani: number) => bani - toBani(Number(((bani / 100) * 0.02).toFixed(2)));

/**
 * Bounds are inclusive. Abon vouchers have fixed ones and never reach the flags, while the aircash
 * ceiling applies in both directions and on top of the flags.
 */
function isInRange(world: World, { direction, instrument, bani }: Order) {
  if (instrument === instruments.abon) return bani >= toBani(25) && bani <= toBani(300);
  if (instrument.channel === "aircash" && bani > toBani(5000)) return false;
  // Puts the flag's name together: a Visa deposit reads `cardMinDeposit` and `cardMaxDeposit`, an
  // aircash withdrawal `onlineMinWithdrawal` and `onlineMaxWithdrawal`. The flags are in lei.
  const bound = (end: "Min" | "Max") =>
    direction === "deposit"
      ? flagsOf(world)[`${instrument.type === "CreditCard" ? "card" : "other"}${end}Deposit`]
      : flagsOf(world)[`${instrument.channel === "cash" ? "cash" : "online"}${end}Withdrawal`];
  return bani >= toBani(Number(bound("Min"))) && bani <= toBani(Number(bound("Max")));
}

const approvedDeposits = (world: World, player: Player) =>
  paymentsOf(world, player).filter(({ direction, status }) => direction === "deposit" && status === "Approved");

/**
 * The order of the checks decides which name is reported when several would fail: range, then the
 * player's own limit, then identity.
 */
function depositFault(world: World, order: Order) {
  const { player, bani } = order;
  if (!isInRange(world, order)) return checks.deposit.range;
  if (bani > depositRoomOf(world, player)) return checks.deposit.ownLimit;
  // Payments are stored after tax but the cap counts money before it, hence the division. With 784
  // lei credited, 800 were paid in; another 100 makes exactly 900 and still passes, one ban more
  // does not.
  const credited = approvedDeposits(world, player).reduce((sum, payment) => sum + payment.bani, 0);
  const isOverCap = Math.round(credited / 0.98) + bani > unverifiedCap;
  return isOverCap && !isVerified(world, player) ? checks.deposit.identity : undefined;
}

/**
 * Identity comes first, so an unverified player hears of that whatever else is wrong. The
 * eligibility check after it can then fail only because the way is closed.
 */
function withdrawalFault(world: World, order: Order) {
  const { player, instrument, bani } = order;
  if (!isVerified(world, player)) return checks.withdrawal.identity;
  if (!mayWithdraw(world, player, instrument.channel === "cash" ? "cash" : "online"))
    return checks.withdrawal.eligibility;
  // A wallet is paid only if it has paid in before.
  const isKnown =
    ["CreditCard", "Cash"].includes(instrument.type) ||
    approvedDeposits(world, player).some((deposit) => deposit.instrument === instrument);
  // A wallet that never paid in and an amount out of range are reported under the same name.
  if (!isKnown || !isInRange(world, order)) return checks.withdrawal.method;
  // Withdrawing the whole balance is allowed. Pending withdrawals have left the balance already,
  // so they need no subtraction here.
  return bani > balanceOf(world, player) ? checks.withdrawal.balance : undefined;
}

/** The name of the first check that an order fails, if any. */
export const failedCheck = (world: World, order: Order) =>
  order.direction === "deposit" ? depositFault(world, order) : withdrawalFault(world, order);

// Changes the player's stored ways in place, so the next check sees them. An unverified player
// still may not withdraw.
command(
  "withdrawal-eligibility",
  "Says in which ways a verified player may withdraw.",
  { player: "demo", online: true, cash: true },
  (world, { player, online, cash }) => Object.assign(waysOf(world, playerNamed(world, player)), { online, cash }),
);
