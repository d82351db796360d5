/*
 * Serves promotion pictures and line icons as SVG put together at each request. A picture's path
 * names a format and a scene, and a scene is an emblem and a ground joined by a hyphen.
 * picturePath writes that path and the route takes it apart again, so the two must change
 * together. Each part is looked up in a fixed table, and a name its table lacks leads to a 404.
 */
import { pages, Reply, svg } from "../../core";
import { type Emblem, emblems, halo, sparkles } from "./emblems";

/**
 * The first colour is the top of the ground, the second its bottom. The second also colours the
 * fade, so the darkened part runs into the ground without a seam.
 */
const grounds = {
  red: ["#a30b00", "#240201"],
  green: ["#1d5a45", "#04170f"],
  blue: ["#2d4a86", "#060d22"],
  violet: ["#5a2a8c", "#12051f"],
  teal: ["#0f6470", "#021619"],
};

/** Where the emblem stands, and along which line the picture darkens for the text that lies over it. */
const formats = {
  tall: { width: 362, height: 444, x: 181, y: 138, scale: 0.92, fade: 'x1="0" y1=".45" x2="0" y2=".74"' },
  square: { width: 362, height: 288, x: 181, y: 74, scale: 0.6, fade: 'x1="0" y1=".36" x2="0" y2=".62"' },
  wide: { width: 362, height: 148, x: 286, y: 80, scale: 0.52, fade: 'x1=".72" y1="0" x2=".36" y2="0"' },
  story: { width: 296, height: 560, x: 148, y: 200, scale: 0.8, fade: 'x1="0" y1=".42" x2="0" y2=".72"' },
  // Wider than any box that shows them, so that a box crops the ground and never the emblem.
  card: { width: 724, height: 181, x: 362, y: 84, scale: 0.62, fade: 'x1="0" y1=".7" x2="0" y2="1.4"' },
  strip: { width: 1000, height: 100, x: 500, y: 50, scale: 0.4, fade: 'x1="0" y1=".7" x2="0" y2="1.4"' },
  ground: { width: 724, height: 181, x: 362, y: 90, scale: 0.62, fade: 'x1="0" y1="-1" x2="0" y2="1.4"' },
};

export type Scene = `${Emblem}-${keyof typeof grounds}`;
export type Format = keyof typeof formats;

export const picturePath = (scene: Scene, format: Format) => `/content/pictures/${format}/${scene}.svg`;

/** Line drawings, which the app tints. */
const icons = {
  account: "M12 12a4 4 0 1 0 0-8 4 4 0 0 0 0 8ZM4 21a8 7 0 0 1 16 0",
  wallet: "M3 7a2 2 0 0 1 2-2h12v3M3 7v11a2 2 0 0 0 2 2h15V8H4M16 14h1",
  play: "M12 21a9 9 0 1 0 0-18 9 9 0 0 0 0 18ZM10 8.5v7l6-3.5Z",
  gift: "M4 12h16v9H4ZM3 8h18v4H3ZM12 8v13M12 8C10 2 5 4 8 8M12 8c2-6 7-4 4 0",
  clock: "M12 21a9 9 0 1 0 0-18 9 9 0 0 0 0 18ZM12 7v5l3 2",
};

export type Icon = keyof typeof icons;

export const iconPath = (icon: Icon) => `/content/icons/${icon}.svg`;

/**
 * Object.hasOwn keeps inherited names such as "toString" from passing as entries. Throwing the
 * Reply lets callers take the result apart at once, without a check of their own.
 */
function named<Value>(table: Record<string, Value>, name = "") {
  if (!Object.hasOwn(table, name)) throw new Reply({ status: 404 });
  return table[name]!;
}

pages("/content", {
  "GET /pictures/:format/:file": ({ params }) => {
    // "ruby-red.svg" gives "ruby", "red" and an ending that is ignored. Without a hyphen,
    // "ruby.svg" makes "svg" the ground, which the table refuses.
    const [emblem, ground] = params.file.split(/[-.]/);
    const { width, height, x, y, scale, fade } = named(formats, params.format);
    const [light, dark] = named(grounds, ground);
    // The ground format shows no emblem and does not look its name up, so any word before the
    // hyphen is accepted there.
    const figure = params.format === "ground" ? "" : named(emblems, emblem);
    const whole = (paint: string) => `<rect width="${width}" height="${height}" fill="url(#${paint})"/>`;
    return svg(
      [
        `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">`,
        `<linearGradient id="ground" x2="0" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient>`,
        `<linearGradient id="fade" ${fade}><stop stop-color="${dark}" stop-opacity="0"/><stop offset="1" stop-color="${dark}" stop-opacity=".96"/></linearGradient>`,
        '<radialGradient id="glow"><stop stop-color="#ffcf7a" stop-opacity=".6"/><stop offset="1" stop-color="#ffcf7a" stop-opacity="0"/></radialGradient>',
        whole("ground"),
        `<g transform="translate(${x} ${y}) scale(${scale})"><circle r="210" fill="url(#glow)"/>${halo}${figure}${sparkles}</g>`,
        whole("fade"),
        "</svg>",
      ].join(""),
    );
  },

  "GET /icons/:file": ({ params }) => {
    // The ending may be missing: "clock.svg" and "clock" find the same drawing.
    const path = named(icons, params.file.replace(".svg", ""));
    return svg(
      `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path d="${path}" fill="none" stroke="#000" stroke-width="1.75" stroke-linecap="round" stroke-linejoin="round"/></svg>`,
    );
  },
});
