import { batch, computed, signal } from "@preact/signals";
import { asapScheduler, merge, observeOn, ReplaySubject, skip, Subject } from "rxjs";
import { RemoteConfig } from "#/config";
import { BaseModel, DetailedException, isRefusal, oneInFlight, untilAnswered } from "#/core";
import { FirstScreen, NavigatorService } from "#/navigation";
import { appLifecycleSubject, connectivitySubject, isForeground, reportError } from "#/platform";
import type { AppLocale } from "#/texts";
import { SnackBars } from "#/ui";
import { UserRestApiDataProvider } from "../account/user-rest-api-data-provider";
import { UserRestApiRequestHandler } from "../account/user-rest-api-request-handler";
import {
  ComtradeErrorMessage,
  ComtradeRestApiExceptionHandler,
  hasReason,
  showPlatformFailure,
} from "../errors/comtrade-rest-api-exception-handler";
import { showPlatformError } from "../errors/error-dialog";
import type { UserProfile } from "../records/user-profile";
import type { NewTerms } from "../terms/new-terms";
import { DeviceLogin } from "./device-login";
import { type Grant, inTurnForToken, Refusal, restoreSession } from "./restore-session";
import { StoredLogin } from "./stored-login";

/**
 * Who is here: nobody, a remembered player whose login is on its way, a player with a session, or one whose session is
 * being renewed. `login` is the device's, as it was when this tab joined it, and `expiry` what has ended the session.
 */
type Stay =
  | { kind: "guest" | "arriving"; login?: undefined }
  | { kind: "player"; login: DeviceLogin }
  | { kind: "renewing"; login: DeviceLogin; expiry: ComtradeErrorMessage };

const provider = () => UserRestApiDataProvider.instance;
const handler = () => UserRestApiRequestHandler.instance;

/** After an outage of minutes a remembered player need not wait as long again. */
const retryPauses = { first: 5000, longest: 60_000 };

/** The link that has started the app closes whatever lies over the home page. */
const tellOverFirstScreen = (failure: unknown) =>
  FirstScreen.instance.whenShown.then(() => showPlatformFailure(failure));

const forgetRefused = (password: string) => async (failure: unknown) => {
  if (isRefusal(failure)) await StoredLogin.deleteRefusedPassword(password);
  throw failure;
};

/** How this tab's session begins, is renewed and ends. Who the player is, is `UserModel`'s half. */
export abstract class PlayerSession extends BaseModel {
  readonly #stay = signal<Stay>({ kind: StoredLogin.wasLoggedIn() ? "arriving" : "guest" });
  readonly #changes = new ReplaySubject<boolean>(1);
  /** How many are under way: one that no longer counts can overlap with the next. */
  #silentLogins = 0;
  #typedLogins = 0;
  /** A remembered player who is not let in is told why, but only at the start. */
  #tellsSilence = this.#stay.peek().kind === "arriving";
  /** Moves on with each session that begins or ends, and so that a silent login under way no longer counts. */
  #generation = 0;
  #departures = 0;
  #isPasswordUnsaved = false;
  readonly #following = merge(DeviceLogin.changedElsewhere(), appLifecycleSubject.pipe(skip(1))).subscribe(() =>
    this.#followDevice(),
  );

  /** What views and taps ask. A player stays one through a silent renewal, until `sessionEnded`. */
  readonly visitor = computed(() => {
    const { kind } = this.#stay.value;
    return kind === "renewing" ? "player" : kind;
  });
  /** Whether there is a session, in a microtask after each change, the last one replayed. A renewal is false, then true. */
  readonly authenticationSubject = this.#changes.pipe(observeOn(asapScheduler));
  /**
   * The player is really gone: after a logout in any tab or a failed renewal, but not during a renewal.
   * A tab that slept hears it late, so what is stored may be the next player's by then.
   */
  readonly sessionEnded = new Subject<void>();
  readonly accountActivated = new Subject<void>();

  /** As typed at the login, then as the profile has it. */
  readonly userName = signal("");
  readonly isBonusAbuser = signal(false);
  abstract readonly newTerms: NewTerms;
  /** Of this tab's last login or change of password; "" in a session that began from its token. */
  password = "";
  /** From the link in the activation mail. */
  activationCode = "";

  constructor() {
    super();
    ComtradeRestApiExceptionHandler.instance.sessionExpired.subscribe((message) => void this.#renew(message));
  }

  /** The player is here, and the next session is on its way. */
  get isRenewing() {
    return this.#stay.peek().kind === "renewing";
  }

  /** How many players have left this tab. */
  get departures() {
    return this.#departures;
  }

  /** The same in every tab and after a reload, until the logout. Undefined for a guest. */
  get loginId() {
    return this.#login?.id;
  }

  /**
   * For what a player did: call it before the first wait, and ask what it gives after each. The answer stays true
   * through a silent renewal, which `autoLogin()` waits out, and is false after a logout in any tab.
   */
  watchPlayer() {
    const departures = this.#departures;
    return () => departures === this.#departures && !this.#isOutdated;
  }

  /** A refusal has shown its dialog when it is thrown. */
  async login(username: string, password: string) {
    const before = DeviceLogin.current();
    const response = await this.#beforeOthers(provider().login(username, password).catch(forgetRefused(password)));
    const now = DeviceLogin.current();
    // The answer may have waited in a frozen tab while the phone changed hands.
    if (now && now.id !== before?.id && !DeviceLogin.admits(now, response.playerId))
      return provider().logOut(response.jwt);
    await this.#takeOverDevice({ ...response, userName: username, password }, () =>
      StoredLogin.handOverTo({ username, password }),
    );
  }

  /**
   * The silent login of start-up, deep links, renewal and each return to the front, who share one attempt. Never fails.
   * Only a "no" ends the device's login: after a failure it is tried again behind the player's back.
   */
  async autoLogin() {
    if (this.#isOutdated) this.#giveWay();
    if (this.#remembered && this.visitor.peek() === "guest") this.#stay.value = { kind: "arriving" };
    const attempt = this.#restore();
    void this.#restoreUntilAnswered();
    return (await attempt) === true;
  }

  async activateUser() {
    const response = await this.#beforeOthers(provider().sendActivationToken(this.activationCode));
    await this.#takeOverDevice({ ...response, userName: "" }, StoredLogin.deleteCredentials);
    this.accountActivated.next();
    return response;
  }

  /** Has the platform check the player's password, which only a login does. A refusal is thrown. */
  confirmPassword(password: string, policy?: { callExceptionHandler: boolean }) {
    const [userName, isSamePlayer] = [this.userName.peek(), this.watchPlayer()];
    return inTurnForToken(async () => {
      const { jwt, termsActionId } = await provider().login(userName, password, policy);
      if (!isSamePlayer()) return provider().logOut(jwt);
      // The platform may have ended the older session for it.
      handler().token = jwt;
      this.password = password;
      this.newTerms.learnAction(termsActionId);
      await Promise.all([StoredLogin.saveJwtToken(jwt), StoredLogin.saveCredentials({ username: userName, password })]);
    });
  }

  /** Stores a typed password for the renewals. Only once: by the next time another tab may have changed it. */
  async rememberCredentials() {
    if (!this.#isPasswordUnsaved || this.#isOutdated) return;
    this.#isPasswordUnsaved = false;
    await StoredLogin.saveCredentials({ username: this.userName.peek(), password: this.password });
  }

  /** Ends the login in every tab. */
  async logout({ callLogout = true } = {}) {
    const { token } = handler();
    const forgotten = this.#login && DeviceLogin.end(this.#login);
    this.#end();
    const told = callLogout && token && provider().logOut(token);
    // The tab that stored a newer token may have been closed since.
    const stored = await forgotten;
    await Promise.all([told, callLogout && stored && stored !== token && provider().logOut(stored)]);
  }

  dispose() {
    this.#generation++;
    this.#changes.complete();
    this.#following.unsubscribe();
  }

  /** Gives the question to ask after each wait: is this still the same session? */
  protected watchSession() {
    const generation = this.#generation;
    return () => generation === this.#generation && !this.#isOutdated;
  }

  protected abstract recognise(profile: UserProfile, language: AppLocale | undefined): void;
  protected abstract forgetPlayer(): void;

  get #hasSession() {
    return this.#stay.peek().kind === "player";
  }

  get #login() {
    return this.#stay.peek().login;
  }

  /** Another tab has ended this tab's login, whether or not the news has arrived. */
  get #isOutdated() {
    return this.#login !== undefined && !DeviceLogin.isCurrent(this.#login);
  }

  /** What this tab has to bring back. */
  get #remembered() {
    if (this.#hasSession || !RemoteConfig.instance.isAutomaticLoginEnabled) return undefined;
    return this.#login ?? (StoredLogin.wasLoggedIn() ? DeviceLogin.current() : undefined);
  }

  #followDevice() {
    if (this.#isOutdated) this.#giveWay();
    if (!this.#login && isForeground()) void this.autoLogin();
  }

  /** Ends this tab's session, and leaves alone what is stored. */
  #giveWay() {
    const { token } = handler();
    this.#end();
    NavigatorService.instance.popUntil();
    SnackBars.instance.dismiss();
    void provider().logOut(token);
  }

  readonly #attemptKey = () => `${this.#generation} ${DeviceLogin.current()?.id}`;

  /** One attempt. Undefined when there was neither a session nor a "no". */
  readonly #restore = oneInFlight(async () => {
    const isUndisturbed = this.watchSession();
    const login = this.#remembered;
    let answer: Awaited<ReturnType<typeof restoreSession>> = "nothing";
    if (login) {
      const isWanted = () => isUndisturbed() && DeviceLogin.isCurrent(login) && this.#typedLogins === 0;
      this.#silentLogins++;
      answer = await restoreSession(login, isWanted).catch((failure: unknown) =>
        this.#hearSilence(failure, isWanted()),
      );
      this.#tellsSilence = false;
      if (!isWanted()) answer = undefined;
      if (answer instanceof Refusal) {
        // A renewal closes its player's screens first.
        if (!this.#login) {
          void tellOverFirstScreen(answer.failure);
          await DeviceLogin.end(login);
        }
      } else if (answer && answer !== "nothing")
        this.#begin(answer, login.playerId ? login : DeviceLogin.save({ ...login, playerId: answer.playerId }));
      this.#silentLogins--;
    }
    const stay = this.#stay.peek();
    // Before anybody hears of it: a call that has waited finds that its player is gone.
    if (stay.kind === "renewing" && answer && isUndisturbed())
      await this.#endRenewal(stay, answer instanceof Refusal ? answer : undefined);
    if (this.visitor.peek() === "arriving" && !this.#silentLogins) this.#stay.value = { kind: "guest" };
    if (this.#hasSession) return true;
    return answer ? false : undefined;
  }, this.#attemptKey);

  readonly #restoreUntilAnswered = oneInFlight(
    () => untilAnswered(this.#restore, this.watchSession(), retryPauses),
    this.#attemptKey,
  );

  #hearSilence(failure: unknown, isWanted: boolean) {
    if (!(failure instanceof DetailedException)) reportError(failure);
    // A device without a network has a notice that says so, and that goes by itself.
    const isUntold = this.#tellsSilence && !this.#login && connectivitySubject.value;
    if (isUntold && isWanted) void tellOverFirstScreen(failure);
    return undefined;
  }

  /** Until a typed login has its answer nobody else comes back: the player would find himself in their account. */
  #beforeOthers<T>(login: Promise<T>) {
    this.#typedLogins++;
    return login.finally(() => this.#typedLogins--);
  }

  /** Stores before the session shows, so that a reload at any moment brings back this player or nobody. */
  async #takeOverDevice(grant: Grant, forgetOthers: () => Promise<boolean>) {
    // An automatic login that is still under way must not store its token over this one.
    this.#generation++;
    const login = DeviceLogin.claim(grant.playerId);
    if (this.#isOutdated) void this.logout();
    const stored = await Promise.all([StoredLogin.saveJwtToken(grant.jwt), forgetOthers()]);
    if (!DeviceLogin.isCurrent(login)) return provider().logOut(grant.jwt);
    if (stored.every(Boolean)) StoredLogin.saveLoggedOut(false);
    this.#isPasswordUnsaved = true;
    this.#begin(grant, login);
  }

  async #renew(expiry: ComtradeErrorMessage) {
    if (this.#isOutdated) return this.#followDevice();
    const stay = this.#stay.peek();
    // Left before the first wait, so that calls failing together lead to one renewal.
    if (stay.kind !== "player") return;
    this.#become({ kind: "renewing", login: stay.login, expiry });
    await this.autoLogin();
  }

  async #endRenewal({ login, expiry }: Stay & { kind: "renewing" }, refusal?: Refusal) {
    const { token } = handler();
    // What has become of the password or the account says more than that the session has expired.
    const { errorMessage, statusId } = hasReason(refusal?.failure) ? ComtradeErrorMessage.of(refusal?.failure) : expiry;
    this.#end();
    NavigatorService.instance.popUntil();
    void showPlatformError(errorMessage, statusId);
    // A newer token is another tab's, whose session may be alive and well.
    if (["", token].includes(await StoredLogin.jwtToken())) await DeviceLogin.end(login);
  }

  #begin(grant: Grant, login: DeviceLogin) {
    const { jwt, isBonusAbuser, userName, password, profile } = grant;
    handler().token = jwt;
    if (password) {
      this.password = password;
      StoredLogin.saveIsBonusAbuser(userName, isBonusAbuser);
    }
    batch(() => {
      this.userName.value = userName;
      this.isBonusAbuser.value = isBonusAbuser;
      this.newTerms.beginSession(grant);
      this.#become({ kind: "player", login });
      if (profile) this.recognise(profile, grant.language);
    });
  }

  #end() {
    handler().token = this.password = "";
    this.#departures++;
    batch(() => {
      this.#become({ kind: "guest" });
      this.userName.value = "";
      this.isBonusAbuser.value = false;
      this.forgetPlayer();
    });
    this.sessionEnded.next();
  }

  /**
   * Every session begins and ends here. A remembered player who is arriving, or is not let in, has none yet. A typed login
   * may end the one of an automatic login that came first.
   */
  #become(stay: Stay) {
    this.#generation++;
    if (this.#hasSession) this.#changes.next(false);
    this.#stay.value = stay;
    if (this.#hasSession) this.#changes.next(true);
  }
}
