import type { ComponentChildren } from "preact";
import { useRef } from "preact/hooks";
import { DecimalTextInputFormatter, hasThousandsPoint } from "#/core";
import { LumoraLocale, UtilsLocale } from "#/texts";
import { amountValidator, buildSnackBar, FieldMessage, InputField } from "#/ui";
import type { AmountEntry } from "./amount-entry";

/** A zero gets its message however it is written. */
const messageOf = ({ text, value, amountErrorText }: AmountEntry) =>
  text.value === "" ? "" : amountValidator(String(value.value)) || amountErrorText.value;

export const AmountMessage = ({ amount, children }: { amount: AmountEntry; children?: ComponentChildren }) => (
  <FieldMessage message={messageOf(amount)} testId="amountErrorText">
    {children}
  </FieldMessage>
);

/** A tap empties it: an amount is typed anew, not corrected. */
export function AmountField({ amount }: { amount: AmountEntry }) {
  const input = useRef<HTMLInputElement>(null);
  return (
    <div>
      <AmountMessage amount={amount}>
        <InputField
          controller={amount.text}
          focusNode={input}
          labelText={LumoraLocale.current.newDepositValueInputFieldHint}
          keyboardType="decimal"
          textInputAction="done"
          autofillHints="off"
          inputFormatters={[commaAsPoint, thousandsHint, DecimalTextInputFormatter]}
          validator={amountValidator}
          isWrong={messageOf(amount) !== ""}
          onTap={() => amount.clear()}
          onChanged={(_message, _text, submitted) => submitted && input.current?.blur()}
        />
      </AmountMessage>
    </div>
  );
}

/** The number pad of a Romanian phone has a comma and no point. */
const commaAsPoint = { formatEditUpdate: (_old: string, typed: string) => typed.replace(",", ".") };

/** The last key of "20.000" is refused, and the player must not miss that twenty are left. */
const thousandsHint = {
  formatEditUpdate(_old: string, typed: string) {
    if (hasThousandsPoint(typed)) buildSnackBar(UtilsLocale.current.noThousandsSeparator, "error");
    return typed;
  },
};
