/*
 * Asks the platform for the player's withdrawal parameters and reduces the answer to three flags.
 */
import { instanceOf, type Json, parseJsonToBool } from "#/core";
import { ComtradeDataProvider } from "#/session";

/** What the player-account platform lets the player withdraw. */
export interface KycEligibility {
  /**
   * Only an explicit `false` makes the KYC model call the player unverified; a missing answer does
   * not.
   */
  readonly kycStatusPassed: boolean;
  readonly eligibleForOnlineWithdrawal: boolean;
  readonly eligibleForCicoWithdrawal: boolean;
}

const fromJson = (json: Json): KycEligibility => ({
  kycStatusPassed: parseJsonToBool(json, "kycStatusPassed"),
  eligibleForOnlineWithdrawal: parseJsonToBool(json, "eligibleForOnlineWithdrawal"),
  eligibleForCicoWithdrawal: parseJsonToBool(json, "eligibleForCicoWithdrawal"),
});

export class KycEligibilityDataProvider extends ComtradeDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  /** Silent. */
  getKycEligibility() {
    // Request and parsing are wrapped together, so `handleCall` decides when they start and covers
    // failures of both.
    const ask = async () => fromJson(await this.api.send("get", "/payment/withdrawal/parameters"));
    return this.handleCall(ask, { ignoreErrors: true });
  }
}
