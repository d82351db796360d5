import { type Command, command, commands, notes, reports, stateReport } from "./commands";
import { feeds } from "./feeds";
import { html, htmlPage, Markup } from "./markup";
import { Reply } from "./reply";
import { services } from "./routes";
import type { Rule, World } from "./world";

command("advance", "Moves the world's clock, and runs what falls due.", { ms: 60_000 }, (world, { ms }) =>
  world.clock.advance(ms),
);

command(
  "rule",
  "The next answers whose address contains the text fail, change, wait, never come, break off or arrive damaged.",
  { match: "", times: 1, status: 0, body: "", delay: 0, silent: false, cut: false, garbled: false },
  (world, { status, body, ...rule }) => {
    world.rules.push({ ...rule, status: status || undefined, body: body === "" ? undefined : body } satisfies Rule);
  },
);

command("clear-rules", "Drops all rules.", {}, (world) => void (world.rules = []));

command("drop", "Cuts the sockets and streams whose address contains the text.", { feed: "" }, (world, { feed }) => {
  for (const connection of world.connections) if (connection.address.includes(feed)) connection.close();
});

stateReport("time", (world) => ({ now: world.now, iso: new Date(world.now) }));
stateReport("rules", (world) => world.rules);
stateReport("connections", (world) => [...world.connections].map(({ address }) => address));

/** Carried out by the server, which holds the worlds. */
const newWorld = {
  about: "A fresh world. Reload the app afterwards.",
  fields: { seed: 1, prematch: 600, live: 40, calm: false, stopped: false },
};

export function control(world: World, method: string, name: string, given: Record<string, unknown>) {
  const chosen = method === "POST" ? commands.get(name) : undefined;
  if (chosen) return chosen.run(world, given) ?? { done: true };
  if (method === "GET") {
    if (name === "") return controlPage(world);
    if (name === "routes") return routeList();
    if (name === "calls") return world.calls.filter(({ address }) => address.includes((given.match as string) ?? ""));
    if (name === "state") return Object.fromEntries([...reports].map(([key, read]) => [key, read(world)]));
    if (reports.has(name)) return reports.get(name)!(world);
  }
  throw new Reply({ status: 404, body: { message: `There is no ${method} /control/${name}` } });
}

function routeList() {
  const routes = [...services].flatMap(([label, list]) => list.map(({ key }) => key.replace(" ", ` ${label}`)));
  return [...routes, ...[...feeds.keys()].map((address) => `OPEN ${address}`)];
}

function input(name: string, usual: Command["fields"][string]) {
  if (typeof usual === "object")
    return html`<select name="${name}">
      ${usual.map((choice) => html`<option>${choice}</option>`)}
    </select>`;
  if (typeof usual === "boolean") return html`<input type="checkbox" name="${name}" ${usual && "checked"} />`;
  return html`<input
    name="${name}"
    value="${usual}"
    type="${typeof usual === "number" ? "number" : "text"}"
    step="any"
  />`;
}

const form = ([name, { about, fields }]: [string, Omit<Command, "run">]) =>
  html`<details>
    <summary><b>${name}</b> ${about}</summary>
    <form data-name="${name}">
      ${Object.entries(fields).map(([key, usual]) => html`<label>${key} ${input(key, usual)}</label>`)}
      <button>Run</button><output></output>
    </form>
  </details>`;

const script = new Markup(`<script>
addEventListener("submit", async (event) => {
  event.preventDefault();
  const form = event.target;
  const valueOf = (field) => (field.type === "checkbox" ? field.checked : field.type === "number" ? Number(field.value) : field.value);
  const body = Object.fromEntries([...form.querySelectorAll("[name]")].map((field) => [field.name, valueOf(field)]));
  const response = await fetch("/control/" + form.dataset.name, { method: "POST", body: JSON.stringify(body) });
  form.querySelector("output").textContent = await response.text();
});
</script>`);

const style = `body{max-width:640px;margin:auto}details{margin:8px 0;padding:12px;border-radius:8px;background:#fff}
form{display:grid;gap:8px;margin-top:12px}label{display:flex;justify-content:space-between;align-items:center;gap:8px}
output{overflow-wrap:anywhere}nav a{display:inline-block;padding:6px 8px 6px 0}td{padding:2px 8px 2px 0;vertical-align:top}`;

function controlPage(world: World) {
  const links = ["state", "calls", "routes", ...reports.keys()].map(
    (name) => html`<a href="/control/${name}">${name}</a>`,
  );
  const forms = [...commands, ["world", newWorld] as [string, typeof newWorld]].sort(([a], [b]) => a.localeCompare(b));
  return htmlPage(
    "Sandbox",
    html`<h1>Sandbox</h1>
      <nav><a href="/">the app</a>${links}</nav>
      ${notes.map((write) => write(world))}
      <h2>Commands</h2>
      ${forms.map(form)}${script}`,
    style,
  );
}
