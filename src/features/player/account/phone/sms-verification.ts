import { signal } from "@preact/signals";
import { BaseModel, oneInFlight, succeeds } from "#/core";
import { UserModel, UserRestApiDataProvider } from "#/session";
import { LumoraLocale } from "#/texts";
import { buildSnackBar } from "#/ui";
import { CountDownModel } from "./count-down-model";

export const codeLength = 4;

/** False after a failure, which has shown its dialog. */
export const requestCode = () => succeeds(UserRestApiDataProvider.instance.createVerificationCode());

/** One opening of the verification dialog. */
export class SmsVerification extends BaseModel {
  readonly countDown = new CountDownModel();
  readonly isCodeSent = signal(false);
  readonly code = signal("");
  /** Two quick taps are one wish: the platform sends few codes a day. */
  readonly #resend = oneInFlight(requestCode);

  async sendCode() {
    if (await this.whileBusy(requestCode)) this.isCodeSent.value = true;
  }

  /** Until a new number is stored, a code would go to the old one. */
  waitFor(newNumber: Promise<unknown>) {
    return this.whileBusy(() => newNumber);
  }

  resendVerificationSms() {
    void this.#resend();
    this.countDown.startTimer();
  }

  /** A complete code is submitted, once. True when it has verified the phone. */
  async enter(code: string) {
    if (this.isBusy.peek()) return false;
    this.code.value = code;
    if (code.length < codeLength) return false;

    const user = UserModel.instance;
    const { mobilePhone } = user.profile.peek();
    const isAccepted = await this.whileBusy(() => user.sendSmsVerification(code));
    this.code.value = "";
    await user.whenKnown();
    if (!isAccepted || user.profile.peek().mobilePhone !== mobilePhone) return false;
    user.setPhoneVerified();
    buildSnackBar(LumoraLocale.current.personalInfoScreenVerificationSuccessful, "success");
    return true;
  }
}
