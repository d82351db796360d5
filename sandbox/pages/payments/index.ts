// The payment providers' side: a page for each checkout, and the address in the app that each answer leads to.
import { type Call, field, pages, refuse, type World } from "../../core";
import { type Checkout, checkoutsOf, endCheckout } from "../../domain/payments/checkouts";
import { checks } from "../../domain/payments/payment-rules";
import { bankPage, challengePage, checkoutPage, termsPage } from "./checkout-page";

/**
 * Every route below passes through here first, so an unknown token ends in a 404 before a page is
 * built or an answer is taken.
 */
function checkoutOf(world: World, token: string) {
  const checkout = checkoutsOf(world).get(token);
  if (!checkout) throw refuse("CheckoutNotFound", 404);
  return checkout;
}

/**
 * A check that stopped the payment outranks its status: a deposit with one leads to
 * deposit/declined with the check's name as the reason.
 */
function returnPath({ direction }: Checkout, { payment, check }: NonNullable<Checkout["ending"]>) {
  if (check) return `${direction}/declined?reason=${check}`;
  // Withdrawals have a path for each status, while deposits share one path and tell the status in
  // the query.
  if (direction === "withdrawal")
    return `withdrawal/${{ Approved: "success", Pending: "pending", Declined: "declined", Cancelled: "cancel" }[payment.status]}`;
  // An approved deposit gives ppp_status=OK, a cancelled one CANCEL, next to the payment's id.
  const status = { Approved: "OK", Pending: "PENDING", Declined: "FAIL", Cancelled: "CANCEL" }[payment.status];
  return `result?ppp_status=${status}&merchant_unique_id=${payment.id}`;
}

/**
 * The checkout is looked up only for the refusal it may throw; these pages need just the token.
 */
const pageOf =
  (page: (token: string) => unknown) =>
  ({ world, params }: Call<"token">) =>
    checkoutOf(world, params.token) && page(params.token);

pages("/pay", {
  "GET /:token": ({ world, params }) => checkoutPage(checkoutOf(world, params.token), params.token),
  "GET /:token/terms": pageOf(termsPage),
  "GET /:token/challenge": pageOf(challengePage),
  "GET /:token/bank": pageOf(bankPage),

  /** Takes the player's answer: "confirm", "cancel", "decline", a check's name, or one of the two mute endings. */
  "POST /:token": ({ world, params, body, origins }) => {
    const checkout = checkoutOf(world, params.token);
    const answer = field(body, "answer", "string");
    // Reads the checkout's ending when called, so it has to be called after endCheckout.
    const leadsTo = (path: string) => ({
      address: `${origins.app}/payment-return/${path}`,
      isPaid: checkout.ending?.payment.status === "Approved",
    });
    // Both endings skip returnPath, so the address says nothing of the payment: about:blank
    // cancels it, payment-completed confirms it.
    if (answer === "about:blank" || answer === "payment-completed") {
      endCheckout(world, checkout, answer === "about:blank" ? "cancel" : "confirm");
      return answer === "about:blank" ? { address: answer } : leadsTo(answer);
    }
    // Only checks of the checkout's own direction count. Any other text finds none and, unless it
    // is "confirm" or "cancel", ends as a plain decline.
    const check = Object.values(checks[checkout.direction]).find((name) => name === answer);
    const ending = endCheckout(
      world,
      checkout,
      answer === "confirm" || answer === "cancel" ? answer : "decline",
      check,
    );
    return leadsTo(returnPath(checkout, ending));
  },
});
