import type { Call } from "./call";

type Names<Path> = Path extends `${string}:${infer Name}/${infer Rest}`
  ? Name | Names<Rest>
  : Path extends `${string}:${infer Name}`
    ? Name
    : Path extends `${string}*`
      ? "rest"
      : never;

type Calls<Key extends string> = { [K in Key]: (call: Call<Names<K>>) => unknown };

interface Route {
  key: string;
  method: string;
  pattern: RegExp;
  run: (call: Call) => unknown;
}

export const foreignLabel = "pages";
export const services = new Map<string, Route[]>();

/**
 * The calls of one service, as "METHOD /path/:name"; a closing "*" is the parameter `rest`. `label` is the first
 * label of its host name. Tables with the same label add up, and a path with fewer parameters goes first.
 */
export function service<Key extends string>(label: string, base: string, calls: Calls<Key>) {
  const routes = services.get(label) ?? [];
  for (const [call, run] of Object.entries<Route["run"]>(calls)) {
    const [method = "", path = ""] = call.split(" ");
    const key = `${method} ${base}${path}`;
    if (routes.some((route) => route.key === key)) throw new Error(`${label} answers ${key} twice`);
    const pattern = (base + path)
      .replaceAll(".", "\\.")
      .replace(/:(\w+)/g, "(?<$1>[^/]+)")
      .replace("*", "(?<rest>.*)");
    routes.push({ key, method, pattern: new RegExp(`^${pattern}$`), run });
  }
  const looseness = ({ key }: Route) => key.split(/[:*]/).length;
  services.set(
    label,
    routes.sort((a, b) => looseness(a) - looseness(b)),
  );
}

/** Pages, pictures and files of an outside party, on the foreign origin below `base`. */
export const pages = <Key extends string>(base: string, calls: Calls<Key>) => service(foreignLabel, base, calls);

const gates = new Map<string, (call: Call) => void>();

/** Runs before every call of a service, in whichever file: it refuses by throwing. */
export const gate = (label: string, check: (call: Call) => void) => void gates.set(label, check);

export function findRoute(label: string, method: string, path: string) {
  for (const { method: own, pattern, run } of services.get(label) ?? []) {
    const found = own === method && pattern.exec(path);
    if (!found) continue;
    const params = Object.entries(found.groups ?? {}).map(([name, value]) => [name, decodeURIComponent(value)]);
    const gated = (call: Call) => {
      gates.get(label)?.(call);
      return run(call);
    };
    return { run: gated, params: Object.fromEntries(params) as Record<string, string> };
  }
  return undefined;
}
