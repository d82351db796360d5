/*
 * Paints a game's picture as SVG from its slug, emblem and mood. The mood chooses a palette, the
 * emblem supplies shapes whose main tones are exchanged for the palette's, and the slug seeds the
 * choice of pattern, tilt and sparkles. Emblem files are loaded as text along with the module and
 * lose their own svg element, so that they can be set into the larger drawing.
 */
import { Random } from "../../core";
import type { Game, Mood } from "../../domain/casino/games";

/** The ground's top and bottom, its glow, and the light, middle and dark tone of what is painted in the mood. */
const palettes: Record<Mood, string> = {
  fire: "#a30b00 #3d0200 #ff9d2e #ffb347 #ff6a1a #a32e00",
  ice: "#3c6fb5 #0f2347 #cfe8ff #d6f1ff #6cc0f5 #2a6cb8",
  gold: "#e38a00 #6b3200 #fff0a8 #ff6b5e #d9170a #7a0500",
  emerald: "#0f5b3a #04210f #b8ffcf #8ef0b0 #22b06a #0b6340",
  ruby: "#7c1030 #26030f #ff9db5 #ff8fa8 #e8234f #8c0a2c",
  sapphire: "#1740b0 #071345 #8fc4ff #9cc8ff #3d7ff5 #1a3f9e",
  amethyst: "#4a1f8f #12062e #ff8fd0 #ffb0e0 #ff5fa2 #a0246f",
  night: "#2b1b69 #0b0626 #8fb9ff #aee0ff #57a9f2 #1c5fc0",
  dawn: "#e0567a #47164f #ffe0a8 #d9b0ff #9a55e8 #54219c",
  deep: "#0b4b52 #031a20 #5ff2c0 #36c79c #0f8f6e #0a5f4d",
  silver: "#5c6577 #171a22 #e9f0ff #c9b8ff #7f66e8 #40308f",
  amber: "#e07b2a #5a2408 #ffe9a8 #6fe0d8 #139c9c #0a5560",
  jungle: "#1f6b55 #062720 #b8ffd8 #d2f57a #84c41c #41730a",
  storm: "#2d5a86 #0c1d33 #ffd9a0 #ff8a7a #d92a1a #7a0f08",
  lagoon: "#2c7a8f #0b2f45 #c8fff0 #ffc09a #ff7a59 #b03a2a",
};

/** The light, middle and dark tone of an emblem that take the mood's. */
const paintedTones: Record<string, string[]> = {
  diamonds: ["#aee0ff", "#57a9f2", "#1c5fc0"],
  dragon: ["#36c79c", "#0f8f6e", "#0a5f4d"],
  ship: ["", "#ba0d00"],
  city: ["", "#ff5fa2"],
  seven: ["", "#ff7a1a"],
  fox: ["#7fa9d6", "#5f8cc0"],
};
/**
 * An emblem without an entry above is taken to be drawn in these. The gold mood has the same three
 * tones and so leaves such an emblem as it is.
 */
const usualTones = ["#ff6b5e", "#d9170a", "#7a0500"];

/** These bring their own scenery or rays; the others stand before a pattern, among sparkles. */
const scenes = "aces ship dragon diamonds cherries pyramid city owl bee seven fox".split(" ");

/**
 * A stroke of 200 on a radius of 100 fills the disc from its centre out to 200, and the dashes cut
 * it into rays. The circumference is about 628, so dashes and gaps of 17.45 make 18 rays of 10
 * degrees, and 8 with a gap of 44.36 makes 12 thin ones.
 */
const patterns = [
  `<circle cx="100" cy="138" r="100" stroke-width="200" stroke-dasharray="17.45"/>`,
  `<circle cx="100" cy="138" r="100" stroke-width="200" stroke-dasharray="8 44.36"/>`,
  [96, 122, 148].map((radius) => `<circle cx="100" cy="138" r="${radius}" stroke-width="11"/>`).join(""),
  [100, 132, 164]
    .map((far) => `<path d="M100 ${138 - far}l${far} ${far}-${far} ${far}-${far}-${far}Z" stroke-width="9"/>`)
    .join(""),
];

const sparkle = (x: number, y: number, size: number) =>
  `<path d="M0-1Q0 0 1 0Q0 0 0 1Q0 0-1 0Q0 0 0-1Z" transform="translate(${x} ${y}) scale(${size})" fill="#fff6c8"/>`;

const emblems = import.meta.glob<string>("./emblems/*.svg", { query: "?raw", import: "default", eager: true });

/** An emblem's shapes, on a canvas of 200 by 300. */
export const emblemOf = (name: string) => emblems[`./emblems/${name}.svg`]!.replace(/<\/?svg[^>]*>/g, "");

export function gamePicture({ slug, emblem, mood }: Game) {
  const random = new Random(slug);
  const [top, bottom, glow, ...tones] = palettes[mood].split(" ");
  const painted = paintedTones[emblem] ?? usualTones;
  // A colour's place in painted decides which tone replaces it. The ship's #ba0d00 stands second,
  // so in the fire mood it becomes #ff6a1a. A colour that is not listed has the index -1, finds no
  // tone and stays. Only six small hex digits match, so colours in the files must be written that
  // way to be exchanged.
  const shapes = emblemOf(emblem).replace(/#[\da-f]{6}\b/g, (colour) => tones[painted.indexOf(colour)] ?? colour);
  // A function, so that an emblem with its own scenery makes no random draws. The tilt turns about
  // (100, 140), near the middle of the glow.
  const staged = () =>
    `<g fill="none" stroke="${glow}" opacity=".12">${random.pick(patterns)}</g>
    <g transform="rotate(${random.int(-6, 6)} 100 140)">${shapes}</g>
    ${sparkle(random.int(20, 44), random.int(56, 76), 8)}${sparkle(random.int(164, 182), random.int(176, 216), 11)}`;

  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 300">
    <linearGradient id="ground" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>
    <radialGradient id="glow"><stop stop-color="${glow}" stop-opacity=".55"/><stop offset="1" stop-color="${glow}" stop-opacity="0"/></radialGradient>
    <rect width="200" height="300" fill="url(#ground)"/><circle cx="100" cy="135" r="135" fill="url(#glow)"/>
    ${scenes.includes(emblem) ? shapes : staged()}
  </svg>`;
}
