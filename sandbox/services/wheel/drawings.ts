// The parts that the wheel's pictures are made of. Round ones have a radius of 100 around the origin.

export const picture = (viewBox: string, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}"><defs>
<linearGradient id="gold" x2="1" y2="1"><stop stop-color="#fff3b0"/><stop offset=".3" stop-color="#dcae45"/><stop offset=".5" stop-color="#fbe892"/><stop offset=".75" stop-color="#b9832f"/><stop offset="1" stop-color="#ecc967"/></linearGradient>
<radialGradient id="glow"><stop stop-color="#fff7c2"/><stop offset="1" stop-color="#ffd75e" stop-opacity="0"/></radialGradient>
<filter id="grey"><feColorMatrix type="saturate" values="0"/></filter></defs>${body}</svg>`;

/**
 * The view box puts the origin in the middle, so round parts need no shift.
 */
export const round = (body: string) => picture("-100 -100 200 200", body);
/**
 * The filter is defined in picture, so the result has to end up inside one. A saturation of 0
 * takes the colour away and keeps light and dark.
 */
export const grey = (body: string) => `<g filter="url(#grey)">${body}</g>`;

/**
 * The drawing is made once for the top and then turned clockwise about the origin: with a count of
 * 6, copy 1 stands at 60 degrees. The index lets copies differ, as the slices do in colour.
 */
export const around = (count: number, draw: (at: number) => string) =>
  Array.from({ length: count }, (_, at) => `<g transform="rotate(${(at * 360) / count})">${draw(at)}</g>`).join("");

/**
 * The path is a star with a radius of 1 around the origin, so the size is its radius in the
 * picture and y moves it down, or up when negative.
 */
const star = (y: number, size: number, fill: string) =>
  `<path transform="translate(0 ${y}) scale(${size})" fill="${fill}" d="M0-1 .26-.36 .95-.31 .42 .14 .59 .81 0 .45-.59 .81-.42 .14-.95-.31-.26-.36z"/>`;

/** A dark band with bulbs between two gold lines, from the radius 86 outwards. */
export const rim = (band: string) =>
  `<g fill="none"><circle r="93" stroke="url(#gold)" stroke-width="14"/><circle r="93" stroke="${band}" stroke-width="8.5"/></g>` +
  around(
    24,
    (at) =>
      `<circle cy="-93" r="5.5" fill="url(#glow)" opacity=".7"/><circle cy="-93" r="2.3" fill="${at % 2 ? "#ffd75e" : "#fffdf0"}"/>`,
  );

/** Six slices, the first one's middle at the top, and the hub. */
export function disc(radius: number, tones: readonly string[], accent: string) {
  // The right corner of a slice 60 degrees wide with its middle at the top, thus 30 degrees from
  // upright. A radius of 100 gives x = 50 and y = about -86.6; the left corner is its mirror
  // image.
  const [x, y] = [radius / 2, -radius * Math.cos(Math.PI / 6)];
  // The arc's flags choose the short way round, clockwise from the left corner to the right. Tones
  // repeat by remainder: two alternate, while six give each slice its own.
  const slice = (at: number) =>
    `<path d="M0 0 ${-x} ${y}A${radius} ${radius} 0 0 1 ${x} ${y}z" fill="${tones[at % tones.length]}"/>`;
  const ornament = () => `${star(-43, 7.5, "url(#gold)")}<circle cy="-30" r="1.4" fill="#dcae45"/>`;
  // A spoke follows the right edge of its slice, so six turns cover all the borders.
  const spoke = () => `<path d="M0 0 ${x} ${y}" stroke="#e3bd5c" stroke-width="1.3"/>`;
  // What comes later lies on top: the shading covers the slices, and the hub hides the point where
  // the spokes meet. The gold comes from picture, which has to enclose the disc.
  return `<radialGradient id="depth"><stop offset=".15" stop-opacity=".3"/><stop offset=".6" stop-opacity="0"/><stop offset=".92" stop-opacity="0"/><stop offset="1" stop-opacity=".3"/></radialGradient>
${around(6, slice)}<circle r="${radius}" fill="url(#depth)"/>${around(6, ornament)}${around(6, spoke)}
<circle r="22" opacity=".2"/><circle r="20" fill="url(#gold)"/><circle r="16" fill="${accent}"/>${star(0, 12, "url(#gold)")}`;
}

/**
 * The tip points down, at 15, 39. The fill may be a plain colour or the gold gradient, since
 * picture brings its definition along.
 */
export const pointer = (fill: string, gem: string) =>
  picture(
    "0 0 30 40",
    `<path d="M15 39C9 29 2 23 2 14a13 13 0 0 1 26 0c0 9-7 15-13 25z" fill="${fill}" stroke="#5f3f28" stroke-width="1.2"/><circle cx="15" cy="14" r="6" fill="${gem}"/><circle cx="13" cy="12" r="1.8" fill="#fff" opacity=".7"/>`,
  );

export const stand = picture(
  "0 0 200 80",
  `<path d="M68 0h64l28 58H40z" fill="#6b0a03" stroke="url(#gold)" stroke-width="3"/><rect x="14" y="56" width="172" height="16" rx="6" fill="url(#gold)"/>`,
);

/**
 * The front that the three chests share, drawn for a view box of 120 by 120. It comes last in each
 * chest, to cover the lower edge of what stands behind it.
 */
const box = `<ellipse cx="60" cy="108" rx="50" ry="5" opacity=".2"/><rect x="14" y="62" width="92" height="45" rx="5" fill="#8c4f24"/><path d="M14 79h92M14 93h92" stroke="#6b3817" stroke-width="1.5"/>
<path d="M24 62h10v45H24zm62 0h10v45H86z" fill="url(#gold)"/><rect x="11" y="58" width="98" height="9" rx="3" fill="url(#gold)"/>
<rect x="50" y="56" width="20" height="26" rx="5" fill="url(#gold)" stroke="#8c5c31"/><path d="M58 76l1-6a3.4 3.4 0 1 1 2 0l1 6z" fill="#362112"/>`;
const raisedLid = `<path d="M16 60 20 20q1-7 8-7h64q7 0 8 7l4 40z" fill="#4d2810" stroke="url(#gold)" stroke-width="5"/>`;
const coin = ([x, y]: readonly number[]) =>
  `<circle cx="${x}" cy="${y}" r="8" fill="#ffd447" stroke="#c98f1c" stroke-width="1.5"/>`;
/**
 * Three rows of one, four and six coins, from the back to the front. The lowest row is centred at
 * 57 and the box's edge begins at 58, so those coins seem to sink into the chest.
 */
const coins = [[60, 40], ...[38, 50, 70, 82].map((x) => [x, 48]), ...[26, 40, 54, 67, 80, 94].map((x) => [x, 57])].map(
  coin,
);

/**
 * These are parts without an svg element of their own, so they must be put into a picture, which
 * also defines their gold, glow and grey.
 */
export const chests = {
  closed: `<path d="M14 60V48q0-24 24-24h44q24 0 24 24v12z" fill="#a9622d"/><path d="M15 42h90" stroke="#7d431c" stroke-width="1.5"/><path d="M24 60V28q4-3 10-4v36zm62 0V24q6 1 10 4v32z" fill="url(#gold)"/>${box}`,
  opened: `${raisedLid}<circle cx="60" cy="48" r="46" fill="url(#glow)"/>${coins.join("")}${box}`,
  empty: grey(raisedLid + box),
};

/**
 * Sits at the lower right of a round picture. With half its outline it reaches 42 + 4.5 = 46.5
 * from its centre, so its right edge is at 98.5, just inside the view box.
 */
export const clock = `<g transform="translate(52 52)"><circle r="42" fill="#fff" stroke="url(#gold)" stroke-width="9"/><path d="M0-24V0l16 12" fill="none" stroke="#2d323d" stroke-width="6" stroke-linecap="round"/></g>`;

/**
 * The shift stands before the turn, so the egg tilts about its own middle and not about the
 * picture's corner.
 */
const egg = (x: number, tilt: number, fill: string) =>
  `<g transform="translate(${x} 30) rotate(${tilt})"><path d="M0-17c8 0 13 12 13 20a13 13 0 0 1-26 0c0-8 5-20 13-20z" fill="${fill}"/><path d="m-12 2 6-5 6 5 6-5 6 5" fill="none" stroke="#fff" stroke-width="2.5"/></g>`;

/** The title in two arched lines. */
export function logo([first, second]: readonly string[], outline: string, hasEggs: boolean) {
  // Half the path's length as the offset, together with the middle anchor set on the group,
  // centres the text on its arc. The path's id must be one that the picture below defines.
  const line = (path: string, size: number, text = "") =>
    `<text font-size="${size}"><textPath href="#${path}" startOffset="50%">${text}</textPath></text>`;
  // A star moves only up or down by itself, so a group around it sets its place across.
  const stars = `<g transform="translate(26)">${star(36, 8, "url(#gold)")}</g><g transform="translate(214)">${star(36, 8, "url(#gold)")}</g>`;
  // A first line of more than five characters gets smaller letters to fit the arc: "ROATA" is set
  // at 36, "WHEEL OF" at 27. The outline is painted first, so it does not thin the letters.
  return picture(
    "0 0 240 120",
    `<path id="upper" d="M0 66Q120 30 240 66" fill="none"/><path id="lower" d="M0 106Q120 66 240 106" fill="none"/>${hasEggs ? egg(22, -18, "#ef6f9b") + egg(218, 18, "#58b6e8") : stars}
<g font-family="Verdana,'DejaVu Sans',sans-serif" font-weight="900" text-anchor="middle" fill="#ffe27a" stroke="${outline}" stroke-width="8" stroke-linejoin="round" paint-order="stroke">${line("upper", first!.length > 5 ? 27 : 36, first)}${line("lower", 31, second)}</g>`,
  );
}

/** A tall ground that fades from a light behind the wheel. */
export const backdrop = ([centre, edge]: readonly string[], scene = "") =>
  picture(
    "0 0 400 860",
    `<radialGradient id="sky" gradientUnits="userSpaceOnUse" cx="200" cy="310" r="430"><stop stop-color="${centre}"/><stop offset="1" stop-color="${edge}"/></radialGradient><rect width="400" height="860" fill="url(#sky)"/>${scene}`,
  );

/**
 * Eighteen beams stand 20 degrees apart and are each about 10 wide, so light and gap are nearly
 * equal. They start at 200, 310, the middle of the backdrop's light, and the two must move
 * together. The gradient is clear at 480, before the beams end at 500.
 */
export const rays = (opacity: number) =>
  `<radialGradient id="ray" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="480"><stop stop-color="#fff" stop-opacity="${opacity}"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient><g transform="translate(200 310)" fill="url(#ray)">${around(18, () => `<path d="M0 0-44-500h88z"/>`)}</g>`;

const pumpkin = (x: number) =>
  `<g transform="translate(${x} 500)"><path d="M-2-24h5v10h-5z" fill="#4c7a2c"/><ellipse rx="23" ry="18" fill="#e9731c"/><ellipse rx="11" ry="18" fill="#f78f2e"/><path d="m-13-2 5-7 4 7zm17 0 4-7 5 7zm-15 7h22l-5 6-6-3-6 3z" fill="#3a1a05"/></g>`;

/**
 * The glow lies behind the moon, and the pumpkins stand 34 from either side of the backdrop's
 * width of 400.
 */
export const night = `<circle cx="355" cy="52" r="60" fill="url(#glow)" opacity=".4"/><circle cx="355" cy="52" r="27" fill="#fdf2c5"/>${pumpkin(34)}${pumpkin(366)}`;

/**
 * Both outlines run down to 860, the backdrop's foot. Where the two faint layers overlap, the
 * green is stronger.
 */
export const hills = `<path d="M0 470q110-70 230 0t170-20v410H0z" fill="#4caf50" opacity=".2"/><path d="M0 560q180-90 400 0v300H0z" fill="#4caf50" opacity=".2"/>`;
