/*
 * Searches the games and keeps count of the popular ones. A search narrows the catalogue to a
 * scope, tests each game against the filters, sorts on request and cuts a page last, so that the
 * hits count the full result. Popularity lives in the counts of the world: the POST raises them
 * and the GET ranks them.
 */
import { type Call, field, service } from "../../core";
import { type Game, gameByExternalId, games, plain, themes } from "../../domain/casino/games";
import { searchCountsOf } from "../../domain/casino/habits";
import { categoriesOf, groups } from "../../domain/casino/lobby";
import { studioId } from "../../domain/casino/studios";
import { checkPortal, gameJson, pageOf } from "./wire";

/**
 * A category takes precedence over a group. An unknown id gives an empty scope, and so no hits
 * instead of an error. Virtual games are left out only when neither is given.
 */
function scopeOf({ query, brand }: Call) {
  if (query.category) return categoriesOf(brand.code).find(({ id }) => String(id) === query.category)?.games ?? [];
  if (query.group) return groups.find(({ id }) => String(id) === query.group)?.games ?? [];
  return games.filter(({ kind }) => kind !== "virtual");
}

function matches({ query, brand }: Call, game: Game) {
  // A missing or empty filter lets everything through. Otherwise one shared id is enough: "3,7"
  // allows a game with themes 7 and 9.
  const allows = (ids: string | undefined, ...own: (string | number)[]) =>
    !ids || own.some((id) => ids.split(",").includes(String(id)));
  // A loose search also finds a game by its studio.
  const searched = plain(query.strictSearch === "true" ? game.name : `${game.name} ${game.studio.name}`);
  // Each word may stand anywhere, even inside a longer one. An empty text splits into one empty
  // word, which every name includes.
  const words = plain(query.text ?? "").split(" ");
  return (
    words.every((word) => searched.includes(word)) &&
    allows(query.provider, studioId(game.studio, brand.code)) &&
    allows(query.theme, ...game.themes.map((theme) => themes[theme].id)) &&
    allows(query.externalGame, game.externalId) &&
    allows(query.slug, game.slug)
  );
}

service("gamecms", "/api/v1", {
  "GET /search": (call) => {
    checkPortal(call);
    const { sortBy, pageOffset, pageSize } = call.query;
    const found = scopeOf(call).filter((game) => matches(call, game));
    // Sorting in place is harmless to the catalogue, because filter has made a new array. Any
    // value but "z-a" sorts upwards.
    if (sortBy) found.sort((a, b) => a.name.localeCompare(b.name, "ro") * (sortBy === "z-a" ? -1 : 1));
    return { games: pageOf(found, pageOffset, pageSize).map((game) => gameJson(call, game)), hits: found.length };
  },

  "GET /search/popular": (call) => {
    checkPortal(call);
    // Each entry is a pair of id and count. Equal counts keep the order of the map, as the sort is
    // stable.
    const ranked = [...searchCountsOf(call.world)].sort((a, b) => b[1] - a[1]).slice(0, 10);
    return ranked.map(([externalId]) => gameJson(call, gameByExternalId(externalId)!));
  },

  "POST /search/popular": (call) => {
    checkPortal(call);
    const [counts, externalId] = [searchCountsOf(call.world), field(call.body, "game_id", "string")];
    // Unknown ids are ignored without an error, so this call adds none that the ranking above
    // could not look up.
    if (gameByExternalId(externalId)) counts.set(externalId, (counts.get(externalId) ?? 0) + 1);
  },
});
