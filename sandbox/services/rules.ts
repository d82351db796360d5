/*
 * Walks the tree of game rules along the requested path and answers a text with a PDF, a folder
 * with a listing and an unknown name with a 404. Both routes share this walk and differ only in
 * the root that a redirect has to repeat.
 */
import { type Call, Reply, service } from "../core";
import { gameRules, type RulesFolder } from "../domain/game-rules";
import { pdf } from "../pages/help/pdf";

/** As a plain file server does: a listing for a folder, however many slashes lead to it, but only with one behind it. */
function serve({ brand, params: { rest: path } }: Call<"rest">, root: string) {
  const names = path.split("/").filter(Boolean);
  let found: RulesFolder[string] | undefined = gameRules;
  // Object.hasOwn keeps inherited names such as "constructor" from matching. After one miss the
  // value stays undefined to the end of the path.
  for (const name of names) found = typeof found === "object" && Object.hasOwn(found, name) ? found[name] : undefined;
  if (found === undefined) return new Reply({ status: 404 });
  if (typeof found === "string") {
    return pdf(names.at(-1)!.split(".")[0]!, [
      `1. ${found}`,
      "2. Pot participa doar persoanele care au împlinit 18 ani.",
      `3. Contestațiile se trimit la ${brand.name} în cel mult 30 de zile.`,
    ]);
  }
  // With the root "/ro", a rest of "/x" is sent on to "/ro/x/".
  if (!path.endsWith("/")) {
    const location = encodeURI(`https://rules.${brand.name.toLowerCase()}.example${root}${path}/`);
    return new Reply({ status: 301, headers: { location } });
  }
  return Object.entries(found).map(([name, entry]) => ({
    name,
    type: typeof entry === "string" ? "file" : "directory",
    mtime: "Mon, 02 Mar 2026 09:00:00 GMT",
  }));
}

service("rules", "", { "GET /ro*": (call) => serve(call, "/ro"), "GET /mrl/ro*": (call) => serve(call, "/mrl/ro") });
