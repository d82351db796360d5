import { Brand } from "#/config";
import { openRoute } from "#/navigation";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { classes, SvgIcon } from "#/ui";
import { PendingWithdrawalsModel } from "../pending/pending-withdrawals-model";
import css from "./balance-details.module.css";
import { BalanceModel } from "./balance-model";

function BalanceDetailRow({ label, value, onTap }: { label: string; value: string; onTap?: () => unknown }) {
  const content = (
    <>
      <span class="cut">{label}</span>
      <span class={css.rowValue}>
        {value}
        {onTap && <SvgIcon name="ui/chevron_right" size={12} />}
      </span>
    </>
  );
  if (!onTap) return <div class={css.row}>{content}</div>;
  return (
    <button type="button" class={css.row} onClick={() => onTap()}>
      {content}
    </button>
  );
}

/** The greeting and the balance lines of the banner. */
export function BalanceDetailsWidget() {
  const { money, bonus } = BalanceModel.instance.userBalance.value;
  const { firstName, fullName } = UserModel.instance.profile.value;
  const isFormal = Brand.fromEnvironment().is("CRB", "TNL");
  const texts = LumoraLocale.current;
  return (
    <div class={css.summary}>
      <h2 class={classes(css.heading, "cut")}>
        {texts.balanceDetailsGreetingUsername(isFormal ? fullName : firstName)}
      </h2>
      <p class={css.hint}>{texts.balanceDetailsMoreDetailsBelow}</p>
      <BalanceDetailRow
        label={isFormal ? texts.balanceDetailsCashBalance2 : texts.balanceDetailsCashBalance}
        value={`${money} ${texts.currency}`}
      />
      <BalanceDetailRow
        label={isFormal ? texts.balanceDetailsBonusBalance2 : texts.balanceDetailsBonusBalance}
        value={`${bonus}  ${texts.currency}`}
        onTap={() => openRoute("bonusHistoryRoute", { tab: 1 })}
      />
      <BalanceDetailRow
        label={texts.balanceDetailsPendingWithdrawals}
        value={String(PendingWithdrawalsModel.instance.pendingWithdrawals.value?.length ?? "–")}
        onTap={() => openRoute("pendingWithdrawalsRoute")}
      />
    </div>
  );
}
