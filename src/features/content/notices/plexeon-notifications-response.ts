import { demandText, type Json, parseJsonToColor, parseJsonToList, parseJsonToString } from "#/core";

/** The pages that can carry the banner, with their names on the platform. */
export const PlexeonNotificationPages = {
  tutorial: "Tutorial",
  home: "Home",
  sport: "Sport",
  live: "LIVE",
  casino: "Casino",
  liveCasino: "Casino Live",
  virtual: "Virtual",
  lotto: "Loterii",
  wheel: "Roata",
  agencies: "Agencies",
  promos: "Promotii",
} as const;

export type PlexeonNotificationPages = keyof typeof PlexeonNotificationPages;

export interface PlexeonNotificationsResponse {
  readonly textColor: string;
  readonly backgroundColor: string;
  readonly textEn: string;
  readonly textRo: string;
  readonly startDate: string;
  readonly endDate: string;
  readonly pages: readonly string[];
}

const fromJson = (json: Json): PlexeonNotificationsResponse => ({
  textColor: parseJsonToColor(json, "textColor"),
  backgroundColor: parseJsonToColor(json, "backgroundColor"),
  textEn: parseJsonToString(json.text, "en"),
  textRo: parseJsonToString(json.text, "ro"),
  startDate: parseJsonToString(json, "startDate"),
  endDate: parseJsonToString(json, "endDate"),
  pages: parseJsonToList(json, "pages").map(demandText),
});

export const PlexeonNotificationsResponse = { fromJson, initial: fromJson({}) };
