/*
 * Reads the answer for the agency page and adapts its promos to the general promo shape. The page
 * parser at the end builds two lists of promos and one of big wins, each record going through its
 * own reader. A parsed promo keeps both languages, and one is picked only on conversion, so a page
 * need not be loaded again when the language changes.
 */
import { demandRecords, type Json, parseJsonToBool, parseJsonToInt, parseJsonToMap, parseJsonToString } from "#/core";
import { AppLanguageModel } from "#/texts";
import { PlexeonPromo } from "../promos/plexeon-promo";

export interface PlexeonAgencyPromo {
  readonly id: string;
  readonly internalName: string;
  readonly internalDescription: string;
  readonly enable: boolean;
  /**
   * The conversion below does not carry this over, so any ordering has to happen before it.
   */
  readonly priority: number;
  readonly exterior: { readonly image: string; readonly titleEn: string; readonly titleRo: string };
  readonly interior: {
    readonly image: string;
    readonly bodyEn: string;
    readonly bodyRo: string;
    readonly termsAndConditionsEn: string;
    readonly termsAndConditionsRo: string;
    readonly buttonTextEn: string;
    readonly buttonTextRo: string;
    readonly buttonLinkEn: string;
    readonly buttonLinkRo: string;
  };
}

export const PlexeonAgencyPromo = {
  fromJson(json: Json): PlexeonAgencyPromo {
    const exterior = parseJsonToMap(json, "exterior");
    const interior = parseJsonToMap(json, "interior");
    // The button sits inside the interior, so that has to be taken out first. Its texts and links
    // are flattened: interior.button.link.en becomes buttonLinkEn.
    const button = parseJsonToMap(interior, "button");
    return {
      id: parseJsonToString(json, "id"),
      internalName: parseJsonToString(json, "internalName"),
      internalDescription: parseJsonToString(json, "internalDescription"),
      enable: parseJsonToBool(json, "enable"),
      priority: parseJsonToInt(json, "priority"),
      exterior: {
        image: parseJsonToString(exterior, "image"),
        titleEn: parseJsonToString(exterior.title, "en"),
        titleRo: parseJsonToString(exterior.title, "ro"),
      },
      interior: {
        image: parseJsonToString(interior, "image"),
        bodyEn: parseJsonToString(interior.body, "en"),
        bodyRo: parseJsonToString(interior.body, "ro"),
        termsAndConditionsEn: parseJsonToString(interior.termsAndConditions, "en"),
        termsAndConditionsRo: parseJsonToString(interior.termsAndConditions, "ro"),
        buttonTextEn: parseJsonToString(button.text, "en"),
        buttonTextRo: parseJsonToString(button.text, "ro"),
        buttonLinkEn: parseJsonToString(button.link, "en"),
        buttonLinkRo: parseJsonToString(button.link, "ro"),
      },
    };
  },

  /** In the app's language, to be listed and opened like any promo. The English link serves both languages. */
  toPlexeonPromo({
    id,
    internalName,
    internalDescription,
    enable,
    exterior,
    interior,
  }: PlexeonAgencyPromo): PlexeonPromo {
    // The suffix completes the field names below: for "ro", title plus Ro reads titleRo. Any other
    // locale name gets English, so the paired fields must keep their En and Ro endings.
    const language = AppLanguageModel.instance.appLocale.value.name === "ro" ? "Ro" : "En";
    // Supplies what an agency promo lacks. The nested exterior, interior and button are spread
    // separately below, since replacing them whole would drop their remaining defaults.
    const { initial } = PlexeonPromo;
    // An agency button does not distinguish guests from players, so one text and one link fill
    // both variants. The four links set below are the ones that checkConditionPromos examines.
    const [text, link] = [interior[`buttonText${language}`], interior.buttonLinkEn];
    return {
      ...initial,
      id,
      name: internalName,
      internalDescription,
      enable,
      exterior: { ...initial.exterior, image: exterior.image, title: exterior[`title${language}`] },
      interior: {
        ...initial.interior,
        image: interior.image,
        description: interior[`body${language}`],
        termsConditions: interior[`termsAndConditions${language}`],
        button: {
          ...initial.interior.button,
          loggedInText: text,
          notLoggedInText: text,
          loggedInHyperLink: link,
          notLoggedInHyperLink: link,
          loggedInEnglishHyperlink: link,
          notLoggedInEnglishHyperlink: link,
        },
      },
    };
  },
};

/** A big win in an agency. */
export interface PlexeonTolvariInfo {
  readonly addressEn: string;
  readonly addressRo: string;
  /** As it is shown. */
  readonly sum: string;
  readonly image: string;
  /**
   * Kept as it was read; nothing here sorts by it.
   */
  readonly priority: number;
}

const readBigWin = (json: Json): PlexeonTolvariInfo => ({
  addressEn: parseJsonToString(json.address, "en"),
  addressRo: parseJsonToString(json.address, "ro"),
  sum: parseJsonToString(json, "sum"),
  image: parseJsonToString(json, "image"),
  priority: parseJsonToInt(json, "priority"),
});

const fromJson = (json: Json) => ({
  promos: demandRecords(json, "promos", PlexeonAgencyPromo.fromJson),
  exclusive: demandRecords(json, "exclusive", PlexeonAgencyPromo.fromJson),
  info: demandRecords(json, "info", readBigWin),
});

/**
 * Parsing an empty object gives three empty lists, so the initial value keeps the shape of a real
 * answer.
 */
export const PlexeonAgencyPageResponse = { fromJson, initial: fromJson({}) };
