/*
 * Serves the casino lobby: categories, the games in one category, groups, providers and themes.
 * Each handler first has checkPortal refuse a wrong portal or brand, then picks entries from the
 * catalogue and shapes them with the helpers of the wire module. Categories depend on the brand,
 * while groups are shared and chosen by type. Names follow the language of the call, and the
 * handlers change nothing.
 */
import { type Call, Reply, service } from "../../core";
import { themes } from "../../domain/casino/games";
import { categoriesOf, groups } from "../../domain/casino/lobby";
import { studios } from "../../domain/casino/studios";
import { checkPortal, gameJson, inLanguage, pageOf, studioJson } from "./wire";

/**
 * Caps the games sent with a group; gameLayoutTotal still tells the full number.
 */
const gamesInARow = 12;

/**
 * Registered both with and without the trailing slash. The order is counted after the filter, so
 * it starts at 0 within the type asked for.
 */
function listCategories(call: Call) {
  checkPortal(call);
  const wanted = categoriesOf(call.brand.code).filter(({ type }) => type === call.query.category_type);
  const data = wanted.map((category, order) => ({
    id: category.id,
    name: inLanguage(call, category),
    category_type: category.type,
    order,
    image_url: `${call.origins.foreign}/game-art/categories/${category.icon}.svg`,
  }));
  return { data };
}

service("gamecms", "/api/v1", {
  "GET /categories": listCategories,
  "GET /categories/": listCategories,

  "GET /categories/:id": (call) => {
    checkPortal(call);
    // Path parameters are text, so the id is turned into text before the strict comparison.
    const category = categoriesOf(call.brand.code).find(({ id }) => String(id) === call.params.id);
    if (!category) throw new Reply({ status: 404, body: { message: "No such category" } });
    // Only the page is cut; the total sent with it counts the whole category, so a caller can tell
    // when to stop.
    const page = pageOf(category.games, call.query.pageOffSet, call.query.pageSize);
    return {
      gamesPaginated: { data: page.map((game) => ({ game: gameJson(call, game) })), total: category.games.length },
    };
  },

  "GET /groups": (call) => {
    checkPortal(call);
    const wanted = groups.filter(({ type }) => type === call.query.group_type);
    // Position and order both start at 0: the third game of group 7 has the id "7-2".
    const data = wanted.map((group, order) => ({
      id: group.id,
      title: inLanguage(call, group),
      slug: `group-${group.id}`,
      status: group.isInactive ? "inactive" : "active",
      layout_type: group.layout,
      group_type: group.type,
      order,
      gameLayout: group.games
        .slice(0, gamesInARow)
        .map((game, position) => ({
          id: `${group.id}-${position}`,
          position,
          device: "mobile",
          game: gameJson(call, game),
        })),
      gameLayoutTotal: group.games.length,
      linked_category_id: group.categoryId ?? null,
    }));
    return { data };
  },

  "GET /providers": (call) => {
    checkPortal(call);
    // This studio is left out of the list only; gameJson would still name it as the provider of a
    // game.
    return { data: studios.filter(({ key }) => key !== "nsoft").map((studio) => studioJson(call, studio)) };
  },

  "GET /themes": (call) => {
    checkPortal(call);
    return { data: Object.values(themes).map((theme) => ({ id: theme.id, name: inLanguage(call, theme) })) };
  },
});
