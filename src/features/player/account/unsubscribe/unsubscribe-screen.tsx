/*
 * Lets the player stop marketing mails after giving at least one reason, then confirms it. One
 * model lives as long as the screen and holds the ticked reasons, the free text and the outcome.
 * The form writes to it, and once the model reports success the confirmation replaces the form.
 * The confirmation offers a way back, through the agreements tab of the settings.
 */
import { useState } from "preact/hooks";
import { Brand } from "#/config";
import { showChatDialog } from "#/features/help";
import { type Closable, openRoute } from "#/navigation";
import { LumoraLocale } from "#/texts";
import {
  CheckFieldBuilder,
  CustomElevationButton,
  LumoraAppBar,
  ResponsiveColumn,
  RichTextSpanBuilder,
  SvgIcon,
} from "#/ui";
import { type Reason, UnsubscribeModel } from "./unsubscribe-model";
import css from "./unsubscribe-screen.module.css";

/**
 * Both words get the same action, so the link works with the Romanian and the English word alike.
 */
const hereLinks = (onTap: () => unknown) => ["aici", "here"].map((text) => ({ text, onTap }));

export default function UnsubscribeScreen({ close }: Closable) {
  const [model] = useState(() => new UnsubscribeModel());
  return (
    <LumoraAppBar screenName="unsubscribeScreen" title={LumoraLocale.current.unsubscribeScreenTitleText}>
      <ResponsiveColumn class={css.page}>
        <SvgIcon name="graphics/unsubscribe" size={80} class={css.picture} />
        {model.isUnsubscribed.value ? <Confirmation close={close} /> : <Options model={model} />}
      </ResponsiveColumn>
    </LumoraAppBar>
  );
}

/**
 * The reasons are inert during the save, so they cannot be changed under a running request.
 * Unticking "other" removes the text field but not its text, which is there again when the box is
 * ticked once more. Ticking "other" alone enables the button, even with no text.
 */
function Options({ model }: { model: UnsubscribeModel }) {
  const texts = LumoraLocale.current;
  // Ties one box to its reason in the model; reading the signal here redraws the form on a change.
  const bound = (reason: Reason) => ({
    value: model.reasons.value[reason],
    onChanged: (isChosen: boolean) => model.setReason(reason, isChosen),
  });
  return (
    <>
      <h2>{texts.unsubscribeScreenHeaderText}</h2>
      <p>{texts.unsubscribeScreenHelperText}</p>
      <div class={css.reasons} inert={model.isBusy.value}>
        <CheckFieldBuilder {...bound("tooMany")} label={texts.unsubscribeScreenMotiveTooMuchMailText} />
        <CheckFieldBuilder {...bound("irrelevant")} label={texts.unsubscribeScreenMotiveIrrelevantText} />
        <CheckFieldBuilder {...bound("unhappy")} label={texts.unsubscribeScreenMotiveNotSatisfiedText} />
        <CheckFieldBuilder
          {...bound("other")}
          label={texts.unsubscribeScreenMotiveOtherText}
          linkItems={hereLinks(showChatDialog)}
          checkboxOnly
        />
        {model.reasons.value.other && (
          <textarea
            aria-label={texts.unsubscribeScreenMotiveOtherText}
            value={model.otherText.value}
            onInput={(event) => (model.otherText.value = event.currentTarget.value)}
          />
        )}
      </div>
      <CustomElevationButton
        isEnabled={model.hasReason.value}
        isBusy={model.isBusy.value}
        onPressed={() => model.userUnsubscribed()}
      >
        {texts.unsubscribeScreenCTAButtonText}
      </CustomElevationButton>
    </>
  );
}

function Confirmation({ close }: Closable) {
  const texts = LumoraLocale.current;
  // Leaves this screen first, then opens the settings at index 1, where the mail consent can be
  // given again.
  function showAgreements() {
    close();
    void openRoute("settingsRoute", { tab: 1 });
  }
  return (
    <>
      <h2 aria-live="polite">{texts.unsubscribeSuccessfulTitle}</h2>
      <p>{texts.unsubscribeSuccessfulHelpingText(Brand.fromEnvironment().displayName)}</p>
      <h3>{texts.unsubscribeAccidentalTitle}</h3>
      <p>
        <RichTextSpanBuilder text={texts.unsubscribeAccidentalHelpingText} items={hereLinks(showAgreements)} />
      </p>
    </>
  );
}
