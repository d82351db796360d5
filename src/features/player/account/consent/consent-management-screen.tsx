import { useLayoutEffect } from "preact/hooks";
import type { ScreenProps } from "#/navigation";
import { LumoraLocale } from "#/texts";
import {
  AnimatedPicture,
  CustomElevationButton,
  CustomSwitchButton,
  LumoraAppBar,
  OutlinedButton,
  ResponsiveColumn,
} from "#/ui";
import css from "./consent-management-screen.module.css";
import { ConsentModel, type ConsentType } from "./consent-model";

export default function ConsentManagementScreen({
  isFromSettings = true,
  close,
}: ScreenProps<"consentManagementRoute">) {
  const model = ConsentModel.instance;
  const texts = LumoraLocale.current;
  const items: [ConsentType, title: string, consentBody: string][] = [
    ["analytics", texts.consentManagementScreenAnalyticsHeaderText, texts.consentManagementScreenAnalyticsBodyText],
    [
      "crashlytics",
      texts.consentManagementScreenCrashlyticsHeaderText,
      texts.consentManagementScreenCrashlyticsBodyText,
    ],
  ];
  useLayoutEffect(() => model.initConsentValues(), [model]);

  function saveAndExit() {
    model.saveConsentValues();
    close();
  }
  function acceptAll() {
    model.acceptAllConsents();
    saveAndExit();
  }

  return (
    <LumoraAppBar
      screenName="consentManagementScreen"
      title={texts.consentManagementScreenAppBarTitleText}
      hideBackButton={!isFromSettings}
      hideCloseButton={!isFromSettings}
      footer={
        <ResponsiveColumn class={css.footer}>
          <OutlinedButton onPressed={saveAndExit}>{texts.consentManagementScreenFooterSaveButtonText}</OutlinedButton>
          <CustomElevationButton onPressed={acceptAll}>
            {texts.consentManagementScreenFooterSaveAllButtonText}
          </CustomElevationButton>
        </ResponsiveColumn>
      }
    >
      <AnimatedPicture name="16_privacy" size={96} class={css.picture} />
      <ResponsiveColumn>
        {items.map(([type, title, body], at) => (
          <section key={type} class={css.item}>
            <h2>{`${at + 1}. ${title}`}</h2>
            <CustomSwitchButton
              label={title}
              value={model.consents.value[type]}
              onChanged={(isGiven) => model.setConsent(type, isGiven)}
            />
            <p>{body}</p>
          </section>
        ))}
      </ResponsiveColumn>
    </LumoraAppBar>
  );
}
