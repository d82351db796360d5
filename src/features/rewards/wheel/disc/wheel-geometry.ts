// Angles are in degrees, clockwise.

/** The turn of the wheel that puts the middle of a slice under the pointer. */
export const restAngle = (slice: number, sliceCount: number) => (-360 * slice) / sliceCount;

/** Where a spin ends: exactly on `rest`, about so many half-turns on from where the wheel is. */
export const endAngle = (from: number, rest: number, halfTurns: number) =>
  rest + 360 * Math.round((from + 180 * halfTurns - rest) / 360);

type Point = { x: number; y: number };

/** The pixels that a move adds to a drag along the rim. `at` is measured from the centre. */
export const rimDistance = (at: Point, move: Point) => (at.x > 0 ? move.y : -move.y) + (at.y > 0 ? -move.x : move.x);

export const dragAngle = (distance: number, screen: { width: number; height: number }) =>
  ((distance * 12) / (screen.width + screen.height)) * (180 / Math.PI);

/** `speed` is in pixels a second. */
export const isFling = (distance: number, speed: number) => Math.abs(distance) > 100 && speed > 300;

/** The angle of each letter from 12 o'clock, for a text centred on `startAngle` (which counts from 3 o'clock). */
export function placeLetters(text: string, startAngle: number, space: number) {
  const letters = Array.from(text, (letter) => ({ letter, isNarrow: "iIl".includes(letter) }));
  const narrowCount = letters.filter(({ isNarrow }) => isNarrow).length;
  let next = startAngle + 90 - (((letters.length - 1) / 2) * space - (narrowCount * space) / 4);
  return letters.map(({ letter, isNarrow }) => {
    const angle = next;
    next += isNarrow ? space / 2 : space;
    return { letter, isNarrow, angle };
  });
}
