import { expect, test } from "vitest";
import { enlargeTexts } from "./text-scale";

test.each([
  // A size, also in a token; a line in pixels is as high as its box.
  ["a{font:700 20px/1.25 var(--font)}", "a{font:700 22px/1.25 var(--font)}"],
  ["--text-odds: 700 12px/20px var(--font);", "--text-odds: 700 13.2px/20px var(--font);"],
  // What was made to fit its box still fits it.
  ["font: 700 min(12px, var(--width) / 8.6) / 32px x;", "font: 700 min(13.2px, var(--width) / 8.6) / 32px x;"],
  ["font-size: calc(var(--text-size) + 4px);", "font-size: calc(var(--text-size) + 4.4px);"],
])("%s is drawn as %s", (css, drawn) => expect(enlargeTexts(css)).toBe(drawn));

test.each(["font-size: 1.3em;", "font: inherit; width: 10px;", "line-height: 20px;", "--shadow-text: 0 0 2px red;"])(
  "%s stays",
  (css) => expect(enlargeTexts(css)).toBe(css),
);
