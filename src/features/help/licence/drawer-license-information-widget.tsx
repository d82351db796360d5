import { Brand, settings } from "#/config";
import { PlexeonModel } from "#/features/content";
import { openExternally } from "#/platform";
import { company, LumoraLocale, siteName } from "#/texts";
import { RichTextSpanBuilder } from "#/ui";
import css from "./marks.module.css";
import { showLicenseDocument } from "./show-license-document";

export function DrawerLicenseInformationWidget() {
  const texts = LumoraLocale.current;
  const { cageCode, webDomain } = Brand.fromEnvironment();
  const capital = PlexeonModel.instance.onlineSocialCapital.value;
  const operatorText = texts.licenseInformationDrawerCommonOnlineText(cageCode, capital);
  const text = texts.licenseInformationDrawerFooterText(cageCode, operatorText);
  if (!text.trim()) return null;
  return (
    <p>
      <RichTextSpanBuilder
        text={text}
        items={[
          { text: siteName(cageCode), onTap: () => openExternally(`https://www.${webDomain}`) },
          {
            text: company.licence,
            class: css.number,
            onTap: () => showLicenseDocument(settings.onlineLicenseDocument),
          },
        ]}
      />
    </p>
  );
}
