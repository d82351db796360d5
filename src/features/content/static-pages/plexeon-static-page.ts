import { Brand } from "#/config";
import { demandText, type Json, parseJsonToMap, parseJsonToString } from "#/core";

export interface PlexeonStaticPage {
  readonly name: string;
  /** HTML by language code, in the platform's order. */
  readonly content: Readonly<Record<string, string>>;
}

const demandTextMap = (json: Json, key: string) =>
  Object.fromEntries(Object.entries(parseJsonToMap(json, key)).map(([language, text]) => [language, demandText(text)]));

function fromJson(json: Json): PlexeonStaticPage {
  demandTextMap(json, "title");
  return { name: parseJsonToString(json, "name"), content: demandTextMap(json, "content") };
}

export const PlexeonStaticPage = { fromJson, initial: fromJson({}) };

const sharedPages = {
  landingPageAffiliateTC: "affiliate_page",
  tombola: "TNL_LDB_2025_M_TOMBOLA",
  plvSummerPromo: "summer_promo_35",
};

/** Tindral has a page of its own for each of these. */
const brandPages = {
  bonusCasino: "BonusCasino",
  depositAndWithdrawal: "DepuneriSiRetrageri",
  dataProtection: "DataProtection",
  responsibleGaming: "JocResponsabil",
  aboutUs: "DespreNoi",
  contact: "Contact",
};

export type StaticPageEnum = keyof typeof sharedPages | keyof typeof brandPages;

export const StaticPageEnum = {
  pageName(page: StaticPageEnum) {
    const name = { ...sharedPages, ...brandPages }[page];
    return page in brandPages && Brand.fromEnvironment().is("TNL") ? `${name}TN` : name;
  },
};
