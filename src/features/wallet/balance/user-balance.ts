import { formatDouble, toDoubleValue } from "#/core";
import type { BalanceResponse } from "./balance-response";

/** The player's money as it is shown: "1 234.50". */
export interface UserBalance {
  /** Cash and bonus money. */
  readonly total: string;
  readonly bonus: string;
  readonly money: string;
  readonly withdrawable: string;
  /** "VIP0", "VIP1", …; empty until the platform names one. */
  readonly vipLevel: string;
  /** What can be staked on sport, without grouping: "1234.50". */
  readonly sportsbook: string;
}

type Accounts = BalanceResponse["accounts"];

const sum = (accounts: Accounts) => accounts.reduce((total, { balance }) => total + balance, 0);

function vipLevelAfter(level: string, { name }: Accounts[number]) {
  if (name.includes("VIP")) return name;
  return name.includes("N/A") ? "VIP0" : level;
}

export const UserBalance = {
  initial: { total: "0.00", bonus: "0.00", money: "0.00", withdrawable: "0.00", vipLevel: "", sportsbook: "0.00" },

  /**
   * The withdrawable amount and the level stay as they were when the answer does not name them, but nobody can withdraw
   * more than his cash.
   */
  updateFromBalanceResponse(last: UserBalance, { accounts }: BalanceResponse): UserBalance {
    const ofType = (type: string) => accounts.filter(({ accountType }) => accountType === type);
    const [money, bonus] = [sum(ofType("Money")), sum(ofType("BonusMoney"))];
    const withdrawable = ofType("WithdrawableBalance").at(-1);
    return {
      total: formatDouble(money + bonus),
      bonus: formatDouble(bonus),
      money: formatDouble(money),
      withdrawable: formatDouble(withdrawable?.balance ?? Math.min(toDoubleValue(last.withdrawable), money)),
      vipLevel: ofType("LoyaltyPoints").reduce(vipLevelAfter, last.vipLevel),
      sportsbook: (money + sum(accounts.filter(({ productType }) => productType === "sportsbook"))).toFixed(2),
    };
  },
};
