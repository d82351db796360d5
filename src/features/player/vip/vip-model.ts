import { computed, signal } from "@preact/signals";
import { Brand, byBrand } from "#/config";
import { instanceOf, latestWins } from "#/core";
import { PlexeonRestApiDataProvider } from "#/features/content";
import { log } from "#/platform";
import { currentPlayer, playerSignal, UserModel } from "#/session";
import { LoyaltyDataProvider } from "./loyalty-data-provider";
import { LoyaltyResponse } from "./loyalty-response";
import { VipLevel } from "./vip-level";
import { VipPlexeonConfig } from "./vip-plexeon-config";

/** The player's place in the VIP programme, and the programme's texts. */
export class VipModel {
  static get instance() {
    return instanceOf(this);
  }

  readonly #newestLoyalty = latestWins(currentPlayer);

  /** This player's last record; undefined until one has arrived. */
  readonly loyaltyResponse = playerSignal<LoyaltyResponse | undefined>(undefined);
  readonly vipConfig = signal(VipPlexeonConfig.initial);

  readonly currentLevel = computed(() => VipLevel.fromString(this.loyaltyResponse.value?.vipLevel ?? ""));
  readonly nextLevel = computed(() => VipLevel.nextLevel(this.currentLevel.value));
  readonly currentLevelName = computed(() => this.getVipLevelDisplay(this.currentLevel.value));
  readonly nextLevelName = computed(() => this.getVipLevelDisplay(this.nextLevel.value));

  /** From 0 to 1; 0 without a record. */
  readonly progress = computed(() => this.#ofRecord(LoyaltyResponse.progress) ?? 0);
  /** Empty without a record. */
  readonly pointProgressString = computed(() => this.#ofRecord(LoyaltyResponse.pointProgressString) ?? "");

  /** Never fails: what cannot be loaded stays as it was. */
  async init() {
    await Promise.all([this.#getConfiguration(), this.getLoyalty()]);
  }

  /** The record that this call brought. Asks nothing for a guest, or in a brand without the programme. */
  async getLoyalty() {
    if (!Brand.fromEnvironment().isVipEnabled || UserModel.instance.visitor.peek() !== "player") return undefined;
    const [askedBy, answer] = [currentPlayer(), new LoyaltyDataProvider().getLoyalty()];
    await this.#newestLoyalty(answer, (loyalty) => {
      if (loyalty) this.loyaltyResponse.value = loyalty;
    });
    return askedBy === currentPlayer() ? answer : undefined;
  }

  /**
   * Congratulates on the level that the platform now reports, or without naming one: the message must be confirmed,
   * as it holds back those behind it. True once the dialog is open.
   */
  async displayPopUp() {
    const askedBy = currentPlayer();
    const [{ showVipLevelDialog }] = await Promise.all([
      import("./vip-level-dialog"),
      this.vipConfig.peek() === VipPlexeonConfig.initial && this.#getConfiguration(),
    ]);
    const level = VipLevel.fromString((await this.getLoyalty())?.vipLevel ?? "");
    if (askedBy !== currentPlayer()) return false;
    showVipLevelDialog(level, this.getVipLevelDisplay(level));
    return true;
  }

  getVipLevelDisplay(level: VipLevel) {
    return level === "none" ? "" : this.vipConfig.value.categories[level].levelDisplayName;
  }

  #ofRecord<T>(read: (loyalty: LoyaltyResponse) => T) {
    const loyalty = this.loyaltyResponse.value;
    return loyalty && read(loyalty);
  }

  async #getConfiguration() {
    const name = byBrand({ TNL: "vipConfigPageTN", other: "vipConfigPageCRB" });
    const page = await PlexeonRestApiDataProvider.instance.getStaticPage(name);
    if (!page) return;
    try {
      this.vipConfig.value = VipPlexeonConfig.fromPage(page);
    } catch (error) {
      log.warn("The VIP texts could not be read", error);
    }
  }
}
