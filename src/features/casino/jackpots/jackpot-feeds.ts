// Each feed runs while it is listened to, and only its newest request counts.
import {
  catchError,
  concat,
  concatMap,
  defer,
  EMPTY,
  filter,
  interval,
  map,
  merge,
  of,
  startWith,
  switchMap,
  takeUntil,
  timer,
} from "rxjs";
import { byBrand } from "#/config";
import { isForeground } from "#/platform";
import { GameCmsRestApiDataProvider } from "../catalogue/game-cms-rest-api-data-provider";

/** A request that fails changes nothing: the next one is not far. */
const ifKnown = <Value>(ask: () => Promise<Value>) => defer(ask).pipe(catchError(() => EMPTY));
const megaJackpot = () => ifKnown(() => GameCmsRestApiDataProvider.instance.getMegaJackpotData());
const foregroundTicks = (period: number) => interval(period).pipe(filter(isForeground));

async function getJackpotData(lowerBy: number) {
  if (!isForeground()) return [];
  const jackpots = await GameCmsRestApiDataProvider.instance.getAllJackpotData();
  return jackpots.map((jackpot) => ({ ...jackpot, levels: jackpot.levels.map((amount) => amount - lowerBy) }));
}

/** The first result is one leu low, so that the counters roll as soon as the second comes. */
export const jackpotListFeed = () =>
  concat(of(1), timer(1000, 10_000).pipe(map(() => 0))).pipe(
    switchMap((lowerBy) => ifKnown(() => getJackpotData(lowerBy))),
  );

export const megaJackpotFeed = () =>
  foregroundTicks(byBrand({ PLV: 60_000, other: 10_000 })).pipe(startWith(0), switchMap(megaJackpot));

/** Begins one leu low and asks again at once. */
export function agencyJackpotFeed() {
  const ticks = foregroundTicks(10_000);
  const opening = of(1, 0).pipe(concatMap((lowerBy) => megaJackpot().pipe(map((amount) => amount - lowerBy))));
  return merge(opening.pipe(takeUntil(ticks)), ticks.pipe(switchMap(megaJackpot)));
}
