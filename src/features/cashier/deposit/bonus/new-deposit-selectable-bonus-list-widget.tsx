import { useRef, useState } from "preact/hooks";
import { useLoad } from "#/core";
import { DepositBonusModel, DepositNewSelectableBonusWidget, SelectableBonusItem } from "#/features/rewards/bonuses";
import { LumoraLocale } from "#/texts";
import { FieldMessage, InputField, Skeleton, SvgIcon, TextButton } from "#/ui";
import type { DepositPaymentProviderData } from "../../methods/payment-provider";
import type { DepositScreenModel } from "../deposit-screen-model";
import css from "./bonus-choice.module.css";
import { NewDepositActiveBonusesCountWidget } from "./new-deposit-active-bonuses-count-widget";

function BonusStrip({ onCodeTap }: { onCodeTap: () => unknown }) {
  const bonuses = DepositBonusModel.instance;
  const offers = bonuses.offers.value.toSorted((a, b) => b.item.minDepositAmount - a.item.minDepositAmount);
  return (
    <div class={css.strip} data-testid="depositBonuses">
      <button type="button" class={css.codeCard} onClick={() => onCodeTap()}>
        <SvgIcon name="plus" />
        {LumoraLocale.current.depositScreenCodBonusLabelText}
      </button>
      {offers.map((offer) => (
        <DepositNewSelectableBonusWidget
          key={SelectableBonusItem.key(offer.item)}
          {...offer}
          onTap={() => offer.item.isActive || bonuses.toggle(offer.item)}
        />
      ))}
    </div>
  );
}

function BonusCodeField({ model }: { model: DepositScreenModel }) {
  const input = useRef<HTMLInputElement>(null);
  const isRefused = model.refusedBonusCode.value === model.bonusCode.value;
  const texts = LumoraLocale.current;
  return (
    <div>
      <FieldMessage message={isRefused ? texts.newDepositScreenBonusCodeInvalid : ""}>
        <InputField
          testId="bonusCodeInputField2"
          controller={model.bonusCode}
          focusNode={input}
          labelText={texts.bonusScreenBonusCodeHint}
          autocorrect={false}
          autofillHints="off"
          textInputAction="done"
          isWrong={isRefused}
          onChanged={(_message, _text, submitted) => submitted && input.current?.blur()}
        />
      </FieldMessage>
    </div>
  );
}

interface Props {
  model: DepositScreenModel;
  provider: DepositPaymentProviderData;
}

/** A deposit goes with one of the offers or with a code, never with both. */
export function NewDepositSelectableBonusListWidget({ model, provider: { id, paymentInstrument } }: Props) {
  const bonuses = DepositBonusModel.instance;
  const [{ status }] = useLoad(() =>
    bonuses.getDepositAndAvailableBonusesForOptin({ id, instrumentName: paymentInstrument.name }),
  );
  const [isBonusCodeInputShown, setCodeInputShown] = useState(model.bonusCode.peek() !== "");
  const hasSelectableBonuses = bonuses.offers.value.length > 0;

  function showCodeInput(isShown: boolean) {
    bonuses.clearSelectedBonuses();
    model.bonusCode.value = "";
    setCodeInputShown(isShown);
  }

  if (status === "loading") return <Skeleton class={css.section} height={110} radius="var(--radius-s)" />;
  return (
    <div class={css.section}>
      <NewDepositActiveBonusesCountWidget />
      {isBonusCodeInputShown || !hasSelectableBonuses ? (
        <BonusCodeField model={model} />
      ) : (
        <BonusStrip onCodeTap={() => showCodeInput(true)} />
      )}
      {isBonusCodeInputShown && hasSelectableBonuses && (
        <TextButton class={css.back} onPressed={() => showCodeInput(false)}>
          <SvgIcon name="back" size={16} />
          {LumoraLocale.current.newDepositScreenBackToBonuses}
        </TextButton>
      )}
    </div>
  );
}
