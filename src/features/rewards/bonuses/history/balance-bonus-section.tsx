import { formatPlainDouble } from "#/core";
import { BalanceModel } from "#/features/wallet";
import { openRoute } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { Card, LoadedView, NoDataPlaceholder, SvgIcon, TextButton } from "#/ui";
import type { BonusHistoryItem } from "../records/bonus-history";
import css from "./balance-bonus-section.module.css";
import { isRunning, wageredShare } from "./bonus-texts";
import { usePlayerBonuses } from "./get-player-bonuses";
import { WageringRing } from "./wagering-ring";

const lei = (amount: number) => `${formatPlainDouble(amount)} ${LumoraLocale.current.currency}`;

function Progress({ bonus }: { bonus: BonusHistoryItem }) {
  const share = wageredShare(bonus);
  return (
    <Card class={css.card} testId="balanceBonusCard">
      <SvgIcon name="icons/bonus" />
      <div class={css.texts}>
        <h3>{bonus.bonusFriendlyName}</h3>
        <p>
          {lei(bonus.totalWagered)} / <b>{lei(bonus.wageringRequirement)}</b>
        </p>
      </div>
      <WageringRing share={share} radius={30}>
        <span class={css.percent}>{(share * 100).toFixed(2)}%</span>
      </WageringRing>
    </Card>
  );
}

function RunningBonuses({ bonuses }: { bonuses: readonly BonusHistoryItem[] }) {
  const texts = LumoraLocale.current;
  if (bonuses.length === 0)
    return <NoDataPlaceholder animation="29_cactus_warning" message={texts.searchScreenNoResult} />;
  return (
    <div class={css.section}>
      <p class={css.balance}>
        <b>
          {BalanceModel.instance.userBalance.value.bonus} {texts.currency}
        </b>{" "}
        {texts.balanceScreenSimpleBonusText}
      </p>
      {bonuses.map((bonus, at) => (
        <Progress key={at} bonus={bonus} />
      ))}
      <p class={css.note}>
        <SvgIcon name="ui/info" size={20} />
        {texts.balanceScreenBonusReleaseText}
      </p>
      <TextButton onPressed={() => openRoute("bonusHistoryRoute", { tab: 1 })}>
        {texts.balanceScreenSeeAllBonusesText}
      </TextButton>
    </div>
  );
}

/** The first three bonuses being wagered, for the balance details. */
export default function BalanceBonusSection() {
  const [state, reload] = usePlayerBonuses();
  return (
    <LoadedView state={state} onRetry={reload}>
      {(history) => <RunningBonuses bonuses={history.filter(isRunning).slice(0, 3)} />}
    </LoadedView>
  );
}
