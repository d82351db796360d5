import { LumoraLocale } from "#/texts";

const looks = [
  [/^(?!.*live).*casino/, "mainScreenDrawerCasinoText", "rulesForCategoryCasino", "Sloturi.ico"],
  [/live casino/, "mainScreenDrawerLiveCasinoText", "rulesForCategoryLiveCasino", "cazino_live.ico"],
  [/sport/, "mainDrawerSportsTitle", "rulesForCategorySport", "sport"],
  [/virtuale/, "mainDrawerVirtualsText", "rulesForCategoryVirtuale", "virtuale.ico"],
  [/lottery/, "gameHistoryTypeLottery", "rulesForCategoryLottery", "loterii"],
  [/promotions/, "mainScreenDrawerPromotionsText", "rulesForCategoryPromotions", "promotii.ico"],
  [/all/, "promoCategoryAllText", "rulesForCategoryAll", "all_rules.ico"],
] as const;

/** The tab title, header and icon of a top folder; all empty for a name that the app does not know. */
export function categoryLook(name: string) {
  const look = looks.find(([names]) => names.test(name.toLowerCase()));
  if (!look) return { title: "", header: "", icon: "" };
  const [, title, header, icon] = look;
  return { title: LumoraLocale.current[title], header: LumoraLocale.current[header], icon: `common/icons/${icon}` };
}
