/*
 * Shows the terms and conditions of one offer as HTML, under an app bar whose button closes this
 * screen alone.
 */
import type { ScreenProps } from "#/navigation";
import { LumoraLocale, UtilsLocale } from "#/texts";
import { classes, Html, IconButton, LumoraAppBar } from "#/ui";
import css from "./promo-details-screen.module.css";
import { recordOf, useShownOffer } from "./shown-offer";

export default function PromoTcScreen({ close, ...opened }: ScreenProps<"promoTermsAndConditionsRoute">) {
  // Takes the same way through useShownOffer and recordOf as the details screen, so both draw
  // their texts from the same record of the offer.
  const offer = useShownOffer(opened);
  return (
    <LumoraAppBar
      screenName="promoTCScreen"
      title={LumoraLocale.current.termsAndConditionsScreenAppBarTitleText}
      actions={
        <IconButton
          icon="ui/close"
          label={UtilsLocale.current.close}
          testId="termsAndConditions+ScreenAppBarCloseButton"
          onPressed={close}
        />
      }
    >
      <div class={classes(css.column, css.content)}>
        <Html html={recordOf(offer).interior.termsConditions} />
      </div>
    </LumoraAppBar>
  );
}
