/*
 * Shows the tab where the player ticks the channels for marketing contact. The outer component
 * owns the model, loads the consents and passes on each change of the app's lifecycle; the inner
 * one is drawn only once the load has succeeded. From then on the boxes, the notes and the busy
 * state follow the model's signals, and each tap goes back through its save.
 */
import { useState } from "preact/hooks";
import { useLoad, useSubscription } from "#/core";
import { appLifecycleSubject } from "#/platform";
import type { UserConsentType } from "#/session";
import { LumoraLocale, UtilsLocale } from "#/texts";
import { CheckFieldBuilder, LoadedView, OutlinedButton, SvgIcon } from "#/ui";
import { ContactPreferences } from "./contact-preferences";
import css from "./settings.module.css";

export function MarketingAgreementsWidget() {
  // The initialiser runs once, so the permission noted at a pause is still there for the resume.
  const [model] = useState(() => new ContactPreferences());
  const [state, reload] = useLoad(() => model.load());
  useSubscription(appLifecycleSubject, (lifecycle) => void model.followPermission(lifecycle));
  return (
    <LoadedView state={state} onRetry={reload}>
      {() => <Agreements model={model} />}
    </LoadedView>
  );
}

/**
 * The fieldset's busy mark blocks no tap; a tap during a save is dropped by the model itself. The
 * extra button saves `false` directly, since a tap on the empty push box would save `true`. Its
 * note and the obstacle can show together, where the browser has no notifications but the account
 * has agreed to them.
 */
function Agreements({ model }: { model: ContactPreferences }) {
  const texts = LumoraLocale.current;
  const channels: [UserConsentType, string][] = [
    ["email", texts.personalInfoScreenEmailNotificationsCheckFieldLabelText],
    ["sms", texts.personalInfoScreenSMSNotificationsCheckFieldLabelText],
    ["phone", texts.personalInfoScreenPhoneContactCheckFieldLabelText],
    ["popupInbox", texts.personalInfoScreenPushNotificationContactCheckFieldLabelText],
  ];
  return (
    <div class={css.page}>
      <h2 class={css.heading}>
        <SvgIcon name="icons/marketing_agreements" size={32} />
        {texts.privacySettingsScreenChangeMarketingAgreements}
      </h2>
      {/* `disabled` would take the focus from the box that is being saved. */}
      <fieldset class={css.channels} aria-disabled={model.isBusy.value}>
        {channels.map(([type, label]) => (
          <CheckFieldBuilder
            key={type}
            label={label}
            value={model.isOn(type)}
            onChanged={(value) => model.set(type, value)}
          />
        ))}
      </fieldset>
      {model.isPushConsentHidden && (
        <>
          <p class={css.note}>
            <SvgIcon name="ui/info" />
            {UtilsLocale.current.pushConsentStands}
          </p>
          <OutlinedButton
            size="medium"
            isEnabled={!model.isBusy.value}
            onPressed={() => model.set("popupInbox", false)}
          >
            {UtilsLocale.current.withdrawPushConsent}
          </OutlinedButton>
        </>
      )}
      {model.pushObstacle && (
        <p class={css.note} data-testid="pushObstacle">
          <SvgIcon name="ui/error" />
          {model.pushObstacle}
        </p>
      )}
      <p class={css.note}>
        <SvgIcon name="ui/info" />
        {texts.privacySettingsScreenMarketingAgreementsInfo}
      </p>
    </div>
  );
}
