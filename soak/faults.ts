import type { Random } from "../sandbox/core/random";
import type { Rule } from "../sandbox/core/world";
import type { SandboxControl } from "../test/sandbox-control";

const services =
  `pgapi balance /player sports- sportsbook-api live distribution gamecms content/ remote-config gamification
  roata leaderboards cashout ticket-calculator SEND OPEN POST`.split(/\s+/);

/** Spoils the next answers of an address, or of any. Says what it did. */
export async function spoilAnswers(sandbox: SandboxControl, random: Random, match = random.pick(services)) {
  const harm = random.pick<Partial<Rule>>([
    { delay: random.pick([300, 2000, 12_000, 70_000]) },
    { delay: random.pick([300, 2000]) },
    { status: random.pick([400, 401, 404, 429, 500, 503]) },
    { garbled: true },
    { garbled: true },
    { silent: true },
    { cut: true },
  ]);
  const rule = { match, times: services.includes(match) ? random.pick([1, 1, 2, 3, 4, 10]) : 1, ...harm };
  await sandbox.rule(rule);
  return `fault ${JSON.stringify(rule)}`;
}

/** Something goes wrong, or changes, at the services. Says what. */
export async function disturb(sandbox: SandboxControl, random: Random) {
  if (random.chance(0.6)) return spoilAnswers(sandbox, random);
  const verdicts = ["reject", "re-offer", "pending", "cancel-later", "silence", "answer-lost"];
  const [command, given] = random.pick<[string, object]>([
    ["drop", {}],
    ["drop", { feed: random.pick(["live", "sports-", "distribution"]) }],
    ["expire-sessions", {}],
    ["verdict", { kind: random.pick(verdicts) }],
    ["goal", {}],
    ["instant-withdrawals", { available: random.chance(0.5) }],
  ]);
  // A goal needs a match that is being played.
  await sandbox.run(command, given).catch(() => undefined);
  return `${command} ${JSON.stringify(given)}`;
}
