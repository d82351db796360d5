import { useSignal, useSignalEffect } from "@preact/signals";
import { useRef } from "preact/hooks";
import { checkPassword } from "#/features/player/login";
import { useLayer } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { CustomElevationButton, FieldMessage, InputField, SnackBars } from "#/ui";
import { Heading, Page } from "../page";
import type { BreakChoices } from "./break-choices";
import css from "./breaks.module.css";
import { type Break, takeBreak } from "./take-break";

export function AskForPasswordWidget({ choices, chosen }: { choices: BreakChoices; chosen: Break }) {
  const { close } = useLayer();
  const [password, error, isChecking] = [useSignal(""), useSignal(""), useSignal(choices.isTaking.peek())];
  const input = useRef<HTMLInputElement>(null);
  const texts = LumoraLocale.current;
  const blankError = (text: string) => (text.trim() === "" ? texts.takeABreakConfirmPasswordEmptyFieldText : "");

  useSignalEffect(() => {
    if (password.value !== "") error.value = "";
  });

  function leaveField() {
    error.value = blankError(password.peek());
    input.current?.blur();
  }

  async function confirm() {
    error.value = blankError(password.peek());
    if (error.peek() || isChecking.peek()) return;
    isChecking.value = true;
    const isRight = await checkPassword(password.peek());
    if (isRight === false) error.value = texts.takeABreakConfirmIncorrectPasswordErrorMessage;
    // No field: the player has stepped back meanwhile.
    if (!isRight || !input.current) return void (isChecking.value = false);
    SnackBars.instance.dismiss();
    choices.isTaking.value = true;
    await takeBreak(chosen);
    close();
  }

  return (
    <Page>
      <Heading text={texts.selfExclusionTakeABreakScreenConfirmPasswordTitle} />
      <p class={css.soft}>{texts.selfExclusionTakeABreakScreenConfirmPasswordText}</p>
      <div>
        <FieldMessage message={error.value}>
          <InputField
            isPassword
            controller={password}
            focusNode={input}
            labelText={texts.loginScreenPasswordInputFieldLabelText}
            validator={blankError}
            onChanged={(_message, _text, submitted) => submitted && leaveField()}
            autofillHints="current-password"
            textInputAction="done"
            testId="biometricLoginPopupPasswordInputField"
          />
        </FieldMessage>
      </div>
      <CustomElevationButton isBusy={isChecking.value} testId="biometricLoginPopupSignInButton" onPressed={confirm}>
        {chosen.isPause ? texts.takeABreakScreenTitleText : texts.takeABreakScreenSelfExclusionButtonText}
      </CustomElevationButton>
    </Page>
  );
}
