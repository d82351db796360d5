import type { Plugin, Rolldown } from "vite";

/**
 * What always loads together is one file: on a phone's network a request costs more than 100 kB do. Each file takes
 * the modules that it names and all that they need, unless a file above it has. Every other screen has its own.
 */
export const sharedFiles = {
  first: /\/src\/early\.ts|vite\/preload-helper/,
  /** Also takes what the sportsbook has in common with the other screens, so that neither waits for the other's file. */
  app: /\/src\/(app\/main\.tsx|styles\/.*\.css)/,
  english: /\/src\/texts\/catalogues\/.*\.en\.ts/,
  offer: /\/start-(offer|sliders)\.ts/,
  sportsbook: /\/sports\/.*\/(sportsbook-main-screen\.tsx|start-[a-z-]+\.ts)/,
  /** Also takes what many screens outside the sportsbook need, and what two do if it is light. */
  common: /\/src\/features\/.*\/start-[a-z-]+\.ts/,
};

const manyScreens = 4;
/** Characters of source, with all that it brings along. */
const light = 6000;

const isOwn = (id: string) => id.includes("/src/") && !id.includes("/node_modules/");
const isSport = (id: string) => id.includes("/features/sports/");

interface Link {
  id: string;
  /** Without one, the module is only run. */
  name?: string;
}

/** The name of everything that a module has. */
const all = "*";

interface Links {
  imports: Link[];
  /** What it only hands on, as a door does. */
  passes: Map<string, Link>;
}

const nameOf = (node: { name: string } | { value: string }) => ("name" in node ? node.name : node.value);

async function linksOf(build: Rolldown.PluginContext, id: string) {
  const links: Links = { imports: [], passes: new Map() };
  const { code, importedIds = [] } = build.getModuleInfo(id) ?? {};
  const required = new Set(importedIds);
  for (const node of code && importedIds.length ? build.parse(code).body : []) {
    const source = "source" in node && node.source && (await build.resolve(node.source.value, id))?.id;
    if (!source) continue;
    required.delete(source);
    const specifiers = "specifiers" in node ? node.specifiers : [];
    const everything = { id: source, name: all };
    if (node.type === "ExportAllDeclaration" && node.exported) links.passes.set(nameOf(node.exported), everything);
    else if (node.type === "ExportAllDeclaration") links.imports.push(everything);
    else if (!specifiers.length) links.imports.push({ id: source });
    for (const each of specifiers) {
      if ("exported" in each) links.passes.set(nameOf(each.exported), { id: source, name: nameOf(each.local) });
      else if (each.type === "ImportNamespaceSpecifier") links.imports.push(everything);
      else links.imports.push({ id: source, name: "imported" in each ? nameOf(each.imported) : "default" });
    }
  }
  // The calls of `require` in a CommonJS file.
  for (const source of required) links.imports.push({ id: source, name: all });
  return links;
}

/** The bundler could follow the imports itself, but would take all that lies behind a door for one name of it. */
async function readNeeds(build: Rolldown.PluginContext, ids: string[]) {
  const links = new Map(await Promise.all(ids.map(async (id) => [id, await linksOf(build, id)] as const)));
  return (roots: string[]) => {
    const needed = new Set<string>();
    const take = (id: string, name?: string) => {
      const { imports, passes } = links.get(id)!;
      const passed = name && passes.get(name);
      for (const each of name === all ? passes.values() : passed ? [passed] : []) take(each.id, each.name);
      if (needed.has(id) || (passed && !build.getModuleInfo(id)!.moduleSideEffects)) return;
      needed.add(id);
      for (const each of imports) take(each.id, each.name);
    };
    for (const id of roots) take(id);
    return [...needed];
  };
}

async function shareOut(build: Rolldown.PluginContext) {
  const ids = [...build.getModuleIds()];
  const needsOf = await readNeeds(build, ids);
  const named = (file: RegExp) => ids.filter((id) => file.test(id));

  const screens = ids.filter((id) => isOwn(id) && !isSport(id) && build.getModuleInfo(id)!.dynamicImporters.length);
  const uses = new Map<string, number>();
  for (const id of screens.flatMap((screen) => needsOf([screen]))) uses.set(id, (uses.get(id) ?? 0) + 1);
  const fileOf = new Map<string, string>();
  const isLight = (id: string) =>
    needsOf([id]).reduce((sum, each) => sum + (fileOf.has(each) ? 0 : build.getModuleInfo(each)!.code!.length), 0) <
    light;
  const also: Record<string, () => string[]> = {
    app: () => needsOf([...named(sharedFiles.offer), ...named(sharedFiles.sportsbook)]).filter((id) => uses.has(id)),
    common: () =>
      [...uses]
        .filter(([id, count]) => isOwn(id) && (count >= manyScreens || (count > 1 && isLight(id))))
        .map(([id]) => id),
  };

  for (const [file, pattern] of Object.entries(sharedFiles)) {
    for (const id of needsOf([...named(pattern), ...(also[file]?.() ?? [])])) if (!fileOf.has(id)) fileOf.set(id, file);
  }
  return fileOf;
}

export function chunks(): Plugin {
  let fileOf: Map<string, string>;
  return {
    name: "chunks",
    apply: "build",
    options: ({ checks, ...options }) => ({
      ...options,
      preserveEntrySignatures: false,
      // A module that one place imports late and another at once is in a shared file by design, and sharing out takes time.
      checks: { ...checks, ineffectiveDynamicImport: false, bundlerTimings: false },
    }),
    async buildEnd(failure) {
      if (!failure) fileOf = await shareOut(this);
    },
    generateBundle(_, bundle) {
      const order = Object.keys(sharedFiles);
      for (const file of Object.values(bundle)) {
        if (file.type !== "chunk" || !order.includes(file.name)) continue;
        const allowed = ["rolldown-runtime", ...order.slice(0, order.indexOf(file.name))];
        const stray = file.imports.find((each) => !allowed.includes(bundle[each]!.name!));
        if (!stray) continue;
        const held = (bundle[stray] as Rolldown.OutputChunk).moduleIds.join("\n  ");
        this.error(`${file.fileName} would wait for ${stray}, which does not stand above it and holds\n  ${held}`);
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
