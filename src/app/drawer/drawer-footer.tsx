import { Brand, settings } from "#/config";
import { DrawerLicenseInformationWidget, ResponsibleGamingIcons } from "#/features/help";
import { openExternally } from "#/platform";
import { clinicAddress, LumoraLocale } from "#/texts";
import { RichTextSpanBuilder } from "#/ui";
import css from "./main-drawer.module.css";

export function DrawerFooter() {
  const { cageCode, displayName } = Brand.fromEnvironment();
  return (
    <footer class={css.footer}>
      <ResponsibleGamingIcons />
      <DrawerLicenseInformationWidget />
      <p>
        <RichTextSpanBuilder
          text={LumoraLocale.current.mainDrawerResponsibleGamingText(cageCode, displayName)}
          items={[{ text: clinicAddress, onTap: () => openExternally(`https://${clinicAddress}`) }]}
        />
      </p>
      <p>{`v${settings.version} build: ${settings.buildNumber}`}</p>
    </footer>
  );
}
