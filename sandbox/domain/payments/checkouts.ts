// An online payment between its request and the player's answer on the provider's page. Nothing is booked before that.
import { randomUUID } from "node:crypto";
import { type World, worldState } from "../../core";
import type { Payment } from "./payment";
import { creditOf, failedCheck, type Order } from "./payment-rules";
import { addPayment } from "./payments";

export interface Checkout extends Order {
  ending?: { readonly payment: Payment; readonly check?: string };
}

export const checkoutsOf = worldState(() => new Map<string, Checkout>());

/** Answers the id that the app is told, which is not that of the later payment, and the token of the provider's page. */
export function openCheckout(world: World, order: Order) {
  const [id, token] = [`P${100_001 + checkoutsOf(world).size}`, randomUUID()];
  checkoutsOf(world).set(token, order);
  return { id, token };
}

/** A checkout ends once. To confirm it, it must still pass the checks; `check` names the one that declines it. */
export function endCheckout(
  world: World,
  checkout: Checkout,
  answer: "confirm" | "cancel" | "decline",
  check?: string,
) {
  if (checkout.ending) return checkout.ending;
  const { player, direction, instrument } = checkout;
  const failed = answer === "confirm" ? failedCheck(world, checkout) : check;
  const statuses = {
    confirm: direction === "deposit" ? "Approved" : "Pending",
    cancel: "Cancelled",
    decline: "Declined",
  } as const;
  const bani = direction === "deposit" ? creditOf(checkout.bani) : checkout.bani;
  const status = statuses[failed ? "decline" : answer];
  checkout.ending = { payment: addPayment(world, player, { direction, instrument, bani, status }), check: failed };
  return checkout.ending;
}
