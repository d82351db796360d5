import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { DialogManager, showCustomDialog } from "#/ui";
import { ChangePhoneNumberDialog } from "./change-phone-number-dialog";
import { isRomanian } from "./phone-number";
import { requestCode } from "./sms-verification";
import { SmsVerificationDialog } from "./sms-verification-dialog";

/** Verifies the phone that is on the profile now. */
export async function phoneVerifyNumber() {
  if (isRomanian(UserModel.instance.profile.peek().mobilePhone)) await showSmsVerificationDialog();
  else await showForeignNumberDialog("foreignNumberVerificationMainScreenDialogButtonKey");
}

/** Asks for a new number, stores it and has it verified. */
export async function showChangePhoneNumberDialog(verify: (phone: string) => Promise<unknown> = phoneVerifyDecider) {
  const phone = await DialogManager.show(LumoraLocale.current.changePhoneNumberDialogTitle, ChangePhoneNumberDialog);
  if (phone) await verify(phone);
}

/** `onStored` runs once the platform has taken the number. */
async function phoneVerifyDecider(phone: string, onStored?: () => void) {
  if (!isRomanian(phone)) await showForeignNumberDialog("foreignNumberVerificationDialogButtonKey");
  // The code goes to the number that the platform holds: after a failed update that is still the old one.
  if (!(await UserModel.instance.updatePlayer(phone, "phone"))) return;
  onStored?.();
  if (isRomanian(phone) && (await requestCode())) await showSmsVerificationDialog();
}

function showSmsVerificationDialog() {
  return DialogManager.show(LumoraLocale.current.smsVerificationPopupTitle, ({ close }) => (
    <SmsVerificationDialog
      close={close}
      onEdit={(model) => showChangePhoneNumberDialog((phone) => model.waitFor(phoneVerifyDecider(phone, close)))}
    />
  ));
}

function showForeignNumberDialog(key: string) {
  return showCustomDialog(key, LumoraLocale.current.foreignPhoneNumberVerificationInfo, "custom", {
    animation: "15_megaphone",
    showTitle: false,
  });
}
