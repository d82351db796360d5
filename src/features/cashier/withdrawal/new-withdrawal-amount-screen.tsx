import { BalanceModel } from "#/features/wallet";
import { LumoraLocale } from "#/texts";
import { SvgIcon } from "#/ui";
import { AmountField } from "../amount/amount-field";
import { AmountPage } from "../amount/amount-page";
import { WithdrawalRequests } from "./withdrawal-requests";
import type { WithdrawalScreenModel } from "./withdrawal-screen-model";
import css from "./withdrawal.module.css";

const NewWithdrawalBalanceContainer = ({ label, amount }: { label: string; amount: string }) => (
  <p class={css.balance}>
    <SvgIcon name="wallet" />
    {label}
    <b>
      {amount} {LumoraLocale.current.currency}
    </b>
  </p>
);

export function NewWithdrawalAmountScreen({ model }: { model: WithdrawalScreenModel }) {
  const { total, withdrawable } = BalanceModel.instance.userBalance.value;
  const texts = LumoraLocale.current;
  return (
    <AmountPage
      amount={model.amount}
      buttonText={texts.newWithdrawalScreenWithdrawalButtonText}
      buttonKey="withdrawalCardContinueButton"
      isBusy={WithdrawalRequests.instance.isBusy.value}
      onSubmit={() => model.submit()}
    >
      <div class={css.balances}>
        <NewWithdrawalBalanceContainer label={texts.newWithdrawalTotalBalance} amount={total} />
        <NewWithdrawalBalanceContainer label={texts.newWithdrawalAvailableBalance} amount={withdrawable} />
      </div>
      <AmountField amount={model.amount} />
    </AmountPage>
  );
}
