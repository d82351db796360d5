import { Fragment } from "preact";
import { useLayoutEffect, useRef, useState } from "preact/hooks";
import { LeaderboardLocale } from "#/texts";
import { CenteredSpinner, Html, SvgIcon, Tabs } from "#/ui";
import { formattedPoints, LeaderboardItem, type PrizeItem, RankingItemAPI } from "../client/records";
import type { LeaderboardCubit } from "../standings/leaderboard-cubit";
import css from "./table-widget.module.css";

type Tab = "ldPrizesText" | "ldRankingText" | "ldRulesText";

/** The tabs are those of the leaderboard that the dialog opened on; another card only changes what they hold. */
export function TableWidget({ cubit, board }: { cubit: LeaderboardCubit; board: LeaderboardItem }) {
  const [tabs] = useState<Tab[]>(
    board.prizeDistributionId >= 0
      ? ["ldPrizesText", "ldRankingText", "ldRulesText"]
      : ["ldRankingText", "ldRulesText"],
  );
  const [tab, setTab] = useState<Tab>("ldRankingText");
  const { prizes, ranking, rule } = cubit.state.value;
  const texts = LeaderboardLocale.current;
  const pages = {
    ldPrizesText: prizes && <PrizeWidget prizes={prizes} />,
    ldRankingText: ranking && (
      <RankingWidget ranking={ranking} board={board} username={cubit.configParameters.username} />
    ),
    ldRulesText: rule === undefined ? undefined : <Html html={rule} class={css.rules} />,
  };

  return (
    <>
      <Tabs
        class={css.tabs}
        labels={tabs.map((key) => texts[key])}
        selectedIndex={tabs.indexOf(tab)}
        onSelected={(at) => setTab(tabs[at]!)}
      />
      <div key={tab} class={css.page} role="tabpanel" aria-label={texts[tab]} tabIndex={0}>
        {pages[tab] ?? <CenteredSpinner />}
      </div>
    </>
  );
}

interface RankingProps {
  ranking: readonly RankingItemAPI[];
  board: LeaderboardItem;
  username: string;
}

function RankingWidget({ ranking, board, username }: RankingProps) {
  const texts = LeaderboardLocale.current;
  const own = ranking.find((row) => RankingItemAPI.isOf(row, username));
  const ownRow = useRef<HTMLTableRowElement>(null);
  useLayoutEffect(() => {
    const [row, page] = [ownRow.current, ownRow.current?.closest("[role=tabpanel]")];
    if (row && page) page.scrollTop = row.offsetTop - (page.clientHeight - row.offsetHeight) / 2;
  }, [ranking]);

  return (
    <>
      {!own && (
        <p class={css.banner}>
          {LeaderboardItem.phaseOf(board) === "terminated"
            ? texts.ldNotQualifiedTextPast
            : texts.ldNotQualifiedTextPresent}
        </p>
      )}
      <table class={css.table}>
        <thead>
          <tr>
            <th>{texts.ldPositionText}</th>
            <th>{texts.ldPlayerText}</th>
            <th>{texts.ldScoreText}</th>
          </tr>
        </thead>
        <tbody>
          {ranking.map((row, at) => (
            <Fragment key={at}>
              {row.rank > (ranking[at - 1] ?? row).rank + 1 && (
                <tr>
                  <td colSpan={3} class={css.gap}>
                    ...
                  </td>
                </tr>
              )}
              <tr ref={row === own ? ownRow : undefined} aria-current={row === own}>
                <td>
                  <span class={css.place}>
                    <SvgIcon name={row.rank === 1 ? "avatar1" : "avatar"} size={30} />
                    {row.rank}
                  </span>
                </td>
                <td>{row.username}</td>
                <td>{formattedPoints(row.points)}</td>
              </tr>
            </Fragment>
          ))}
        </tbody>
      </table>
    </>
  );
}

function PrizeWidget({ prizes }: { prizes: readonly PrizeItem[] }) {
  const texts = LeaderboardLocale.current;
  return (
    <table class={css.table}>
      <thead>
        <tr>
          <th>{texts.ldPositionText}</th>
          <th>{texts.ldPrizesText}</th>
        </tr>
      </thead>
      <tbody>
        {prizes.map(({ minPosition, maxPosition, prize }, at) => (
          <tr key={at}>
            <td>{minPosition === maxPosition ? minPosition : `${minPosition} la ${maxPosition}`}</td>
            <td>{prize}</td>
          </tr>
        ))}
      </tbody>
    </table>
  );
}
