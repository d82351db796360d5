import { useLayoutEffect, useMemo } from "preact/hooks";
import { NavigatorService } from "#/navigation";
import { lockOrientation } from "#/platform";
import { LeaderboardLocale } from "#/texts";
import { type ConfigParameters, formattedPoints } from "../client/records";
import { LeaderboardDialog } from "../dialog/leaderboard-dialog";
import css from "./leaderboard-button.module.css";
import { LeaderboardCubit } from "./leaderboard-cubit";

async function showLeaderboardDialog(cubit: LeaderboardCubit) {
  lockOrientation("portrait-primary");
  void cubit.setCurrentLeaderboardId();
  await NavigatorService.instance.push({
    kind: "dialog",
    label: LeaderboardLocale.current.ldRankingText,
    View: () => <LeaderboardDialog cubit={cubit} />,
  });
  lockOrientation("any");
}

/** The player's rank in a game's bar. It shows nothing until that is known, and so never for a game without leaderboards. */
export default function LeaderboardButton({ username, externalGameId, languageCode }: ConfigParameters) {
  const cubit = useMemo(
    () => new LeaderboardCubit({ username, externalGameId, languageCode }),
    [username, externalGameId, languageCode],
  );
  useLayoutEffect(() => {
    void cubit.fetchLeaderBoards();
    return () => cubit.close();
  }, [cubit]);

  const row = cubit.state.value.userRanking;
  if (!row) return null;
  return (
    <button
      type="button"
      class={`tap ${css.button}`}
      data-theme="light"
      data-testid="LeaderboardOverlay"
      aria-haspopup="dialog"
      onClick={() => void showLeaderboardDialog(cubit)}
    >
      <span class={css.rank}>#{row.rank}</span>
      <span class="cut">{row.username}</span>
      <strong>{formattedPoints(row.points)}</strong>
    </button>
  );
}
