import { computed, signal } from "@preact/signals";
import {
  asapScheduler,
  BehaviorSubject,
  distinctUntilChanged,
  filter,
  firstValueFrom,
  observeOn,
  ReplaySubject,
  type Subscription,
} from "rxjs";
import { delay, instanceOf, isRefusal, oneInFlight, toLocalIsoString, untilAnswered } from "#/core";
import { NavigatorService } from "#/navigation";
import { appLifecycleSubject, isForeground, reportError } from "#/platform";
import { AppLanguageModel, AppLocale } from "#/texts";
import { UserRestApiDataProvider } from "./account/user-rest-api-data-provider";
import { UserRestApiRequestHandler } from "./account/user-rest-api-request-handler";
import { AutoExclusionRestApiDataProvider, UserCnpStatus } from "./eligibility/exclusion-registry";
import { ComtradeErrorMessage, showPlatformFailure } from "./errors/comtrade-rest-api-exception-handler";
import { showExclusionDialog, showPlatformError } from "./errors/error-dialog";
import { PlayerSession } from "./login/player-session";
import { StoredLogin } from "./login/stored-login";
import { UserConsent, type UserConsentType } from "./records/user-consent";
import { UserProfile } from "./records/user-profile";
import { NewTerms } from "./terms/new-terms";

export type UpdatePlayerValueKey = "phone" | "locale";

/** A profile that has come with the session, and the language that had been chosen when it was asked for. */
interface Granted {
  readonly profile: UserProfile;
  readonly language: AppLocale | undefined;
}

type Milestone = BehaviorSubject<UserProfile | undefined>;

const whenReached = (milestone: Milestone) =>
  milestone.pipe(
    observeOn(asapScheduler),
    filter((profile): profile is UserProfile => profile !== undefined && milestone.value !== undefined),
  );

const welcomeRetryPause = 15_000;
const longestWaitForProfile = 10_000;
/** For the platform to finish what it has not answered. */
const settlingTime = 1000;
const silent = { callExceptionHandler: false };

const provider = () => UserRestApiDataProvider.instance;

/** The logged-in player as the whole app sees them. */
export class UserModel extends PlayerSession {
  static get instance() {
    return instanceOf(this);
  }

  readonly #playerIds = new ReplaySubject<string>(1);
  readonly #profileLoaded: Milestone = new BehaviorSubject<UserProfile | undefined>(undefined);
  readonly #sessionReady: Milestone = new BehaviorSubject<UserProfile | undefined>(undefined);

  readonly #returns: Subscription;
  /** The session began without its profile: the terms and the registry are still to be checked. */
  #isWelcomeOwed = false;
  /** Until the session's welcome. */
  #granted?: Granted;
  #welcomeRetry?: ReturnType<typeof setTimeout>;
  #openChanges = 0;
  /** The player's choice, until the account has it. */
  #unsavedLanguage?: string;
  #lastChange: Promise<boolean | undefined> = Promise.resolve(false);

  readonly profile = signal(UserProfile.initial);
  readonly consent = signal(UserConsent.initial);
  readonly newTerms = new NewTerms(this);
  readonly playerId = computed(() => this.profile.value.playerId);
  /** False while new terms wait for the player, and until that is known, if it does not take long. */
  readonly mayPlay = computed(() => this.visitor.value === "guest" || this.newTerms.letPlay);
  /** True while the login module asks about biometrics: other offers wait. */
  readonly isBiometricOfferOpen = signal(false);

  /** Every change of `playerId`, the last one replayed. */
  readonly playerIdSubject = this.#playerIds.pipe(distinctUntilChanged(), observeOn(asapScheduler));
  /** After each load of the profile (and the terms screen that it may bring). Replays during that session only. */
  readonly profileLoaded = whenReached(this.#profileLoaded);
  /** The same, but only once for each session. */
  readonly sessionReady = whenReached(this.#sessionReady);

  /** From the links in the platform's mails. */
  passwordToken = "";
  emailVerificationCode = "";

  constructor() {
    super();
    UserRestApiRequestHandler.instance.session = this;
    this.authenticationSubject.subscribe((isLoggedIn) => {
      if (isLoggedIn) this.#welcome().catch(reportError);
    });
    this.#returns = appLifecycleSubject.subscribe((state) => {
      if (state !== "resumed") return;
      if (this.#isWelcomeOwed) this.#welcome().catch(reportError);
      void this.newTerms.lookAgain();
    });
    AppLanguageModel.instance.appLocaleSubject.subscribe(({ languageTag }) => {
      void this.#saveLanguage(languageTag);
    });
  }

  /** Reloads the profile, by default in silence. False when that failed or the player has gone; it then stays as it was. */
  async getPlayerData(
    checkTerms: boolean,
    { checkLanguage = true, showsFailure = false, granted = undefined as Granted | undefined } = {},
  ): Promise<boolean> {
    if (this.visitor.peek() !== "player") return false;
    if (this.#isWelcomeOwed) return this.#welcome({ showsFailure });
    const isSamePlayer = this.watchPlayer();
    // A language that is still being saved is newer than this answer's.
    const isLanguageSaved = () => this.#openChanges === 0 && this.#unsavedLanguage === undefined;
    const mayBeOvertaken = !isLanguageSaved();
    const language = granted ? granted.language : AppLanguageModel.instance.chosenLocale;
    const profile = granted?.profile ?? (await provider().getPlayer({ showsFailure }));
    if (!profile || !isSamePlayer() || !(await this.autoLogin()) || !isSamePlayer()) return false;
    const isSameSession = this.watchSession();
    this.#takeProfile(profile);
    if (checkLanguage && !mayBeOvertaken && isLanguageSaved()) this.#agreeOnLanguage(profile, language);
    if (checkTerms) {
      this.#checkAndHandleExcludedUser(profile.cnp).catch(reportError);
      await this.newTerms.check(isSameSession);
      if (!isSameSession()) return false;
    }
    this.#profileLoaded.next(profile);
    void this.getContactPreferences();
    return true;
  }

  /** Waits for a login that is on its way, and a while for the profile. Answers whether a player is here. */
  readonly whenKnown = oneInFlight(async () => {
    if (this.visitor.peek() !== "guest") await this.autoLogin();
    if (this.visitor.peek() === "player" && !this.playerId.peek())
      await Promise.race([this.getPlayerData(false, { checkLanguage: false }), delay(longestWaitForProfile)]);
    return this.visitor.peek() === "player";
  });

  /** Silent. False when the consents could not be loaded; they then stay as they were. */
  async getContactPreferences() {
    const isSamePlayer = this.watchPlayer();
    const consent = await provider().getContactPreferences();
    if (!consent || !isSamePlayer()) return false;
    this.consent.value = consent;
    return true;
  }

  /** Switches one contact channel. False after a failure, which has shown its dialog and changed nothing. */
  async saveUserProfile(type: UserConsentType, value: boolean) {
    const isSaved = await this.#replaceRecord(
      () => provider().getContactPreferences(),
      (current) => UserConsent.withChannel(current, type, value),
      (consent) => provider().updateContactReferences(consent),
      (consent) => (this.consent.value = consent),
    );
    return isSaved === true;
  }

  /**
   * False after a refusal, undefined after any other failure: both leave the profile as it was. Nothing is sent before
   * the profile has loaded. A failure to save the language is silent.
   */
  async updatePlayer(value: string, key: UpdatePlayerValueKey) {
    if (!this.playerId.peek()) return false;
    const showsFailure = key !== "locale";
    const locale = value === AppLocale.en.languageTag ? AppLocale.en : AppLocale.ro;
    return this.#replaceRecord(
      () => provider().getPlayer(),
      (current) => (key === "phone" ? UserProfile.withPhone(current, value) : { ...current, locale }),
      (profile) => provider().updatePlayer(profile, { showsFailure }),
      (profile) => this.#takeProfile(profile),
      showsFailure,
    );
  }

  setPhoneVerified(mobilePhoneVerified = true) {
    this.#change({ properties: { ...this.profile.peek().properties, mobilePhoneVerified } });
  }

  /** "" for none. It holds here at once, whether or not the platform takes it. */
  async setFavouriteShopId(favouriteShopId: string) {
    const [isSamePlayer, isSameSession] = [this.watchPlayer(), this.watchSession()];
    this.#change({ favouriteShopId });
    await provider().sendCustomParameters({ favouriteShopId });
    if (isSameSession()) return;
    // A renewal has loaded the profile beside the call.
    await this.getPlayerData(false, { checkLanguage: false });
    if (isSamePlayer()) this.#change({ favouriteShopId });
  }

  /** False when the phone is not verified by it, which a dialog has told. */
  sendSmsVerification(code: string) {
    return this.whileBusy(async () => {
      try {
        await provider().verifyPhoneNumber(code);
        return true;
      } catch (failure) {
        // A code works once: after a lost answer it is the profile that tells.
        const isKnown = !isRefusal(failure) && (await this.getPlayerData(false));
        if (isKnown && this.profile.peek().properties.mobilePhoneVerified) return true;
        void showPlatformFailure(failure);
        return false;
      }
    });
  }

  verifyEmail() {
    const call = () => provider().verifyEmail(this.emailVerificationCode);
    return this.whileBusy(call).finally(() => (this.emailVerificationCode = ""));
  }

  /** A failure is thrown, and has shown nothing. */
  forgotPassword(email: string) {
    return this.whileBusy(() => provider().sendForgotPassword(email));
  }

  /** False when the password stays as it was, which a dialog has told; undefined when nobody can tell. */
  async resetPassword(newPassword: string) {
    const isReset = await this.whileBusy(() => this.#reset(this.passwordToken, newPassword));
    // The platform may refuse this password and take the next one.
    if (isReset === false) return false;
    this.passwordToken = "";
    // The link does not tell whose it is, so the new one must not stand with the stored user name.
    await StoredLogin.deletePassword();
    return isReset;
  }

  /** Answers as `resetPassword` does, and false when the player has gone. */
  async changePassword(oldPassword: string, password: string) {
    const [username, isSamePlayer] = [this.userName.peek(), this.watchPlayer()];
    try {
      await provider().changePassword(oldPassword, password);
    } catch (failure) {
      const isChanged = !isRefusal(failure) && (await this.#settled(() => this.confirmPassword(password, silent)));
      if (!isSamePlayer()) return false;
      if (isChanged === false) void showPlatformFailure(failure);
      if (!isChanged) return isChanged;
    }
    if (!isSamePlayer()) return false;
    this.password = password;
    await StoredLogin.saveCredentials({ username, password });
    return true;
  }

  /** Self-exclusion: option 0 is six months, option 1 for good. A day that the month lacks rolls over. */
  suspendAccount(option: number) {
    const until = new Date();
    until.setFullYear(until.getFullYear() + (option === 1 ? 50 : 0), until.getMonth() + (option === 0 ? 6 : 0));
    until.setMilliseconds(0);
    return provider().suspendAccount(toLocalIsoString(until));
  }

  override dispose() {
    super.dispose();
    this.#returns.unsubscribe();
    clearTimeout(this.#welcomeRetry);
  }

  protected recognise(profile: UserProfile, language: AppLocale | undefined) {
    this.#granted = { profile, language };
    this.#takeProfile(profile);
  }

  protected forgetPlayer() {
    if (this.playerId.peek()) this.#playerIds.next("");
    this.#isWelcomeOwed = false;
    this.#granted = undefined;
    this.#unsavedLanguage = undefined;
    this.newTerms.forgetPlayer();
    this.profile.value = UserProfile.initial;
    this.consent.value = UserConsent.initial;
    this.#profileLoaded.next(undefined);
    this.#sessionReady.next(undefined);
  }

  /** The link works once. So after a lost answer, the next refusal may only say that it has done its work. */
  async #reset(secureKey: string, newPassword: string, mayBeDone = false): Promise<boolean | undefined> {
    try {
      await provider().resetPassword(secureKey, newPassword);
      return true;
    } catch (failure) {
      if (!mayBeDone && !isRefusal(failure)) return this.#reset(secureKey, newPassword, true);
      if (!mayBeDone) void showPlatformFailure(failure);
      if (!mayBeDone) return false;
      // It is most often the link of the player who was here last; of anybody else, a refusal tells nothing.
      const { username } = await StoredLogin.credentials();
      const logIn = async () => provider().logOut((await provider().login(username, newPassword, silent)).jwt);
      return (username !== "" && (await this.#settled(logIn))) || undefined;
    }
  }

  /** After a lost answer, a login with the new password tells whether it holds. Undefined when that is not answered. */
  async #settled(logIn: () => Promise<unknown>) {
    await delay(settlingTime);
    return logIn().then(
      () => true,
      (failure) => (ComtradeErrorMessage.of(failure).errorMessage === "InvalidCredentials" ? false : undefined),
    );
  }

  async #welcome({ showsFailure = !this.playerId.peek() } = {}) {
    const isSameSession = this.watchSession();
    const granted = this.#granted;
    this.#granted = undefined;
    this.#isWelcomeOwed = false;
    // A lost answer must not keep the player from his game for as long as it is awaited.
    void delay(longestWaitForProfile).then(() => isSameSession() && this.newTerms.putOff());
    if (!(await this.getPlayerData(true, { showsFailure, granted }))) {
      if (isSameSession() && this.visitor.peek() === "player") this.#oweWelcome();
      return false;
    }
    // After a renewal the new session's own welcome goes on from here.
    if (!isSameSession()) return true;
    this.#sessionReady.next(this.profile.peek());
    return true;
  }

  /** Without the profile nobody can bet. The player has been told once; the next tries are quiet. */
  #oweWelcome() {
    this.#isWelcomeOwed = true;
    this.newTerms.putOff();
    clearTimeout(this.#welcomeRetry);
    this.#welcomeRetry = setTimeout(() => {
      if (this.#isWelcomeOwed && isForeground()) this.#welcome({ showsFailure: false }).catch(reportError);
    }, welcomeRetryPause);
  }

  /** While the registry does not answer the player goes on, but the question stays open. */
  async #checkAndHandleExcludedUser(cnp: string) {
    const registry = AutoExclusionRestApiDataProvider.instance;
    const status = await untilAnswered(() => registry.getUserCnpValidationStatus(cnp), this.watchSession());
    const reason = status && UserCnpStatus.errorMessage(status);
    if (!reason) return;
    NavigatorService.instance.popUntil();
    await this.logout();
    await showExclusionDialog(reason);
  }

  /**
   * The platform replaces whole records, which another tab may have changed since they were loaded. So each change
   * waits for the one before, and starts from the current record.
   */
  #replaceRecord<T>(
    load: () => Promise<T | undefined>,
    change: (current: T) => T,
    save: (record: T) => Promise<void>,
    take: (record: T) => unknown,
    showsFailure = true,
  ) {
    const isSamePlayer = this.watchPlayer();
    const replace = async () => {
      if (!this.loginId || !isSamePlayer()) return false;
      const current = await load();
      if (!isSamePlayer()) return false;
      if (!current) {
        if (showsFailure) void showPlatformError("");
        return undefined;
      }
      const record = change(current);
      try {
        await save(record);
      } catch (failure) {
        return isRefusal(failure) ? false : undefined;
      }
      if (isSamePlayer()) take(record);
      return true;
    };
    this.#openChanges++;
    return (this.#lastChange = this.#lastChange.then(replace).finally(() => this.#openChanges--));
  }

  #takeProfile(profile: UserProfile) {
    this.#playerIds.next(profile.playerId);
    this.profile.value = profile;
    this.userName.value = profile.userName;
    // A login by e-mail address has stored the mark under that address; a restart looks under the user name.
    StoredLogin.saveIsBonusAbuser(profile.userName, this.isBonusAbuser.peek());
    // A renewal must never come back as the player who used this device before.
    const isSamePlayer = this.watchPlayer();
    void StoredLogin.credentials().then(async ({ username }) => {
      if (username && username !== profile.userName && isSamePlayer()) await StoredLogin.deleteCredentials();
    });
  }

  /** The account's language holds, unless the player has chosen one since the profile was asked for. */
  #agreeOnLanguage({ locale }: UserProfile, chosenBefore: AppLocale | undefined) {
    const model = AppLanguageModel.instance;
    if (model.chosenLocale === locale) return;
    if (model.chosenLocale === chosenBefore) return void model.changeLanguage(locale);
    // One whose texts are still on their way is saved when they have come.
    if (model.chosenLocale === model.appLocale.peek()) void this.#saveLanguage(model.chosenLocale.languageTag);
  }

  /** Until the account has it: at the next start the account's language holds. */
  async #saveLanguage(languageTag: string) {
    const isSamePlayer = this.watchPlayer();
    const isChosen = () => AppLanguageModel.instance.appLocale.peek().languageTag === languageTag;
    this.#unsavedLanguage = languageTag;
    // The profile that it belongs to may still be on its way.
    if (this.visitor.peek() === "player") await firstValueFrom(this.playerIdSubject.pipe(filter(Boolean)));
    await untilAnswered(
      () => this.updatePlayer(languageTag, "locale"),
      () => isSamePlayer() && isChosen(),
    );
    if (isSamePlayer() && this.#unsavedLanguage === languageTag) this.#unsavedLanguage = undefined;
  }

  #change(change: Partial<UserProfile>) {
    this.profile.value = { ...this.profile.peek(), ...change };
  }
}

/** Differs once the player has gone: `latestWins(currentPlayer)` drops the answers that were meant for him. */
export const currentPlayer = () => UserModel.instance.departures;
