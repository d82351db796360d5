import {
  type Json,
  parseJsonToDouble,
  parseJsonToList,
  parseJsonToMap,
  parseJsonToRecords,
  parseJsonToString,
} from "#/core";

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

export const BalanceResponse = {
  /** An answer whose cash account is lost or unreadable would show a full account as empty. */
  namesCash: (json: Json) =>
    parseJsonToList(parseJsonToMap(json, "balance"), "accounts").some(
      (each) =>
        parseJsonToString(each, "accountType") === "Money" && !Number.isNaN(parseJsonToDouble(each, "balance", NaN)),
    ),

  fromJson: (json: Json): BalanceResponse => ({
    accounts: parseJsonToRecords(parseJsonToMap(json, "balance"), "accounts", readAccount),
  }),
};
