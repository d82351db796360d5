/*
 * Lets the player type a ticket code by hand and have it checked. The field writes into a signal,
 * each change renders the screen again, and the validity worked out in that render decides over
 * both the error line and the button. Field submission and button press end in the same function.
 */
import { useSignal } from "@preact/signals";
import { runAlone } from "#/core";
import { CustomInputField, SimpleButton } from "#/features/sports/kit";
import { ticketCodeValidator } from "#/features/sports/tickets";
import { SportsbookLocale } from "#/texts";
import { lengthLimit, noBlanks } from "#/ui";
import { checkTicketCode } from "./check-ticket-code";
import { ScannerPage } from "./scanner-page";
import css from "./scanner.module.css";

export function TicketCodeInputScreen() {
  const texts = SportsbookLocale.current;
  const [code, isChecking] = [useSignal(""), useSignal(false)];
  const isValid = ticketCodeValidator.test(code.value);

  async function send() {
    // Submitting from the field does not pass through the button's enabled state, so the code is
    // tested again here, on its current value.
    if (ticketCodeValidator.test(code.peek())) await runAlone(isChecking, () => checkTicketCode(code.peek()));
  }

  return (
    <ScannerPage testId="ticketCodeInputScreen" title={texts.ticketCodeInputScreenTitle}>
      <div class={css.form}>
        <CustomInputField
          controller={code}
          labelText={texts.ticketCodeInputScreenTextFieldLabelText}
          isCapitalized
          inputFormatters={[noBlanks, lengthLimit(9)]}
          validator={(text) => (text && !isValid ? texts.ticketCodeInputScreenTextFieldErrorText : undefined)}
          showErrorLine
          onSubmitted={send}
        />
        <SimpleButton isEnabled={isValid} isBusy={isChecking.value} onPressed={send}>
          {texts.ticketCodeInputScreenSendButtonText}
        </SimpleButton>
      </div>
    </ScannerPage>
  );
}
