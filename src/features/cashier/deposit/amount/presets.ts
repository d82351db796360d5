import { parseDateTime } from "#/core";
import type { TransactionHistoryItem } from "#/features/wallet";
import { methodIds } from "../../methods/payment-provider";
import { getRecentDeposits, sumOf } from "../deposit-history";

/** In lei. */
export type Presets = readonly number[];

/** Vouchers exist in these values only, so no amount is typed for them. A list for each block. */
export const voucherPresets: Partial<Record<number, readonly Presets[]>> = {
  [methodIds.abon]: [[25, 50, 100, 150, 200, 300]],
  [methodIds.okto]: [
    [50, 100, 500],
    [20, 150, 250, 1000],
    [1500, 2500, 3000, 4500],
  ],
};

const usual = [150, 100, 50];
const byAverage: readonly (readonly [upTo: number, presets: Presets])[] = [
  [100, usual],
  [150, [300, 150, 100]],
  [200, [500, 200, 150]],
  [500, [1000, 500, 200]],
  [1000, [1500, 1000, 500]],
  [2500, [5000, 2000, 1000]],
  [5000, [7000, 5000, 2000]],
];

export function presetsFor(deposits: readonly TransactionHistoryItem[], methodId: number): Presets {
  const isUnreadable = deposits.length > 1 && deposits.some(({ createTime }) => !parseDateTime(createTime));
  if (deposits.length === 0 || isUnreadable) return usual;
  const average = Math.round(sumOf(deposits) / deposits.length);
  const counted = methodId === methodIds.aircash ? average : Math.min(average, 2500);
  return byAverage.find(([upTo]) => counted <= upTo)?.[1] ?? [10_000, 7000, 5000];
}

/** Three amounts near what the player usually deposits, largest first. */
export const getDepositQuickSelectionValues = async (methodId: number) =>
  presetsFor(await getRecentDeposits().catch(() => []), methodId);
