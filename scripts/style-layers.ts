import type { Plugin } from "vite";

/** From the weakest to the strongest. The styles of the features and the app stand in no layer, and so above all. */
const layers = Object.entries({
  base: /\/src\/styles\/(base|tokens)\.css$/,
  brand: /\/src\/styles\/brands\/.+\.css$/,
  kit: /\/src\/(platform|navigation|ui)\/.+\.css$/,
  "sports-kit": /\/src\/features\/sports\/kit\/.+\.css$/,
});
const order = `@layer ${layers.map(([name]) => name).join()};`;

/**
 * Puts the shared styles into cascade layers, so that it cannot matter in which order the bundler writes the sheets
 * or the network brings them. The first sheet to name the layers fixes their order, hence each names them all.
 */
export function styleLayers(): Plugin {
  return {
    name: "style-layers",
    transform: {
      filter: { id: layers.map(([, files]) => files) },
      handler(code, id) {
        const [name] = layers.find(([, files]) => files.test(id))!;
        return { code: `${order}@layer ${name}{${code}}`, map: null };
      },
    },
  };
}
