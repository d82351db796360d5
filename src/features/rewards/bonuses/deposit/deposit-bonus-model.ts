import { batch, computed } from "@preact/signals";
import { delay, instanceOf, oneInFlight, untilAnswered } from "#/core";
import { PlexeonRestApiDataProvider } from "#/features/content";
import { currentPlayer, playerSignal, showPlatformFailure, UserModel } from "#/session";
import { BonusRestApiDataProvider } from "../client/bonus-rest-api-data-provider";
import { getPlayerBonuses } from "../history/get-player-bonuses";
import type { AvailableOptInBonus } from "../records/available-opt-in-bonus";
import type { BonusHistoryItem } from "../records/bonus-history";
import type { BonusItem } from "../records/bonus-item";
import { type DepositMethod, sortOptInBonuses, sortPromotions } from "./deposit-offers";
import { SelectableBonusItem } from "./selectable-bonus-item";

/** One card: the copies of an opt-in bonus share it, and `item` is the first of them. */
export interface BonusOffer {
  readonly item: SelectableBonusItem;
  readonly count: number;
  readonly isSelected: boolean;
}

type Lists = Readonly<Record<"open" | "joined", readonly SelectableBonusItem[]>>;

const nothing: Lists = { open: [], joined: [] };

/** What the platform has last told. */
interface Known {
  readonly optIns: readonly AvailableOptInBonus[];
  readonly promotions: readonly BonusItem[];
  readonly history: readonly BonusHistoryItem[];
}

const unknown: Known = { optIns: [], promotions: [], history: [] };
/** How long the platform takes to list an opt-in. */
const settlingTime = 1000;

const api = () => BonusRestApiDataProvider.instance;

/** The bonuses that go with the next deposit, and the one that the player has chosen. */
export class DepositBonusModel {
  static get instance() {
    return instanceOf(this);
  }

  readonly #promotions = playerSignal(nothing);
  readonly #optIns = playerSignal(nothing);
  readonly #chosenKey = playerSignal<string | undefined>(undefined);
  readonly #known = playerSignal(unknown);
  #method?: DepositMethod;
  #turn = 0;

  /** What may be chosen: the promotions, then the opt-in bonuses. */
  readonly offers = computed((): BonusOffer[] => {
    const open = [...this.#promotions.value.open, ...this.#optIns.value.open];
    const keys = open.map(SelectableBonusItem.key);
    return [...new Set(keys)].map((key) => ({
      item: open[keys.indexOf(key)]!,
      count: keys.filter((each) => each === key).length,
      isSelected: key === this.#chosenKey.value,
    }));
  });

  /** Always the offer that is marked, so a bonus that is no longer listed is not taken. */
  readonly selectedBonus = computed(() => this.offers.value.find(({ isSelected }) => isSelected)?.item);

  /** Joined, and waiting for a deposit. */
  readonly activeBonuses = computed(() => [...this.#promotions.value.joined, ...this.#optIns.value.joined]);

  /**
   * Rebuilds the lists for a payment method, or for all of them. False when the platform has not told everything: that
   * part is as it was, and is quietly asked for again.
   */
  async getDepositAndAvailableBonusesForOptin(method?: DepositMethod) {
    this.#method = method;
    const [turn, isSamePlayer] = [++this.#turn, UserModel.instance.watchPlayer()];
    const isWanted = () => turn === this.#turn && isSamePlayer();
    const load = () => this.#load(isWanted);
    const isComplete = (await load()) !== undefined;
    if (!isComplete) void untilAnswered(load, isWanted);
    return isComplete;
  }

  /** Chooses an offer in place of any other; the chosen one is unselected. */
  toggle(item: SelectableBonusItem) {
    const key = SelectableBonusItem.key(item);
    this.#chosenKey.value = this.#chosenKey.peek() === key ? undefined : key;
  }

  clearSelectedBonuses() {
    this.#chosenKey.value = undefined;
  }

  /**
   * Joins the chosen bonus in place of `activeBonuses`, so ask the player first when there are any. Answers, once the
   * lists are reloaded, whether the player is in it. One dialog tells what failed.
   */
  readonly optInSelectedBonus = oneInFlight(async () => {
    const [item, isSamePlayer] = [this.selectedBonus.peek(), UserModel.instance.watchPlayer()];
    if (!item) return false;
    const partings = await this.#declineAndOptOutBonuses();
    if (!isSamePlayer()) return false;
    const { bonus, availableOptInBonus: optIn } = item;
    const request = optIn
      ? api().availableBonusOptIn(optIn.playerBonusId)
      : api().depositBonusOptIn(bonus.optinCode, String(bonus.promotionId));
    const [joining] = await Promise.allSettled([request]);
    const failed = [...partings, joining].findLast(({ status }) => status === "rejected");
    if (failed?.status === "rejected" && isSamePlayer()) void showPlatformFailure(failed.reason);
    const isJoined = joining.status === "fulfilled";
    await delay(settlingTime);
    if (!isSamePlayer()) return false;
    await this.getDepositAndAvailableBonusesForOptin(this.#method);
    if (isJoined) this.clearSelectedBonuses();
    return isJoined;
  }, currentPlayer);

  async #load(isWanted: () => boolean) {
    const [optIns, promotions, history, clock] = await Promise.all([
      api().getBonusesAvailableForOptIn(),
      api().getDepositBonuses(),
      getPlayerBonuses(),
      PlexeonRestApiDataProvider.instance.getServerClock(),
    ]);
    if (isWanted()) {
      const last = this.#known.peek();
      const known = (this.#known.value = {
        optIns: optIns ?? last.optIns,
        promotions: promotions ?? last.promotions,
        history: history ?? last.history,
      });
      const occasion = { method: this.#method, clock, history: known.history };
      batch(() => {
        this.#promotions.value = sortPromotions(known.promotions, occasion);
        this.#optIns.value = sortOptInBonuses(known.optIns, occasion);
      });
    }
    return optIns && promotions && history;
  }

  /** Gives up `activeBonuses`, one after the other. A failure does not stop the rest. */
  async #declineAndOptOutBonuses() {
    const isSamePlayer = UserModel.instance.watchPlayer();
    const outcomes: PromiseSettledResult<void>[] = [];
    for (const { bonus, availableOptInBonus: optIn } of this.activeBonuses.peek()) {
      if (!isSamePlayer()) break;
      const request = optIn
        ? api().declineBonus(optIn.playerBonusId)
        : api().bonusOptOut(bonus.couponEventId, bonus.promotionId);
      outcomes.push(...(await Promise.allSettled([request])));
    }
    return outcomes;
  }
}
