import { pathSegments, transformToUrlParamStyle, untilAnswered } from "#/core";
import type { DeepLinkNavigation } from "#/features/sports/kit";
import { DistributionApiDataProvider, Event, SportsCubit } from "#/features/sports/offer";

/** The player waits for the page. */
export const linkPauses = { first: 1000, longest: 10_000 };

const sportLinkLanguages = new Map([
  ["pariuri-sportive", "ro"],
  ["sport-bets", "en"],
]);

/** The path's segments, without the language in front. */
export function segmentsOf(url: URL) {
  const segments = pathSegments(url);
  return segments[0] === "ro" || segments[0] === "en" ? segments.slice(1) : segments;
}

export const ticketCodeOf = ([word, ...rest]: readonly string[]) =>
  (word === "bilet" || word === "ticket") && rest.length === 1 ? rest[0] : undefined;

const isMatchWord = (word: string) => word === "meci-live" || word === "live-match";
const isEventWord = (word: string) => word === "pariu-sportiv" || word === "sport-bet";

/** The tab, if a link names something inside it and not just its first page. */
export function tabOfInnerPage([word = "", name]: readonly string[]) {
  if (name === undefined) return undefined;
  return isMatchWord(word) ? "live" : isEventWord(word) || sportLinkLanguages.has(word) ? "sports" : undefined;
}

/**
 * Where in the offer a link leads, if anywhere. An event opens whatever its answer: the empty event if there is none, and
 * if it cannot be had, one with its id alone, whose page tries again. Throws when the names cannot be looked up.
 */
export async function resolveLink(
  [word = "", ...rest]: readonly string[],
  isWanted: () => boolean,
): Promise<DeepLinkNavigation | undefined> {
  const language = sportLinkLanguages.get(word);
  if (language) return resolveSportLink(language, rest, isWanted);
  const [id] = rest;
  if (id === undefined || rest.length > 1) return undefined;
  if (isMatchWord(word)) return { kind: "DeepLinkNavigationLiveMatchById", matchId: id };
  if (!isEventWord(word) || !/^[+-]?\d+$/.test(id)) return undefined;
  await SportsCubit.instance.whenListening();
  const event = (await SportsCubit.instance.fetchEvent(Number(id))) ?? Event.fromJson({ id: Number(id) });
  return { kind: "DeepLinkNavigationEventById", event };
}

const named = <Item extends { name: string }>(items: Iterable<Item>, segment?: string) =>
  [...items].find(({ name }) => transformToUrlParamStyle(name) === segment);

/** Goes as deep as the names are found in the link's own language. */
async function resolveSportLink(
  language: string,
  names: string[],
  isWanted: () => boolean,
): Promise<DeepLinkNavigation | undefined> {
  // The bare word is the address of the page itself, and so comes with every reload.
  if (!names.length) return undefined;
  const ask = () => DistributionApiDataProvider.instance.getMeta({ excludeMarkets: true, language });
  const meta = await untilAnswered(ask, isWanted, linkPauses);
  if (!meta) throw new Error("The tree cannot be had");
  const sport = named(meta.sports.values(), names[0]);
  if (!sport) return undefined;
  const category = named(sport.categories, names[1]);
  if (!category) return { kind: "DeepLinkNavigationSport", sportId: sport.id };
  const tournament = named(category.tournaments, names[2]);
  const ids = { sportId: sport.id, categoryId: category.id };
  return tournament
    ? { kind: "DeepLinkNavigationTournament", ...ids, tournamentId: tournament.id }
    : { kind: "DeepLinkNavigationCategory", ...ids };
}
