import { type Json, parseJsonToBool, parseJsonToInt, parseJsonToString } from "#/core";

/** One tab of the promotions page. */
export interface PlexeonCategory {
  readonly id: string;
  /** "all" marks the category whose tab and headline have fixed texts. */
  readonly name: string;
  readonly title: string;
  readonly priority: number;
  readonly enable: boolean;
  /** "ALL" or a cage code. */
  readonly brand: string;
  readonly platform: string;
  /** The slug in links. */
  readonly fragmentLink: string;
  readonly iconName: string;
  /** The agency page shows the promos of the first such category. */
  readonly isAgencyPagePromo: boolean;
}

const agencyFragments = ["agentii", "agencies", "shops", "salidejocuri", "gaminghalls"];

const fragmentsByIcon = {
  "icons/agentii": agencyFragments,
  "icons/casino": ["casino"],
  "icons/sport": ["sport"],
  "icons/hand_shake": ["jucatorinoi", "newplayers"],
  "icons/exclusive": ["exclusiv", "exclusive"],
  "icons/vip_promo": ["bonusvip"],
};

export const PlexeonCategory = {
  fromJson(json: Json): PlexeonCategory {
    const fragmentLink = parseJsonToString(json, "fragmentLink");
    const icon = Object.entries(fragmentsByIcon).find(([, fragments]) => fragments.includes(fragmentLink));
    return {
      id: parseJsonToString(json, "id"),
      name: parseJsonToString(json, "name"),
      title: parseJsonToString(json, "title"),
      priority: parseJsonToInt(json, "priority"),
      enable: parseJsonToBool(json, "enable"),
      brand: parseJsonToString(json, "brand"),
      platform: parseJsonToString(json, "platform"),
      fragmentLink,
      iconName: icon?.[0] ?? "icons/bonus",
      isAgencyPagePromo: agencyFragments.includes(fragmentLink),
    };
  },
};
