/*
 * Gives the sample player "demo" a payment history that lies before the world's start. Rows in lei
 * become payments with times counted back from that start, which are sorted and then numbered. The
 * ledger gets the same payments as entries, but only those that moved money, each with the
 * payment's id as its reference.
 */
import { days, minutes, type World } from "../../core";
import { ledgerPast, toBani } from "../ledger";
import type { Player } from "../players";
import { type Instrument, instruments } from "./instruments";
import { effectOf, type Payment, paymentId } from "./payment";

/**
 * A row without a status is an approved payment.
 */
type Row = [daysAgo: number, instrument: Instrument, lei: number, status?: Payment["status"]];

const { visa, skrill, aircash, paysafecard, cash, instantCash } = instruments;

/**
 * Amounts are what was credited after the 2 % tax, so 98 stands for 100 lei paid in.
 */
const deposits: Row[] = [
  [75, visa, 196],
  [52, skrill, 147],
  [41, aircash, 98],
  [27, cash, 294],
  [24, visa, 490, "Declined"],
  [19, cash, 98, "Declined"],
  [17, paysafecard, 49],
  [12, visa, 98],
  [6, cash, 98],
  [5, skrill, 98, "Cancelled"],
  [3, visa, 98],
];

/**
 * The generated rows run from 28 to 10 days ago: index 0 is 50 lei by `cash`, index 1 is 60 by
 * `instantCash`, index 18 is 50 by `cash` again.
 */
const withdrawals: Row[] = [
  [63, visa, 300],
  [33, skrill, 120, "Cancelled"],
  [22, visa, 500, "Declined"],
  [6, visa, 100],
  [2, aircash, 80, "Pending"],
  [1, visa, 150, "Pending"],
  // Twenty-one at agencies: one more than a page of the history holds.
  ...Array.from({ length: 19 }, (_, at): Row => [28 - at, at % 3 ? instantCash : cash, 50 + (at % 3) * 10]),
  [4, instantCash, 60, "Declined"],
  [4, cash, 60, "Pending"],
];

/** The payments of a sample player before the world began, oldest first. Serial 0 is left to the opening deposit. */
export function pastPayments(world: World, player: Player): Payment[] {
  // An empty list also tells `paymentsOf` to add no opening deposit.
  if (player.userName !== "demo") return [];
  const random = world.randomFor("past payments");
  const read =
    (direction: Payment["direction"]) =>
    ([daysAgo, instrument, lei, status = "Approved"]: Row) => {
      const at = world.options.at - days(daysAgo) - minutes(random.next() * 180);
      return { at: Math.round(at), direction, instrument, bani: toBani(lei), status };
    };
  return [...deposits.map(read("deposit")), ...withdrawals.map(read("withdrawal"))]
    .sort((a, b) => a.at - b.at)
    .map((payment, at) => ({ ...payment, id: paymentId(player.id, at + 1) }));
}

// `effectOf` is 0 for declined and cancelled payments, which drops them; pending withdrawals stay,
// as their money is already taken.
ledgerPast((world, player) =>
  pastPayments(world, player)
    .filter(effectOf)
    .map((payment) => ({
      at: payment.at,
      kind: payment.direction,
      bani: effectOf(payment),
      reference: payment.id,
      label: payment.instrument.name,
    })),
);
