import type { PlexeonBonus } from "./plexeon-bonus";
import type { PlexeonFreebie } from "./plexeon-freebie";
import type { PlexeonPromo } from "./plexeon-promo";

/** The offer that the details and terms screens show. */
export type PromoDetailsScreenArguments =
  | { readonly type: "promo"; readonly promo: PlexeonPromo }
  | { readonly type: "freebie"; readonly freebie: PlexeonFreebie }
  | { readonly type: "bonus"; readonly bonus: PlexeonBonus };

declare global {
  interface RouteArguments {
    promoDetailsScreenRoute: PromoDetailsScreenArguments;
    promoTermsAndConditionsRoute: PromoDetailsScreenArguments;
  }
}
