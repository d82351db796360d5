/*
 * Lists the application settings as rows that open their own routes. The privacy row is fixed,
 * while the biometric row waits for a check of the stored login and the device.
 */
import { useLoad } from "#/core";
import { BiometricModel } from "#/features/player/login";
import { openRoute } from "#/navigation";
import { StoredLogin } from "#/session";
import { LumoraLocale } from "#/texts";
import { ListRow, ListViewWithSeparator, SvgIcon } from "#/ui";
import css from "./settings.module.css";

/**
 * Without a stored username the device is not asked at all.
 */
async function canShowBiometricSetting() {
  const { username } = await StoredLogin.credentials();
  return username !== "" && BiometricModel.instance.canScanBiometricData();
}

export function SettingsWidget() {
  // While the check runs, or after it has failed, the row stays hidden and the rest of the page is
  // usable.
  const [biometrics] = useLoad(canShowBiometricSetting);
  const texts = LumoraLocale.current;
  return (
    <div class={css.page}>
      <h2 class={css.heading}>{texts.settingsScreenApplicationScreen}</h2>
      <ListViewWithSeparator class={css.rows}>
        <ListRow
          leading="icons/gdpr"
          title={texts.settingsScreenPrivacySettingsButtonText.toUpperCase()}
          onTap={() => openRoute("consentManagementRoute")}
        />
        {biometrics.status === "ready" && biometrics.value && (
          <ListRow
            leading={<SvgIcon name="icons/fingerprint01" color="var(--accent)" />}
            title={texts.settingsScreenBiometricSettingsButtonText.toUpperCase()}
            onTap={() => openRoute("biometricSettingsRoute")}
          />
        )}
      </ListViewWithSeparator>
    </div>
  );
}
