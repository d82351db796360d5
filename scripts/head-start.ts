import type { HtmlTagDescriptor, Plugin, Rolldown } from "vite";

const isStartScript = (id: string) => /\/src\/(early\.ts|app\/main\.tsx)$/.test(id);

/** Lets the page itself start what the first screen needs: src/early.ts, and the fonts of its style sheet. */
export function headStart(): Plugin {
  return {
    name: "head-start",
    apply: "build",
    // Much of these two files runs before the first paint. The hint lets the browser compile them while they arrive,
    // on another thread, and not function by function as each is called.
    generateBundle: {
      order: "post",
      handler(_, bundle) {
        for (const file of Object.values(bundle)) {
          if (file.type !== "chunk" || !file.moduleIds.some(isStartScript)) continue;
          file.code = `//# allFunctionsCalledOnLoad\n${file.code}`;
          // The source map moves down a line with it.
          const map = bundle[`${file.fileName}.map`] as Rolldown.OutputAsset;
          map.source = String(map.source).replace('"mappings":"', "$&;");
        }
      },
    },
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
