/*
 * Lets a new player choose between two freebies, and claim one or refuse both. The choices are
 * taken from the personal offers when the dialog mounts, and a tap on a tile marks one as chosen,
 * which brings up the claim button. The claim itself, its confirmation and the way onward are left
 * to claimFreebie, so only failures are handled here. A refusal is stored through WelcomeOffer
 * before the dialog closes.
 */
import { Fragment } from "preact";
import { useState } from "preact/hooks";
import { useSubscription } from "#/core";
import { htmlToText } from "#/features/content";
import { BonusItem } from "#/features/rewards/bonuses";
import type { Closable } from "#/navigation";
import { platformReason, UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { CustomElevationButton, DialogBuilder, Html, OutlinedButton, showCustomDialog } from "#/ui";
import { SectionHeader } from "../page/promo-widget-list";
import { RetryImage } from "../page/retry-image";
import { claimFreebie } from "./claim-freebie";
import { PersonalOffersModel } from "./personal-offers-model";
import css from "./welcome-bonus-widget.module.css";
import { WelcomeOffer } from "./welcome-offer";

/**
 * Takes the first two freebies in order of priority, each with the promotion its claim needs. The
 * model lists a freebie only if it has such a promotion, so the fallback mainly gives the type a
 * value.
 */
function takeChoices() {
  const offers = PersonalOffersModel.instance;
  const freebies = offers.freebies.peek().slice(0, 2);
  return freebies.map((freebie) => ({ freebie, promotion: offers.promotionOf(freebie) ?? BonusItem.initial }));
}

export default function WelcomeBonusWidget({ close }: Closable) {
  // Taken once: a reload must not swap a tile under the player's finger. Only their language may change.
  const [choices] = useState(takeChoices);
  // Compared by identity with the entries of choices, which works because the state above keeps
  // the same objects from render to render.
  const [chosen, setChosen] = useState<(typeof choices)[number]>();
  // Looked up at each render, so a tile's title and image follow the language while the freebie to
  // be claimed stays the same.
  const exteriorOf = ({ freebie }: (typeof choices)[number]) => PersonalOffersModel.instance.current(freebie).exterior;
  const [isClaiming, setClaiming] = useState(false);
  // The choices belong to the player who was logged in, so the dialog does not outlive the
  // session.
  useSubscription(UserModel.instance.sessionEnded, () => close());
  const texts = LumoraLocale.current;

  async function claim() {
    if (!chosen) return;
    setClaiming(true);
    try {
      await claimFreebie(chosen.freebie, chosen.promotion);
    } catch (failure) {
      // Only a failure frees the buttons. After a success they stay disabled, so the same freebie
      // cannot be claimed again from here while claimFreebie leads on.
      setClaiming(false);
      // The platform's own reason is preferred, and the general text stands in when there is none.
      const message = platformReason(failure) ?? texts.welcomeBonusPopUpClaimErrorText;
      await showCustomDialog("welcomeFreebieClaimErrorDialogButtonKey", message, "error", {
        continueButtonText: texts.welcomeBonusPopUpClaimErrorButtonText,
        onContinue: () => close(),
      });
    }
  }

  // Stored for good under the player's name, after which takeTurn answers no. Closing in another
  // way stores no refusal.
  function refuse() {
    WelcomeOffer.instance.refuse();
    close();
  }

  return (
    <DialogBuilder class={css.dialog}>
      <SectionHeader iconName="icons/bonus" title={texts.welcomeBonusPopUpHeaderText} />
      {choices.map((choice, at) => (
        <Fragment key={at}>
          {at > 0 && <p>{texts.welcomeBonusPopUpOrText}</p>}
          <button
            type="button"
            class={css.tile}
            aria-label={htmlToText(exteriorOf(choice).title)}
            aria-pressed={choice === chosen}
            disabled={isClaiming}
            onClick={() => setChosen(choice)}
          >
            <span class={css.picture}>
              <RetryImage src={exteriorOf(choice).image} position="top" eager />
            </span>
            <Html html={exteriorOf(choice).title} class={css.title} />
          </button>
        </Fragment>
      ))}
      {/* Its place is kept, so that the tiles stay where they are when it appears. */}
      <div class={css.claim}>
        {chosen && (
          <CustomElevationButton isRound isBusy={isClaiming} testId="welcomeBonusCTAButton" onPressed={claim}>
            {texts.welcomeBonusPopupClaimButtonText}
          </CustomElevationButton>
        )}
      </div>
      <OutlinedButton isRound isEnabled={!isClaiming} onPressed={refuse}>
        {texts.welcomeBonusPopupCancelButtonText}
      </OutlinedButton>
    </DialogBuilder>
  );
}
