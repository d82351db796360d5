import { defer, filter, merge, repeat, skip, switchMap, take, timer } from "rxjs";
import { addDays, startOfDay } from "#/core";
import { BalanceModel, bookingTime } from "#/features/wallet";
import { appLifecycleSubject } from "#/platform";

/** The service's day may begin a little after the phone's. */
const clockDifference = 5000;

/** Tells when a player may have other chances than before: after a deposit, on a new day, and on his return. */
export function chanceNews() {
  const deposits = BalanceModel.instance.moves$.pipe(filter((cause) => cause === "deposit"));
  const untilNextDay = () => +addDays(startOfDay(new Date()), 1) + clockDifference - Date.now();
  const newDays = defer(() => timer(untilNextDay())).pipe(repeat());
  const returns = appLifecycleSubject.pipe(
    skip(1),
    filter((state) => state === "resumed"),
    // He may have deposited elsewhere a moment ago.
    switchMap(() => timer(0, bookingTime).pipe(take(2))),
  );
  return merge(deposits, newDays, returns);
}
