/*
 * Starts online deposits and withdrawals and takes cash withdrawals at agencies. Both ways build
 * their order in `checkedOrder`, so the same payment rules apply before anything is opened or
 * stored. An online order continues at a checkout page reached by a token, while a cash order is
 * recorded at once and answered with a code.
 */
import { type Call, command, field, refuse, service, worldState } from "../../core";
import { agencies } from "../../domain/agencies/agencies";
import { flagsOf } from "../../domain/flags";
import { toBani } from "../../domain/ledger";
import { openCheckout } from "../../domain/payments/checkouts";
import { type Instrument, instruments } from "../../domain/payments/instruments";
import { failedCheck, type Order } from "../../domain/payments/payment-rules";
import { addPayment } from "../../domain/payments/payments";
import { playerOf } from "../../domain/sessions";

const tillsOf = worldState(() => ({ paysAtOnce: true }));

/** Refuses an order that fails one of the platform's checks. */
function checkedOrder(call: Call, direction: Order["direction"], instrument: Instrument): Order {
  const order = { player: playerOf(call), direction, instrument, bani: toBani(field(call.body, "amount", "number")) };
  const check = failedCheck(call.world, order);
  if (check) throw refuse(check);
  return order;
}

function startOnline(call: Call, direction: Order["direction"]) {
  // The result is dropped. The call puts the player lookup ahead of the instrument checks;
  // `checkedOrder` looks the player up again for the order.
  playerOf(call);
  const id = field(call.body, "paymentInstrumentId", "number");
  // Cash instruments are passed over here, as they belong to the agency withdrawal below.
  const instrument = Object.values(instruments).find((each) => each.id === id && each.channel !== "cash");
  // A deposit must also name the instrument's type correctly, while a withdrawal needs only the
  // id.
  const isOffered =
    direction === "deposit"
      ? instrument?.supportsDeposit && instrument.type === field(call.body, "paymentInstrumentType", "string")
      : instrument?.supportsWithdrawal;
  if (!instrument || !isOffered) throw refuse("InvalidPaymentInstrument");
  // The order is checked while the arguments are evaluated, so a refused order opens no checkout.
  const { id: transactionId, token } = openCheckout(call.world, checkedOrder(call, direction, instrument));
  return { redirectURL: `${call.origins.foreign}/pay/${token}`, transactionId, paymentStatus: "Initiated" };
}

service("pgapi", "/api/portal/v1", {
  "POST /payment/deposit": (call) => {
    field(call.body, "paymentAccountId", "number");
    if (field(call.body, "currency", "string") !== "RON") throw refuse("InvalidCurrency");
    return startOnline(call, "deposit");
  },

  "POST /payment/withdrawal": (call) => startOnline(call, "withdrawal"),

  "POST /clubs/withdraw": (call) => {
    const { world, body } = call;
    const type = field(body, "withdrawalType", "string");
    const isInstant = type === "INSTANT";
    // Any type other than `INSTANT` is treated as regular cash at first; the next check refuses
    // the unknown ones. The player is split off because `addPayment` takes it separately.
    const { player, ...order } = checkedOrder(call, "withdrawal", instruments[isInstant ? "instantCash" : "cash"]);
    if ((!isInstant && type !== "REGULAR") || Number.isNaN(Date.parse(field(body, "clientAttemptTime", "string"))))
      throw refuse("InvalidRequest");
    const clubId = field(body, "clubId", "number");
    if (!agencies.some((each) => each.active && each.marketingSourceId === clubId)) throw refuse("ClubNotFound");
    if (isInstant && !tillsOf(world).paysAtOnce) {
      // Stored before the refusal, so the declined attempt remains among the player's payments.
      addPayment(world, player, { ...order, status: "Declined" });
      throw refuse("InstantWithdrawalNotAvailable");
    }

    // The limit is in lei and inclusive: with the default, 2000 lei is approved and 2000.01 is
    // left pending. A regular withdrawal is pending whatever its amount.
    const isApproved =
      isInstant && order.bani <= toBani(Number(flagsOf(world).cashMaxWithdrawalWithoutApproval ?? 2000));
    const { id } = addPayment(world, player, { ...order, status: isApproved ? "Approved" : "Pending" });
    // The bounds keep the code at eight digits, so it needs no padding.
    return { transactionCode: String(world.randomFor(`cash code ${id}`).int(10_000_000, 99_999_999)) };
  },
});

// `void` keeps the assigned value from becoming the command's result.
command(
  "instant-withdrawals",
  "Says whether agencies pay at once. If not, only a regular cash withdrawal is taken.",
  { available: false },
  (world, { available }) => void (tillsOf(world).paysAtOnce = available),
);
