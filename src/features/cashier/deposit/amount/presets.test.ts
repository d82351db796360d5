import { expect, test } from "vitest";
import { presetsFor } from "./presets";

const row = (amount: number, createTime = "2026-09-01T10:00:00") => ({
  id: "T1",
  type: "Deposit",
  status: "Declined",
  paymentInstrument: "Visa",
  paymentInstrumentId: 1,
  amount,
  createTime,
});

test.each([
  ["no deposit", [], 1, [150, 100, 50]],
  ["an average of 100.4", [row(100), row(100.8)], 1, [150, 100, 50]],
  ["an average of 100.5", [row(100), row(101)], 1, [300, 150, 100]],
  ["3000 by card", [row(3000)], 1, [5000, 2000, 1000]],
  ["3000 by Aircash", [row(3000)], 15, [7000, 5000, 2000]],
  ["6000 by Aircash", [row(6000)], 15, [10_000, 7000, 5000]],
  ["an unreadable date", [row(400), row(400, "soon")], 1, [150, 100, 50]],
])("the presets after %s", (_name, deposits, methodId, presets) => {
  expect(presetsFor(deposits, methodId)).toEqual(presets);
});
