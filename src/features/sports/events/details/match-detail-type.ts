import { SportsbookLocale } from "#/texts";

const captions = {
  cote: "eventDetailsScreenTabCote",
  builder: "betBuilder",
  stats: "eventDetailsScreenTabStats",
  h2h: "eventDetailsScreenTabH2H",
} as const;

/** A tab of an event's or a match's page. */
export type MatchDetailType = keyof typeof captions;

export const tabText = (type: MatchDetailType) => SportsbookLocale.current[captions[type]];
