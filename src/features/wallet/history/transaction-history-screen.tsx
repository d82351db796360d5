/*
 * Shows deposits, withdrawals and games as three tabs under one app bar. The route picks the first
 * tab. From then on a list of visited tabs decides both which panel is visible and which views are
 * mounted, so a tab that was left stays mounted but hidden, and one that was never opened renders
 * nothing.
 */
import { useState } from "preact/hooks";
import type { ScreenProps } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { LumoraAppBar, Tabs } from "#/ui";
import { GameHistoryWidget } from "./game-history-widget";
import css from "./history.module.css";
import { PaymentHistoryWidget } from "./payment-history-widget";
import { useHistoryLists } from "./transaction-history-model";

const Withdrawals = ({ isCash }: { isCash?: boolean }) => (
  <PaymentHistoryWidget direction="withdrawal" isCash={isCash} />
);

/**
 * The order gives the route's `tab` its meaning: 0 is deposits, 1 withdrawals, 2 games.
 */
const tabs = [
  { title: "transactionHistoryDepositTitle", View: () => <PaymentHistoryWidget direction="deposit" /> },
  { title: "transactionHistoryWithdrawalTitle", View: Withdrawals },
  { title: "myAccountScreenGameHistoryButtonText", View: GameHistoryWidget },
] as const;

export default function TransactionHistoryScreen({ tab = 0, isCash }: ScreenProps<"transactionHistoryInfoRoute">) {
  useHistoryLists();
  const texts = LumoraLocale.current;
  /** The tabs opened so far, the shown one last. A tab loads at its first visit and then keeps its filters. */
  const [visited, setVisited] = useState([tab in tabs ? tab : 0]);
  // The list starts with one entry and each choice appends one, so there is a last one. From [0],
  // choosing 1 and then 0 gives [0, 1] and then [1, 0].
  const shown = visited.at(-1)!;
  const header = (
    <Tabs
      isAccented
      labels={tabs.map(({ title }) => texts[title])}
      selectedIndex={shown}
      onSelected={(index) => setVisited([...visited.filter((each) => each !== index), index])}
    />
  );

  return (
    <LumoraAppBar screenName="playHistory" title={texts.historyScreenTitle} header={header}>
      {tabs.map(({ title, View }, at) => (
        <div key={title} class={css.panel} role="tabpanel" aria-label={texts[title]} hidden={at !== shown}>
          {visited.includes(at) && <View isCash={isCash} />}
        </div>
      ))}
    </LumoraAppBar>
  );
}
