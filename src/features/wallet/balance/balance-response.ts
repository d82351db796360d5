import { type Json, parseJsonToDouble, parseJsonToMap, parseJsonToRecords, parseJsonToString } from "#/core";

const productTypes = ["sportsbook", "casino", "undefined"] as const;
type BalanceProductType = (typeof productTypes)[number];

interface Account {
  readonly name: string;
  readonly balance: number;
  readonly accountType: string;
  readonly productType: BalanceProductType;
}

function readAccount(json: Json): Account {
  const productType = parseJsonToString(json, "productType").toLowerCase();
  return {
    name: parseJsonToString(json, "name"),
    balance: parseJsonToDouble(json, "balance"),
    accountType: parseJsonToString(json, "accountType"),
    productType: productTypes.find((type) => type === productType) ?? "undefined",
  };
}

export interface BalanceResponse {
  readonly accounts: readonly Account[];
}

const isCash = (account: unknown) => parseJsonToString(account, "accountType") === "Money";
const hasType = (account: unknown) => parseJsonToString(account, "accountType") !== "";
const isReadable = (account: unknown) => hasType(account) && !Number.isNaN(parseJsonToDouble(account, "balance", NaN));

export const BalanceResponse = {
  /** Read with the usual defaults, such an answer would show a full account as empty. */
  isDamaged(json: Json) {
    const { accounts } = parseJsonToMap(json, "balance");
    if (!Array.isArray(accounts)) return true;
    // A player may have no account yet.
    if (accounts.length === 0) return false;
    if (accounts.some(isCash)) return !accounts.filter(isCash).every(isReadable);
    // An entry without a type may have been the cash account.
    return !accounts.some(isReadable) || !accounts.every(hasType);
  },

  namesCash: ({ accounts }: BalanceResponse) => accounts.some(isCash),

  fromJson: (json: Json): BalanceResponse => ({
    accounts: parseJsonToRecords(parseJsonToMap(json, "balance"), "accounts", readAccount),
  }),
};
