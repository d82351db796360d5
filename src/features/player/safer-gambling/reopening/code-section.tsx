import { useEffect, useState } from "preact/hooks";
import { LumoraLocale } from "#/texts";
import { CodeInput, FieldMessage, OutlinedButton, SvgIcon, TextButton } from "#/ui";
import { Heading } from "../page";
import type { EmailProof } from "./email-proof";
import css from "./reopening.module.css";

const twoDigits = (count: number) => String(Math.floor(count)).padStart(2, "0");

function CodeField({ proof: { otp, otpError, otpValidated } }: { proof: EmailProof }) {
  const verdict = otpValidated.value ? "right" : otpError.value ? "wrong" : undefined;
  return (
    <CodeInput
      length={6}
      value={otp.value}
      label={LumoraLocale.current.reopenAccountFormSCreenGeneratedCode}
      verdict={verdict}
      isReadOnly={otpValidated.value}
      onTap={() => (otpError.value = "")}
      onChanged={(code) => (otp.value = code)}
    />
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
        <FieldMessage message={proof.otpError.value}>
          <CodeField proof={proof} />
        </FieldMessage>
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
