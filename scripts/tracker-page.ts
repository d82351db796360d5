import { build, type Plugin, type ResolvedConfig, type Rolldown } from "vite";

async function page({ define, mode }: ResolvedConfig) {
  const { output } = (await build({
    configFile: false,
    logLevel: "warn",
    publicDir: false,
    mode,
    define,
    build: { write: false, rolldownOptions: { input: "src/tracker.ts", output: { format: "iife" } } },
  })) as Rolldown.RolldownOutput;
  return `<!doctype html>
<html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Live</title>
<body style="margin: 0">
<script>${output[0].code}</script>
</body>
</html>
`;
}

/** Builds src/tracker.ts into /tracker.html: one file, since a page without an origin may load no module of ours. */
export function trackerPage(): Plugin {
  let config: ResolvedConfig;
  return {
    name: "tracker-page",
    configResolved: (resolved) => void (config = resolved),
    configureServer(server) {
      server.middlewares.use("/tracker.html", (_, response, fail) => {
        page(config).then((text) => response.writeHead(200, { "content-type": "text/html" }).end(text), fail);
      });
    },
    async generateBundle() {
      this.emitFile({ type: "asset", fileName: "tracker.html", source: await page(config) });
    },
  };
}
