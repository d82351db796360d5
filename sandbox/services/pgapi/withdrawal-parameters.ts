/*
 * Tells the client whether the player's identity is verified and which ways of withdrawing are
 * open. Online and cash are judged separately by mayWithdraw; bank transfer is reported as
 * unavailable, and no fees are listed.
 */
import { service } from "../../core";
import { isVerified } from "../../domain/identity";
import { mayWithdraw } from "../../domain/payments/payment-rules";
import { playerOf } from "../../domain/sessions";

service("pgapi", "/api/portal/v1", {
  "GET /payment/withdrawal/parameters": (call) => {
    const player = playerOf(call);
    return {
      kycStatusPassed: isVerified(call.world, player),
      eligibleForOnlineWithdrawal: mayWithdraw(call.world, player, "online"),
      eligibleForCicoWithdrawal: mayWithdraw(call.world, player, "cash"),
      eligibleForBankTransferWithdrawal: false,
      withdrawalFees: {},
    };
  },
});
