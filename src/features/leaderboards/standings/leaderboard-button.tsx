import { useLayoutEffect, useMemo, useRef } from "preact/hooks";
import { NavigatorService } from "#/navigation";
import { lockOrientation } from "#/platform";
import { LeaderboardLocale } from "#/texts";
import { type ConfigParameters, formattedPoints } from "../client/records";
import { LeaderboardDialog } from "../dialog/leaderboard-dialog";
import css from "./leaderboard-button.module.css";
import { LeaderboardCubit } from "./leaderboard-cubit";

/** The player's rank in a game's bar. It shows nothing until that is known, and so never for a game without leaderboards. */
export default function LeaderboardButton({ username, externalGameId, languageCode }: ConfigParameters) {
  const cubit = useMemo(
    () => new LeaderboardCubit({ username, externalGameId, languageCode }),
    [username, externalGameId, languageCode],
  );
  const closeDialog = useRef<(() => void) | undefined>(undefined);
  useLayoutEffect(() => {
    void cubit.fetchLeaderBoards();
    return () => {
      closeDialog.current?.();
      cubit.close();
    };
  }, [cubit]);

  async function showLeaderboardDialog() {
    lockOrientation("portrait-primary");
    void cubit.setCurrentLeaderboardId();
    const dialog = NavigatorService.instance.show({
      kind: "dialog",
      label: LeaderboardLocale.current.ldRankingText,
      View: () => <LeaderboardDialog cubit={cubit} />,
    });
    closeDialog.current = dialog.close;
    await dialog.result;
    // When the game has ended beneath the dialog, the app's own orientations are back already.
    if (!cubit.isClosed) lockOrientation("any");
  }

  const row = cubit.state.value.userRanking;
  if (!row) return null;
  return (
    <button
      type="button"
      class={`tap ${css.button}`}
      data-theme="light"
      data-testid="LeaderboardOverlay"
      aria-haspopup="dialog"
      onClick={() => void showLeaderboardDialog()}
    >
      <span class={css.rank}>#{row.rank}</span>
      <span class="cut">{row.username}</span>
      <strong>{formattedPoints(row.points)}</strong>
    </button>
  );
}
