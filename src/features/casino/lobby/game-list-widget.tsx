import { Fragment } from "preact";
import { useLayoutEffect, useRef, useState } from "preact/hooks";
import { FirstScreen, lazyView } from "#/navigation";
import { nextPaint } from "#/platform";
import { LumoraLocale, UtilsLocale } from "#/texts";
import { EmptyPlaceHolderWidget, OutlinedButton } from "#/ui";
import { type GameGroup, GameGroupLayoutType } from "../catalogue/game-group";
import { jackpotRowHeight } from "../tiles/tile-sizes";
import { GameListSkeleton, GameListView } from "./game-list-view";
import css from "./lobby.module.css";
import { ProviderListWidget } from "./provider-list-widget";

const rowsInView = 2;

// These lie below the first screen.
const JackpotCardList = lazyView(() => import("../jackpots/jackpot-card-list"), { quiet: true });
const Top10Lists = lazyView(() => import("../top-10/top-10-lists"), { quiet: true });

/** Keeps the row's room until its first result, so that the rows below do not jump. */
function JackpotPlace() {
  return (
    <div class={css.awaited} style={{ "--row-height": `${jackpotRowHeight()}px` }}>
      <JackpotCardList />
    </div>
  );
}

/** How many rows to draw: the first at once and two more with each frame, so that no frame takes long. */
function useRowsInTurn(count: number) {
  const [shown, setShown] = useState(1);
  useLayoutEffect(() => {
    if (shown < count) void nextPaint().then(() => setShown(shown + 2));
  }, [shown, count]);
  return Math.min(shown, count);
}

function SkeletonRows() {
  return Array.from({ length: useRowsInTurn(3) }, (_, at) => <GameListSkeleton key={at} />);
}

/** Under a tall slider it would lie below the screen's edge, and the lobby would look blank. */
function EmptyLobby({ isFailed, onRetry }: { isFailed: boolean; onRetry: () => unknown }) {
  const box = useRef<HTMLDivElement>(null!);
  useLayoutEffect(() => {
    box.current.scrollIntoView({ block: "nearest" });
  }, []);
  return (
    <div ref={box}>
      <EmptyPlaceHolderWidget
        message={isFailed ? UtilsLocale.current.loadFailed : LumoraLocale.current.casinoScreenNoGamesText}
      >
        <OutlinedButton size="medium" class={css.retry} onPressed={onRetry}>
          {UtilsLocale.current.tryAgain}
        </OutlinedButton>
      </EmptyPlaceHolderWidget>
    </div>
  );
}

interface Props {
  /** Undefined while they load. */
  groups: readonly GameGroup[] | undefined;
  isFailed: boolean;
  hasJackpots: boolean;
  /** When it changes, the rows that load their own content do so again. */
  edition: string;
  onRetry: () => unknown;
}

export function GameListWidget({ groups, isFailed, hasJackpots, edition, onRetry }: Props) {
  // The rows below the edge would keep a remembered player's login and balance waiting.
  const dueRows = FirstScreen.instance.isShown.value ? Infinity : rowsInView;
  const shownRows = useRowsInTurn(Math.min(groups?.length ?? 0, dueRows));
  if (!groups) return <SkeletonRows />;
  if (groups.length === 0) return <EmptyLobby isFailed={isFailed} onRetry={onRetry} />;

  function rowOf(group: GameGroup, isFirst: boolean) {
    const layout = group.layoutType;
    if (GameGroupLayoutType.isPlain(layout)) return <GameListView group={group} isFirst={isFirst} />;
    if (layout === "jackpot") return hasJackpots && <JackpotPlace />;
    if (layout === "providers") return <ProviderListWidget key={edition} />;
    if (layout === "top10" || layout === "hourlyHot" || layout === "hourlyCold" || layout === "winners")
      return <Top10Lists key={edition} layout={layout} />;
    return null;
  }

  const active = groups.filter(({ isInactive }) => !isInactive);
  return active.slice(0, shownRows).map((group, at) => <Fragment key={group.id}>{rowOf(group, at === 0)}</Fragment>);
}
