/*
 * Gathers what sets the sister brands apart in one object each, and finds the running build's
 * object by its cage code. Most brand choices go through `is`, which compares that code, and the
 * casino layout getters share one private test so that their sizes change together. Some getters
 * also read the environment, the remote configuration or the device, so their answers can differ
 * from one read to the next.
 */
import { isLandscape, isPhone } from "#/platform";
import { activeCageCode, type CageCode } from "./cage-code";
import { Environment } from "./environment";
import { RemoteConfig } from "./remote-config/remote-config";
import { brandDomains, settings } from "./settings";

export type { CageCode };

/** One of the six sister brands, and what differs between them. Colours and fonts are in `styles`. */
export class Brand {
  static readonly corbello = new Brand(2, "CRB", "Corbello", "3");
  static readonly tindral = new Brand(3, "TNL", "Tindral", "7");
  static readonly marleth = new Brand(4, "MRL", "Marleth", "11");
  static readonly pelvora = new Brand(5, "PLV", "Pelvora", "15");
  static readonly cassivo = new Brand(6, "KSV", "KSV", "19");
  static readonly ombrett = new Brand(7, "OMBT", "Ombrett", "23");
  /**
   * Static fields are set from top to bottom, so this list must stay below the brands it reads
   * through `this`.
   */
  static readonly values = [this.corbello, this.tindral, this.marleth, this.pelvora, this.cassivo, this.ombrett];

  /** The brand of this build. */
  static fromEnvironment() {
    // The `!` holds as long as each entry of `cageCodes` has its brand in `values`, since
    // `activeCageCode` returns one of those entries.
    return Brand.values.find((brand) => brand.cageCode === activeCageCode())!;
  }

  private constructor(
    readonly id: number,
    readonly cageCode: CageCode,
    readonly displayName: string,
    /** The brand's number on the player-account platform. */
    readonly portalId: string,
  ) {}

  is(...codes: CageCode[]) {
    return codes.includes(this.cageCode);
  }

  get webDomain() {
    return brandDomains[this.cageCode];
  }
  get domain() {
    return this.webDomain.split(".")[0]!;
  }
  get webUrl() {
    return settings.webUrl;
  }
  get cdnHost() {
    return `https://cdn.${this.webDomain}/app${this.is("CRB", "TNL") ? `/${this.cageCode.toLowerCase()}` : ""}`;
  }
  get zendeskCageCode() {
    return this.is("TNL") ? "TN" : this.cageCode;
  }

  /** Whether an address is on our own origin, the brand's site or a host below its domain. */
  owns({ origin, hostname }: URL) {
    // The dot put before both names lets the bare domain match and stops longer names with the
    // same ending: ".notmarleth.example" does not end with ".marleth.example".
    return (
      [location.origin, new URL(this.webUrl).origin].includes(origin) || `.${hostname}`.endsWith(`.${this.webDomain}`)
    );
  }

  get isVipEnabled() {
    return this.is("CRB", "TNL");
  }
  get isLuckyWheelEnabled() {
    return !this.is("KSV", "OMBT") && RemoteConfig.instance.isFortuneWheelEnabled;
  }

  /**
   * MRL has "60" in every environment; TNL, KSV and OMBT have it in production only and "61"
   * elsewhere.
   */
  get recentGamesCategoryId() {
    if (this.is("CRB", "PLV")) return "29";
    return this.is("MRL") || Environment.isProd ? "60" : "61";
  }
  get favoriteGamesCategoryId() {
    if (this.is("CRB", "PLV")) return "6";
    return this.is("MRL") || Environment.isProd ? "37" : "51";
  }
  get jackPotsId() {
    return this.is("PLV", "CRB", "KSV") ? 124 : 123;
  }

  get #hasSmallTiles() {
    return this.is("CRB", "TNL");
  }
  get spaceBetweenGameTiles() {
    return this.#hasSmallTiles ? { width: 8, height: 20 } : { width: 10, height: 10 };
  }
  get spaceBetweenGameGridRows() {
    return this.#hasSmallTiles ? 4 : 10;
  }
  get gameTileHeightFactor() {
    return this.#hasSmallTiles ? 0.6 : 0.5;
  }
  /**
   * A phone ignores its orientation: 3 small tiles or 2 large ones. Other devices show 6 or 4, and
   * two more in landscape.
   */
  get numberOfGameItemsInARow() {
    if (isPhone()) return this.#hasSmallTiles ? 3 : 2;
    return (this.#hasSmallTiles ? 6 : 4) + (isLandscape() ? 2 : 0);
  }
  get numberOfGameItemsVisibleOnCasino() {
    return this.#hasSmallTiles ? 3.5 : 2.33;
  }
  get showGameNameOnGameTile() {
    return !this.#hasSmallTiles;
  }
  get categoryItemParams() {
    return this.is("CRB") ? { height: 54, radius: 16 } : { height: this.is("TNL") ? 58 : 72, radius: 8 };
  }
  get favoriteIconSize() {
    return this.#hasSmallTiles ? 24 : 30;
  }
  get jackpotScale() {
    return this.#hasSmallTiles && isPhone() ? 0.6 : 1;
  }
}

/** The active brand's value, or `other`: byBrand({ CRB: 3, other: 2 }). */
export const byBrand = <T>(values: Partial<Record<CageCode, T>> & { other: T }) =>
  values[activeCageCode()] ?? values.other;
