import { Brand, byBrand, settings } from "#/config";
import { PlexeonModel } from "#/features/content";
import { LumoraLocale } from "#/texts";
import { BrandLogo, LumoraAppBar, ResponsiveColumn, SvgIcon } from "#/ui";
import css from "./licence.module.css";
import { ResponsibleGamingIcons } from "./responsible-gaming-icons";
import { showLicenseDocument } from "./show-license-document";

interface FooterProps {
  iconName: string;
  title: string;
  text: string;
  /** Empty when there is no document to show. */
  documentUrl: string;
}

function LicenseInformationFooterWidget({ iconName, title, text, documentUrl }: FooterProps) {
  if (text.trim() === "") return null;
  const content = (
    <>
      <SvgIcon name={iconName} />
      <span>
        <b>{title}</b>
        {text}
      </span>
    </>
  );
  if (documentUrl === "") return <p class={css.company}>{content}</p>;
  return (
    <button type="button" class={css.company} onClick={() => void showLicenseDocument(documentUrl)}>
      {content}
      <SvgIcon name="ui/chevron_right" size={16} />
    </button>
  );
}

export default function LicenseScreen() {
  const texts = LumoraLocale.current;
  const { cageCode } = Brand.fromEnvironment();
  const { onlineSocialCapital, agenciesSocialCapital } = PlexeonModel.instance;
  return (
    <LumoraAppBar screenName="licenseScreen" title={texts.licenseScreenAppBarTitleText}>
      <ResponsiveColumn class={css.page}>
        <div class={css.logo} data-testid="licenseScreenHeadlineGraphic">
          <BrandLogo height={byBrand({ MRL: 40, other: 24 })} />
        </div>
        <ResponsibleGamingIcons />
        <p data-testid="licenseScreenLegalAgeParagraphText">
          <b>{texts.licenseScreenLegalAgeParagraphText}</b>
        </p>
        <p data-testid="licenseScreenResponsibleGamingParagraphText">
          {texts.licenseScreenResponsibleGamingParagraphText}
        </p>
        <hr />
        <LicenseInformationFooterWidget
          iconName="icons/glob"
          title={texts.licenseInfoPageOnlineText}
          text={texts.licenseInformationOnlineInfoText(onlineSocialCapital.value)}
          documentUrl={settings.onlineLicenseDocument}
        />
        <LicenseInformationFooterWidget
          iconName="icons/shops"
          title={texts.licenseInfoPageShopText(cageCode)}
          text={texts.licenseInformationShopInfoText(cageCode, agenciesSocialCapital.value)}
          documentUrl={settings.retailLicenseDocument}
        />
        <hr />
        <p class={css.copyright} data-testid="licenseScreenCopyrightParagraphText">
          {texts.licenseScreenCopyrightParagraphText(cageCode)}
        </p>
      </ResponsiveColumn>
    </LumoraAppBar>
  );
}
