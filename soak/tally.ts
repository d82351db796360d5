import type { Heard } from "../sandbox/core/world";
import type { Entry } from "../sandbox/domain/ledger";
import type { SandboxControl } from "../test/sandbox-control";
import { moneyRequests } from "./traffic";

const counted = {
  ...moneyRequests,
  login: { address: /player\/login$/ },
  logout: { address: /player\/logout$/ },
  "game round": { address: /\/spin$/ },
};

/** Counts what a run has really done. */
export class Tally {
  readonly #counts = new Map<string, number>();
  #heardUntil = 0;

  constructor(private readonly sandbox: SandboxControl) {}

  add(what: string) {
    this.#counts.set(what, (this.#counts.get(what) ?? 0) + 1);
  }

  /** The sandbox keeps only its latest calls, so they are counted along the way. */
  async countCalls() {
    const lists = await Promise.all(["POST ", "PUT "].map((method) => this.sandbox.calls(method)));
    const fresh: Heard[] = lists.flat().filter(({ at }) => at > this.#heardUntil);
    for (const call of fresh) {
      this.#heardUntil = Math.max(this.#heardUntil, call.at);
      const isLive = /live-cashout|LiveBetting/.test(call.address + JSON.stringify(call.body));
      for (const [kind, { address }] of Object.entries(counted))
        if (address.test(call.address)) this.add(`heard: ${isLive ? "live " : ""}${kind}`);
    }
  }

  async summary(since: number) {
    const ledger = await this.sandbox.read<Record<string, { entries: Entry[] }>>("ledger");
    for (const { at, kind, product = "" } of Object.values(ledger).flatMap(({ entries }) => entries))
      if (at > since && kind !== "correction") this.add(`booked: ${product} ${kind}`.replace("  ", " "));
    for (const { message } of await this.sandbox.outbox("crash")) this.add(`reported: ${String(message).slice(0, 90)}`);
    return [...this.#counts]
      .toSorted(([a], [b]) => a.localeCompare(b))
      .map(([what, count]) => `${String(count).padStart(6)} ${what}`)
      .join("\n");
  }
}
