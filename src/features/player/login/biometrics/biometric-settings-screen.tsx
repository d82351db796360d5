import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { BaseWidget, buildSnackBar, LumoraAppBar, showCustomDialog, SwitchItemWidget } from "#/ui";
import { askForPasswordDialog } from "../passwords/ask-for-password-dialog";
import { BiometricModel, type BiometricOption } from "./biometric-model";

async function load(model: BiometricModel) {
  await model.loadInitialBiometricSettings(UserModel.instance.userName.peek());
  await model.showSecuritySettingsIfNeeded();
}

async function isConfirmed(option: BiometricOption, isOn: boolean) {
  const texts = LumoraLocale.current;
  if (!(await askForPasswordDialog())) return false;
  if (isOn) return (await BiometricModel.instance.confirmUserBiometrics({ anew: true })) === "ok";
  if (option !== "login") return true;
  return showCustomDialog(
    "biometricLoginOffButtonKey",
    texts.biometricLoginOptionTurnOffWarningMessage,
    "confirmation",
    { continueButtonText: texts.retryDialogYes, cancelButtonText: texts.retryDialogNo },
  );
}

async function onSwitchItem(option: BiometricOption, isOn: boolean) {
  const model = BiometricModel.instance;
  if (isOn && !model.canScanBiometricData())
    buildSnackBar(LumoraLocale.current.biometricsSettingsScreenBiometricsDisabledSnackbar, "error");
  else if (await isConfirmed(option, isOn)) model.toggleBiometricSetting(option, isOn);
}

export default function BiometricSettingsScreen() {
  const [texts, model] = [LumoraLocale.current, BiometricModel.instance];
  const rows: [BiometricOption, string][] = [
    ["login", texts.loginScreenAppBarTitleText],
    ["deposit", texts.depositScreenTitle],
    ["withdraw", texts.withdrawalScreenTitle],
    ["autoExclusion", texts.autoExclusionScreenAppBarTitleText],
  ];
  return (
    <LumoraAppBar screenName="biometricSettingsScreen" title={texts.biometricSettingsScreenTitle} isNarrow>
      <BaseWidget model={model} onModelReady={load}>
        {rows.map(([option, title]) => (
          <SwitchItemWidget
            key={option}
            title={title}
            value={model.biometricSettings.value.includes(option)}
            onChanged={(isOn) => onSwitchItem(option, isOn)}
          />
        ))}
      </BaseWidget>
    </LumoraAppBar>
  );
}
