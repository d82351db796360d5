import { useSignal } from "@preact/signals";
import { hasThousandsPoint } from "#/core";
import { LumoraLocale } from "#/texts";
import { Card, IconButton, OutlinedButton, showCustomDialog, SvgIcon, TextButton } from "#/ui";
import { LimitAmountField } from "./limit-amount-field";
import css from "./limit-item.module.css";
import { getPopUpMessage, labelText, type LimitPeriod } from "./limit-texts";
import type { PlayerLimit } from "./player-limit";

interface Props {
  period: LimitPeriod;
  active: PlayerLimit;
  pending: PlayerLimit;
  isBusy: boolean;
  /** 0 removes the limit. */
  onSave: (amount: number) => unknown;
  onDeletePending: () => unknown;
}

const inLei = (amount: number) => `${amount.toFixed(2)} ${LumoraLocale.current.currency}`;

function LimitIndicator({ limit: { amountLeft, amountValue } }: { limit: PlayerLimit }) {
  const isLimited = amountValue > 0;
  const share = isLimited ? Math.min(Math.max(amountLeft / amountValue, 0), 1) : 0;
  return (
    <div class={css.indicator}>
      {isLimited && (
        <p>
          <b>{amountLeft.toFixed(2)}</b> {LumoraLocale.current.limitsScreenRemainingLei}
        </p>
      )}
      <div class={css.bar}>
        <div style={{ width: `${share * 100}%` }} data-testid="limitIndicatorBar" />
      </div>
      <p class={css.scale}>
        <span>0</span>
        <span>{isLimited ? inLei(amountValue) : "∞"}</span>
      </p>
    </div>
  );
}

function PendingLimit({ amount, onDelete }: { amount: number; onDelete: () => unknown }) {
  const texts = LumoraLocale.current;
  const askToDelete = () =>
    showCustomDialog("deleteLimitDialogButtonKey", texts.limitScreenDialogMessage, "confirmation", {
      title: texts.limitScreenDialogTitle,
      continueButtonText: texts.limitScreenDialogContinueButtonText,
      cancelButtonText: texts.limitScreenDialogCancelButtonText,
      animation: "12_trashcan_alt",
      onContinue: onDelete,
    });
  return (
    <div class={css.pending}>
      <SvgIcon name="ui/clock_outline" size={18} />
      <p>
        {texts.limitsScreenPendingLimit}:{" "}
        <b>{amount === 0 ? texts.limitsScreenLimitWillBeDeletedText : inLei(amount)}</b>
      </p>
      <TextButton onPressed={askToDelete}>{texts.limitScreenDelete}</TextButton>
    </div>
  );
}

/** The deposit limit of one period. */
export function LimitItem({ period, active, pending, isBusy, onSave, onDeletePending }: Props) {
  const isLimitFound = active.amountValue > 0;
  const text = useSignal(isLimitFound ? active.amountValue.toFixed(2) : "");
  const texts = LumoraLocale.current;

  const askToSave = (key: string, animation: string, amount: number) =>
    showCustomDialog(key, getPopUpMessage(period, amount, active.amountValue), "confirmation", {
      title: texts.limitsPopupTitleText,
      continueButtonText: texts.limitsPopupSaveText,
      cancelButtonText: texts.limitsPopupCancelText,
      animation,
      onContinue: () => onSave(amount),
    });

  function submitLimit() {
    const amount = Number.parseFloat(text.peek());
    if (Number.isNaN(amount) || hasThousandsPoint(text.peek())) return;
    void askToSave("applyLimitDialogButtonKey", "05_deposit_limit", amount);
  }

  return (
    <section class={css.item} aria-label={labelText(period)}>
      <h2>{labelText(period)}</h2>
      <Card class={css.card}>
        <LimitIndicator limit={active} />
        <LimitAmountField text={text} isLimitFound={isLimitFound} />
        {pending.id !== -1 && <PendingLimit amount={pending.amountValue} onDelete={onDeletePending} />}
        <div class={css.actions}>
          <OutlinedButton class={css.apply} size="medium" isBusy={isBusy} onPressed={submitLimit}>
            {isLimitFound ? texts.limitsScreenChangeLimit : texts.limitsScreenApplyLimit}
          </OutlinedButton>
          {active.id !== -1 && (
            <IconButton
              icon="trash"
              label={texts.limitScreenDialogTitle}
              onPressed={() => askToSave("submitLimitDeletionDialogButtonKey", "12_trashcan_alt", 0)}
            />
          )}
        </div>
      </Card>
    </section>
  );
}
