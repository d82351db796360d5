import { batch, computed, signal } from "@preact/signals";
import { delay, instanceOf, latestWins, oneInFlight, succeeds } from "#/core";
import { PlexeonRestApiDataProvider } from "#/features/content";
import { currentPlayer, UserModel } from "#/session";
import { BonusRestApiDataProvider } from "../client/bonus-rest-api-data-provider";
import { getPlayerBonuses } from "../history/get-player-bonuses";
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
/** How long the platform takes to list an opt-in. */
const settlingTime = 1000;

const api = () => BonusRestApiDataProvider.instance;

/** The bonuses that go with the next deposit, and the one that the player has chosen. */
export class DepositBonusModel {
  static get instance() {
    return instanceOf(this);
  }

  readonly #promotions = signal(nothing);
  readonly #optIns = signal(nothing);
  readonly #chosenKey = signal<string | undefined>(undefined);
  readonly #newest = latestWins(currentPlayer);
  #method?: DepositMethod;

  readonly #subscription = UserModel.instance.sessionEnded.subscribe(() =>
    batch(() => {
      this.#promotions.value = this.#optIns.value = nothing;
      this.clearSelectedBonuses();
    }),
  );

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
   * Rebuilds the lists for a payment method, or for all of them. False when the opt-in bonuses could not be loaded:
   * the dialog has been shown, and they stay as they were.
   */
  async getDepositAndAvailableBonusesForOptin(method?: DepositMethod) {
    this.#method = method;
    const answers = Promise.all([
      api()
        .getBonusesAvailableForOptIn()
        .catch(() => undefined),
      api().getDepositBonuses(),
      getPlayerBonuses(),
      PlexeonRestApiDataProvider.instance.getServerClock(),
    ]);
    await this.#newest(answers, ([optIns, promotions, { bonusHistory: history }, clock]) =>
      batch(() => {
        this.#promotions.value = sortPromotions(promotions, { method, clock, history });
        if (optIns) this.#optIns.value = sortOptInBonuses(optIns, { method, clock, history });
      }),
    );
    return (await answers)[0] !== undefined;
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
   * lists are reloaded, whether the player is in it. A refusal shows its dialog.
   */
  readonly optInSelectedBonus = oneInFlight(async () => {
    const [item, isSamePlayer] = [this.selectedBonus.peek(), UserModel.instance.watchPlayer()];
    if (!item) return false;
    await this.#declineAndOptOutBonuses();
    if (!isSamePlayer()) return false;
    const { bonus, availableOptInBonus: optIn } = item;
    const request = optIn
      ? api().availableBonusOptIn(optIn.playerBonusId)
      : api().depositBonusOptIn(bonus.optinCode, String(bonus.promotionId));
    const isJoined = await succeeds(request);
    await delay(settlingTime);
    if (!isSamePlayer()) return false;
    await this.getDepositAndAvailableBonusesForOptin(this.#method);
    if (isJoined) this.clearSelectedBonuses();
    return isJoined;
  }, currentPlayer);

  /** Gives up `activeBonuses`, one after the other. A refusal shows its dialog and does not stop the rest. */
  async #declineAndOptOutBonuses() {
    const isSamePlayer = UserModel.instance.watchPlayer();
    for (const { bonus, availableOptInBonus: optIn } of this.activeBonuses.peek()) {
      if (!isSamePlayer()) return;
      await (optIn
        ? api().declineBonus(optIn.playerBonusId)
        : api().bonusOptOut(bonus.couponEventId, bonus.promotionId));
    }
  }

  dispose() {
    this.#subscription.unsubscribe();
  }
}
