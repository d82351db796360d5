import type { HtmlTagDescriptor, Plugin, Rolldown } from "vite";

/** Lets the page itself start what the first screen needs: src/early.ts, and the fonts of its style sheet. */
export function headStart(): Plugin {
  return {
    name: "head-start",
    apply: "build",
    transformIndexHtml: {
      order: "post",
      handler(_, { bundle = {} }) {
        const [early, app] = ["first", "app"].map(
          (name) =>
            Object.values(bundle).find((file) => file.type === "chunk" && file.name === name) as Rolldown.OutputChunk,
        );
        const sheets = [...app!.viteMetadata!.importedCss].map((name) => (bundle[name] as Rolldown.OutputAsset).source);
        const fonts = sheets.join().match(/\/assets\/[\w-]+\.woff2/g) ?? [];
        // Async: it waits neither for the style sheet nor for the other script.
        const script = { type: "module", async: true, fetchpriority: "high", src: `/${early!.fileName}` };
        return [
          { tag: "script", attrs: script, injectTo: "head" },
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
