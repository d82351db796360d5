// Each feed runs while it is listened to, and only its newest request counts.
import {
  catchError,
  concat,
  concatMap,
  defer,
  distinctUntilChanged,
  EMPTY,
  filter,
  interval,
  map,
  merge,
  type Observable,
  of,
  scan,
  startWith,
  switchMap,
  takeUntil,
  timer,
} from "rxjs";
import { byBrand } from "#/config";
import { isForeground } from "#/platform";
import { GameCmsRestApiDataProvider } from "../catalogue/game-cms-rest-api-data-provider";
import type { Jackpot } from "./jackpot";

/** Undefined if the request fails. The opening one, `lowerBy` a leu, says nothing then: the next follows at once. */
const answerTo = <Value>(ask: () => Promise<Value>, lowerBy: number) =>
  defer(ask).pipe(catchError(() => (lowerBy > 0 ? EMPTY : of(undefined))));
const megaJackpot = (lowerBy = 0) =>
  answerTo(async () => (await GameCmsRestApiDataProvider.instance.getMegaJackpotData()) - lowerBy, lowerBy);
const foregroundTicks = (period: number) => interval(period).pipe(filter(isForeground));

const mostPatience = 10_000;

/**
 * A request that fails changes nothing: the next one is not far. But if there was no answer yet, a failure or a long
 * silence means that there are `none`, as their room would stay empty.
 */
const lastKnown =
  <Value>(none: Value) =>
  (answers: Observable<Value | undefined>) =>
    merge(answers, timer(mostPatience).pipe(map(() => undefined))).pipe(
      scan((known: Value, answer) => answer ?? known, none),
      distinctUntilChanged(),
    );

async function getJackpotData(lowerBy: number) {
  if (!isForeground()) return [];
  const jackpots = await GameCmsRestApiDataProvider.instance.getAllJackpotData();
  return jackpots.map((jackpot) => ({ ...jackpot, levels: jackpot.levels.map((amount) => amount - lowerBy) }));
}

/** The first result is one leu low, so that the counters roll as soon as the second comes. */
export const jackpotListFeed = () =>
  concat(of(1), timer(1000, 10_000).pipe(map(() => 0))).pipe(
    switchMap((lowerBy) => answerTo(() => getJackpotData(lowerBy), lowerBy)),
    lastKnown<Jackpot[]>([]),
  );

export const megaJackpotFeed = () =>
  foregroundTicks(byBrand({ PLV: 60_000, other: 10_000 })).pipe(
    startWith(0),
    switchMap(() => megaJackpot()),
    lastKnown(0),
  );

/** Begins one leu low and asks again at once. */
export function agencyJackpotFeed() {
  const ticks = foregroundTicks(10_000);
  const opening = of(1, 0).pipe(concatMap((lowerBy) => megaJackpot(lowerBy)));
  return merge(opening.pipe(takeUntil(ticks)), ticks.pipe(switchMap(() => megaJackpot()))).pipe(lastKnown(0));
}
