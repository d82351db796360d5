import { useLayoutEffect, useState } from "preact/hooks";
import { useLoad } from "#/core";
import { loadAgencyScreen } from "#/features/agencies";
import { DepositBonusModel } from "#/features/rewards/bonuses";
import { lazyView } from "#/navigation";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { CenteredSpinner, ErrorState, LumoraAppBar, SvgIcon, Tabs, useAnnouncement } from "#/ui";
import { AmountPage } from "../amount/amount-page";
import { PaymentModel } from "../methods/payment-model";
import { type DepositPaymentProviderData, methodIds } from "../methods/payment-provider";
import { ProviderButton, ProviderChoice } from "../methods/provider-choice";
import { FlowProgress, type FlowStep } from "../progress/flow-progress";
import { OnlinePayments } from "../provider-page/online-payments";
import { PaymentFrame } from "../provider-page/payment-frame";
import { NewDepositAmountScreen } from "./amount/new-deposit-amount-screen";
import { NewDepositSelectableBonusListWidget } from "./bonus/new-deposit-selectable-bonus-list-widget";
import { DepositScreenModel } from "./deposit-screen-model";
import css from "./deposit-screen.module.css";
import { tellDeposit } from "./payment/deposit-outcome";
import { DepositSubmission } from "./submission/deposit-submission";

const AgencyScreen = lazyView(loadAgencyScreen);

type Props = { model: DepositScreenModel };

export function useDepositScreenModel(...given: ConstructorParameters<typeof DepositScreenModel>) {
  const [model] = useState(() => new DepositScreenModel(...given));
  useLayoutEffect(() => {
    const release = OnlinePayments.instance.tellOnScreen("deposit", (ending) => tellDeposit(ending, model));
    return () => {
      release();
      model.dispose();
    };
  }, [model]);
  return model;
}

function DepositFlowProgressIndicatorWidget({ model }: Props) {
  const amount = model.amount.value.value;
  const steps: FlowStep[] = [
    { stage: "depositProvider", isActive: model.providerName !== "", label: model.providerName },
    { stage: "depositValue", isActive: amount > 0, label: amount > 0 ? amount.toFixed(2) : "" },
  ];
  if (DepositBonusModel.instance.selectedBonus.value || model.bonusCode.value)
    steps.push({ stage: "depositBonus", isActive: true, label: LumoraLocale.current.newDepositScreenWithBonus });
  return <FlowProgress steps={steps} />;
}

function NewDepositProviderListScreen({ model }: Props) {
  const providers = PaymentModel.instance.providers.value.depositProviders;
  const leadingIds: number[] = [methodIds.googlePay, methodIds.card];
  const button = (provider: DepositPaymentProviderData) => (
    <ProviderButton key={provider.id} provider={provider} onTap={() => model.setDepositProvider(provider)} />
  );
  return (
    <ProviderChoice
      title={LumoraLocale.current.newDepositScreenChooseProvider}
      leading={leadingIds.flatMap((id) => providers.find((each) => each.id === id) ?? []).map(button)}
    >
      {providers.filter(({ id }) => !leadingIds.includes(id)).map(button)}
    </ProviderChoice>
  );
}

function DepositSetupPage({ model, provider }: Props & { provider: DepositPaymentProviderData }) {
  const [submission] = useState(() => new DepositSubmission(model, provider));
  useLayoutEffect(() => () => submission.abandon(), [submission]);
  useAnnouncement(`${LumoraLocale.current.depositScreenTitle} ${model.providerName}`);
  return (
    <AmountPage
      amount={model.amount}
      buttonText={LumoraLocale.current.newDepositSubmissionButtonText}
      buttonKey="newDepositButton"
      isBusy={submission.isBusy.value}
      onSubmit={() => submission.submit()}
    >
      <NewDepositAmountScreen amount={model.amount} provider={provider} />
      {!UserModel.instance.isBonusAbuser.value && (
        <NewDepositSelectableBonusListWidget model={model} provider={provider} />
      )}
    </AmountPage>
  );
}

function OnlineDeposit({ model, onRetry }: Props & { onRetry: () => unknown }) {
  const [provider, checkout] = [model.depositProvider.value, model.checkout.value];
  if (checkout) {
    const amount = model.amount.value.peek();
    return <PaymentFrame checkout={checkout} title={model.providerName} direction="deposit" amount={amount} />;
  }
  if (!PaymentModel.instance.providers.value.depositProviders.length) return <ErrorState onRetry={onRetry} />;
  return (
    <>
      <DepositFlowProgressIndicatorWidget model={model} />
      {provider ? (
        <DepositSetupPage model={model} provider={provider} />
      ) : (
        <NewDepositProviderListScreen model={model} />
      )}
    </>
  );
}

const NewDepositModeSelectorButton = ({ isAgency }: { isAgency: boolean }) => (
  <>
    <SvgIcon name={isAgency ? "common/icons/money" : "common/icons/deposit"} />
    <b>{LumoraLocale.current[isAgency ? "newDepositScreenAgencyOption" : "newDepositScreenOnlineOption"]}</b>
  </>
);

/** Method, amount, the provider's pages. The full screen has a second tab, for cash at an agency. */
export function DepositScreenV2({ model }: Props) {
  const [{ status }, reload] = useLoad(() => model.init());
  const [isCashTab, setCashTab] = useState(false);
  const { isQuickDeposit } = model;
  const page = model.page.value;
  const texts = LumoraLocale.current;

  const tabs = status !== "loading" && !isQuickDeposit && page !== "webview" && (
    <Tabs
      class={css.tabs}
      labels={[
        <NewDepositModeSelectorButton key="online" isAgency={false} />,
        <NewDepositModeSelectorButton key="cash" isAgency />,
      ]}
      selectedIndex={Number(isCashTab)}
      onSelected={(index) => setCashTab(index === 1)}
    />
  );
  const content = isCashTab ? <AgencyScreen isDepositTab /> : <OnlineDeposit model={model} onRetry={reload} />;

  return (
    <LumoraAppBar
      screenName="depositScreenV2"
      title={isQuickDeposit ? texts.quickDepositScreenTitle : texts.depositScreenTitle}
      backgroundColor={isQuickDeposit ? "var(--home-bar)" : undefined}
      titleColor={isQuickDeposit ? "var(--on-home-bar)" : undefined}
      hideBackButton={isQuickDeposit && page === "provider"}
      onWillPop={() => (isCashTab ? model.close() : model.goBack())}
      onClose={() => model.quit()}
      header={tabs}
      isNarrow={!isCashTab && page !== "webview"}
      bodyClass={status === "loading" ? css.waiting : undefined}
    >
      {status === "loading" ? <CenteredSpinner /> : content}
    </LumoraAppBar>
  );
}
