import type { HtmlTagDescriptor, Plugin, Rolldown } from "vite";

/** Lets the page itself start what the first screen needs: src/early.ts, the other scripts, and the style sheet's fonts. */
export function headStart(): Plugin {
  return {
    name: "head-start",
    apply: "build",
    // Safari never asks again for a file that the page's own `modulepreload` has lost, not even after a reload.
    config: () => ({
      build: { modulePreload: { resolveDependencies: (_, files, { hostType }) => (hostType === "html" ? [] : files) } },
    }),
    transformIndexHtml: {
      order: "post",
      handler(_, { bundle = {} }) {
        const [early, app] = ["first", "app"].map(
          (name) =>
            Object.values(bundle).find((file) => file.type === "chunk" && file.name === name) as Rolldown.OutputChunk,
        );
        const sheets = [...app!.viteMetadata!.importedCss].map((name) => (bundle[name] as Rolldown.OutputAsset).source);
        const fonts = sheets.join().match(/\/assets\/[\w-]+\.woff2/g) ?? [];
        return [
          // Async: none waits for the style sheet or for another script that it does not import.
          ...[...early!.imports, early!.fileName, app!.fileName].map((name): HtmlTagDescriptor => ({
            tag: "script",
            attrs: { type: "module", async: true, fetchpriority: "high", src: `/${name}` },
            injectTo: "head",
          })),
          ...fonts.map((href): HtmlTagDescriptor => ({
            tag: "link",
            attrs: { rel: "preload", as: "font", fetchpriority: "low", crossorigin: true, href },
            injectTo: "body",
          })),
        ];
      },
    },
  };
}
