/*
 * Holds what the gamecms handlers share: the check of portal and brand, the choice of language,
 * paging, and the JSON of studios and games. Handlers call checkPortal before they read anything,
 * and it throws a 400 on a mismatch. The JSON of a game contains that of its studio, so both take
 * the call for its brand, language and origins.
 */
import { type Call, Reply } from "../../core";
import type { Game } from "../../domain/casino/games";
import { type Studio, studioId } from "../../domain/casino/studios";

/**
 * Only builds the reply; the caller has to throw it.
 */
const badRequest = (message: string) => new Reply({ status: 400, body: { message } });

/** Every call names its brand's portal, and some the brand as well. */
export function checkPortal({ headers, brand, query }: Call) {
  if (headers.portal !== brand.portalId) throw badRequest("Unknown portal");
  // The brand may be left out. If given it must equal the brand's code, except that the brand
  // "TNL" is spelled "TDW" here.
  if (query.brand && query.brand !== (brand.code === "TNL" ? "TDW" : brand.code)) throw badRequest("Unknown brand");
}

/**
 * Only the exact header "en" selects English; a missing header or "en-GB" gets Romanian.
 */
export const inLanguage = ({ headers }: Call, texts: { ro: string; en: string }) =>
  headers["accept-language"] === "en" ? texts.en : texts.ro;

/** Offsets count items. */
export function pageOf<Item>(items: readonly Item[], offset = "0", size = "20") {
  // Only digits pass, so "-1" and an empty text are refused, while missing values take the
  // defaults. Offset 20 with size 20 gives items 20 to 39, and an offset past the end gives an
  // empty page.
  if (!/^\d+$/.test(offset) || !/^\d+$/.test(size)) throw badRequest("Bad paging");
  return items.slice(Number(offset), Number(offset) + Number(size));
}

export const studioJson = ({ brand, origins }: Call, studio: Studio) => ({
  id: studioId(studio, brand.code),
  name: studio.name,
  image_url: studio.key === "wazdan" ? "" : `${origins.foreign}/game-art/studios/${studio.key}.svg`,
});

const labels = {
  top: { ro: "TOP", en: "TOP", colour: "#BA0D00" },
  new: { ro: "NOU", en: "NEW", colour: "#377D00" },
  bonus: { ro: "BONUS", en: "BONUS", colour: "#FBF49C" },
  exclusive: { ro: "EXCLUSIV", en: "EXCLUSIVE", colour: "#5B2A9D" },
};

/**
 * A game without an English name keeps its own name in both languages. One without a label passes
 * the empty value on, and the Hungarian title repeats the English one.
 */
export function gameJson(call: Call, game: Game) {
  const label = game.label && labels[game.label];
  const name = inLanguage(call, { ro: game.name, en: game.englishName ?? game.name });
  return {
    id: game.id,
    game_id: `g${game.id}`,
    slug: game.slug,
    external_game_id: game.externalId,
    game_name: name,
    display_name: name,
    images: [{ type: "thumbnail", url: `${call.origins.foreign}/game-art/games/${game.slug}.svg` }],
    provider: studioJson(call, game.studio),
    label: label && {
      title: label.en,
      title_ro: label.ro,
      title_en: label.en,
      title_hu: label.en,
      background_color: label.colour,
      image_url: "",
      display_text: true,
    },
  };
}
