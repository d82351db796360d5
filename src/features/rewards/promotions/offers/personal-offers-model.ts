import { computed } from "@preact/signals";
import { instanceOf, untilAnswered } from "#/core";
import {
  byPriority,
  checkConditionBonuses,
  checkSchedule,
  type PlexeonBonus,
  type PlexeonFreebie,
  PlexeonRestApiDataProvider,
} from "#/features/content";
import { BonusItem, BonusRestApiDataProvider } from "#/features/rewards/bonuses";
import { playerSignal, UserModel } from "#/session";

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

  readonly #answers = playerSignal(nothing);
  readonly #isAnswered = playerSignal(false);
  readonly #claiming = playerSignal<readonly number[]>([]);
  #turn = 0;

  /** Whether it is known what there is for whoever is here. */
  readonly isKnown = computed(() => UserModel.instance.visitor.value === "guest" || this.#isAnswered.value);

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

  /** A freebie as it reads in the app's language now. */
  current(freebie: PlexeonFreebie) {
    const isSame = ({ name, exterior }: PlexeonFreebie) =>
      name === freebie.name && exterior.iCoreID === freebie.exterior.iCoreID;
    return this.freebies.value.find(isSame) ?? freebie;
  }

  /** Empties the lists for a guest or a bonus abuser. What does not come stays as it was, and is quietly asked for. */
  async reloadBonusesAndFreebies() {
    const { visitor, isBonusAbuser } = UserModel.instance;
    const [turn, isSamePlayer] = [++this.#turn, UserModel.instance.watchPlayer()];
    const isWanted = () => turn === this.#turn && isSamePlayer();
    const isPlayer = visitor.peek() === "player";
    if (!isPlayer || isBonusAbuser.peek()) {
      this.#answers.value = nothing;
      this.#isAnswered.value = isPlayer;
    } else if (!(await this.#load(isWanted))) void untilAnswered(() => this.#load(isWanted), isWanted);
  }

  /** A failure is thrown. */
  async claim({ optinCode, promotionId }: BonusItem) {
    this.#claiming.value = [...this.#claiming.peek(), promotionId];
    try {
      await BonusRestApiDataProvider.instance.depositBonusOptIn(optinCode, String(promotionId));
    } finally {
      this.#claiming.value = this.#claiming.peek().filter((id) => id !== promotionId);
    }
    void this.reloadBonusesAndFreebies();
  }

  async #load(isWanted: () => boolean) {
    const content = PlexeonRestApiDataProvider.instance;
    const [promotions, freebies, bonuses] = await Promise.all([
      BonusRestApiDataProvider.instance.getPlayerPromotions(),
      content.getFreebies(),
      content.getBonuses(),
    ]);
    const last = this.#answers.peek();
    if (isWanted()) {
      this.#answers.value = {
        promotions: promotions ?? last.promotions,
        freebies: freebies?.list ?? last.freebies,
        bonuses: bonuses?.list ?? last.bonuses,
      };
      this.#isAnswered.value = true;
    }
    return promotions && freebies && bonuses;
  }
}
