import { batch, computed, type ReadonlySignal, signal } from "@preact/signals";
import { asapScheduler, observeOn, ReplaySubject, Subject } from "rxjs";
import { RemoteConfig } from "#/config";
import { BaseModel, oneInFlight } from "#/core";
import { NavigatorService } from "#/navigation";
import { UserRestApiDataProvider } from "../account/user-rest-api-data-provider";
import { UserRestApiRequestHandler } from "../account/user-rest-api-request-handler";
import {
  type ComtradeErrorMessage,
  ComtradeRestApiExceptionHandler,
} from "../errors/comtrade-rest-api-exception-handler";
import { showPlatformError } from "../errors/error-dialog";
import type { LoginResponse } from "../records/login-response";
import { StoredLogin } from "./stored-login";

/** How a session begins, is renewed and ends. Who the player is, is `UserModel`'s half. */
export abstract class PlayerSession extends BaseModel {
  readonly #isLoggedIn = signal(false);
  readonly #changes = new ReplaySubject<boolean>(1);
  readonly #silentLogins = signal(0);
  #generation = 0;
  #endedSessions = 0;
  #terms = { playerId: "", actionId: 0 };

  readonly isLoggedIn: ReadonlySignal<boolean> = this.#isLoggedIn;
  /** True while a silent login is under way: the guest is about to be a player. */
  readonly isLoggingIn = computed(() => this.#silentLogins.value > 0 && !this.isLoggedIn.value);
  /** Every change of `isLoggedIn`, in a microtask, the last one replayed. A silent renewal is false, then true. */
  readonly authenticationSubject = this.#changes.pipe(observeOn(asapScheduler));
  /** The player is really gone: after a logout or a failed renewal, but not during a renewal. */
  readonly sessionEnded = new Subject<void>();
  readonly accountActivated = new Subject<void>();

  /** As typed at the login, then as the profile has it. */
  readonly userName = signal("");
  readonly isBonusAbuser = signal(false);
  /** False while the terms that the login answer brought wait for the player. */
  readonly termsAccepted = signal(true);
  /** Of the last login or change of password; "" in a session that was restored from its token. */
  password = "";
  /** From the link in the activation mail. */
  activationCode = "";

  constructor() {
    super();
    this.sessionEnded.subscribe(() => this.#endedSessions++);
    ComtradeRestApiExceptionHandler.instance.sessionExpired.subscribe((message) => void this.#renew(message));
  }

  /** Changes whenever a session begins or ends. */
  get generation() {
    return this.#generation;
  }

  /** Gives the question to ask after a wait: is this still the same player? A silent renewal does not change that. */
  watchPlayer() {
    const ended = this.#endedSessions;
    return () => ended === this.#endedSessions;
  }

  /** A refusal has shown its dialog when it is thrown. */
  async login(username: string, password: string) {
    const response = await UserRestApiDataProvider.instance.login(username, password);
    await this.#takeOverDevice(response.jwt, StoredLogin.deleteCredentialsOfOthers({ username, password }));
    this.#beginWithPassword(response, username, password);
  }

  /** The silent login of start-up, deep links and renewal, who share one attempt. Never fails. */
  readonly autoLogin = oneInFlight(
    async () => {
      if (!this.isLoggedIn.peek() && RemoteConfig.instance.isAutomaticLoginEnabled && StoredLogin.wasLoggedIn()) {
        this.#silentLogins.value = this.#silentLogins.peek() + 1;
        await this.#restore().finally(() => this.#silentLogins.value--);
      }
      return this.isLoggedIn.peek();
    },
    () => this.#generation,
  );

  async activateUser() {
    const response = await UserRestApiDataProvider.instance.sendActivationToken(this.activationCode);
    await this.#takeOverDevice(response.jwt, StoredLogin.deleteCredentials());
    this.password = "";
    this.#begin(response, "");
    this.accountActivated.next();
    return response;
  }

  async logout({ callLogout = true } = {}) {
    const handler = UserRestApiRequestHandler.instance;
    const { token } = handler;
    handler.token = this.password = "";
    StoredLogin.saveLoggedOut(true);
    this.#leave();
    this.sessionEnded.next();
    if (callLogout && token) await UserRestApiDataProvider.instance.logOut(token);
  }

  /** False when the platform refused; its dialog has been shown. */
  async acceptTerms() {
    const terms = this.#terms;
    try {
      if (terms.actionId) await UserRestApiDataProvider.instance.confirmPopup(terms.actionId);
    } catch {
      return false;
    }
    terms.actionId = 0;
    if (terms === this.#terms) this.termsAccepted.value = true;
    return true;
  }

  dispose() {
    this.#generation++;
    this.#changes.complete();
  }

  /** Gives the question to ask after each wait: is this still the same session? */
  protected watchSession() {
    const generation = this.#generation;
    return () => generation === this.#generation;
  }

  protected abstract forgetPlayer(): void;

  async #restore() {
    const isUndisturbed = this.watchSession();
    const provider = UserRestApiDataProvider.instance;
    const jwt = await StoredLogin.jwtToken();
    const profile = jwt ? await provider.getPlayer(jwt) : undefined;
    if (!isUndisturbed()) return;
    if (profile) {
      const { playerId, userName } = profile;
      const isBonusAbuser = StoredLogin.isBonusAbuser(userName);
      return this.#begin({ jwt, playerId, isBonusAbuser, termsActionId: undefined }, userName);
    }
    const { username, password } = await StoredLogin.credentials();
    if (!username || !password) return;
    const response = await provider.login(username, password).catch(() => undefined);
    if (!response || !isUndisturbed()) return;
    void StoredLogin.saveJwtToken(response.jwt);
    this.#beginWithPassword(response, username, password);
  }

  /** Comes before the session shows, so that a reload at any moment brings back this player and no other. */
  async #takeOverDevice(jwt: string, forgettingOthers: Promise<void>) {
    // An automatic login that is still under way must not store its token over this one.
    this.#generation++;
    await Promise.all([StoredLogin.saveJwtToken(jwt), forgettingOthers]);
  }

  async #renew({ errorMessage, statusId }: ComtradeErrorMessage) {
    // Logged out before the first wait, so that calls failing together lead to one renewal.
    if (!this.isLoggedIn.peek()) return;
    this.#leave();
    const isUndisturbed = this.watchSession();
    if ((await this.autoLogin()) || !isUndisturbed()) return;
    void this.logout({ callLogout: false });
    NavigatorService.instance.popUntil();
    void showPlatformError(errorMessage, statusId);
  }

  #beginWithPassword(response: LoginResponse, username: string, password: string) {
    this.password = password;
    StoredLogin.saveIsBonusAbuser(username, response.isBonusAbuser);
    this.#begin(response, username);
  }

  #begin({ jwt, playerId, isBonusAbuser, termsActionId }: LoginResponse, userName: string) {
    if (this.isLoggedIn.peek()) {
      // An automatic login came first, perhaps of somebody else.
      this.#leave();
      this.sessionEnded.next();
    }
    this.#generation++;
    UserRestApiRequestHandler.instance.token = jwt;
    StoredLogin.saveLoggedOut(false);
    const isSamePlayer = playerId !== "" && playerId === this.#terms.playerId;
    this.#terms = { playerId, actionId: termsActionId ?? (isSamePlayer ? this.#terms.actionId : 0) };
    this.#changes.next(true);
    batch(() => {
      this.userName.value = userName;
      this.isBonusAbuser.value = isBonusAbuser;
      this.termsAccepted.value = this.#terms.actionId === 0;
      this.#isLoggedIn.value = true;
    });
  }

  #leave() {
    this.#generation++;
    if (this.isLoggedIn.peek()) this.#changes.next(false);
    batch(() => {
      this.#isLoggedIn.value = false;
      this.userName.value = "";
      this.forgetPlayer();
    });
  }
}
