import { instanceOf, parseJsonToInt } from "#/core";
import {
  AnalyticsService,
  FacebookSDKService,
  IncomeAccessService,
  MarketingAssistantDataProvider,
} from "#/features/marketing";
import { KycRestApiDataProvider } from "#/features/player/documents";
import { ComtradeDataProvider } from "#/session";
import { RegistrationData } from "./registration-data";

class RegistrationDataProvider extends ComtradeDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  createPlayer(data: RegistrationData) {
    const player = RegistrationData.toCtRegistrationJson(data);
    const body = { player, trackingSource: {}, deviceFingerprint: null, preHashedPassword: null };
    return this.handleCall(
      async () => String(parseJsonToInt(await this.api.send("post", "/player", { body }), "playerId")),
      { callExceptionHandler: true },
    );
  }
}

/** Opens the account, and tells those who follow sign-ups without waiting for them. A refusal has shown its dialog. */
export async function register(data: RegistrationData) {
  const playerId = await RegistrationDataProvider.instance.createPlayer(data);
  FacebookSDKService.instance.logRegister(playerId, data.username);
  AnalyticsService.instance.logSignUp();
  IncomeAccessService.instance.sendRegistration(playerId, data.username);
  void MarketingAssistantDataProvider.instance.confirmRegistration(data.username, data.email);
  void KycRestApiDataProvider.instance.sendUserData(data, playerId);
}
