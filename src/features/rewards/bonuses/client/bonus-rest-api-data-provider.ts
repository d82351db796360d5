import { Brand } from "#/config";
import {
  type ErrorPolicy,
  instanceOf,
  type Json,
  parseJsonToRecords,
  parseJsonToString,
  type QuietPolicy,
} from "#/core";
import { ComtradeDataProvider } from "#/session";
import { AppLanguageModel } from "#/texts";
import { AvailableOptInBonus } from "../records/available-opt-in-bonus";
import { PlayerBonuses } from "../records/bonus-history";
import { BonusItem } from "../records/bonus-item";

/** A bonus that a withdrawal would cancel. */
export interface PreWithdrawalBonus {
  readonly friendlyName: string;
}

const readPreWithdrawalBonus = (json: Json): PreWithdrawalBonus => ({
  friendlyName: parseJsonToString(json, "bonusIncetiveFriendlyName"),
});

const reported = { callExceptionHandler: true } as const;
const reportedOnly = { ...reported, ignoreErrors: true } as const;
const languageCode = () => AppLanguageModel.instance.appLocale.peek().name;

export class BonusRestApiDataProvider extends ComtradeDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  /** A failure shows its dialog and answers `PlayerBonuses.initial`. */
  async getBonusHistory() {
    const queryParams = {
      IncludeAwardConditionFulfilment: true,
      IncludeCustomContent: false,
      LanguageCode: languageCode(),
    };
    const ask = async () => PlayerBonuses.fromJson(await this.api.send("get", "/bonus", { queryParams }));
    return (await this.handleCall(ask, reportedOnly)) ?? PlayerBonuses.initial;
  }

  /** A failure shows its dialog and is thrown. */
  getBonusesAvailableForOptIn() {
    const ask = () => this.api.send("get", "/bonus/bonuses-available-for-opt-in");
    return this.handleCall(async () => AvailableOptInBonus.listFromJson(await ask()), reported);
  }

  /** Silent; empty after a failure. */
  async getDepositBonuses() {
    const query = { LanguageCode: languageCode(), IncludeCustomContent: false, OptedIn: "AllPromotions" };
    return (await this.#getPromotions(query)).filter(BonusItem.isAvailableToUser);
  }

  /** Silent; empty after a failure. */
  getPlayerPromotions() {
    return this.#getPromotions({});
  }

  /** A failure is thrown: "none" would let a withdrawal cancel them without a question. */
  async getPreWithdrawalBonuses() {
    const json = await this.handleCall(() => this.api.send("get", "/bonus/expire-on-withdrawal"));
    return parseJsonToRecords(json, "items", readPreWithdrawalBonus);
  }

  /** Redeems a bonus code. Like the two opt-ins, it throws a refusal. */
  bonusOptIn(couponCode: string, { callExceptionHandler = true } = {}) {
    // The deposit screen takes any failure for a wrong code, which an expired session is not.
    return this.#post("promotion-coupon", { couponCode }, { callExceptionHandler }, true);
  }

  depositBonusOptIn(optInCode: string, promotionId: string) {
    return this.#post("opt-in", { optInCode, promotionId, eligibilityCheckForPromotionBonusesOnly: false }, reported);
  }

  availableBonusOptIn(playerBonusId: number) {
    return this.#post("opt-in-to-bonus", { playerBonusId }, reported);
  }

  /** Like the opt-out, it ends normally after showing a refusal. */
  declineBonus(playerBonusId: number) {
    return this.#post("decline", { playerBonusContextId: playerBonusId, declineRecurrence: false }, reportedOnly);
  }

  bonusOptOut(couponEventId: number, promotionId: number) {
    return this.#post("opt-out", { couponEventId, promotionId, declineAllRelatedBonuses: false }, reportedOnly);
  }

  async #getPromotions(query: Record<string, string | boolean>) {
    const queryParams = { brandId: Brand.fromEnvironment().id, ...query };
    const ask = () => this.api.send("get", "/bonus/player/promotions", { queryParams });
    const json = await this.handleCall(ask, { ignoreErrors: true });
    return parseJsonToRecords(json, "items", BonusItem.fromJson);
  }

  #post(action: string, body: Json, policy: ErrorPolicy | QuietPolicy, isRepeatable = false) {
    return this.handleCall(async () => {
      await this.api.send("post", `/bonus/${action}`, { body, isRepeatable });
    }, policy);
  }
}
