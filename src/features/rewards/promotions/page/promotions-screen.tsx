import { LumoraLocale } from "#/texts";
import { LumoraAppBar } from "#/ui";
import PromotionsPage from "./promotions-page";

/** The promotions page as a screen of its own, over whatever opened it. */
export default function PromotionsScreen() {
  return (
    <LumoraAppBar screenName="promoScreen" title={LumoraLocale.current.promotionScreenTitle}>
      <PromotionsPage />
    </LumoraAppBar>
  );
}
