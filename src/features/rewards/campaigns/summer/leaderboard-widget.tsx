/*
 * Draws the ranking as a paged list and repeats the player's own entry below it while his listed
 * row is out of view. Rows come from the model's entries, and the pages are fetched through the
 * model, which fills in the own entry along with them. The listed own row reports whether it can
 * be seen, and that flag, together with the own entry and the visitor's state, decides whether the
 * pinned copy is drawn. Leaving the widget clears the model's data.
 */
import { useLayoutEffect, useRef, useState } from "preact/hooks";
import { UserModel } from "#/session";
import { PelvoraSummerPromoLocale } from "#/texts";
import { classes, PaginatedList, SvgIcon, TextButton } from "#/ui";
import { hideUsername } from "../participation/hide-username";
import css from "./leaderboard.module.css";
import { SummerPromoModel } from "./summer-promo-model";
import { UserEntry } from "./summer-promo-provider";

/**
 * Prizes are drawn up to and including this rank: rank 35 shows its prize, rank 36 leaves the cell
 * empty.
 */
const lastPaidRank = 35;

interface RowProps {
  entry: UserEntry;
  /** Hears whether any of the row shows within the list. */
  onVisibility?: (isVisible: boolean) => void;
  testId?: string;
}

function LeaderboardRow({ entry: { username, rank, points, prize }, onVisibility, testId }: RowProps) {
  const row = useRef<HTMLDivElement>(null!);
  const user = UserModel.instance;
  // A matching name counts just while the visitor is a player. The flag both highlights the row
  // and lets hideUsername show the name whole.
  const isOwn = user.visitor.value === "player" && username === user.userName.value;

  // Rows are keyed by position, so a mounted row can be handed another entry. When it stops being
  // the player's own, onVisibility turns undefined and the cleanup runs. The state setter passed
  // in keeps its identity, so plain renders do not rebuild the observer.
  useLayoutEffect(() => {
    if (!onVisibility) return undefined;
    // Measured against the list box rather than the viewport, so a row scrolled out of the box
    // counts as hidden.
    const root = row.current.closest(`.${css.list}`);
    const observer = new IntersectionObserver((seen) => onVisibility(seen.at(-1)!.isIntersecting), {
      root,
      // A row that only touches the edge is out of sight.
      rootMargin: "-1px",
    });
    // Several changes may arrive in one callback; the last record is the newest, hence at(-1)
    // above.
    observer.observe(row.current);
    return () => {
      observer.disconnect();
      // Disconnecting sends no final record. Without this call the flag could stay true after the
      // row is gone, and the pinned copy would not come back.
      onVisibility(false);
    };
  }, [onVisibility]);

  return (
    <div ref={row} class={classes(css.row, isOwn && css.own)} data-rank={rank} data-testid={testId}>
      <span class={css.place}>
        {rank}.{rank >= 1 && rank <= 3 && <SvgIcon name={`png/Cupa_locul_${rank}`} size={20} />}
      </span>
      <span class="cut">{hideUsername(username, isOwn)}</span>
      <span class={css.score}>{points}</span>
      <span class={css.score}>{rank <= lastPaidRank && prize}</span>
    </div>
  );
}

/** The ranking. The player's own row stands under the list while it is out of sight. */
export function LeaderboardWidget() {
  const model = SummerPromoModel.instance;
  const texts = PelvoraSummerPromoLocale.current;
  const [showAll, setShowAll] = useState(false);
  const [isUserRowVisible, setUserRowVisible] = useState(false);
  useLayoutEffect(() => () => model.clearData(), [model]);

  const own = model.userEntry.value;
  // The flag starts false, so the pinned row shows as soon as the own entry is known, even if his
  // page of the list is not loaded yet.
  const isPinned = UserEntry.isNotInitial(own) && !isUserRowVisible && UserModel.instance.visitor.value === "player";
  return (
    <section class={css.board} aria-label={texts.plv35leaderboardTitle}>
      <div class={classes(css.row, css.head)}>
        <span>{texts.plv35leaderboardPosition}</span>
        <span>{texts.plv35leaderboardUsername}</span>
        <span>{texts.plv35leaderboardPointsText}</span>
        <span>{texts.plv35leaderboardPrizeText}</span>
      </div>
      <div class={classes(css.list, !showAll && css.short)} data-testid="summerRankingList">
        <div>
          <PaginatedList
            items={model.entries}
            fetchPage={(page) => model.fetchLeaderboard(page)}
            refreshOn={model.rankingChanged$}
            canPullToRefresh={showAll}
            itemBuilder={(entry, at) => (
              <LeaderboardRow
                key={at}
                entry={entry}
                onVisibility={entry.username === own.username ? setUserRowVisible : undefined}
              />
            )}
          />
        </div>
      </div>
      {isPinned && <LeaderboardRow entry={own} testId="summerRankingPinnedRow" />}
      <TextButton class={css.toggle} onPressed={() => setShowAll(!showAll)}>
        <span class={css.place}>
          {showAll ? (
            <SvgIcon name="ui/chevron_up" size={20} label={texts.plv35leaderboardSeeTopButton} />
          ) : (
            <>
              {texts.plv35leaderboardSeeAllButton}
              <SvgIcon name="ui/chevron_down" size={20} />
            </>
          )}
        </span>
      </TextButton>
    </section>
  );
}
