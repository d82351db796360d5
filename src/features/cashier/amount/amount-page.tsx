import type { ComponentChildren } from "preact";
import { useEffect, useState } from "preact/hooks";
import { LumoraLocale } from "#/texts";
import { CustomElevationButton, SvgIcon, useAnnouncement } from "#/ui";
import type { AmountEntry } from "./amount-entry";
import css from "./amount-page.module.css";

/** Whoever cannot see it hears it before the button, but not at each digit. */
function useAnnouncementAfterTyping(text: string) {
  const [settled, setSettled] = useState("");
  useEffect(() => {
    const pause = setTimeout(() => setSettled(text), 1000);
    return () => clearTimeout(pause);
  }, [text]);
  useAnnouncement(settled);
}

function NewTaxInformationWidget({ amount }: { amount: AmountEntry }) {
  const { gross, net, tax, isDeposit } = amount.taxInformation.value;
  const texts = LumoraLocale.current;
  const inLei = (figure: string) => `${figure} ${texts.currency}`;
  const note = isDeposit
    ? texts.newDepositScreenDepositFeeTaxLabel
    : texts.balanceWrapperScreenTaxWithdrawalFeeLabel(inLei(tax));
  const taxed = `${texts.balanceWrapperScreenReceiveLabel} ${inLei(net)}. ${note}`;
  useAnnouncementAfterTyping(amount.isAmountValid.value ? taxed : "");
  return (
    <div data-testid="taxInformation">
      <div class={css.tax}>
        <p>
          <span>{isDeposit ? texts.newDepositTaxDepositText : texts.newDepositTaxWithdrawalText}</span>
          {inLei(gross)}
        </p>
        <SvgIcon name="arrow-right" size={20} />
        <p>
          <span>{texts.balanceWrapperScreenReceiveLabel}</span>
          {inLei(net)}
        </p>
      </div>
      {/* It keeps its room, or the sheet would grow under the player's finger. */}
      <p class={css.note} style={{ visibility: amount.value.value === 0 ? "hidden" : undefined }}>
        <SvgIcon name="info" size={16} />
        {note}
      </p>
    </div>
  );
}

interface Props {
  amount: AmountEntry;
  /** What is filled in. None of it can be changed while `isBusy`. */
  children: ComponentChildren;
  buttonText: string;
  buttonKey: string;
  isBusy: boolean;
  onSubmit: () => unknown;
}

/** The page on which an amount is confirmed: its form, and at the bottom the button over the tax. */
export function AmountPage({ amount, children, buttonText, buttonKey, isBusy, onSubmit }: Props) {
  return (
    <div class={css.page}>
      <div class={css.form} inert={isBusy}>
        {children}
      </div>
      <CustomElevationButton
        testId={buttonKey}
        isEnabled={amount.isAmountValid.value}
        isBusy={isBusy}
        onPressed={onSubmit}
      >
        {buttonText}
      </CustomElevationButton>
      <NewTaxInformationWidget amount={amount} />
    </div>
  );
}
