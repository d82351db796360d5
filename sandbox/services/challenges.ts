import { field, Reply, service, type World, worldState } from "../core";

const tokensOf = worldState(() => new Set<string>());

/** A solved challenge is good for one login. */
export const redeemChallenge = (world: World, token: string) => tokensOf(world).delete(token);

const script = `{
  const address = new URL("token", document.currentScript.src);
  window.turnstile = {
    render(container, options) {
      fetch(address, { method: "POST", body: JSON.stringify({ sitekey: options.sitekey }) })
        .then((response) => (response.ok ? response.json() : Promise.reject(response.status)))
        .then(({ token }) => options.callback(token), (code) => options["error-callback"]?.(String(code)));
      return "widget";
    },
    remove() {},
  };
}`;

service("challenges", "/turnstile/v0", {
  "GET /api.js": () => new Reply({ body: script, headers: { "content-type": "text/javascript" } }),
  "POST /token": ({ world, body }) => {
    if (!/^0x[\w-]{22}$/.test(field(body, "sitekey", "string"))) throw new Reply({ status: 400 });
    const token = `0.${world.random.code(40)}`;
    tokensOf(world).add(token);
    return { token };
  },
});
