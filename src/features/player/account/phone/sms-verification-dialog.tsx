import { useLayoutEffect, useState } from "preact/hooks";
import type { Closable } from "#/navigation";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { CodeInput, CustomElevationButton, SvgIcon, TextButton } from "#/ui";
import { PhoneDialog } from "./phone-dialog";
import css from "./phone.module.css";
import { codeLength, SmsVerification } from "./sms-verification";

export function SmsVerificationDialog({ close, onEdit }: Closable & { onEdit: (model: SmsVerification) => unknown }) {
  const [model] = useState(() => new SmsVerification());
  const texts = LumoraLocale.current;
  const isCodeSent = model.isCodeSent.value;

  useLayoutEffect(() => {
    model.countDown.startTimer();
    return () => model.countDown.stopTimer();
  }, [model]);

  return (
    <PhoneDialog title={texts.smsVerificationPopupTitle} message={texts.pleaseEnterSmsCode}>
      <div class={css.number}>
        {UserModel.instance.profile.value.mobilePhone}
        {!isCodeSent && (
          <TextButton isEnabled={!model.isBusy.value} onPressed={() => onEdit(model)}>
            <SvgIcon name="ui/edit" size={16} class={css.pencil} />
            {texts.phoneNumberPopupEditButtonText}
          </TextButton>
        )}
      </div>
      {isCodeSent ? <CodeEntry model={model} close={close} /> : <CodeOffer model={model} />}
    </PhoneDialog>
  );
}

function CodeOffer({ model }: { model: SmsVerification }) {
  const texts = LumoraLocale.current;
  return (
    <>
      <CustomElevationButton isRound isBusy={model.isBusy.value} onPressed={() => model.sendCode()}>
        {texts.sendSms}
      </CustomElevationButton>
      <TextButton onPressed={() => (model.isCodeSent.value = true)}>{texts.alreadyHaveAnSMSCode}</TextButton>
      <p class={css.note}>
        <SvgIcon name="ui/info" size={20} />
        {texts.phoneVerificationDialogInfoText}
      </p>
    </>
  );
}

function CodeEntry({ model, close }: Closable & { model: SmsVerification }) {
  return (
    <>
      <CodeInput
        class={css.code}
        length={codeLength}
        label={LumoraLocale.current.pleaseEnterSmsCode}
        value={model.code.value}
        isReadOnly={model.isBusy.value}
        onChanged={async (code) => (await model.enter(code)) && close()}
      />
      <TextButton isBusy={model.isBusy.value} onPressed={() => model.resendVerificationSms()}>
        {model.countDown.resendLabel}
      </TextButton>
    </>
  );
}
