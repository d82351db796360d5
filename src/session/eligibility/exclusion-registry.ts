import { settings } from "#/config";
import { BaseRestApiDataProvider, BaseRestApiRequestHandler, instanceOf, parseJsonToString } from "#/core";
import { LumoraLocale } from "#/texts";

const wireValues = {
  autoexcluded: "AUTOEXCLUS",
  restricted: "RESTRICTED",
  employee: "ANGAJAT",
  allowed: "PERMIS",
  pending: "PENDING",
  unwelcome: "INDEZIRABIL",
  undefined: "undefined",
} as const;

/** What the national self-exclusion registry says of a person. */
export type UserCnpStatus = keyof typeof wireValues;

export const UserCnpStatus = {
  fromString: (text: string): UserCnpStatus =>
    (Object.keys(wireValues) as UserCnpStatus[]).find((name) => wireValues[name] === text) ?? "undefined",
  /** Why a player is logged out; empty for a status that bars nobody. */
  errorMessage(status: UserCnpStatus) {
    if (status === "autoexcluded") return LumoraLocale.current.excludedONJNUserPopUpText;
    return status === "restricted" ? LumoraLocale.current.restrictedUserPopUpText : "";
  },
};

class AutoExclusionRestApiRequestHandler extends BaseRestApiRequestHandler {
  get host() {
    return settings.autoExclusionHost;
  }

  override get headers() {
    return { ...this.baseHeaders, "x-api-key": settings.autoExclusionApiKey };
  }
}

export class AutoExclusionRestApiDataProvider extends BaseRestApiDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  readonly #api = new AutoExclusionRestApiRequestHandler();

  /** Shows nothing; a failure is thrown. */
  getUserCnpValidationStatus(cnp: string) {
    return this.handleCall(async () => {
      const queryParams = { cnp, version: "2" };
      const answer = await this.#api.sendRequest("get", "/api/v1/online-clients/validate", { queryParams });
      return UserCnpStatus.fromString(parseJsonToString(answer, "status"));
    });
  }
}
