import { instanceOf, isRefusal, parseJsonToInt } from "#/core";
import {
  AnalyticsService,
  FacebookSDKService,
  IncomeAccessService,
  MarketingAssistantDataProvider,
} from "#/features/marketing";
import { KycRestApiDataProvider } from "#/features/player/documents";
import { ComtradeDataProvider, showPlatformFailure, UserRestApiDataProvider, ValidationNeededField } from "#/session";
import { RegistrationData } from "./registration-data";

class RegistrationDataProvider extends ComtradeDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  createPlayer(data: RegistrationData) {
    const player = RegistrationData.toCtRegistrationJson(data);
    const body = { player, trackingSource: {}, deviceFingerprint: null, preHashedPassword: null };
    return this.handleCall(async () =>
      String(parseJsonToInt(await this.api.send("post", "/player", { body }), "playerId")),
    );
  }

  /** Whether the account is there; undefined when the platform cannot be asked. */
  async hasPlayer({ username, email }: RegistrationData) {
    const { userName, email: mail } = ValidationNeededField;
    const answers = await Promise.all([
      UserRestApiDataProvider.instance.validateField(userName, username),
      UserRestApiDataProvider.instance.validateField(mail, email),
    ]);
    const verdicts = answers.flat().map(({ message }) => message);
    return verdicts.includes("") ? undefined : verdicts.join() === "PrincipalExist,EmailExist";
  }
}

/** Opens the accounts of one form, and tells those who follow sign-ups without waiting for them. */
export class Registration {
  /** The answer to an earlier try was lost: a name that is taken now may be the player's own. */
  #mayBeOpen = false;

  /** Undefined when nobody can tell whether the account is open. If it is not, a dialog has said why. */
  async open(data: RegistrationData) {
    try {
      const playerId = await RegistrationDataProvider.instance.createPlayer(data);
      FacebookSDKService.instance.logRegister(playerId, data.username);
      IncomeAccessService.instance.sendRegistration(playerId, data.username);
      void KycRestApiDataProvider.instance.sendUserData(data, playerId);
    } catch (failure) {
      this.#mayBeOpen ||= !isRefusal(failure);
      const isOpen = this.#mayBeOpen && (await RegistrationDataProvider.instance.hasPlayer(data));
      if (isOpen === undefined) return undefined;
      if (!isOpen) void showPlatformFailure(failure);
      if (!isOpen) return false;
    }
    AnalyticsService.instance.logSignUp();
    void MarketingAssistantDataProvider.instance.confirmRegistration(data.username, data.email);
    return true;
  }
}
