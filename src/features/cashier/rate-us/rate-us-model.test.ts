import { expect, test, vi } from "vitest";
import { RemoteConfig } from "#/config";
import { NavigatorService } from "#/navigation";
import { RateUsModel } from "./rate-us-model";

test.each([
  [true, [1, 6]],
  [false, []],
])("in the store: %s; a review is asked for after withdrawals %j", async (isInStore, expected) => {
  vi.useFakeTimers();
  vi.spyOn(RemoteConfig.instance, "appAndroidIsAvailableInStore", "get").mockReturnValue(isInStore);
  const asked: number[] = [];
  for (let nth = 1; nth <= 7; nth++) {
    void RateUsModel.instance.successfulWithdrawal();
    await vi.advanceTimersByTimeAsync(2000);
    const dialog = NavigatorService.instance.top.value;
    if (dialog) asked.push(nth);
    dialog?.close();
  }
  expect(asked).toEqual(expected);
});
