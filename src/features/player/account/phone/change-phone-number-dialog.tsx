import { useSignal } from "@preact/signals";
import { useEffect, useRef, useState } from "preact/hooks";
import type { Closable } from "#/navigation";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import {
  buildSnackBar,
  CustomElevationButton,
  FieldMessage,
  InputField,
  phoneFormatters,
  PhoneNumberDropdownWidget,
  phoneValidator,
  withdrawSnackBar,
} from "#/ui";
import { PhoneDialog } from "./phone-dialog";
import { fullNumber, romanianDialCode } from "./phone-number";
import css from "./phone.module.css";

/** Answers the new number, with its dial code. */
export function ChangePhoneNumberDialog({ close }: Closable<string>) {
  const [dialCode, setDialCode] = useState(romanianDialCode);
  const [showsFault, setShowsFault] = useState(false);
  const [digits, input] = [useSignal(""), useRef<HTMLInputElement>(null)];
  const texts = LumoraLocale.current;
  const takenText = texts.changePhoneNumberAlreadyVerifiedError;
  const isAtHome = dialCode === romanianDialCode;
  const fault = phoneValidator(digits.value, dialCode);

  // Said of one number, it does not hold for the next.
  useEffect(() => withdrawSnackBar(takenText), [takenText, digits.value, dialCode]);

  function confirm() {
    const phone = fullNumber(dialCode, digits.peek());
    const { mobilePhone, properties } = UserModel.instance.profile.peek();
    if (phone === mobilePhone && properties.mobilePhoneVerified) buildSnackBar(takenText, "error");
    else close(phone);
  }

  return (
    <PhoneDialog title={texts.changePhoneNumberDialogTitle} message={texts.changePhoneNumberDialogMessage}>
      <div class={css.entry}>
        <FieldMessage message={showsFault ? fault : ""}>
          <div class={css.fields}>
            <PhoneNumberDropdownWidget
              onChanged={(prefix) => {
                setDialCode(prefix.dialCode);
                setShowsFault(digits.peek() !== "");
              }}
            />
            <InputField
              controller={digits}
              focusNode={input}
              labelText={texts.registerScreenPhoneInputFieldLabelText}
              hintText={isAtHome ? "7xxxxxxxx" : ""}
              keyboardType="numeric"
              textInputAction="send"
              autofillHints="tel-national"
              inputFormatters={phoneFormatters(dialCode)}
              isWrong={showsFault && fault !== ""}
              onChanged={(_message, _text, isSubmitted) => {
                // A number that is still being typed is not wrong yet.
                setShowsFault(isSubmitted || document.activeElement !== input.current);
                if (isSubmitted && !fault) confirm();
              }}
            />
          </div>
        </FieldMessage>
      </div>
      <CustomElevationButton isRound isEnabled={!fault} onPressed={confirm}>
        {texts.changePhoneNumberDialogButtonText}
      </CustomElevationButton>
    </PhoneDialog>
  );
}
