import { asyncScheduler, EMPTY, filter, mergeWith, of, throttleTime } from "rxjs";
import { instanceOf } from "#/core";
import { FavoriteMarketDataProvider } from "./favourites/favourites";
import { LanguageCubit } from "./language-cubit";
import { LiveCubit } from "./live/live-cubit";
import { AuthenticationCubit } from "./login/authentication-cubit";
import { SportsCubit } from "./prematch/sports-cubit";
import { LiveStreamingService } from "./streams/live-streaming-service";

const streamsInterval = 30_000;

function prepare() {
  instanceOf(FavoriteMarketDataProvider); // Its boxes must be open before a page chooses which markets to unfold.
  LanguageCubit.instance.followApp();
}

// A way into the sportsbook opens its own offer ahead of all the rest.

export function openPrematchOffer() {
  SportsCubit.instance.open();
  prepare();
}

export function openLiveOffer() {
  LiveCubit.instance.connect();
  prepare();
}

/** Opens both offers, and keeps them and the sportsbook's session in step with the app's language and player. */
export default function startOffer() {
  const live = LiveCubit.instance;
  openPrematchOffer();
  openLiveOffer();

  AuthenticationCubit.instance.punterChanges$.subscribe(() => live.resetConnection());
  AuthenticationCubit.instance.followPlayer();

  live.states$
    .pipe(
      filter(
        (state) => state.kind === "LiveMetaLoadedState" || (state.kind === "LiveMatchAddedState" && !!state.details),
      ),
      mergeWith(live.isLoading.peek() ? EMPTY : of(undefined)),
      throttleTime(streamsInterval, asyncScheduler, { trailing: true }),
    )
    .subscribe(() => void LiveStreamingService.instance.fetchStreams());
}
