/*
 * Keeps each player's list of payments in step with the ledger. A new payment is booked and then
 * appended; settling a pending one changes its status and books only the difference that this
 * makes. `effectOf` decides the amounts in both cases, so a status means the same everywhere. The
 * commands go through these same functions.
 */
import { command, refuse, stateReport, type World } from "../../core";
import { book, ledgerOf, toBani } from "../ledger";
import { type Player, playerNamed, playersOf, playerState } from "../players";
import { instruments } from "./instruments";
import { pastPayments } from "./past";
import { effectOf, type Payment, paymentId } from "./payment";

/** A player's deposits and withdrawals of every status, oldest first. */
export const paymentsOf = playerState((world, player): Payment[] => {
  const past = pastPayments(world, player);
  if (!past.length) return [];
  // The opening deposit takes its time and amount from the first ledger entry, so it is not booked
  // again. A player with a past must therefore have at least one entry.
  const { at, bani } = ledgerOf(world, player)[0]!;
  const id = paymentId(player.id, 0);
  return [{ id, at, bani, direction: "deposit", instrument: instruments.visa, status: "Approved" }, ...past];
});

/**
 * `bani` is a signed change to the account. Money that comes back from a withdrawal is booked as a
 * refund; a change of zero leaves no entry.
 */
function bookChange(world: World, player: Player, payment: Payment, bani: number) {
  if (!bani) return;
  const kind = payment.direction === "withdrawal" && bani > 0 ? "refund" : payment.direction;
  book(world, player, { kind, bani, reference: payment.id, label: payment.instrument.name });
}

/** Records a payment and books what its status means. A withdrawal that the account cannot cover is refused. */
export function addPayment(world: World, player: Player, given: Omit<Payment, "id" | "at">) {
  const payments = paymentsOf(world, player);
  // The list's length is the next serial, which stays unique as long as payments are only
  // appended: serials 0 to 38 of "demo" are taken at the start, so the first new one is 39.
  const payment: Payment = { ...given, id: paymentId(player.id, payments.length), at: world.now };
  // Booked before it is listed, so that a refused booking leaves no payment behind.
  bookChange(world, player, payment, effectOf(payment));
  payments.push(payment);
  return payment;
}

/** Ends a pending payment: an approved deposit is credited, and a withdrawal that is not paid out comes back. */
export function settlePayment(world: World, player: Player, payment: Payment, status: Payment["status"]) {
  // Keeps a withdrawal from being refunded twice.
  if (payment.status !== "Pending") throw refuse("InvalidTransactionStatus");
  // Must be read before the status changes. A declined withdrawal of 100 lei goes from -10000 to 0
  // bani, which books +10000; an approved one stays at -10000 and books nothing.
  const before = effectOf(payment);
  payment.status = status;
  bookChange(world, player, payment, effectOf(payment) - before);
}

export const pendingWithdrawalsOf = (world: World, player: Player) =>
  paymentsOf(world, player).filter(({ direction, status }) => direction === "withdrawal" && status === "Pending");

command(
  "payment",
  "Records deposits or withdrawals, in lei.",
  {
    player: "demo",
    direction: ["deposit", "withdrawal"],
    method: Object.keys(instruments) as (keyof typeof instruments)[],
    status: ["Approved", "Pending", "Declined", "Cancelled"],
    lei: 100,
    times: 1,
  },
  (world, { player, direction, method, status, lei, times }) => {
    // Neither the payment checks nor the deposit tax apply here: the amount goes to the account as
    // given.
    const payment = { direction, status, instrument: instruments[method], bani: toBani(lei) };
    return Array.from({ length: times }, () => addPayment(world, playerNamed(world, player), payment).id);
  },
);

command(
  "settle-withdrawals",
  "Pays out or declines a player's pending withdrawals.",
  { player: "demo", status: ["Approved", "Declined"] },
  (world, given) => {
    const player = playerNamed(world, given.player);
    for (const payment of pendingWithdrawalsOf(world, player)) settlePayment(world, player, payment, given.status);
  },
);

stateReport("payments", (world) =>
  Object.fromEntries(playersOf(world).map((player) => [player.userName, paymentsOf(world, player)])),
);
