import { signal } from "@preact/signals";
import { Brand } from "#/config";
import { BaseModel, instanceOf, oneInFlight } from "#/core";
import { type BiometricAuthResponse, biometrics, reportError, StorageService } from "#/platform";
import { currentPlayer, StoredLogin, UserModel } from "#/session";
import { askToSetUpBiometrics, askToUseBiometricLogin } from "./biometric-dialogs";

const preferenceOf = {
  login: "biometric_login",
  deposit: "biometric_deposit",
  withdraw: "biometric_withdraw",
  autoExclusion: "biometric_auto_exclusion",
} as const;

export type BiometricOption = keyof typeof preferenceOf;

const options = Object.keys(preferenceOf) as BiometricOption[];
const offerKey = "askForBiometricLogin";
const isStoredOn = (option: BiometricOption) => StorageService.instance.getBoolean(preferenceOf[option]) === true;
const prompt = (how?: { anew: boolean }) => biometrics.prompt(Brand.fromEnvironment().displayName, how);

/**
 * A logout leaves the password behind when the biometric login was on, or when the page was closed too soon. So does
 * a login whose preferences were lost, and its player is a guest who cannot log out.
 */
function dropLeftPassword() {
  const isLoggedOut = !StoredLogin.wasLoggedIn() && !UserModel.instance.loginId;
  if (isLoggedOut) void StoredLogin.deleteUnneededPassword();
}

/** Where the device's fingerprint or face check stands in for typing. */
export class BiometricModel extends BaseModel {
  static get instance() {
    return instanceOf(this);
  }

  /** The options that are switched on, and that the device can serve. */
  readonly biometricSettings = signal<readonly BiometricOption[]>([]);
  #timer?: ReturnType<typeof setTimeout>;

  /** Whether closing the account asks for the check. */
  get biometricAutoExclusionState() {
    return this.biometricSettings.value.includes("autoExclusion");
  }

  /** The device remembers each session's credentials, and two seconds later offers the biometric login. */
  followSessions() {
    dropLeftPassword();
    const { playerIdSubject, sessionReady } = UserModel.instance;
    // At once, also while new terms wait: the page may be closed at any moment, and the next renewal needs them.
    playerIdSubject.subscribe((playerId) => {
      if (playerId) this.#remember().catch(reportError);
    });
    sessionReady.subscribe(() => {
      const login = currentPlayer();
      const remembered = this.#remember().catch(reportError);
      const offer = async () => {
        await remembered;
        if (login === currentPlayer()) await this.offerBiometricLoginSave();
      };
      clearTimeout(this.#timer);
      this.#timer = setTimeout(() => void offer().catch(reportError), 2000);
    });
  }

  canScanBiometricData() {
    return biometrics.isSupported();
  }

  /** The switches belong to the player whose credentials are stored: anybody else starts without them. */
  loadInitialBiometricSettings(userName: string) {
    return this.whileBusy(async () => {
      const isSamePlayer = UserModel.instance.watchPlayer();
      if ((await StoredLogin.credentials()).username !== userName && isSamePlayer()) this.resetBiometricData(options);
      this.biometricSettings.value = (await biometrics.isEnrolled()) ? options.filter(isStoredOn) : [];
    });
  }

  toggleBiometricSetting(option: BiometricOption, isOn: boolean) {
    StorageService.instance.save(preferenceOf[option], isOn);
    const others = this.biometricSettings.peek().filter((each) => each !== option);
    this.biometricSettings.value = isOn ? [...others, option] : others;
  }

  /** Forgets the switches, and that the offer was answered. */
  resetBiometricData(which: readonly BiometricOption[]) {
    for (const key of [...which.map((option) => preferenceOf[option]), offerKey]) StorageService.instance.remove(key);
    this.biometricSettings.value = this.biometricSettings.peek().filter((option) => !which.includes(option));
    dropLeftPassword();
  }

  /** The stored credentials, if the biometric login is on and the player passes its prompt. */
  async doBiometricAuth() {
    if (!isStoredOn("login")) return undefined;
    const credentials = await StoredLogin.credentials();
    return credentials.username && credentials.password && (await prompt()) === "ok" ? credentials : undefined;
  }

  /** The prompt before a guarded action. Switching an option on asks `anew`, in case the device has lost its key. */
  async confirmUserBiometrics(how?: { anew: boolean }): Promise<BiometricAuthResponse> {
    const result = await prompt(how);
    if (result !== "notEnrolled" || !(await askToSetUpBiometrics("26_change_password"))) return result;
    return this.confirmUserBiometrics(how);
  }

  async showSecuritySettingsIfNeeded() {
    if (!biometrics.isSupported() || (await biometrics.isEnrolled())) return;
    if ((await StoredLogin.credentials()).password) await askToSetUpBiometrics("24_identity_validation");
  }

  async offerBiometricLoginSave() {
    const { isBiometricOfferOpen } = UserModel.instance;
    const login = currentPlayer();
    if (StorageService.instance.getBoolean(offerKey) === false || isStoredOn("login")) return;
    if (!(await biometrics.isEnrolled()) || !(await StoredLogin.credentials()).password) return;
    if (login !== currentPlayer() || isBiometricOfferOpen.peek()) return;

    isBiometricOfferOpen.value = true;
    const answer = await askToUseBiometricLogin();
    // The browser makes its credential in a prompt. Without one, the offer comes again.
    const isAccepted = answer === true && (await prompt({ anew: true })) === "ok";
    isBiometricOfferOpen.value = false;
    if (isAccepted) this.toggleBiometricSetting("login", true);
    StorageService.instance.save(offerKey, !isAccepted && answer !== false);
  }

  dispose() {
    clearTimeout(this.#timer);
  }

  /** In this order: whose switches are stored, the credentials before tell. */
  readonly #remember = oneInFlight(async () => {
    const [user, login] = [UserModel.instance, currentPlayer()];
    await this.loadInitialBiometricSettings(user.userName.peek());
    if (login === currentPlayer()) await user.rememberCredentials();
  }, currentPlayer);
}
