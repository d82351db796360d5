import { asyncScheduler, filter, throttleTime } from "rxjs";
import { instanceOf } from "#/core";
import { AppLanguageModel } from "#/texts";
import { FavoriteMarketDataProvider } from "./favourites/favourites";
import { LanguageCubit } from "./language-cubit";
import { LiveCubit } from "./live/live-cubit";
import { AuthenticationCubit } from "./login/authentication-cubit";
import { SportsCubit } from "./prematch/sports-cubit";
import { LiveStreamingService } from "./streams/live-streaming-service";

const streamsInterval = 30_000;

/** Opens both offers, and keeps them and the sportsbook's session in step with the app's language and player. */
export default function startOffer() {
  const live = LiveCubit.instance;
  live.connect();
  SportsCubit.instance.fetchMeta();
  instanceOf(FavoriteMarketDataProvider); // Its boxes must be open before a page chooses which markets to unfold.

  let isStarted = false; // The subject replays a change that the first load has seen already.
  AppLanguageModel.instance.appLocaleSubject.subscribe(() => isStarted && LanguageCubit.instance.changeLanguage());
  isStarted = true;

  AuthenticationCubit.instance.states$.subscribe(() => live.resetConnection());
  AuthenticationCubit.instance.followPlayer();

  live.states$
    .pipe(
      filter(
        (state) => state.kind === "LiveMetaLoadedState" || (state.kind === "LiveMatchAddedState" && !!state.details),
      ),
      throttleTime(streamsInterval, asyncScheduler, { trailing: true }),
    )
    .subscribe(() => void LiveStreamingService.instance.fetchStreams());
}
