import { batch, computed, signal } from "@preact/signals";
import { runAlone } from "#/core";
import { showPlatformError } from "#/session";
import { LumoraLocale } from "#/texts";
import { emailOfflineValidator, showCustomDialog } from "#/ui";
import { UnlockAutoexclusionRestApiDataProvider } from "./unlock-autoexclusion-rest-api-data-provider";

const animation = "24_identity_validation";

function tellCodeSent(key: string) {
  const texts = LumoraLocale.current;
  const look = { title: texts.reopenAccountOTPCodePopupDialogTitle, animation };
  void showCustomDialog(key, texts.reopenAccountOTPCodePopupDialogMessage, "custom", look);
}

/** Proves an e-mail address by a one-time code that is mailed to it. */
export class EmailProof {
  readonly #api = UnlockAutoexclusionRestApiDataProvider.instance;

  readonly email = signal("");
  readonly emailError = signal("");
  readonly otp = signal("");
  readonly otpError = signal("");
  /** When each address was last sent a code. */
  readonly #sent = signal<ReadonlyMap<string, number>>(new Map());
  /** Undefined for a corrected address, which has still to be sent one. */
  readonly sentAt = computed(() => this.#sent.value.get(this.email.value));
  readonly otpValidated = signal(false);
  readonly otpRequestBusy = signal(false);
  readonly isVerifying = signal(false);

  checkEmail() {
    this.emailError.value = emailOfflineValidator(this.email.peek());
    return this.emailError.peek() === "";
  }

  async requestCode() {
    const outcome = await this.#createOTP();
    if (outcome === "done") tellCodeSent("OTPCodeInputFieldDialog");
    if (outcome !== "refused") return;
    const texts = LumoraLocale.current;
    const look = { title: texts.reopenAccountScreenOtpAlreadyExists, animation };
    void showCustomDialog("OTPAlreadyExistsDialog", texts.reopenAccountScreenOtpAlreadyExistsMessage, "custom", look);
  }

  async handleResendOTP() {
    if ((await this.#createOTP()) === "done") tellCodeSent("ResentOTPCodeInputFieldDialog");
  }

  async verify() {
    const [texts, email, otp] = [LumoraLocale.current, this.email.peek(), this.otp.peek()];
    this.otpError.value = otp === "" ? texts.reopenAccountFormScreenOTPFieldError : "";
    if (otp === "") return;
    const outcome = await runAlone(this.isVerifying, () => this.#api.verifyOTP(email, otp));
    if (outcome === "unreachable") void showPlatformError("");
    if (outcome === "refused") this.otpError.value = texts.reopenAccountFormScreenOTPInputFieldError;
    if (outcome !== "done") return;
    // What was verified, not what may have been typed since.
    batch(() => {
      this.email.value = email;
      this.otp.value = otp;
      this.emailError.value = "";
      this.otpValidated.value = true;
    });
  }

  async #createOTP() {
    if (this.otpRequestBusy.peek() || !this.checkEmail()) return undefined;
    const to = this.email.peek();
    const outcome = await runAlone(this.otpRequestBusy, () => this.#api.createOTP(to));
    if (outcome === "done") this.#sent.value = new Map(this.#sent.peek()).set(to, Date.now());
    if (outcome === "unreachable") void showPlatformError("");
    return outcome;
  }
}
