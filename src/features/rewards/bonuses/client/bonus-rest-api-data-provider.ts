/*
 * Reads the player's bonuses from the platform and carries out what the player does with them. The
 * silent reads answer undefined when they fail, which callers must keep apart from an empty list.
 * The actions go through `#carryOut`, each with a check of its own that looks for the action's
 * effect in those same lists. A lost answer is thus settled by reading, not by posting again.
 */
import { Brand } from "#/config";
import {
  delay,
  DetailedException,
  instanceOf,
  isRefusal,
  type Json,
  parseJsonToRecords,
  parseJsonToString,
} from "#/core";
import { BalanceModel } from "#/features/wallet";
import { ComtradeDataProvider, LoginEndedException, UserModel } from "#/session";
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

/** How long the platform takes to list what it has just done. */
const settlingTime = 1000;
/**
 * `peek` reads the language without subscribing, so a signal effect that sends a request does not
 * run again when the language changes.
 */
const languageCode = () => AppLanguageModel.instance.appLocale.peek().name;

/** What the player does with a bonus throws its failure, and the caller tells it. */
export class BonusRestApiDataProvider extends ComtradeDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  /** Silent. */
  getBonusHistory() {
    const queryParams = {
      IncludeAwardConditionFulfilment: true,
      IncludeCustomContent: false,
      LanguageCode: languageCode(),
    };
    const ask = async () => PlayerBonuses.fromJson(await this.api.send("get", "/bonus", { queryParams }));
    return this.handleCall(ask, { ignoreErrors: true });
  }

  /** Silent. */
  getBonusesAvailableForOptIn() {
    const ask = () => this.api.send("get", "/bonus/bonuses-available-for-opt-in");
    return this.handleCall(async () => AvailableOptInBonus.listFromJson(await ask()), { ignoreErrors: true });
  }

  /** Silent. */
  async getDepositBonuses() {
    const query = { LanguageCode: languageCode(), IncludeCustomContent: false, OptedIn: "AllPromotions" };
    // The filter is skipped for undefined, so a failed call does not look like a player without
    // promotions.
    return (await this.#getPromotions(query))?.filter(BonusItem.isAvailableToUser);
  }

  /** Silent. */
  getPlayerPromotions() {
    return this.#getPromotions({});
  }

  /** A failure is thrown: "none" would let a withdrawal cancel them without a question. */
  async getPreWithdrawalBonuses() {
    const json = await this.handleCall(() => this.api.send("get", "/bonus/expire-on-withdrawal"));
    return parseJsonToRecords(json, "items", readPreWithdrawalBonus);
  }

  /** Redeems a bonus code. */
  async bonusOptIn(couponCode: string) {
    // The watch starts before the history is read, because the player may log out during that
    // wait.
    const isSamePlayer = UserModel.instance.watchPlayer();
    const before = (await this.getBonusHistory())?.bonusHistory.map(({ playerBonusId }) => playerBonusId);
    if (!isSamePlayer()) throw new DetailedException({}, new LoginEndedException({}));
    // A bonus is new when its id was not there before: with 1 and 2 before and 1, 2 and 3 now, the
    // code has worked. Without a first list there is nothing to compare, so the answer is
    // undefined and the failure stands.
    const hasBonus = async () => {
      const now = before && (await this.getBonusHistory());
      return now?.bonusHistory.some(({ playerBonusId }) => !before?.includes(playerBonusId));
    };
    return this.#carryOut("promotion-coupon", { couponCode }, hasBonus);
  }

  depositBonusOptIn(optInCode: string, promotionId: string) {
    const body = { optInCode, promotionId, eligibilityCheckForPromotionBonusesOnly: false };
    // The body carries the id as text, but the promotions hold it as a number, so "17" must become
    // 17 to be found.
    return this.#carryOut("opt-in", body, () => this.#isJoined(Number(promotionId)));
  }

  availableBonusOptIn(playerBonusId: number) {
    // A taken bonus leaves the list, so an empty list also means yes. A list that could not be
    // read gives undefined, which proves nothing.
    const isTaken = async () =>
      (await this.getBonusesAvailableForOptIn())?.every((bonus) => bonus.playerBonusId !== playerBonusId);
    return this.#carryOut("opt-in-to-bonus", { playerBonusId }, isTaken);
  }

  declineBonus(playerBonusId: number) {
    // The entry must be there and say "Declined"; its mere absence does not count.
    const isOver = async () => {
      const history = (await this.getBonusHistory())?.bonusHistory;
      return history?.some((bonus) => bonus.playerBonusId === playerBonusId && bonus.status === "Declined");
    };
    const body = { playerBonusContextId: playerBonusId, declineRecurrence: false };
    return this.#carryOut("decline", body, isOver);
  }

  bonusOptOut(couponEventId: number, promotionId: number) {
    // Compared with false because `#isJoined` answers undefined for a failed read or an unlisted
    // promotion, and neither shows that the player has left.
    const isLeft = async () => (await this.#isJoined(promotionId)) === false;
    const body = { couponEventId, promotionId, declineAllRelatedBonuses: false };
    return this.#carryOut("opt-out", body, isLeft);
  }

  async #isJoined(promotionId: number) {
    const item = (await this.getPlayerPromotions())?.find((each) => each.promotionId === promotionId);
    return item && item.promotionStatus === "OptedIn";
  }

  async #getPromotions(query: Record<string, string | boolean>) {
    const queryParams = { brandId: Brand.fromEnvironment().id, ...query };
    const ask = () => this.api.send("get", "/bonus/player/promotions", { queryParams });
    const json = await this.handleCall(ask, { ignoreErrors: true });
    return json && parseJsonToRecords(json, "items", BonusItem.fromJson);
  }

  /**
   * Does what the player asked, once. After a lost answer the platform is asked whether it `isDone`, before anybody
   * says that it failed.
   */
  async #carryOut(action: string, body: Json, isDone: () => Promise<boolean | undefined>): Promise<void> {
    try {
      // A call that was refused for its session has done nothing, so it may be sent again.
      await this.handleCall(() => this.api.send("post", `/bonus/${action}`, { body, isRepeatable: true }));
    } catch (failure) {
      // A refusal is a definite answer and is thrown at once. Otherwise the lists need time to
      // catch up, or the check would miss an action that did succeed.
      if (!isRefusal(failure)) await delay(settlingTime);
      // A check that fails itself counts as "not done", so the caller gets the failure of the
      // action and not that of the check.
      if (!isRefusal(failure) && (await isDone().catch(() => false))) return;
      throw failure;
    } finally {
      // Runs after success, failure and the early return alike, since even a failed call may have
      // changed the balance.
      BalanceModel.instance.moneyMoved("reward");
    }
  }
}
