/*
 * Shows one fixed category through GamesContent and loads it afresh whenever its page becomes the
 * current one.
 */
import { useLayoutEffect, useRef, useState } from "preact/hooks";
import { Brand } from "#/config";
import { NavigatorService } from "#/navigation";
import { GameCategoryItem } from "../catalogue/game-group";
import { GamesContent } from "./games-content";
import { GamesScreenModel } from "./games-screen-model";

/** The home page's list of jackpot games. Each visit begins at its top. */
export default function JackpotsPage() {
  const { id, name } = GameCategoryItem.jackpotsCategory;
  const [model] = useState(() => new GamesScreenModel({ title: name, categoryId: String(id), isCategory: true }));
  const scroller = useRef<HTMLDivElement>(null);
  const isShown = NavigatorService.instance.currentPage.value === "jackpot";

  useLayoutEffect(() => {
    if (!isShown) return;
    scroller.current?.scrollTo(0, 0);
    // Quiet, so the games of the last visit stay while new ones are fetched. Before any load has
    // ended, isLoading is still true and the skeleton shows.
    void model.getGames({ isQuiet: true });
  }, [model, isShown]);

  return <GamesContent model={model} hasTiledGround={Brand.fromEnvironment().is("OMBT")} scrollerRef={scroller} />;
}
