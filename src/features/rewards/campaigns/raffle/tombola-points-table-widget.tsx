import { useState } from "preact/hooks";
import { capitalizeFirstLetter, formatDate } from "#/core";
import { AppLanguageModel, FestivoraLocale } from "#/texts";
import { CenteredSpinner, classes, EmptyPlaceHolderWidget, ErrorState, Tabs } from "#/ui";
import { FestivoraModel } from "./festivora-model";
import { getPrizeLabel } from "./monthly-prizes";
import type { DrawDate } from "./tombola-data-provider";
import css from "./winners.module.css";

const monthOf = (date?: DrawDate) =>
  date && capitalizeFirstLetter(formatDate(date.day, "MMMM", AppLanguageModel.instance.appLocale.value.name));

function MonthButton({ date, testId, onPressed }: { date?: DrawDate; testId: string; onPressed: () => unknown }) {
  if (!date) return <span />;
  return (
    <button type="button" class={classes(css.month, "tap")} data-testid={testId} onClick={() => onPressed()}>
      {monthOf(date)}
    </button>
  );
}

/** The winners of one draw, by the colour of their tickets. */
export function TombolaPointsTableWidget() {
  const model = FestivoraModel.instance;
  const texts = FestivoraLocale.current;
  const [selectedTab, setSelectedTab] = useState(0);
  const labels = [texts.tombolaBlue, texts.tombolaMagenta];
  const winners = (selectedTab === 0 ? model.blueWinners : model.magentaWinners).value;

  return (
    <div class={css.table} data-theme="light">
      <Tabs class={css.tabs} labels={labels} selectedIndex={selectedTab} onSelected={setSelectedTab} />
      <div class={classes(css.row, css.head)}>
        <span>{texts.tombolaPlayer}</span>
        <span>{texts.tombolaPrize}</span>
      </div>
      <div key={selectedTab} class={css.list} role="tabpanel" tabIndex={0} aria-label={labels[selectedTab]}>
        {model.isWinnersLoading.value ? (
          <CenteredSpinner />
        ) : !winners ? (
          <ErrorState onRetry={() => model.fetchWinnersData()} />
        ) : winners.length === 0 ? (
          <EmptyPlaceHolderWidget />
        ) : (
          winners.map((winner, at) => (
            <div key={at} class={css.row}>
              <span class="cut">{winner.username}</span>
              <span>{getPrizeLabel(winner)}</span>
            </div>
          ))
        )}
      </div>
      <div class={css.months}>
        <MonthButton
          date={model.previousDrawDate.value}
          testId="tombolaPreviousMonth"
          onPressed={() => model.showPreviousMonthWinners()}
        />
        <p class={classes(css.month, css.current)} aria-live="polite" data-testid="tombolaActualMonth">
          {monthOf(model.selectedDrawDate.value)}
        </p>
        <MonthButton
          date={model.nextDrawDate.value}
          testId="tombolaNextMonth"
          onPressed={() => model.showNextMonthWinners()}
        />
      </div>
    </div>
  );
}
