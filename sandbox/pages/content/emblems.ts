// The things that promotion pictures show. Each is drawn around the origin and reaches about 100 from it.

type Tones = readonly [shine: string, light: string, body: string, shade: string];

const ruby: Tones = ["#ffd9d6", "#ff6a5e", "#d8160a", "#7d0601"];
const gold: Tones = ["#fff6c8", "#fbf49c", "#d1bf70", "#8c5c31"];
const ink = "#17181c";

/**
 * SVG applies transforms from right to left: the shapes are scaled, then turned clockwise by
 * degrees, then moved. So x and y count in the units of the surrounding drawing, whatever the
 * scale. placed(-92, 66, 0.42, coin, -15) shows the coin's disc of radius 50 as one of 21 around
 * (-92, 66).
 */
const placed = (x: number, y: number, scale: number, shapes: string, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${shapes}</g>`;
const fill = (color: string, path: string) => `<path fill="${color}" d="${path}"/>`;
const line = (color: string, width: number, path: string) =>
  `<path fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" d="${path}"/>`;
const disc = (color: string, radius: number, x = 0, y = 0) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}"/>`;
/**
 * Copies turn about the origin in equal steps, so the shapes must be drawn off centre. The
 * roulette's nine wedges are about 20 degrees wide and stand 40 apart, which lets the ink disc
 * beneath show through in gaps of the same width.
 */
const around = (count: number, shapes: string) =>
  Array.from({ length: count }, (_, at) => `<g transform="rotate(${(at * 360) / count})">${shapes}</g>`).join("");

/**
 * The light tone fills the whole outline first, and the other three cover only their facets, so
 * the facets they leave out stay light. The tones are taken by position, brightest first, and a
 * set in another order would shade the stone differently.
 */
const gem = ([shine, light, body, shade]: Tones) =>
  fill(light, "M-53-80H53L94-27 0 92-94-27Z") +
  fill(shine, "M-53-80h34L-49-27ZM-19-80h38L0-27Z") +
  fill(body, "M19-80 49-27H0ZM-94-27h45L0 92ZM0-27h49L0 92Z") +
  fill(shade, "M53-80 94-27 0 92 49-27Z");

const star = "M0-20 6-7 20-6 9 3 12 17 0 10-12 17-9 3-20-6-6-7Z";
/**
 * The star is painted twice: the dark copy lies one unit to the right and two lower and must come
 * first, so that only its edge shows and the star looks raised.
 */
const coin =
  disc("#a87937", 50, 3, 4) +
  disc("#f1de86", 50) +
  disc("#c9af56", 39) +
  disc("#e8d68a", 36, 1, 1) +
  placed(1, 3, 1.3, fill("#a87937", star)) +
  placed(0, 1, 1.3, fill("#fff6c8", star));
const spilledCoins = placed(-92, 66, 0.42, coin, -15) + placed(96, 74, 0.34, coin, 20);

/**
 * The first rectangle is a shadow, 4 to the right of the paper and 7 below it. The face is painted
 * last and uses the card's own coordinates, so it moves and tilts with the card.
 */
const card = (paper: string, face: string) =>
  `<rect x="-51" y="-72" width="110" height="158" rx="11" fill="#0005"/><rect x="-55" y="-79" width="110" height="158" rx="11" fill="${paper}"/>${face}`;
const spade = fill(ink, "M0-39c13 20 35 30 35 48 0 17-20 22-30 10l8 20h-26l8-20c-10 12-30 7-30-10 0-18 22-28 35-48Z");
const heart = fill("#ba0d00", "M0 41C-12 24-40 9-40-14c0-22 30-27 40-5 10-22 40-17 40 5C40 9 12 24 0 41Z");

/**
 * Drawn three times for one emblem: a dark copy set off by 8 and 7, the filled figure, and a
 * bright outline on top.
 */
const seven = "M-58-82H62v28C30-14 18 30 16 84h-56c4-50 24-92 50-126h-68Z";
const patch = "M0-30 28.5-9 17.6 24h-35.2L-28.5-9Z";

/**
 * Within an entry, later shapes cover earlier ones, which is why the spilled coins come last. A
 * key becomes the first part of a picture's file name, which is split at hyphens and dots, so a
 * key that held either could not be found again.
 */
export const emblems = {
  ruby: placed(-107, 52, 0.39, gem(gold)) + placed(107, 52, 0.39, gem(gold)) + gem(ruby),

  roulette:
    disc("#0005", 100, 4, 8) +
    disc("#d1bf70", 100) +
    disc("#734b2d", 95) +
    disc("#d1bf70", 84) +
    disc(ink, 82) +
    around(9, fill("#ba0d00", "M0 0H82A82 82 0 0 1 77 28Z")) +
    disc("#fbf49c", 49) +
    disc("#8c5c31", 46) +
    line("#e8d68a", 8, "M0-35V35M-35 0H35") +
    disc("#fbf49c", 15) +
    disc("#fff", 6, -4, -4) +
    disc("#fff", 9, 46, -47),

  cards:
    placed(-28, -4, 1, card("#fff", spade + line(ink, 4, "M-43-49l8-19 8 19M-40-55h10")), -13) +
    placed(32, 4, 1, card("#fffaf0", heart + line("#ba0d00", 4, "M-42-68v20M-30-68l-11 10 11 10")), 12) +
    spilledCoins,

  gift:
    fill("#d8160a", "M-68-10H68V82a8 8 0 0 1-8 8H-60a8 8 0 0 1-8-8Z") +
    fill("#a30b00", "M0-10H68V82a8 8 0 0 1-8 8H0ZM-68-10H0V6H-68Z") +
    fill("#ff6a5e", "M-74-44H0V-4H-80V-38Z") +
    fill("#d8160a", "M0-44H74l6 6V-4H0Z") +
    fill("#fbf49c", "M-14-44H0V90H-14ZM0-44C-20-104-76-96-62-62-56-48-30-44 0-44Z") +
    fill("#c9af56", "M0-44H14V90H0ZM0-44C20-104 76-96 62-62 56-48 30-44 0-44Z") +
    fill("#8c5c31", "M-8-48C-24-80-52-78-45-63-41-54-24-50-8-48ZM8-48C24-80 52-78 45-63 41-54 24-50 8-48Z") +
    disc("#fff6c8", 12, 0, -48) +
    spilledCoins,

  ball:
    disc("#0005", 88, 4, 8) +
    disc("#f6f8fb", 88) +
    placed(
      0,
      0,
      1,
      fill(ink, patch) +
        around(5, line(ink, 3, "M0-30V-58M27-73 61-48") + fill(ink, "M0-56 27-73 22-85Q0-91-22-85L-27-73Z")),
      12,
    ) +
    fill("#0a1a3326", "M62-62A88 88 0 1 1-62 62 104 104 0 0 0 62-62Z"),

  trophy:
    line("#c9af56", 11, "M-52-66h-32c0 44 16 58 44 62M52-66h32c0 44-16 58-44 62") +
    fill("#f1de86", "M-58-88H0V62H-34C-14 52-10 42-10 24-46 14-58-24-58-88Z") +
    fill("#c9af56", "M58-88H0V62H34C14 52 10 42 10 24 46 14 58-24 58-88Z") +
    fill("#fff6c8", "M-64-94H64v12H-64Z") +
    placed(0, -38, 1.3, fill("#8c5c31", star)) +
    fill("#734b2d", "M-46 62H46l8 30H-54Z") +
    fill("#fbf49c", "M-22 71H22V83H-22Z") +
    spilledCoins,

  coins: placed(-66, 34, 0.95, coin, -18) + placed(68, 40, 0.85, coin, 22) + placed(0, -12, 1.55, coin),

  seven:
    fill(
      "#ff7a1a",
      "M-70 84C-110 50-84 14-88-16-62 0-58 16-54 28-44 8-46-8-50-28-10 4 0 50-20 84ZM30 84C20 50 54 30 62-4 76 14 78 26 76 42 86 34 90 26 92 16 108 50 92 74 74 84Z",
    ) +
    placed(8, 7, 1, fill("#4a0400", seven)) +
    fill("#e8c95a", seven) +
    fill("#fbf49c", "M-58-82H62v18H-58Z") +
    line("#fff6c8", 3, seven),
};

export type Emblem = keyof typeof emblems;

const sparkle = fill("#fff6c8", "M0-20Q0 0 20 0 0 0 0 20 0 0-20 0 0 0 0-20Z");

/**
 * All four centres lie farther than 100 from the origin, so the sparkles fall around an emblem
 * rather than on its middle.
 */
export const sparkles =
  placed(-78, -80, 0.8, sparkle) +
  placed(102, -52, 0.55, sparkle) +
  placed(-122, -22, 0.42, sparkle) +
  placed(134, -96, 0.48, sparkle);

/** Rays and rings behind the emblem. */
export const halo = `<g stroke="#d1bf70" fill="none" opacity=".36">${around(40, '<path d="M112 0H420"/>')}${[
  124, 162, 208, 262,
]
  .map((radius) => `<circle r="${radius}" stroke-width="1.5"/>`)
  .join("")}</g>`;
