/*
 * Supplies the Romanian wording for the informational screens: agencies, game rules, licence,
 * terms, maintenance, assistance and FAQ. Agency texts vary by cage code through select, usually
 * by swapping one noun inside a shared sentence. Licence texts combine such choices with the
 * operator's details, which are imported so that name, address and licence are kept in one place.
 */
import { select } from "../../catalogue";
import { company, companyLine, retailCompanyLine, siteName } from "../../operator";

/**
 * In agencySelectorSearchAgency the article "o" stands outside the table, so each noun there must
 * be feminine singular. licenseInformationDrawerFooterText builds all its variants before select
 * chooses one, so siteName is also called for codes that end in other. Its OMBT variant ignores
 * operatorText.
 */
export const information = {
  // Agencies map and agency selector
  agencySelectorSearchAgency: (cageCode: string) =>
    `Caută o ${select(cageCode, { PLV: "locație", OMBT: "sală de joc", other: "agenție" })} sau introdu adresa manual.`,
  agencyScreenSelectorTextPelvora:
    "Vrei să depui sau să retragi instant? \n\nCaută aici cea mai apropiată locație Pelvora!",
  // Needs the singular noun: PLV gives "Localizează locație în apropiere".
  withdrawalScreenLocateAgencyText: (cageCode: string) =>
    `Localizează ${select(cageCode, { PLV: "locație", OMBT: "sală de joc", other: "agenție" })} în apropiere`,
  agencyScreenPermissionInfo: "Necesită permisiunea privind locația.",
  withdrawalScreenSearchCityOrStreetText: "Caută oraș, stradă",
  // Uses the same singular nouns as the search and locate texts, so a new code has to be added to
  // each of these tables.
  agencyMapNavigateToAgencyButtonText: (cageCode: string) =>
    `Navigație către ${select(cageCode, { PLV: "locație", OMBT: "sală de joc", other: "agenție" })}`,
  withdrawalScreenOpenText: "Deschis",
  withdrawalScreenClosedText: "Închis",

  // Agency screen
  agencyScreenTitle: (cageCode: string) =>
    select(cageCode, { MRL: "Săli de jocuri", OMBT: "Săli de jocuri", other: "Agenții" }),
  promoScreenPromotions: "Promoții",
  // Here the nouns are plural, unlike in the search, locate and navigation texts, so the tables
  // cannot be shared.
  agencyScreenPromosExclusivelyInAgencies: (cageCode: string) =>
    `Promoții exclusiv în ${select(cageCode, { PLV: "locații", OMBT: "săli de jocuri", other: "agenții" })}`,
  // The wording promises all entries, so count is the full total, not the number still hidden; 12
  // gives "Vezi toate (12)".
  agencyScreenShowMoreText: (count: number) => `Vezi toate (${count})`,
  agencyScreenShowLessText: "Vezi mai puțin",
  agencyScreenInfoLatestTolvaris: "INFO - Ultimele Tolvari",

  // Game rules
  mainScreenDrawerGameRulesText: "Regulamente",
  rulesForCategoryAll: "Regulamente",
  rulesForCategoryCasino: "Regulamente Casino",
  rulesForCategoryLiveCasino: "Regulamente Live Casino",
  rulesForCategorySport: "Regulamente Sport",
  rulesForCategoryVirtuale: "Regulamente Virtuale",
  rulesForCategoryLottery: "Regulamente Numere",
  rulesForCategoryPromotions: "Regulamente Promoții",
  gameHistoryTypeLottery: "Numere",
  mainScreenDrawerPromotionsText: "Promoții",
  promoCategoryAllText: "Toate",
  downloadText: "Descarcă",

  // Licence screen
  licenseScreenAppBarTitleText: "Informații licență",
  licenseScreenLegalAgeParagraphText: "Poți juca numai dacă ai cel puțin 18 ani.",
  licenseScreenResponsibleGamingParagraphText:
    "Jocurile de noroc pot deveni o problemă cu consecințe serioase dacă nu sunt practicate în mod responsabil.",
  licenseInfoPageOnlineText: "Online: ",
  // Leaves the sentence to companyLine; only the share capital comes from the caller.
  licenseInformationOnlineInfoText: (shareCapital: string) => companyLine(shareCapital),
  // Each variant ends in a colon and a space, ready for the company details to follow directly.
  licenseInfoPageShopText: (cageCode: string) =>
    select(cageCode, {
      MRL: "Offline: ",
      TNL: "Săli de jocuri Tindral: ",
      OMBT: "Săli de jocuri: ",
      other: "Agenții: ",
    }),
  // Both arguments are strings, so swapping them would still compile; the cage code comes first.
  licenseInformationShopInfoText: (cageCode: string, shareCapital: string) => retailCompanyLine(cageCode, shareCapital),
  // With other as the only entry, the cage code does not affect the result. The year is fixed
  // text.
  licenseScreenCopyrightParagraphText: (cageCode: string) =>
    select(cageCode, { other: `Copyright © 2023 ${company.name}. Toate drepturile rezervate.` }),

  // Licence paragraph of the drawer
  licenseInformationDrawerFooterText: (cageCode: string, operatorText: string) =>
    select(cageCode, {
      CRB: `${siteName(cageCode)} este deținut și ${operatorText}`,
      TNL: `${siteName(cageCode)} este deținut și ${operatorText}`,
      MRL: `${siteName(cageCode)} este ${operatorText}`,
      PLV: `${siteName(cageCode)} este ${operatorText}`,
      OMBT: `Platforma ${siteName(cageCode).toLowerCase()} este operată în totalitate de ${company.name}, companie cu sediul în România, ${company.address}, având un capital social de ${company.shareCapital} LEI.`,
      other: " ",
    }),
  // The table entries carry their own spaces: PLV gives "operat de" and TNL "operat integral de".
  // Dropping a space would join the words. No currency is added after shareCapital, so the
  // argument must include it. The lower-case start lets the text continue a sentence, as after
  // "este" in the drawer paragraph.
  licenseInformationDrawerCommonOnlineText: (cageCode: string, shareCapital: string) =>
    `operat${select(cageCode, { PLV: " ", other: " integral " })}de ${company.name} cu sediul în România, ${company.address}, capital social de ${shareCapital} în baza licenței ${company.licence} emisă oficial de Oficiul Național pentru Jocuri de Noroc.`,

  // Terms
  termsAndConditionsScreenAcceptButtonText: "Accept",
  termsAndConditionsScreenDeclineButtonText: "Refuz",

  // Maintenance screen
  maintenanceScreenInfoTitle: "Revenim în curând",
  // The name stands before a comma in mid-sentence, so pass it without punctuation.
  maintenanceScreenInfoDescription: (brandName: string) =>
    `Pentru îmbunătățirea experienței tale pe aplicația ${brandName}, echipa noastră de specialiști desfășoară activități de mentenanță a serverilor.`,

  // Customer assistance
  assistanceScreen: "Asistență clienți",
  assistanceScreenHelperText:
    "Unul dintre colegii noștri te va contacta în următoarele [2 ore] pentru a discuta închiderea profilului . Alternativ, ne poți contacta chiar acum la",
  assistanceCallText: "Ne poți contacta chiar acum la",
  assistanceRequestUnconfirmed: "Nu am putut confirma cererea ta de a fi contactat.",
  assistanceTelephoneText: "Telefon",
  assistanceBackToHomeScreen: "Întoarce-te la pagina principală",

  // FAQ screen
  mainDrawerFAQText: "Întrebări frecvente",
  mainScreenDrawerMyAccountText: "Contul meu",
  soonText: "(în curând)",
};
