/*
 * Shows a player the ways to pay, the instruments already used and the payment history, and
 * cancels withdrawals. Everything is derived from the player's list of payments; no separate
 * record of accounts is kept here. Amounts leave in lei and times in the platform's zoneless form.
 */
import { field, refuse, service } from "../../core";
import { toLei } from "../../domain/ledger";
import { instruments } from "../../domain/payments/instruments";
import type { Payment } from "../../domain/payments/payment";
import { paymentsOf, settlePayment } from "../../domain/payments/payments";
import { playerOf } from "../../domain/sessions";
import { historyPage, platformTime } from "./history-page";

/**
 * Keyed by an instrument's channel, so a new channel needs an entry here or its instruments go out
 * without a provider id.
 */
const providerIds = { online: 1, cash: 3, aircash: 4 };

/** How a payment is asked for, and what its row is called. */
function typesOf({ direction, instrument }: Payment) {
  // Cash payments are asked for as CICO in both directions, while their rows are named
  // BalanceAdjustment or Refund. For the other channels the two names are the same.
  const isDeposit = direction === "deposit";
  if (instrument.channel === "cash") return { asked: "CICO", named: isDeposit ? "BalanceAdjustment" : "Refund" };
  const type = isDeposit ? "Deposit" : "Withdrawal";
  return { asked: type, named: type };
}

const transactionOf = (payment: Payment) => ({
  id: payment.id,
  type: typesOf(payment).named,
  status: payment.status,
  createTime: platformTime(payment.at),
  amount: toLei(payment.bani),
  paymentInstrument: payment.instrument.name,
  paymentInstrumentId: payment.instrument.id,
  isCancellable: payment.direction === "withdrawal" && payment.status === "Pending",
});

service("pgapi", "/api/portal/v1", {
  "GET /payment/instruments": (call) => {
    // Called for its check of the session alone; the list does not depend on the player.
    playerOf(call);
    // Cassivo has no shops to pay in.
    const offered = Object.values(instruments).filter(({ channel }) => channel !== "cash" || call.brand.code !== "KSV");
    // Type and channel are taken out of the spread because the client gets them under other names,
    // the channel as a provider id.
    const paymentInstruments = offered.map(({ type, channel, ...rest }) => ({
      ...rest,
      paymentInstrumentType: type,
      paymentProviderId: providerIds[channel],
    }));
    return { paymentInstruments };
  },

  "GET /payment/accounts": (call) => {
    // Deposits of every status count, so an instrument is listed even if no payment with it was
    // approved.
    const deposits = paymentsOf(call.world, playerOf(call)).filter(
      ({ direction, instrument }) => direction === "deposit" && instrument.channel !== "cash",
    );
    // The Set keeps one entry per instrument object, in order of first use: deposits by A, B and A
    // again give A account 1 and B account 2. An id is just a place in this list, so it changes if
    // that order does.
    const items = [...new Set(deposits.map(({ instrument }) => instrument))].map((instrument, at) => {
      // The last approved deposit in list order, so the list has to run from oldest to newest.
      // Without an approved one the time stays undefined.
      const lastUse = deposits.findLast((each) => each.instrument === instrument && each.status === "Approved");
      return {
        accountId: at + 1,
        displayName: instrument.name,
        paymentInstrumentId: instrument.id,
        enabledForDeposit: true,
        enabledForWithdrawal: instrument.supportsWithdrawal,
        lastUsedTime: lastUse && platformTime(lastUse.at),
      };
    });
    return { items };
  },

  "PUT /payment/withdrawal/cancel": (call) => {
    const player = playerOf(call);
    const id = field(call.body, "transactionId", "string");
    // Read only so that field can check it; the reason is not kept.
    field(call.body, "cancelReason", "string");
    // The direction is part of the search, so the id of a deposit is answered as not found.
    const payment = paymentsOf(call.world, player).find((each) => each.id === id && each.direction === "withdrawal");
    if (!payment) throw refuse("TransactionNotFound");
    settlePayment(call.world, player, payment, "Cancelled");
  },

  "GET /balance/transactions-extended": (call) => {
    const { query } = call;
    const payments = paymentsOf(call.world, playerOf(call));
    const type = field(query, "TransactionType", "string");
    const direction = field(query, "CreditedPayments", "string") === "true" ? "deposit" : "withdrawal";
    // "1" stands for Pending; other values are compared with the payment's status as they are. A
    // blank or absent status matches all payments.
    const status = query.Status === "1" ? "Pending" : query.Status;
    // Type and direction must both fit. CICO with CreditedPayments "true" gives cash deposits,
    // while Deposit without it gives nothing.
    const asked = payments.filter(
      (each) => typesOf(each).asked === type && each.direction === direction && (!status || each.status === status),
    );
    const { rows, count } = historyPage(asked, query, 1000);
    return { transactions: rows.map(transactionOf), recordcount: count, recordsLimitExceeded: false };
  },
});
