/*
 * Answers one request with the player's money, bonus and loyalty accounts, together with the total
 * of the withdrawals still pending. Amounts come from the ledger in bani and are turned into lei
 * as the answer is built.
 */
import { service } from "../../core";
import { balanceOf, bonusMoneyOf, toBani, toLei } from "../../domain/ledger";
import { loyaltyOf } from "../../domain/loyalty";
import { pendingWithdrawalsOf } from "../../domain/payments/payments";
import { playerOf } from "../../domain/sessions";

const account = (accountType: string, name: string, bani: number, productType?: string) => ({
  accountType,
  name,
  balance: toLei(bani),
  currency: "RON",
  productType,
});

service("pgapi", "/api/portal/v1", {
  "GET /balance/after-deposit": (call) => {
    const { world } = call;
    const player = playerOf(call);
    const money = balanceOf(world, player);
    const { current, points } = loyaltyOf(world, player);
    const funds = [
      account("Money", "Money", money),
      account("BonusMoney", "Bonus", balanceOf(world, player, "casinoBonus"), "Casino"),
      account("BonusMoney", "Bonus", balanceOf(world, player, "sportBonus"), "Sportsbook"),
      account("WithdrawableBalance", "Withdrawable", money),
      account("NonWithdrawableBalance", "Non-withdrawable", bonusMoneyOf(world, player)),
    ];
    // `account` converts its amount with `toLei`, so the points go through `toBani` first to come
    // out unchanged. Kept apart from `funds`, this entry is listed even at zero points.
    const loyalty = account("LoyaltyPoints", current.level === "NONE" ? "N/A" : current.level, toBani(points));
    // One that holds nothing is left out.
    const accounts = [...funds.filter(({ balance }) => balance), loyalty];
    // Added up in bani and converted once; no pending withdrawals give 0.
    const pending = pendingWithdrawalsOf(world, player).reduce((sum, { bani }) => sum + bani, 0);
    return { balance: { accounts }, pendingWithdrawalAmount: toLei(pending) };
  },
});
