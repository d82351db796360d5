/*
 * Shows a single offer with its picture, texts and a call to action in the footer. The route's
 * arguments pass through useShownOffer, and recordOf supplies the texts to draw. A freebie is
 * claimed from the footer through the personal offers model, while other offers run the action
 * that callToActionOf gives them. A player barred from promotions gets a dialog over the page.
 */
import { useSignal } from "@preact/signals";
import { useEffect } from "preact/hooks";
import { Brand } from "#/config";
import { runAlone, toPascalCase } from "#/core";
import { htmlToText, type PlexeonFreebie, type PromoDetailsScreenArguments } from "#/features/content";
import { type Closable, NavigatorService, openRoute, type ScreenProps } from "#/navigation";
import { isLandscape, isPhone } from "#/platform";
import { platformReason } from "#/session";
import { LumoraLocale, UtilsLocale } from "#/texts";
import { classes, CustomElevationButton, Html, IconButton, LumoraAppBar, showCustomDialog, TextButton } from "#/ui";
import { isBarredFromPromotions, showBonusAbuserDialog } from "../offers/bonus-abuser-dialog";
import { claimFreebie } from "../offers/claim-freebie";
import { PersonalOffersModel } from "../offers/personal-offers-model";
import { RetryImage } from "../page/retry-image";
import css from "./promo-details-screen.module.css";
import { AccordionWidget, IconRows } from "./promo-sections";
import { callToActionOf, openDescriptionLink, recordOf, useShownOffer } from "./shown-offer";

/**
 * Looks up the personal promotion that belongs to the freebie and claims it. Without one no claim
 * is sent. A claim that rejects is turned into a dialog here, so the button's run does not end in
 * that rejection.
 */
async function claim(freebie: PlexeonFreebie, closeScreen: () => void) {
  const promotion = PersonalOffersModel.instance.promotionOf(freebie);
  const texts = LumoraLocale.current;
  // An undefined message falls back to the general claim error, which covers a failure for which
  // platformReason gives no text.
  const showFailure = (key: string, message = texts.claimErrorDialogText) =>
    showCustomDialog(key, message, "error", {
      continueButtonText: texts.claimErrorDialogContinueButton,
      // Acknowledging the failure also closes the offer's screen, not just the dialog.
      onContinue: () => closeScreen(),
    });
  if (!promotion) return showFailure("freebieOptinCodeIsEmptyDialogButtonKey");
  return claimFreebie(freebie, promotion).catch((failure: unknown) =>
    showFailure("freebieClaimErrorDialogButtonKey", platformReason(failure)),
  );
}

function CallToAction({ offer, close }: Closable & { offer: PromoDetailsScreenArguments }) {
  // Covers a claim started from this button. The model's isClaiming is added below, so the button
  // also shows busy for a claim of the same freebie begun elsewhere.
  const isBusy = useSignal(false);
  const runClaim = (freebie: PlexeonFreebie) => runAlone(isBusy, async () => claim(freebie, close));
  // A freebie brings its own button text and is claimed here; for the other offers both the text
  // and the action come from callToActionOf.
  const { text, run } =
    offer.type === "freebie"
      ? { text: offer.freebie.interior.buttonText, run: () => runClaim(offer.freebie) }
      : callToActionOf(offer);
  // An offer without a button text gets no footer.
  if (!text) return null;
  const isClaiming = offer.type === "freebie" && PersonalOffersModel.instance.isClaiming(offer.freebie);
  return (
    <div class={css.footer}>
      <CustomElevationButton isBusy={isBusy.value || isClaiming} testId="promoCtaButtonKey" onPressed={run}>
        {text}
      </CustomElevationButton>
    </div>
  );
}

/**
 * Goes back past every route on top whose name contains "promo", in lower case, such as this one
 * and its terms screen. A route without a name ends the walk, since the test is then true. The
 * screen's own close would take away this one alone.
 */
const leavePromotions = () => NavigatorService.instance.popUntil(({ name }) => !name?.includes("promo"));

export default function PromoDetailsScreen({ close, ...opened }: ScreenProps<"promoDetailsScreenRoute">) {
  const offer = useShownOffer(opened);
  const [isBarred, isTurned] = [isBarredFromPromotions(), isLandscape()];
  // isTurned is not read inside, but as a dependency it makes the effect run again when the device
  // is turned, so a barred player gets the dialog again.
  useEffect(() => {
    if (isBarred) showBonusAbuserDialog();
  }, [isBarred, isTurned]);

  const { exterior, interior } = recordOf(offer);
  // Facts, accordion and steps belong to promos; for other offers this is undefined and those
  // sections are left out.
  const promo = offer.type === "promo" ? offer.promo.interior : undefined;
  // A promo's picture is 80 px high on a phone and 100 px elsewhere; other offers get 140 px on
  // both. The height is fixed in the layout, so the text does not jump when the picture arrives.
  const imageHeight = promo ? (isPhone() ? 80 : 100) : 140;
  const texts = LumoraLocale.current;
  // The picture comes from the interior when that record has an image field, otherwise from the
  // exterior. The title's band is for brands other than PLV.
  return (
    <LumoraAppBar
      screenName="promoDetailScreen"
      title={texts.promotionScreenTitle}
      actions={
        <IconButton
          icon="ui/close"
          label={UtilsLocale.current.close}
          testId="ScreenAppBarCloseButton"
          onPressed={leavePromotions}
        />
      }
      footer={<CallToAction offer={offer} close={close} />}
    >
      <div class={css.column}>
        <div style={{ height: `${imageHeight}px` }}>
          <RetryImage src={"image" in interior ? interior.image : exterior.image} eager />
        </div>
        <h2 class={classes(css.title, !Brand.fromEnvironment().is("PLV") && css.band)}>
          {toPascalCase(htmlToText(exterior.title))}
        </h2>
        <div class={css.content}>
          <Html html={interior.description} onLinkTap={openDescriptionLink} />
          {promo && (
            <>
              <IconRows rows={promo.info} />
              <AccordionWidget entries={promo.accordionList} />
              <IconRows rows={promo.steps} />
            </>
          )}
          <TextButton onPressed={() => openRoute("promoTermsAndConditionsRoute", offer)}>
            {texts.promotionScreenTermsAndConditionsLink}
          </TextButton>
        </div>
      </div>
    </LumoraAppBar>
  );
}
