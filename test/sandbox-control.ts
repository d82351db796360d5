import type { Heard, Rule, WorldOptions } from "../sandbox/core/world";

/** Small and quiet, unless a test asks for more. */
export const testWorld: Partial<WorldOptions> = { seed: 7, calm: true, prematch: 80, live: 8 };

/** Steers one world of the sandbox, for unit tests and journeys alike. */
export class SandboxControl {
  constructor(
    private readonly origin: () => string,
    private readonly cookie = "",
  ) {}

  /** Any command of the control page. */
  run<Answer = unknown>(command: string, given: object = {}) {
    return this.#ask<Answer>(command, { method: "POST", body: JSON.stringify(given) });
  }

  /** Any report of the control page. */
  read<Answer = unknown>(report: string) {
    return this.#ask<Answer>(report, {});
  }

  rule(rule: Partial<Rule>) {
    return this.run("rule", rule);
  }

  flag(name: string, value: unknown) {
    return this.run("flag", { name, value });
  }

  /** The requests and socket messages whose address contains `match`, oldest first. */
  calls(match: string) {
    return this.read<Heard[]>(`calls?match=${encodeURIComponent(match)}`);
  }

  async outbox(kind: string) {
    return (await this.read<Record<string, unknown>[]>("outbox")).filter((sent) => sent.kind === kind);
  }

  /** A player's money in the ledger, in lei. */
  async balance(userName = "demo") {
    return (await this.read<Record<string, { money: number }>>("ledger"))[userName]!.money / 100;
  }

  async #ask<Answer>(path: string, init: RequestInit) {
    const response = await fetch(`${this.origin()}/control/${path}`, { ...init, headers: { cookie: this.cookie } });
    if (!response.ok) throw new Error(`/control/${path}: ${await response.text()}`);
    return (await response.json()) as Answer;
  }
}
