import type { Signal } from "@preact/signals";
import { useRef } from "preact/hooks";
import { hasThousandsPoint } from "#/core";
import { LumoraLocale, UtilsLocale } from "#/texts";
import { FieldMessage, InputField, type InputFormatter } from "#/ui";

/**
 * Refuses an edit as a whole: to drop the point from "500.00" would make the limit a hundred times higher. A third
 * decimal gets in, to be refused visibly: without it "5.000" would be saved as five.
 */
const limitAmount: InputFormatter = {
  formatEditUpdate(old, typed) {
    const text = typed.replace(",", ".");
    return /^\d{0,7}(\.\d{0,3})?$/.test(text) ? text : old;
  },
};

export function LimitAmountField({ text, isLimitFound }: { text: Signal<string>; isLimitFound: boolean }) {
  const input = useRef<HTMLInputElement>(null);
  const texts = LumoraLocale.current;
  const hint = `${texts.amountText} (${texts.currency})`;
  const problem = hasThousandsPoint(text.value) ? UtilsLocale.current.noThousandsSeparator : "";

  function showWholeNumber({ target }: FocusEvent) {
    const field = input.current;
    if (!field || target !== field || !field.value.endsWith(".00")) return;
    text.value = field.value = field.value.slice(0, -3);
    // The new text ends any selection: unless it is selected, a typed "600" would be added to "500".
    field.select();
  }

  return (
    <div onFocusIn={showWholeNumber}>
      <FieldMessage message={problem}>
        <InputField
          controller={text}
          focusNode={input}
          labelText={isLimitFound ? hint : texts.limitsScreenNoLimit}
          hintText={hint}
          keyboardType="numeric"
          textInputAction="done"
          autofillHints="off"
          inputFormatters={[limitAmount]}
          isWrong={problem !== ""}
          onChanged={(_message, _text, submitted) => submitted && input.current?.blur()}
        />
      </FieldMessage>
    </div>
  );
}
