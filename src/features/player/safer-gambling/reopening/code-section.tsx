import { useEffect, useState } from "preact/hooks";
import { LumoraLocale } from "#/texts";
import { classes, digitsOnly, FieldMessage, formatEdit, lengthLimit, OutlinedButton, SvgIcon, TextButton } from "#/ui";
import { Heading } from "../page";
import type { EmailProof } from "./email-proof";
import css from "./reopening.module.css";

const boxes = [0, 1, 2, 3, 4, 5];
const twoDigits = (count: number) => String(Math.floor(count)).padStart(2, "0");

/** One field drawn as boxes, so that pasting and the phone's own filling work. */
function CodeInput({ proof: { otp, otpError, otpValidated } }: { proof: EmailProof }) {
  const [code, isWrong] = [otp.value, otpError.value !== ""];
  return (
    <div class={classes(css.code, isWrong && css.wrong, otpValidated.value && css.right)}>
      {boxes.map((at) => (
        <span key={at} class={classes(at === Math.min(code.length, 5) && css.next)} aria-hidden>
          {code[at]}
        </span>
      ))}
      <input
        value={code}
        inputMode="numeric"
        autocomplete="one-time-code"
        readOnly={otpValidated.value}
        aria-label={LumoraLocale.current.reopenAccountFormSCreenGeneratedCode}
        aria-invalid={isWrong}
        onClick={() => (otpError.value = "")}
        onInput={(event) => (otp.value = formatEdit(event.currentTarget, code, [digitsOnly, lengthLimit(6)]))}
      />
    </div>
  );
}

/** Counts by the clock: the page's timers stand still while the player is in the mail app. */
function ResendButton({ proof, sentAt }: { proof: EmailProof; sentAt: number }) {
  const [now, setNow] = useState(sentAt);
  const secondsLeft = 600 - Math.floor(Math.max(now - sentAt, 0) / 1000);
  const canResend = secondsLeft < 0;
  useEffect(() => {
    const timer = canResend ? undefined : setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [canResend]);

  return (
    <TextButton
      isEnabled={canResend}
      isBusy={proof.otpRequestBusy.value}
      testId="resendOTPButtonKey"
      onPressed={() => proof.handleResendOTP()}
    >
      {LumoraLocale.current.reopenAccountFormScreenResendOTPButtonText}
      {!canResend && ` ${twoDigits(secondsLeft / 60)}:${twoDigits(secondsLeft % 60)}`}
    </TextButton>
  );
}

export function CodeSection({ proof }: { proof: EmailProof }) {
  const [texts, sentAt] = [LumoraLocale.current, proof.sentAt.value];
  if (sentAt === undefined) {
    return (
      <>
        <p>{texts.reopenAccountFormScreenTextDescription}</p>
        <OutlinedButton
          isBusy={proof.otpRequestBusy.value}
          testId="generateOTPTextButtonKey"
          onPressed={() => proof.requestCode()}
        >
          {texts.reopenAccountFormScreenTextButton}
        </OutlinedButton>
      </>
    );
  }
  return (
    <>
      <Heading text={texts.reopenAccountFormSCreenGeneratedCode} />
      <p>{texts.reopenAccountFormSCreenValidateOTPInfoText}</p>
      <div>
        <CodeInput proof={proof} />
        <FieldMessage message={proof.otpError.value} />
      </div>
      {proof.otpValidated.value ? (
        <output class={css.validated}>
          {texts.reopenAccountFormScreenValidatedOTP}
          <SvgIcon name="ui/check_circle" color="var(--success)" />
        </output>
      ) : (
        <>
          <OutlinedButton
            isBusy={proof.isVerifying.value}
            testId="reopenAccountFormScreenValidateOTPButtonKey"
            onPressed={() => proof.verify()}
          >
            {texts.reopenAccountFormSCreenValidateOTPButtonText}
          </OutlinedButton>
          <ResendButton proof={proof} sentAt={sentAt} />
        </>
      )}
    </>
  );
}
