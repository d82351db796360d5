import { Brand } from "#/config";
import {
  DetailedException,
  encodedPath,
  type ErrorPolicy,
  type HttpRequestMethod,
  instanceOf,
  isRefusal,
  parseJsonToString,
  RestApiClientException,
} from "#/core";
import { AppLanguageModel } from "#/texts";
import { isUserLumoraEmployee } from "../eligibility/employee-check";
import { hasReason } from "../errors/comtrade-rest-api-exception-handler";
import { proofOfPerson } from "../login/proof-of-person";
import { LoginResponse } from "../records/login-response";
import { TermsAndConditionsResponse } from "../records/terms-and-conditions-response";
import { UserConsent } from "../records/user-consent";
import { UserProfile } from "../records/user-profile";
import { ValidatePlayerResponse, type ValidationNeededField } from "../records/validate-player-response";
import { ComtradeDataProvider, ExpiryAwareRequestHandler } from "./comtrade-data-provider";
import { bearer } from "./user-rest-api-request-handler";

const portalId = () => Brand.fromEnvironment().portalId;
const reported = { callExceptionHandler: true };
const silent = { ignoreErrors: true } as const;
const mobilePhone = { ContactInfoSubTypeId: "2" };

/** Once more after a lost answer. */
const unlessRefused =
  <T>(send: () => Promise<T>) =>
  (failure: unknown) => {
    if (isRefusal(failure)) throw failure;
    return send();
  };

/** The player's own account. Unless a call says otherwise, its failure shows the error dialog and is thrown. */
export class UserRestApiDataProvider extends ComtradeDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  async login(username: string, password: string, policy = reported) {
    const proof = await proofOfPerson(username);
    const body = {
      username,
      password,
      portalId: portalId(),
      loginType: username.includes("@") ? "Email" : "Username",
      includeNotifications: true,
      mobileClient: true,
      ...proof.fields,
    };
    try {
      const response = await this.#openSession("/player/login", body, policy);
      proof.remember();
      return response;
    } catch (failure) {
      if (isRefusal(failure) && !hasReason(failure) && proof.excusesRefusal())
        throw new DetailedException({}, new Error("The challenge may have failed"));
      throw failure;
    }
  }

  /** Silent; a failure is thrown. */
  sendActivationToken(secureKey: string) {
    return this.#openSession("/player/login/with-activate", { secureKey, portalId: portalId() }, {});
  }

  /** Silent. The token is named here because the app has already forgotten it. */
  async logOut(token: string) {
    await this.api.send("post", "/player/logout", { headers: bearer(token) }).catch(() => undefined);
  }

  /** Undefined after a failure, which is silent unless `showsFailure`. */
  getPlayer({ showsFailure = false } = {}) {
    return this.handleCall(() => this.#readPlayer(), { ...silent, callExceptionHandler: showsFailure });
  }

  /** Tries a token without making it the app's. Undefined when the platform refuses it; any other failure is thrown. */
  async getPlayerOf(token: string) {
    const ask = (timeout?: number) => this.handleCall(() => this.#readPlayer(token, timeout));
    try {
      // The player waits for it. A slow answer has as long as any at the second try.
      return await ask(10_000).catch(unlessRefused(ask));
    } catch (failure) {
      if (isRefusal(failure)) return undefined;
      throw failure;
    }
  }

  updatePlayer(profile: UserProfile, { showsFailure = true } = {}) {
    return this.#replace("/player", UserProfile.toJson(profile), { callExceptionHandler: showsFailure });
  }

  /** Silent; undefined after a failure. */
  getContactPreferences() {
    return this.handleCall(
      async () => UserConsent.fromJson(await this.api.send("get", "/player/contact-preferences")),
      silent,
    );
  }

  updateContactReferences(consent: UserConsent) {
    return this.#replace("/player/contact-preferences", UserConsent.toJson(consent));
  }

  /** Silent; undefined after a failure. */
  getTermsAndConditions() {
    const queryParams = { Locale: AppLanguageModel.instance.appLocale.peek().languageTag, PortalId: portalId() };
    const ask = () => this.api.send("get", "/template/terms-and-conditions", { queryParams });
    return this.handleCall(async () => TermsAndConditionsResponse.fromJson(await ask()), silent);
  }

  /** Carries out an action of a pop-up or of the terms message. Silent; a failure is thrown. */
  async confirmPopup(actionId: number) {
    const path = encodedPath`/message/handle/${actionId}`;
    const request = () =>
      ExpiryAwareRequestHandler.instance.send("post", path, { body: { actionid: actionId }, isRepeatable: true });
    await this.handleCall(request);
  }

  /** Has a code sent to the profile's phone. */
  async createVerificationCode() {
    const options = { queryParams: mobilePhone };
    await this.handleCall(() => this.api.send("post", "/player/contact-info-verification", options), reported);
  }

  /** Silent; a failure is thrown. */
  async verifyPhoneNumber(code: string) {
    const queryParams = { VerificationCode: code, ...mobilePhone };
    await this.handleCall(() => this.api.send("put", "/player/contact-info-verification", { queryParams }));
  }

  /** Silent; a failure is thrown. */
  async verifyEmail(secureKey: string) {
    await this.handleCall(() => this.api.send("put", "/player/email-verification", { queryParams: { secureKey } }));
  }

  /** Silent; a failure is thrown. */
  async sendForgotPassword(email: string) {
    const body = { email, portalId: portalId() };
    await this.handleCall(() => this.api.send("post", "/player/password/forgot", { body }));
  }

  /** Silent, as is the next one; a failure is thrown. */
  async resetPassword(secureKey: string, newPassword: string) {
    const body = { newPassword, secureKey };
    await this.handleCall(() => this.api.send("post", "/player/password/reset", { body }));
  }

  async changePassword(oldPassword: string, newPassword: string) {
    const body = { oldPassword, newPassword };
    await this.handleCall(() => this.api.send("post", "/player/password/change", { body, isRepeatable: true }));
  }

  /** Silent, as are the next two; a failure is thrown. */
  suspendAccount(excludedUntil: string) {
    return this.#lock("post", "/player/self-exclude", { excludedUntil });
  }

  pauseAccount(excludedUntil: string) {
    return this.#lock("put", "/player/time-out", { excludedUntil });
  }

  closeAccount() {
    return this.#lock("post", "/player/close");
  }

  /** Silent. */
  async sendCustomParameters(customParameters: Record<string, string>) {
    const request = () =>
      this.api.send("post", "/player/custom-parameters", { body: { customParameters }, isRepeatable: true });
    await this.handleCall(request, silent);
  }

  /** Never fails: a refusal becomes the field's result, any other failure a result without a message. */
  async validateField(type: ValidationNeededField, value: string): Promise<ValidatePlayerResponse> {
    try {
      const body = { portalId: portalId(), playerDataList: [{ type, value }] };
      return ValidatePlayerResponse.fromJson(await this.api.send("post", "/player/validate-data", { body }));
    } catch (failure) {
      const errorMap = failure instanceof RestApiClientException ? failure.errorMap : {};
      return [{ type, message: parseJsonToString(errorMap, "message") }];
    }
  }

  readonly isUserLumoraEmployee = isUserLumoraEmployee;

  async #readPlayer(token = "", timeout?: number) {
    const profile = UserProfile.fromJson(
      await this.api.send("get", "/player/player-extended", { headers: bearer(token), timeout }),
    );
    if (!profile.playerId) throw new TypeError("The answer names no player");
    return profile;
  }

  #openSession(path: string, body: object, policy: ErrorPolicy = reported) {
    return this.handleCall(async () => {
      const response = LoginResponse.fromJson(await this.api.send("post", path, { body }));
      if (!response.jwt) throw new RestApiClientException({ message: "The request did not contain the token" });
      return response;
    }, policy);
  }

  /** A whole record may be saved twice. */
  async #replace(path: string, body: object, policy: ErrorPolicy = reported) {
    const send = () => this.api.send("put", path, { body, isRepeatable: true });
    await this.handleCall(() => send().catch(unlessRefused(send)), policy);
  }

  async #lock(method: HttpRequestMethod, path: string, body = {}) {
    await this.handleCall(() => this.api.send(method, path, { body, isRepeatable: true, outlivesPage: true }));
  }
}
