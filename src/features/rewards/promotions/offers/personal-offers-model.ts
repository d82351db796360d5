import { computed, signal } from "@preact/signals";
import { instanceOf, latestWins, succeeds } from "#/core";
import {
  byPriority,
  checkConditionBonuses,
  checkSchedule,
  type PlexeonBonus,
  type PlexeonFreebie,
  PlexeonRestApiDataProvider,
} from "#/features/content";
import { BonusItem, BonusRestApiDataProvider } from "#/features/rewards/bonuses";
import { currentPlayer, UserModel } from "#/session";

interface Answers {
  readonly promotions: readonly BonusItem[];
  readonly freebies: readonly PlexeonFreebie[];
  readonly bonuses: readonly PlexeonBonus[];
}

const nothing: Answers = { promotions: [], freebies: [], bonuses: [] };

/** A content bonus ends with the first of its promotions that is open to the player, and is hidden without one. */
export function joinWithPromotions(bonus: PlexeonBonus, promotions: readonly BonusItem[]): PlexeonBonus | undefined {
  const { exterior } = bonus;
  if (exterior.iCoreIDs.includes(0)) return bonus;
  const advertised = promotions.filter(BonusItem.isAdvertised);
  const [promotion] = exterior.iCoreIDs.flatMap((id) => advertised.filter(({ promotionId }) => promotionId === id));
  return promotion && { ...bonus, exterior: { ...exterior, endDate: promotion.promotionEndDate } };
}

/** The freebies and bonuses that the content platform describes and the player-account platform offers this player. */
export class PersonalOffersModel {
  static get instance() {
    return instanceOf(this);
  }

  readonly #answers = signal(nothing);
  readonly #claiming = signal<readonly number[]>([]);
  readonly #newest = latestWins(currentPlayer);

  readonly freebies = computed(() => {
    const claimable = this.#answers.value.freebies.filter(
      (freebie) => freebie.enable && checkSchedule(freebie.exterior) && this.promotionOf(freebie),
    );
    return byPriority(claimable, ({ exterior }) => exterior.priority);
  });

  readonly bonuses = computed(() => {
    const { bonuses, promotions } = this.#answers.value;
    const joined = bonuses.flatMap((bonus) => joinWithPromotions(bonus, promotions) ?? []);
    return byPriority(
      joined.filter((bonus) => checkConditionBonuses(bonus)),
      ({ exterior }) => exterior.priority,
    );
  });

  /** Whether its claim is under way, perhaps from a screen that the player has left. */
  isClaiming(freebie: PlexeonFreebie) {
    return this.#claiming.value.includes(freebie.exterior.iCoreID);
  }

  promotionOf({ exterior }: PlexeonFreebie) {
    const { promotions } = this.#answers.value;
    return promotions.find((item) => item.promotionId === exterior.iCoreID && BonusItem.isClaimableFreebie(item));
  }

  /** Empties the lists for a guest or a bonus abuser. A list whose call fails is empty too. */
  async reloadBonusesAndFreebies() {
    const { visitor, isBonusAbuser } = UserModel.instance;
    if (visitor.peek() !== "player" || isBonusAbuser.peek()) {
      this.#answers.value = nothing;
      return;
    }
    const content = PlexeonRestApiDataProvider.instance;
    const answers = Promise.all([
      BonusRestApiDataProvider.instance.getPlayerPromotions(),
      content.getFreebies(),
      content.getBonuses(),
    ]);
    await this.#newest(answers, ([promotions, freebies, bonuses]) => {
      this.#answers.value = { promotions, freebies: freebies.list, bonuses: bonuses.list };
    });
  }

  /** False after a failure, which has shown the platform's dialog. */
  async claim({ optinCode, promotionId }: BonusItem) {
    this.#claiming.value = [...this.#claiming.peek(), promotionId];
    const isClaimed = await succeeds(
      BonusRestApiDataProvider.instance.depositBonusOptIn(optinCode, String(promotionId)),
    );
    this.#claiming.value = this.#claiming.peek().filter((id) => id !== promotionId);
    if (isClaimed) void this.reloadBonusesAndFreebies();
    return isClaimed;
  }
}
