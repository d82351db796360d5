import {
  demandRecords,
  demandText,
  type Json,
  parseJsonToBool,
  parseJsonToColor,
  parseJsonToInt,
  parseJsonToList,
  parseJsonToMap,
  parseJsonToString,
  parseJsonToStringList,
} from "#/core";
import { byPriority, checkSchedule, Schedule } from "../display-rules/schedule";
import { PlexeonLabel } from "../promos/plexeon-label";
import { PlexeonSliderType } from "./plexeon-slider-type";

const pageNames = {
  home: "Home",
  casino: "Casino",
  promo: "Promo",
  agency: "Agencies",
  casinoLive: "Casino Live",
  sport: "Sport",
  undefined: "Undefined",
};

export type PlexeonSliderPage = keyof typeof pageNames;

/** What a button opens: a promo by its id, a link, or a section of the app. */
export interface PlexeonSliderButtonType {
  readonly promo: string;
  readonly hyperlink: string;
  readonly englishHyperLink: string;
  readonly section: string;
}

interface PlexeonSliderButton {
  readonly text: string;
  readonly type: PlexeonSliderButtonType;
  readonly styling: { readonly backgroundColor: string };
}

export interface MarketOutcome {
  readonly marketId: string;
  readonly outcomeIds: readonly string[];
}

/** A banner of a carousel, a story, or a card of the sportsbook. */
export interface PlexeonSlider {
  readonly id: string;
  readonly name: string;
  readonly type: PlexeonSliderType;
  readonly enable: boolean;
  readonly iOS: boolean;
  readonly android: boolean;
  readonly pages: readonly PlexeonSliderPage[];
  readonly priority: number;
  readonly schedule: Schedule;
  readonly conditions: {
    readonly loggedIn: boolean;
    readonly notLoggedIn: boolean;
    readonly deposit: readonly unknown[];
    readonly vip: readonly unknown[];
  };
  /** Hidden from players who are flagged as bonus abusers. */
  readonly bonusAbuserFlag: boolean;
  readonly image: string;
  readonly title: string;
  /** HTML. */
  readonly description: string;
  readonly textColor: string;
  readonly labels: readonly PlexeonLabel[];
  readonly loggedInButton: PlexeonSliderButton;
  readonly notLoggedInButton: PlexeonSliderButton;
  /** -1 for none, like the market and the outcome. */
  readonly eventId: number;
  readonly marketId: number;
  readonly outcomeId: number;
  readonly marketOutcomes: readonly MarketOutcome[];
}

function memberNamed<Member extends string>(names: Record<Member, string>, text: string) {
  return (Object.keys(names) as Member[]).find((member) => names[member].toLowerCase() === text.toLowerCase());
}

const readButton = (json: Json): PlexeonSliderButton => ({
  text: parseJsonToString(json, "text"),
  type: {
    promo: parseJsonToString(json.type, "promo"),
    hyperlink: parseJsonToString(json.type, "hyperLink"),
    englishHyperLink: parseJsonToString(json.type, "englishHyperLink"),
    section: parseJsonToString(json.type, "section"),
  },
  styling: { backgroundColor: parseJsonToColor(json.styling, "backgroundColor") },
});

const readMarketOutcome = (json: Json): MarketOutcome => ({
  marketId: parseJsonToString(json, "marketId"),
  outcomeIds: parseJsonToStringList(json, "outcomeIds"),
});

export const PlexeonSlider = {
  fromJson(json: Json): PlexeonSlider {
    const marketOutcomes = demandRecords(json, "marketOutcomes", readMarketOutcome);
    const firstPick = { marketId: marketOutcomes[0]?.marketId, outcomeId: marketOutcomes[0]?.outcomeIds[0] };
    return {
      id: parseJsonToString(json, "id"),
      name: parseJsonToString(json, "name"),
      type: memberNamed(PlexeonSliderType, parseJsonToString(json, "type")) ?? "slider",
      enable: parseJsonToBool(json, "enable"),
      iOS: parseJsonToBool(json, "ios", true),
      android: parseJsonToBool(json, "android", true),
      pages: parseJsonToList(json, "pages").map((name) => memberNamed(pageNames, demandText(name)) ?? "undefined"),
      priority: parseJsonToInt(json, "priority"),
      schedule: Schedule.fromJson(parseJsonToMap(json, "schedule")),
      conditions: {
        loggedIn: parseJsonToBool(json.conditions, "loggedIn"),
        notLoggedIn: parseJsonToBool(json.conditions, "notLoggedIn"),
        deposit: parseJsonToList(json.conditions, "deposit"),
        vip: parseJsonToList(json.conditions, "vip"),
      },
      bonusAbuserFlag: parseJsonToBool(json, "bonusAbuserFlag"),
      image: parseJsonToString(json, "image"),
      title: parseJsonToString(json, "title"),
      description: parseJsonToString(json, "description"),
      textColor: parseJsonToColor(json, "textColor"),
      labels: demandRecords(json, "label", PlexeonLabel.fromJson),
      loggedInButton: readButton(parseJsonToMap(json.button, "loggedIn")),
      notLoggedInButton: readButton(parseJsonToMap(json.button, "notLoggedIn")),
      eventId: parseJsonToInt(json, "eventId"),
      marketId: parseJsonToInt(firstPick, "marketId", parseJsonToInt(json, "marketId")),
      outcomeId: parseJsonToInt(firstPick, "outcomeId", parseJsonToInt(json, "outcomeId")),
      marketOutcomes,
    };
  },

  /** Undefined when the editors gave no picture: the sportsbook then draws its own ground. */
  getBackgroundImageForSport: ({ image }: PlexeonSlider) =>
    image === "" || image === "Irrelevant" ? undefined : image,
};

export const PlexeonSliderResponse = {
  fromJson(json: Json) {
    const current = demandRecords(json, "list", PlexeonSlider.fromJson).filter(({ schedule }) =>
      checkSchedule(schedule),
    );
    return { list: byPriority(current, (slider) => slider.priority) };
  },
};
