import { demandObject, type Json, objectIfPresent, parseJsonToBool, parseJsonToInt, parseJsonToString } from "#/core";
import { Schedule } from "../display-rules/schedule";

/** A gift that the player claims with one tap. */
export interface PlexeonFreebie {
  readonly name: string;
  readonly enable: boolean;
  readonly showExpiryDate: boolean;
  readonly interior: {
    readonly description: string;
    readonly termsConditions: string;
    readonly buttonText: string;
    readonly confirmationDescription: string;
    readonly confirmationButtonText: string;
    /** Opened over the casino page after the claim. */
    readonly confirmationButtonLink: string;
  };
  readonly exterior: Schedule & {
    readonly image: string;
    readonly title: string;
    readonly priority: number;
    /** The promotion that it stands for on the player-account platform. */
    readonly iCoreID: number;
  };
}

export const PlexeonFreebie = {
  fromJson(json: Json): PlexeonFreebie {
    const interior = objectIfPresent(json, "interior");
    const exterior = objectIfPresent(json, "exterior") ?? { priority: 0, iCoreID: 0 };
    return {
      name: parseJsonToString(json, "name"),
      enable: parseJsonToBool(json, "enable"),
      showExpiryDate: parseJsonToBool(json, "showExpiryDate"),
      interior: {
        description: parseJsonToString(interior, "description"),
        termsConditions: parseJsonToString(interior, "termsConditions"),
        buttonText: parseJsonToString(interior && demandObject(interior.button), "text"),
        confirmationDescription: parseJsonToString(interior, "confirmationDescription"),
        confirmationButtonText: parseJsonToString(interior, "confirmationButtonText"),
        confirmationButtonLink: parseJsonToString(interior && demandObject(interior.confirmationButtonLink), "desktop"),
      },
      exterior: {
        image: parseJsonToString(exterior, "image"),
        title: parseJsonToString(exterior, "title"),
        priority: parseJsonToInt(exterior, "priority"),
        iCoreID: parseJsonToInt(exterior, "iCoreID"),
        ...Schedule.fromJson(objectIfPresent(exterior, "schedule")),
      },
    };
  },
};
