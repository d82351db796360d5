/*
 * Supplies the English wording for the agency map, game rules, licence, terms, maintenance,
 * assistance and FAQ screens. Where the wording differs by operator code, an entry is a function
 * that passes cageCode to select, with "other" covering the codes not listed. Company facts come
 * from the operator module, so a change of name, address or licence is made there and not in these
 * sentences.
 */
import { select, type Catalogue } from "../../catalogue";
import { company, companyLine, retailCompanyLine, siteName } from "../../operator";
import type { information as ro } from "../ro/information";

/**
 * In the drawer footer the object of cases is built in full before select runs, so
 * siteName(cageCode) is called for every listed case, whichever one is picked. It must therefore
 * return a string for any code passed in, including codes that end up with the blank "other" text.
 */
export const information: Catalogue<typeof ro> = {
  // Agencies map and agency selector
  agencySelectorSearchAgency: (cageCode) =>
    `Search for ${select(cageCode, { PLV: "a venue", OMBT: "a gaming hall", other: "an agency" })} or enter the address manually.`,
  agencyScreenSelectorTextPelvora: "Want to deposit or withdraw instantly?\n\nFind your nearest Pelvora location here!",
  // Needs the plural nouns, while the search prompt above carries its own article ("a venue", "an
  // agency"). Each entry has its own case list, so a new code has to be added to each select that
  // should know it.
  withdrawalScreenLocateAgencyText: (cageCode) =>
    `Locate nearby ${select(cageCode, { PLV: "venues", OMBT: "gaming halls", other: "agencies" })}`,
  agencyScreenPermissionInfo: "Requires location permission.",
  withdrawalScreenSearchCityOrStreetText: "Search for city or street",
  // Singular without an article, since "this" precedes it: PLV gives "Navigate to this venue".
  agencyMapNavigateToAgencyButtonText: (cageCode) =>
    `Navigate to this ${select(cageCode, { PLV: "venue", OMBT: "gaming hall", other: "agency" })}`,
  withdrawalScreenOpenText: "Open",
  withdrawalScreenClosedText: "Closed",

  // Agency screen
  agencyScreenTitle: (cageCode) => select(cageCode, { MRL: "Game halls", OMBT: "Gaming halls", other: "Agencies" }),
  promoScreenPromotions: "Promotions",
  agencyScreenPromosExclusivelyInAgencies: (cageCode) =>
    `Promotions exclusively in ${select(cageCode, { PLV: "venues", OMBT: "gaming halls", other: "agencies" })}`,
  agencyScreenShowMoreText: (count) => `See all (${count})`,
  agencyScreenShowLessText: "See less",
  agencyScreenInfoLatestTolvaris: "INFO - Latest Tolvaris",

  // Game rules
  mainScreenDrawerGameRulesText: "Rules",
  rulesForCategoryAll: "Rules",
  rulesForCategoryCasino: "Casino Rules",
  rulesForCategoryLiveCasino: "Live Casino Rules",
  rulesForCategorySport: "Sport Rules",
  rulesForCategoryVirtuale: "Virtuals Rules",
  rulesForCategoryLottery: "Numbers Rules",
  rulesForCategoryPromotions: "Promotions Rules",
  gameHistoryTypeLottery: "Numbers",
  mainScreenDrawerPromotionsText: "Promotions",
  promoCategoryAllText: "All",
  downloadText: "Download",

  // Licence screen
  licenseScreenAppBarTitleText: "License information",
  licenseScreenLegalAgeParagraphText: "You are allowed to play only if you are above 18.",
  licenseScreenResponsibleGamingParagraphText:
    "Gambling can become a problem with serious consequences if it is not practised responsibly.",
  licenseInfoPageOnlineText: "Online: ",
  licenseInformationOnlineInfoText: (shareCapital) => companyLine(shareCapital),
  // Each label ends in a colon and a space, so the company line can follow it directly.
  licenseInfoPageShopText: (cageCode) =>
    select(cageCode, { MRL: "Offline: ", TNL: "Tindral Casino Halls: ", OMBT: "Gaming halls: ", other: "Shops: " }),
  licenseInformationShopInfoText: (cageCode, shareCapital) => retailCompanyLine(cageCode, shareCapital),
  licenseScreenCopyrightParagraphText: () => `Copyright © 2023 ${company.name} . All rights reserved.`,

  // Licence paragraph of the drawer
  licenseInformationDrawerFooterText: (cageCode, operatorText) =>
    select(cageCode, {
      CRB: `${siteName(cageCode)} is fully owned and ${operatorText}`,
      TNL: `${siteName(cageCode)} is fully owned and ${operatorText}`,
      MRL: `${siteName(cageCode)} is ${operatorText}`,
      PLV: `${siteName(cageCode)} is ${operatorText}`,
      OMBT: `The ${siteName(cageCode).toLowerCase()} platform is fully operated by ${company.name}, a company based in Romania, ${company.address}, with a share capital of ${company.shareCapital} LEI.`,
      other: " ",
    }),
  // Starts in lower case so that it can serve as operatorText in the footer above: for MRL the
  // result reads "<site name> is operated by ...". The unused first parameter keeps shareCapital
  // in second place for callers.
  licenseInformationDrawerCommonOnlineText: (_cageCode, shareCapital) =>
    `operated by ${company.name} based in Romania, ${company.address}, shared capital of ${shareCapital} under license ${company.licence} officially issued by the National Gaming Authority.`,

  // Terms
  termsAndConditionsScreenAcceptButtonText: "Accept",
  termsAndConditionsScreenDeclineButtonText: "Decline",

  // Maintenance screen
  maintenanceScreenInfoTitle: "We’ll be back soon",
  maintenanceScreenInfoDescription: (brandName) =>
    `To improve your experience on ${brandName} app, our team of specialists performs server maintenance activities.`,

  // Customer assistance
  assistanceScreen: "Customer assistance",
  assistanceScreenHelperText:
    "One of our colleagues will contact you in the next [2 hours] to talk about your profile closure. Alternately, you can call us on",
  assistanceCallText: "You can call us right now on",
  assistanceRequestUnconfirmed: "We could not confirm your request for a call.",
  assistanceTelephoneText: "Telephone",
  assistanceBackToHomeScreen: "Back to the home page",

  // FAQ screen
  mainDrawerFAQText: "Frequently asked questions",
  mainScreenDrawerMyAccountText: "My account",
  soonText: "(soon)",
};
