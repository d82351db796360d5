import {
  demandObject,
  type Json,
  objectIfPresent,
  parseJsonToBool,
  parseJsonToInt,
  parseJsonToList,
  parseJsonToString,
} from "#/core";
import { Schedule } from "../display-rules/schedule";

/** The editors' description of a bonus that the player-account platform offers. */
export interface PlexeonBonus {
  readonly name: string;
  readonly enable: boolean;
  readonly showExpiryDate: boolean;
  readonly interior: {
    readonly image: string;
    readonly description: string;
    readonly termsConditions: string;
    readonly buttonText: string;
    readonly action: { readonly section: string; readonly hyperLink: string; readonly englishHyperLink: string };
  };
  readonly exterior: Schedule & {
    readonly image: string;
    readonly title: string;
    readonly priority: number;
    /** The promotions that it stands for; 0 means that it needs none. */
    readonly iCoreIDs: readonly number[];
    readonly conditions: Json;
  };
}

/** The platform sends a list, a number or a numeric text. */
function readPromotionIds(exterior: Json) {
  const ids = parseJsonToList(exterior, "iCoreID");
  if (!ids.every((id): id is number => Number.isInteger(id))) throw new TypeError("A promotion's id is no number");
  const single = parseJsonToInt(exterior, "iCoreID");
  return single === -1 ? ids : [single];
}

export const PlexeonBonus = {
  fromJson(json: Json): PlexeonBonus {
    const interior = objectIfPresent(json, "interior");
    const exterior = objectIfPresent(json, "exterior") ?? { priority: 0 };
    const button = interior && demandObject(interior.button);
    return {
      name: parseJsonToString(json, "name"),
      enable: parseJsonToBool(json, "enable"),
      showExpiryDate: parseJsonToBool(json, "showExpiryDate"),
      interior: {
        image: parseJsonToString(interior, "interiorImage"),
        description: parseJsonToString(interior, "description"),
        termsConditions: parseJsonToString(interior, "termsConditions"),
        buttonText: parseJsonToString(button, "text"),
        action: {
          section: parseJsonToString(button?.type, "section"),
          hyperLink: parseJsonToString(button?.type, "hyperLink"),
          englishHyperLink: parseJsonToString(button?.type, "englishHyperLink"),
        },
      },
      exterior: {
        image: parseJsonToString(exterior, "exteriorImage"),
        title: parseJsonToString(exterior, "title"),
        priority: parseJsonToInt(exterior, "priority"),
        iCoreIDs: readPromotionIds(exterior),
        conditions: objectIfPresent(exterior, "conditions") ?? {},
        ...Schedule.fromJson(objectIfPresent(exterior, "schedule")),
      },
    };
  },
};
