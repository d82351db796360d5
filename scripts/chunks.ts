import type { Plugin, Rolldown } from "vite";

/**
 * What always loads together is one file: on a phone's network a request costs more than 100 kB do. Each file takes
 * the modules that it names and all that they need, unless a file above it has. Every other screen has its own.
 */
export const sharedFiles = {
  first: /\/src\/early\.ts|vite\/preload-helper/,
  app: /\/src\/(app\/main\.tsx|styles\/.*\.css|core\/state\/)|\/node_modules\/rxjs\//,
  english: /\/src\/texts\/catalogues\/.*\.en\.ts/,
  offer: /\/start-(offer|sliders)\.ts/,
  common: /\/src\/ui\/(buttons|choices|forms|gestures|layout|lists|waiting)\/|\/kyc-model\.ts/,
  sportsbook: /\/sports\/.*\/(sportsbook-main-screen\.tsx|start-[a-z-]+\.ts)/,
  later: /\/src\/features\/.*\/start-[a-z-]+\.ts/,
};

interface Links {
  /** Without a name, the module as a whole. */
  imports: { id: string; name?: string }[];
  /** What it only hands on, as a door does. */
  passes: Map<string, { id: string; name: string }>;
}

const nameOf = (node: { name: string } | { value: string }) => ("name" in node ? node.name : node.value);

async function linksOf(build: Rolldown.PluginContext, id: string) {
  const links: Links = { imports: [], passes: new Map() };
  const { code, importedIds = [] } = build.getModuleInfo(id) ?? {};
  for (const node of code && importedIds.length ? build.parse(code).body : []) {
    const source = "source" in node && node.source && (await build.resolve(node.source.value, id))?.id;
    if (!source) continue;
    const specifiers = "specifiers" in node ? node.specifiers : [];
    if (!specifiers.length) links.imports.push({ id: source });
    for (const each of specifiers) {
      if ("exported" in each) links.passes.set(nameOf(each.exported), { id: source, name: nameOf(each.local) });
      else links.imports.push({ id: source, name: "imported" in each ? nameOf(each.imported) : "default" });
    }
  }
  return links;
}

/** The bundler could follow the imports itself, but would take all that lies behind a door for one name of it. */
export function chunks(): Plugin {
  const fileOf = new Map<string, string>();
  return {
    name: "chunks",
    apply: "build",
    // A module that one place imports late and another at once is in a shared file by design.
    options: (options) => ({ ...options, preserveEntrySignatures: false, checks: { ineffectiveDynamicImport: false } }),
    async buildEnd() {
      const known = new Map<string, Links>();
      const take = async (file: string, id: string, name?: string): Promise<void> => {
        const links = known.get(id) ?? (await linksOf(this, id));
        known.set(id, links);
        const passed = name && links.passes.get(name);
        if (passed) await take(file, passed.id, passed.name);
        if (fileOf.has(id) || (passed && !this.getModuleInfo(id)!.moduleSideEffects)) return;
        fileOf.set(id, file);
        for (const each of links.imports) await take(file, each.id, each.name);
      };
      const ids = [...this.getModuleIds()];
      for (const [file, named] of Object.entries(sharedFiles))
        for (const id of ids) if (named.test(id)) await take(file, id);
    },
    generateBundle(_, bundle) {
      const order = Object.keys(sharedFiles);
      for (const file of Object.values(bundle)) {
        if (file.type !== "chunk" || !order.includes(file.name)) continue;
        const allowed = ["rolldown-runtime", ...order.slice(0, order.indexOf(file.name))];
        const stray = file.imports.find((each) => !allowed.includes(bundle[each]!.name!));
        if (stray) this.error(`${file.fileName} would wait for ${stray}, which does not stand above it.`);
      }
    },
    outputOptions: (options) => ({
      ...options,
      codeSplitting: {
        includeDependenciesRecursively: false,
        groups: [{ debugName: "shared", name: (id) => fileOf.get(id) }],
      },
    }),
  };
}
