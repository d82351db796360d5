import { type Json, parseJsonToBool, parseJsonToColor, parseJsonToString } from "#/core";

/** A coloured badge on a promo card or a slider. */
export interface PlexeonLabel {
  readonly name: string;
  readonly text: string;
  readonly enable: boolean;
  readonly textColor: string;
  readonly backgroundColor: string;
}

export const PlexeonLabel = {
  fromJson: (json: Json): PlexeonLabel => ({
    name: parseJsonToString(json, "name"),
    text: parseJsonToString(json, "text"),
    enable: parseJsonToBool(json, "enable"),
    textColor: parseJsonToColor(json, "textColor"),
    backgroundColor: parseJsonToColor(json, "backgroundColor"),
  }),
};
