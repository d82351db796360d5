import type { ComponentChildren } from "preact";
import { useLoad } from "#/core";
import { type Closable, openRoute } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { Card, CenteredSpinner, ErrorState, LumoraAppBar, ResponsiveColumn, SvgIcon } from "#/ui";
import { PendingWithdrawalBullet } from "../pending/pending-withdrawal-bullet";
import { PendingWithdrawalsModel } from "../pending/pending-withdrawals-model";
import css from "./balance-details.module.css";
import { BalanceModel } from "./balance-model";

function BalanceValueWithHeaderWidget({ label, value }: { label: string; value: string }) {
  return (
    <dl class={css.item}>
      <dt data-testid="balanceItemLabelText">{label}</dt>
      <dd class={css.amount} data-testid="balanceItemValueText">
        {value} {LumoraLocale.current.currency}
      </dd>
    </dl>
  );
}

function Amounts() {
  const { total, money, withdrawable } = BalanceModel.instance.userBalance.value;
  const texts = LumoraLocale.current;
  return (
    <Card class={css.amounts}>
      <div class={css.halves}>
        <BalanceValueWithHeaderWidget label={texts.balanceScreenTotalBalance} value={total} />
        <BalanceValueWithHeaderWidget label={texts.balanceScreenRealBalanceLabelText} value={money} />
      </div>
      <BalanceValueWithHeaderWidget label={texts.balanceScreenWithdrawableBalanceLabelText} value={withdrawable} />
      <button type="button" class={css.pending} onClick={() => void openRoute("pendingWithdrawalsRoute")}>
        <span class={css.item}>
          <span class={css.pendingLabel}>
            {texts.balanceDetailsPendingWithdrawals}
            <PendingWithdrawalBullet hasLeadingGap />
          </span>
          <span class={css.amount}>
            {PendingWithdrawalsModel.instance.pendingWithdrawalsAmount ?? "–"} {texts.currency}
          </span>
        </span>
        <SvgIcon name="ui/chevron_right" size={16} />
      </button>
    </Card>
  );
}

/** `bonusSection` shows the bonuses being wagered; it belongs to a module above this one. */
export default function BalanceDetailsScreen({ bonusSection }: Closable & { bonusSection?: ComponentChildren }) {
  const model = BalanceModel.instance;
  const [state, reload] = useLoad(() => model.getUserBalance());
  const texts = LumoraLocale.current;

  function content() {
    if (state.status === "loading") return <CenteredSpinner />;
    if (!model.isBalanceLoaded.value) return <ErrorState onRetry={reload} />;
    return (
      <ResponsiveColumn class={css.screen}>
        <h2 class={css.title}>
          <SvgIcon name="icons/cash" size={32} />
          {texts.balanceScreenHeaderText}
        </h2>
        <Amounts />
        {bonusSection && <h2 class={css.title}>{texts.balanceDetailsBonusBalance}</h2>}
        {bonusSection}
      </ResponsiveColumn>
    );
  }

  return (
    <LumoraAppBar screenName="balanceDetailsScreen" title={texts.balanceScreenAppBarTitleText}>
      {content()}
    </LumoraAppBar>
  );
}
