import { readFileSync } from "node:fs";
import type { Plugin } from "vite";

const scale = Number(/--text-scale: ([\d.]+)/.exec(readFileSync("src/styles/tokens.css", "utf8"))![1]);

/** What gives a text its size. */
const declarations = /(?<![\w-])(?:font|font-size|--text-[\w-]+):[^;}]+/g;
/** Pixels, but for those behind the slash: such a line is as high as its box. */
const sizes = /(?<!\/ ?|[\d.])([\d.]+)px/g;

const enlarge = (_: string, size: string) => `${Number((Number(size) * scale).toFixed(2))}px`;

export const enlargeTexts = (css: string) => css.replace(declarations, (text) => text.replace(sizes, enlarge));

/**
 * Draws the app's texts larger than the style sheets say, which name the sizes of the design. A share of the text
 * around it or of a box stays the same share. So do the sheets of packages.
 */
export function textScale(): Plugin {
  return {
    name: "text-scale",
    transform: {
      filter: { id: { include: /\/src\/[^?]+\.css$/, exclude: /\/node_modules\// } },
      handler: (code) => ({ code: enlargeTexts(code), map: null }),
    },
  };
}
