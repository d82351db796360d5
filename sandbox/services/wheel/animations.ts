// The wheel's three animations, in the Lottie format: shapes that cross the picture at an even pace.

type Point = [x: number, y: number];

const size = 600;
/**
 * A property that holds still: with a at 0, k is the value itself. With a at 1, as in moving, k is
 * a list of keyframes.
 */
const fixed = (value: unknown) => ({ a: 0, k: value });
/**
 * Channels run from 0 to 1, not to 255, and the alpha of 1 is added here.
 */
const fill = (...colour: number[]) => ({ ty: "fl", c: fixed([...colour, 1]), o: fixed(100) });
const oval = (extent: Point, centre: Point = [0, 0]) => ({ ty: "el", d: 1, s: fixed(extent), p: fixed(centre) });
const box = (extent: Point, centre: Point = [0, 0]) => ({
  ty: "rc",
  d: 1,
  s: fixed(extent),
  p: fixed(centre),
  r: fixed(0),
});
/**
 * The transform closes the list, and a fill colours the shapes that stand before it in its group.
 */
const group = (...items: object[]) => ({ ty: "gr", it: [...items, { ty: "tr", o: fixed(100) }] });

/**
 * Handles at 0, 0 and 1, 1 make the easing curve a straight line, which gives the even pace.
 */
const moving = (from: number[], to: number[], start: number, end: number) => ({
  a: 1,
  k: [
    { t: start, s: from, o: { x: 0, y: 0 }, i: { x: 1, y: 1 } },
    { t: end, s: to },
  ],
});

interface Scene {
  count: number;
  /**
   * The length of one crossing and of the whole loop; at 30 frames a second, 75 last 2.5 seconds.
   */
  frames: number;
  /** Up is negative. */
  direction: 1 | -1;
  /**
   * The degrees a piece turns during one crossing.
   */
  turn: number;
  opacity: number;
  /** The first shape lies on top. */
  shapes: (at: number) => object[];
}

/** Each piece has a twin one round earlier, which lets the loop close without a jump. */
function animation({ count, frames, direction, turn, opacity, shapes }: Scene) {
  // Both ends lie 50 outside the picture: a piece that falls goes from -50 to 650, one that rises
  // from 650 to -50.
  const [from, to] = [size / 2 - direction * 350, size / 2 + direction * 350];
  const layers = Array.from({ length: count }, (_, at) => {
    // The steps of 0.618 scatter the pieces without a random source: the first starts at 600 *
    // (0.1 + 0.75 * 0.2) = 150, the second at about 428.
    const x = size * (0.1 + 0.75 * ((at * 0.618 + 0.2) % 1));
    return [0, -frames].map((shift) => {
      // Of 14 pieces in 75 frames, the second starts at frame 5 and its twin at -70, so the twin
      // ends just as the piece sets out.
      const start = shift + Math.round((frames * at) / count);
      const end = start + frames;
      const path = { p: moving([x, from], [x + 30, to], start, end), r: moving([0], [turn], start, end) };
      return { ty: 4, ip: start, op: end, st: 0, ks: { ...path, o: fixed(opacity) }, shapes: shapes(at) };
    });
  });
  return { v: "5.7.0", fr: 30, ip: 0, op: frames, w: size, h: size, assets: [], layers: layers.flat() };
}

const paper = [fill(1, 0.3, 0.4), fill(1, 0.85, 0.2), fill(0.3, 0.8, 1), fill(0.4, 0.9, 0.5)];
const coin = [group(oval([34, 34]), fill(1, 0.84, 0.3)), group(oval([48, 48]), fill(0.85, 0.6, 0.1))];
/**
 * The eyes come first to lie on the body, and three ovals along its foot make the wavy hem.
 */
const ghost = [
  group(oval([7, 11], [-9, -2]), oval([7, 11], [9, -2]), fill(0.1, 0.05, 0.2)),
  group(oval([48, 48]), box([48, 30], [0, 15]), ...[-16, 0, 16].map((x) => oval([16, 16], [x, 30])), fill(1, 1, 1)),
];

export const animations: Record<string, object | undefined> = {
  "coin_animation.json": animation({ count: 14, frames: 75, direction: 1, turn: 0, opacity: 60, shapes: () => coin }),
  "confetti_animation.json": animation({
    count: 60,
    frames: 180,
    direction: 1,
    turn: 1080,
    opacity: 100,
    shapes: (at) => [group(box([4, 6]), paper[at % paper.length]!)],
  }),
  "halloween_ghosts.json": animation({
    count: 3,
    frames: 360,
    direction: -1,
    turn: 15,
    opacity: 60,
    shapes: () => ghost,
  }),
};
