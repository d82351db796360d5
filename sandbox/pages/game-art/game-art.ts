/*
 * Serves SVG pictures for games, studios and categories. Games and studios are found by comparing
 * the requested file name with names made from the casino tables, and their pictures are drawn at
 * each request. Categories come first from files loaded with the module, then from the emblem of a
 * game. Whatever matches nothing is answered with a 404.
 */
import { html, pages, Reply, svg } from "../../core";
import { games } from "../../domain/casino/games";
import { type Studio, studios } from "../../domain/casino/studios";
import { emblemOf, gamePicture } from "./game-picture";

const categories = import.meta.glob<string>("./categories/*.svg", { query: "?raw", import: "default", eager: true });
const notFound = () => new Reply({ status: 404 });

/**
 * A studio's place in the list, modulo the four marks, chooses its mark, so the fifth studio gets
 * the triangle again.
 */
const marks = [
  "M20 8l16 28H4Z",
  "M20 6l16 16-16 16L4 22Z",
  "M20 6l5 10 11 2-8 8 2 11-10-5-10 5 2-11-8-8 11-2Z",
  "M20 6l14 8v16l-14 8-14-8V14Z",
];

function studioLogo(studio: Studio) {
  const [first = "", ...rest] = studio.name.toUpperCase().split(" ");
  return html`<svg
    xmlns="http://www.w3.org/2000/svg"
    viewBox="-8 -4 166 52"
    fill="${studio.colour}"
    font-family="sans-serif"
  >
    <rect x="-8" y="-4" width="166" height="52" rx="8" fill="#e6e6e6" />
    <path d="${marks[studios.indexOf(studio) % marks.length]}" />
    <circle cx="20" cy="23" r="4.5" fill="#fff" />
    <text x="44" y="23" font-size="18" font-weight="800">${first}</text>
    <text x="44" y="38" font-size="11" font-weight="700" letter-spacing="3">${rest.join(" ")}</text>
  </svg>`.text;
}

pages("/game-art", {
  "GET /games/:file": ({ params }) => {
    const game = games.find(({ slug }) => `${slug}.svg` === params.file);
    return game ? svg(gamePicture(game)) : notFound();
  },

  "GET /studios/:file": ({ params }) => {
    const studio = studios.find(({ key }) => `${key}.svg` === params.file);
    return studio ? svg(studioLogo(studio)) : notFound();
  },

  "GET /categories/:file": ({ params: { file } }) => {
    const picture = categories[`./categories/${file}`];
    if (picture) return svg(picture);
    // emblemOf takes for granted that its file exists, so it is given a name only once some game
    // is known to use it.
    const emblem = games.find((game) => `${game.emblem}.svg` === file)?.emblem;
    if (!emblem) return notFound();
    return svg(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="5 50 190 190">${emblemOf(emblem)}</svg>`);
  },
});
