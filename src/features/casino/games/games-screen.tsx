/*
 * Shows a list of games under an app bar, building the model from the route's arguments and
 * leaving the display to GamesContent.
 */
import { useLayoutEffect, useState } from "preact/hooks";
import type { ScreenProps } from "#/navigation";
import { AppLanguageModel, LumoraLocale } from "#/texts";
import { LumoraAppBar } from "#/ui";
import { FavouriteModel } from "../favourites/favourite-model";
import { GamesContent } from "./games-content";
import { GamesScreenModel } from "./games-screen-model";

export default function GamesScreen(props: ScreenProps<"gamesScreenRoute">) {
  // The initialiser runs once, so later changes of the props do not reach the model.
  const [model] = useState(() => new GamesScreenModel(props));
  const locale = AppLanguageModel.instance.appLocale.value;
  // The favourites arrive after the login, which may be after this screen has opened.
  const hasFavourites = model.isFavorites && FavouriteModel.instance.isKnown.value;
  // Loading again is needed because the model reads the favourite ids only once per load.
  useLayoutEffect(() => void model.getGames(), [model, locale, hasFavourites]);

  return (
    <LumoraAppBar screenName={`games_screen_${props.title ?? ""}`} title={LumoraLocale.current.gamesScreenAppBarTitle}>
      <GamesContent model={model} />
    </LumoraAppBar>
  );
}
