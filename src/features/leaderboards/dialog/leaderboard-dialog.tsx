import { useLayer } from "#/navigation";
import { isPhone } from "#/platform";
import { LeaderboardLocale, UtilsLocale } from "#/texts";
import { classes, IconButton } from "#/ui";
import { LeaderboardItem, RankingWS } from "../client/records";
import type { LeaderboardCubit } from "../standings/leaderboard-cubit";
import { LeaderboardCards } from "./leaderboard-cards";
import css from "./leaderboard-dialog.module.css";
import { TableWidget } from "./table-widget";

/** Light in both themes. */
export function LeaderboardDialog({ cubit }: { cubit: LeaderboardCubit }) {
  const { close } = useLayer();
  const { leaderboards, currentLeaderboard: board, highlighted } = cubit.state.value;
  if (!board) return null;

  return (
    <div class={classes(css.dialog, !isPhone() && css.onTablet)} data-theme="light">
      <IconButton icon="ui/close" label={UtilsLocale.current.close} class={css.close} onPressed={() => close()} />
      <header class={css.header}>
        <h2>{board.title}</h2>
        <p>{board.description}</p>
      </header>
      {LeaderboardItem.phaseOf(board) === "active" && <HighlightedRanks rows={highlighted} />}
      <TableWidget cubit={cubit} board={board} />
      <LeaderboardCards
        leaderboards={leaderboards}
        current={board}
        onChosen={({ id }) => cubit.setCurrentLeaderboardId(id)}
      />
    </div>
  );
}

/** Keeps its room while the first rows are on their way. */
function HighlightedRanks({ rows }: { rows: readonly RankingWS[] | undefined }) {
  return (
    <div class={css.ranks} data-testid="highlightedRanks">
      {rows?.some(({ isUser }) => isUser)
        ? rows.map((row, place) => (
            <div key={place} class={classes(css.rank, row.isUser && css.own)}>
              {!RankingWS.isInitial(row) && (
                <>
                  <strong>#{row.rank}</strong>
                  <span class="cut">{row.username}</span>
                  <b>{row.points}</b>
                </>
              )}
            </div>
          ))
        : rows && <p>{LeaderboardLocale.current.ldUnqualifiedText}</p>}
    </div>
  );
}
