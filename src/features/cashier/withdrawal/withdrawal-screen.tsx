/*
 * Draws one opening of the withdrawal flow from the model's signals: the step decides the page,
 * the title and the progress bar, and the pages call back into the model to change it. The model
 * is made on the first render, and its gate loads the player's eligibility, bonuses and balance
 * behind a spinner. What could not be loaded shows up in the gate and not as a failed load, so the
 * method list is held back there. While the screen is mounted, endings of online withdrawals are
 * passed to the same model.
 */
import { useLayoutEffect, useState } from "preact/hooks";
import { Brand, byBrand } from "#/config";
import { useLoad } from "#/core";
import { KycModel } from "#/features/player/documents";
import { openRoute, type ScreenProps } from "#/navigation";
import { LumoraLocale } from "#/texts";
import {
  CenteredSpinner,
  CustomElevationButton,
  EmptyPlaceHolderWidget,
  ErrorState,
  LumoraAppBar,
  SvgIcon,
} from "#/ui";
import { methodIds, type WithdrawalPaymentProviderData } from "../methods/payment-provider";
import { FlowProgress, type FlowStage } from "../progress/flow-progress";
import { OnlinePayments } from "../provider-page/online-payments";
import { PaymentFrame } from "../provider-page/payment-frame";
import { AgencyPage } from "./agency/agency-page";
import { NewWithdrawalAmountScreen } from "./new-withdrawal-amount-screen";
import { NewWithdrawalProviderListScreen } from "./new-withdrawal-provider-list-screen";
import { WithdrawalScreenModel } from "./withdrawal-screen-model";
import css from "./withdrawal.module.css";

/**
 * The map has a title of its own only once a method is chosen, since the missing provider is
 * checked first.
 */
function titleOf(provider: WithdrawalPaymentProviderData | undefined, isMapVisible = false) {
  const texts = LumoraLocale.current;
  if (!provider) return texts.withdrawalScreenTitle;
  if (isMapVisible) return texts.newWithdrawalFindAnAgencyAppBar(Brand.fromEnvironment().cageCode);
  const titles: Partial<Record<number, string>> = {
    [methodIds.paysafecard]: texts.newWithdrawalPaySafeCardTitle,
    [methodIds.skrill]: texts.newWithdrawalSkrillTitle,
    [methodIds.neteller]: texts.newWithdrawalNetellerTitle,
    [methodIds.aircash]: texts.newWithdrawalAirCashTitle,
  };
  // A method outside the table is titled by its type, so a new online method would be called a
  // card withdrawal.
  return (
    titles[provider.id] ?? (provider.type === "cash" ? texts.newWithdrawalCashTitle : texts.newWithdrawalCardTitle)
  );
}

/**
 * Before a method is chosen, the second stage is a greyed amount; afterwards it is lit and shows
 * cash or online.
 */
function WithdrawalFlowProgressIndicatorWidget({ provider }: { provider?: WithdrawalPaymentProviderData }) {
  const sign = "withdrawalProvider";
  const first = byBrand<FlowStage>({ CRB: sign, TNL: sign, OMBT: sign, other: "depositProvider" });
  const chosen = provider?.type === "cash" ? "withdrawalCash" : "withdrawalOnline";
  return (
    <FlowProgress
      steps={[
        { stage: first, isActive: true },
        { stage: provider ? chosen : "depositValue", isActive: provider !== undefined },
      ]}
    />
  );
}

function NoKycPage({ close }: { close: () => void }) {
  const texts = LumoraLocale.current;
  // Closes first, so that the documents do not open on top of a withdrawal still in progress.
  function openDocuments() {
    close();
    void openRoute("myDocumentsRoute");
  }
  return (
    <EmptyPlaceHolderWidget title={texts.withdrawalKycNotEligibleTitle} message={texts.withdrawalKycNotEligibleText}>
      <CustomElevationButton testId="withdrawalScreenMyDocumentsButton" class={css.documents} onPressed={openDocuments}>
        {texts.myAccountSendMyDocuments}
      </CustomElevationButton>
    </EmptyPlaceHolderWidget>
  );
}

function Pages({ model, onRetry }: { model: WithdrawalScreenModel; onRetry: () => unknown }) {
  const step = model.step.value;
  if (step.mode === "provider") {
    // Checked before the gate: a player known to be unverified is sent to the documents, as
    // loading again would not help him. Missing answers get the retry instead.
    if (KycModel.instance.isKnownUnverified) return <NoKycPage close={model.close} />;
    if (!model.gate.isKnown) return <ErrorState onRetry={onRetry} />;
  }
  if (step.mode === "agencies") return <AgencyPage model={model} />;
  if (step.mode === "webview") {
    // Peeked, so that clearing the amount on the way out does not draw this page again.
    const amount = model.amount.value.peek();
    return (
      <PaymentFrame checkout={step.checkout} title={titleOf(step.provider)} direction="withdrawal" amount={amount} />
    );
  }
  // Only the method list and the amount page are left here, and they share the progress bar.
  return (
    <>
      <WithdrawalFlowProgressIndicatorWidget provider={step.provider} />
      {step.mode === "provider" ? (
        <NewWithdrawalProviderListScreen model={model} onRetry={onRetry} />
      ) : (
        <NewWithdrawalAmountScreen model={model} />
      )}
    </>
  );
}

/** Method, for cash an agency, amount, and online the provider's pages. */
export default function WithdrawalScreenV2({ close }: ScreenProps<"withdrawalRoute">) {
  const [model] = useState(() => new WithdrawalScreenModel(() => close()));
  // The load settles even when a question fails, so status only says whether it has ended.
  const [{ status }, reload] = useLoad(() => model.gate.load());
  // What tellOnScreen returns becomes the effect's cleanup.
  useLayoutEffect(() => OnlinePayments.instance.tellOnScreen("withdrawal", (ending) => model.tell(ending)), [model]);
  const { provider } = model.step.value;
  const isMapVisible = model.isMapVisible.value;
  // Back goes through the model, which may just hide the map or return to the methods, while close
  // ends the screen at once.
  return (
    <LumoraAppBar
      screenName="withdrawalScreenV2"
      title={titleOf(provider, isMapVisible)}
      titlePrefix={!isMapVisible && <SvgIcon name="common/icons/withdrawal" />}
      centerTitle={provider !== undefined}
      hideBackButton={!provider}
      isNarrow={!isMapVisible}
      onWillPop={() => model.goBack()}
      onClose={model.close}
    >
      {status === "loading" ? <CenteredSpinner /> : <Pages model={model} onRetry={reload} />}
    </LumoraAppBar>
  );
}
