import css from "./fortune-wheel.module.css";
import { placeLetters } from "./wheel-geometry";

export interface TextItem {
  text: string;
  /** Degrees from one letter to the next. */
  space: number;
  /** The middle of the text, in degrees clockwise from 3 o'clock. */
  startAngle: number;
  color: string;
  size: number;
  weight: number;
}

/** The room that a bold capital needs, as a share of its size. */
const capitalWidth = 0.72;

/** Letters stand a fixed angle apart, so on a small wheel they are narrowed in order not to run into each other. */
const narrowing = (radius: number, size: number, space: number) =>
  Math.min(1, ((radius - size) * space * Math.PI) / 180 / (size * capitalWidth));

/** Texts that hang inside a circle around the middle of the positioned ancestor. */
export const CircularText = ({ textItems, radius }: { textItems: readonly TextItem[]; radius: number }) => (
  <svg
    class={css.circularText}
    width={2 * radius}
    height={2 * radius}
    viewBox={`${-radius} ${-radius} ${2 * radius} ${2 * radius}`}
    aria-hidden
  >
    {textItems.map(({ text, space, startAngle, color, size, weight }) => (
      <g key={startAngle} style={{ fill: color }} font-size={size} font-weight={weight}>
        {placeLetters(text, startAngle, space).map(({ letter, isNarrow, angle }) => (
          <text
            key={angle}
            y={size - radius}
            text-anchor={isNarrow ? "end" : "middle"}
            transform={`rotate(${angle}) scale(${narrowing(radius, size, space)} 1)`}
          >
            {letter}
          </text>
        ))}
      </g>
    ))}
  </svg>
);
