import { Brand, byBrand } from "#/config";
import { type Json, parseJsonToBool, parseJsonToString, parseJsonToStringList, withoutSpaces } from "#/core";

export interface PlexeonFooter {
  readonly id: string;
  readonly name: string;
  readonly enable: boolean;
  readonly websites: readonly string[];
  /** The share capital of the online and of the retail company. */
  readonly socialCapital: { readonly online: string; readonly agencies: string };
}

export const PlexeonFooter = {
  fromJson: (json: Json): PlexeonFooter => ({
    id: parseJsonToString(json, "id"),
    name: parseJsonToString(json, "name"),
    enable: parseJsonToBool(json, "enable"),
    websites: parseJsonToStringList(json, "websites"),
    socialCapital: {
      online: parseJsonToString(json.socialCapital, "online"),
      agencies: parseJsonToString(json.socialCapital, "agencies"),
    },
  }),

  /** The licence texts must name an amount, so the last known ones stand in for what the brand's footer lacks. */
  socialCapitalOfBrand(footers: readonly PlexeonFooter[]): PlexeonFooter["socialCapital"] {
    const website = withoutSpaces(Brand.fromEnvironment().displayName.toLowerCase());
    const given = footers.find(({ enable, websites }) => enable && websites.includes(website))?.socialCapital;
    return {
      online: given?.online || "11.000.000",
      agencies: given?.agencies || byBrand({ CRB: "111.928.860", other: "" }),
    };
  },
};
