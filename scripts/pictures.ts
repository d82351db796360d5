/*
 * Turns short entries such as "line/home" into finished SVG markup and gives each picture an
 * address under /pictures. One map from address to markup is filled when Vite asks for the
 * configuration; the development server answers from it and a build writes it to disk, so both
 * hand out the same markup. A hash over that map enters the app's code as PICTURES_VERSION, so it
 * changes with the pictures.
 */
import { hash } from "node:crypto";
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import type { Plugin } from "vite";

/** A drawing as "set/name", alone or with a fixed colour and a small sign at its lower right. */
type Entry = string | { from: string; color?: string; badge?: string; badgeColor?: string };

const drawings = "src/ui/pictures/drawings";
const flags = "node_modules/country-flag-icons/3x2";

/** The packages that the pictures are taken from. */
export const picturePackages = [
  "@iconify-json/fluent-emoji-flat",
  "@mdi/svg",
  "@phosphor-icons/core",
  "country-flag-icons",
  "i18n-iso-countries",
];

const read = (file: string) => readFileSync(file, "utf8").trim();
const namesIn = (folder: string) =>
  readdirSync(folder).flatMap((file) => (file.endsWith(".svg") ? [file.slice(0, -4)] : []));
const svg = (box: string, body: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${box}">${body}</svg>`;
/**
 * Only the first "<svg" is changed, so in a composed picture the attributes go to the outermost
 * element and not to a drawing within it.
 */
const withAttributes = (markup: string, attributes: string) => markup.replace("<svg", `<svg ${attributes}`);

let emoji: Record<string, { body: string }> | undefined;

/**
 * The part before the slash chooses the source. An unlisted set is taken as a folder of the
 * Phosphor assets, so a mistyped one ends in a failed file read.
 */
function drawing(source: string) {
  const [set, name = ""] = source.split("/");
  switch (set) {
    case "line":
    case "marks":
    case "scenes":
      return read(`${drawings}/${source}.svg`);
    // The size is 150 divided by the number of letters, at most 16: nine letters get 16, ten get
    // 15 and twelve get 12.
    case "word":
      // A long word is set smaller, so that it fits in the widest of the brands' fonts.
      return svg(
        "100 25",
        `<text x="50" y="18" font-size="${Math.min(16, Math.floor(150 / name.length))}" font-weight="800" letter-spacing="0" text-anchor="middle" fill="currentColor">${name}</text>`,
      );
    case "logo":
      return read(`src/styles/brands/${name}/logo.svg`);
    case "flag":
      return read(`${flags}/${name}.svg`);
    case "emoji":
      // The whole set is one JSON file, so it is parsed at the first emoji and kept for the next.
      emoji ??= JSON.parse(read("node_modules/@iconify-json/fluent-emoji-flat/icons.json")).icons;
      if (!emoji?.[name]) throw new Error(`There is no colour picture "${name}".`);
      return svg("32 32", emoji[name].body);
    case "mdi":
      // The fill lets the icon follow the CSS colour that compose sets. It takes the place of the
      // icon's id, because compose adds an id too and an element may not have two.
      return read(`node_modules/@mdi/svg/svg/${name}.svg`).replace(/id="[^"]*"/, 'fill="currentColor"');
    default:
      return read(`node_modules/@phosphor-icons/core/assets/${source}.svg`);
  }
}

function compose(entry: Entry) {
  const { from, color, badge, badgeColor } = typeof entry === "string" ? { from: entry } : entry;
  let markup = drawing(from);
  if (badge) {
    const sign = withAttributes(drawing(badge), `x="13" y="13" width="11" height="11" style="color:${badgeColor}"`);
    // The sign covers 13 to 24 both ways, the lower right corner. The white disc must come before
    // it in the markup to lie behind it.
    markup = svg("24 24", `${markup}<circle cx="18.5" cy="19.2" r="2.9" fill="#fff"/>${sign}`);
  }
  return withAttributes(markup, color ? `id="p" style="color:${color}"` : 'id="p"');
}

/** Every picture by its address. A country's flag lies under each of its three ISO 3166 codes. */
export function pictureFiles() {
  const files = new Map<string, string>();
  const add = (name: string, markup: string) => files.set(`/pictures/${name}.svg`, markup);
  const table: Record<string, Entry> = JSON.parse(read("scripts/pictures.json"));
  const countries: string[][] = JSON.parse(read("node_modules/i18n-iso-countries/codes.json"));

  for (const name of namesIn(`${drawings}/line`)) add(name, compose(`line/${name}`));
  for (const name of namesIn(`${drawings}/scenes`)) add(`animations/${name}`, compose(`scenes/${name}`));
  // Comes after the line drawings, so an entry of the same name replaces the drawing.
  for (const [name, entry] of Object.entries(table)) add(name, compose(entry));
  for (const name of namesIn(flags)) {
    const flag = drawing(`flag/${name}`);
    // For RO this gives RO, ROU and 642. A flag without a row in the list keeps just its own name.
    const codes = countries.find(([letters]) => letters === name)?.slice(0, 3) ?? [name];
    for (const code of codes) add(`flags/${code}`, flag);
  }
  return files;
}

/** Gives each picture a small file of its own, so that a screen downloads only what it shows. */
export function pictures(): Plugin {
  let files = new Map<string, string>();
  return {
    name: "pictures",
    config() {
      files = pictureFiles();
      // The map is spread into its entries because JSON.stringify turns a Map itself into "{}",
      // whose hash would never change.
      const version = hash("sha1", JSON.stringify([...files])).slice(0, 8);
      return { define: { "import.meta.env.PICTURES_VERSION": JSON.stringify(version) } };
    },
    configureServer(server) {
      server.middlewares.use("/pictures", (request, response) => {
        // The server strips the "/pictures" that the handler is mounted on, so it is put back:
        // "/home.svg?v=1" is looked up as "/pictures/home.svg".
        const markup = files.get(`/pictures${request.url?.split("?")[0]}`);
        response.writeHead(markup ? 200 : 404, { "content-type": "image/svg+xml" }).end(markup);
      });
    },
    writeBundle({ dir = "dist" }) {
      for (const [address, markup] of files) {
        mkdirSync(dirname(join(dir, address)), { recursive: true });
        writeFileSync(join(dir, address), markup);
      }
    },
  };
}
