/*
 * Builds a tiny app from files held in memory and checks that the chunks plugin leaves no output
 * named "part". In each case the entry reaches a part through a door or a package, while a screen
 * loaded on demand imports the same part directly.
 */
import { build, type Rolldown } from "vite";
import { expect, test } from "vitest";
import { chunks } from "./chunks.ts";

const files: Record<string, string> = {
  "/src/screen.ts": `
    import { Part } from "/src/ui/index.ts";
    import part from "/node_modules/it/part.js";
    console.log(Part, part);`,
  "/src/door.ts": 'export * from "/src/ui/index.ts"',
  "/src/ui/index.ts": 'export { Part } from "/src/ui/part.ts"',
  "/src/ui/part.ts": "export const Part = () => console.log(1)",
  "/node_modules/it/index.js": 'module.exports = { part: require("/node_modules/it/part.js") }',
  "/node_modules/it/part.js": "module.exports = () => console.log(2)",
};

test.each([
  ["a door as a whole", 'import * as it from "/src/ui/index.ts"'],
  ["a door that hands on another", 'import * as it from "/src/door.ts"'],
  ["a CommonJS package of several files", 'import it from "/node_modules/it/index.js"'],
])("the app's file brings along all that it needs of %s", async (_, statement) => {
  // The import on demand puts the screen in a chunk of its own, and the part that both sides share
  // could then be split off too.
  const main = `${statement}; console.log(it); import("/src/screen.ts")`;
  const { output } = (await build({
    configFile: false,
    logLevel: "silent",
    publicDir: false,
    build: { write: false, rolldownOptions: { input: "/src/app/main.tsx" } },
    plugins: [
      {
        name: "files",
        enforce: "pre",
        // Undefined leaves an unknown address to the other resolvers.
        resolveId: (address) => (address === "/src/app/main.tsx" || address in files ? address : undefined),
        load: (id) => (id === "/src/app/main.tsx" ? main : files[id]),
      },
      chunks(),
    ],
  })) as Rolldown.RolldownOutput;
  // A shared chunk takes its name from its module, so a split would show here.
  expect(output.map(({ name }) => name)).not.toContain("part");
});
