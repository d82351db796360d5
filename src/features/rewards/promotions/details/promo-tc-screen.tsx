import type { ScreenProps } from "#/navigation";
import { LumoraLocale, UtilsLocale } from "#/texts";
import { classes, Html, IconButton, LumoraAppBar } from "#/ui";
import css from "./promo-details-screen.module.css";
import { currentOffer, recordOf } from "./shown-offer";

export default function PromoTcScreen(offer: ScreenProps<"promoTermsAndConditionsRoute">) {
  return (
    <LumoraAppBar
      screenName="promoTCScreen"
      title={LumoraLocale.current.termsAndConditionsScreenAppBarTitleText}
      actions={
        <IconButton
          icon="ui/close"
          label={UtilsLocale.current.close}
          testId="termsAndConditions+ScreenAppBarCloseButton"
          onPressed={offer.close}
        />
      }
    >
      <div class={classes(css.column, css.content)}>
        <Html html={recordOf(currentOffer(offer)).interior.termsConditions} />
      </div>
    </LumoraAppBar>
  );
}
