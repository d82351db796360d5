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

export const BalanceResponse = {
  fromJson: (json: Json): BalanceResponse => ({
    accounts: parseJsonToRecords(parseJsonToMap(json, "balance"), "accounts", readAccount),
  }),
};
