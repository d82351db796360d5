import { service } from "../../core";
import { balanceOf, toBani, toLei } from "../../domain/ledger";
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
    const [money, bonus] = [balanceOf(world, player), balanceOf(world, player, "bonus")];
    const { current, points } = loyaltyOf(world, player);
    const accounts = [
      account("Money", "Money", money),
      account("BonusMoney", "Bonus", bonus, "Casino"),
      account("WithdrawableBalance", "Withdrawable", money),
      account("NonWithdrawableBalance", "Non-withdrawable", bonus),
      account("LoyaltyPoints", current.level === "NONE" ? "N/A" : current.level, toBani(points)),
    ];
    const pending = pendingWithdrawalsOf(world, player).reduce((sum, { bani }) => sum + bani, 0);
    return { balance: { accounts }, pendingWithdrawalAmount: toLei(pending) };
  },
});
