import type { Random } from "./random";

/** Some of the values are missing or of another kind. No number turns into another: nobody could notice that. */
function withHoles(value: unknown, random: Random, share: number): unknown {
  const damage = (each: unknown) =>
    random.chance(share) ? random.pick([undefined, null, "?", [], {}]) : withHoles(each, random, share);
  if (Array.isArray(value)) return value.map(damage);
  if (typeof value !== "object" || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, each]) => [key, damage(each)]));
}

/** What a broken service or proxy makes of an answer. */
export function garble(body: unknown, random: Random) {
  if (Buffer.isBuffer(body)) return body.subarray(0, body.length / 2);
  const text = typeof body === "string" ? body : JSON.stringify(body ?? null);
  if (typeof body === "string" || random.chance(0.4))
    return random.pick([text.slice(0, text.length / 2), "<html>Bad gateway</html>", "", "[]", "{}"]);
  return withHoles(JSON.parse(text), random, random.pick([0.02, 0.1, 0.3]));
}
