import type { BrowserContext, Request, Response } from "@playwright/test";

/** The requests that move money, each with the presses that ask for it. */
export const moneyRequests = {
  ticket: { address: /tickets\/add\.json/, press: /^placeBet|^"Acceptă"/ },
  "cash-out": { address: /tickets\/cashout\.json|\/v1\/cashout\/[^/]+\/\d/, press: /^"CONFIRMĂ"/ },
  deposit: { address: /payment\/deposit$/, press: /^newDepositButton/ },
  withdrawal: { address: /payment\/withdrawal$|clubs\/withdraw$/, press: /^withdrawalCardContinueButton/ },
  "cancelled withdrawal": { address: /withdrawal\/cancel/, press: /^cancelPendingWithdrawalDialogButtonKey/ },
};

/** Follows what the app sends from any tab, and holds its money requests against the player's presses. */
export class Traffic {
  readonly #underWay = new Map<Request, number>();
  /** Presses less requests. A double tap is one press. */
  readonly #credit = new Map<string, number>();
  readonly #ticketIds = new Set<string>();
  /** What was refused for its session. That used no press, so the app may send it again, once. */
  readonly #refused = new Set<string>();
  #repeated: string[] = [];
  #wasInstantRefused = false;

  constructor(tabs: BrowserContext) {
    tabs.on("request", (request) => this.#hear(request));
    tabs.on("requestfinished", (request) => this.#underWay.delete(request));
    tabs.on("requestfailed", (request) => this.#underWay.delete(request));
    tabs.on("response", (response) => {
      if (/clubs\/withdraw$/.test(response.url()))
        this.#wasInstantRefused = response.status() >= 400 && response.status() < 500;
    });
  }

  /** Whether a request of the last seconds still waits for its answer. */
  isBusy(within = 2000) {
    return [...this.#underWay.values()].some((since) => Date.now() - since < within);
  }

  pressed(control: string) {
    for (const [kind, { press }] of Object.entries(moneyRequests)) if (press.test(control)) this.#book(kind, 1);
  }

  /** What was sent unasked or twice since the last time. */
  takeFindings() {
    const unasked = [...this.#credit].filter(([, credit]) => credit < 0).map(([kind]) => kind);
    for (const kind of unasked) this.#credit.delete(kind);
    return [...unasked.map((kind) => `a ${kind} was sent without a press of its own`), ...this.#repeated.splice(0)];
  }

  /** A press that has sent nothing by now excuses no later request. */
  forgetPresses() {
    this.#credit.clear();
    this.#refused.clear();
  }

  #book(kind: string, change: number) {
    this.#credit.set(kind, (this.#credit.get(kind) ?? 0) + change);
  }

  #hear(request: Request) {
    if (["fetch", "script", "document"].includes(request.resourceType())) this.#underWay.set(request, Date.now());
    if (request.method() === "GET") return;
    const { pathname, searchParams } = new URL(request.url());
    const [kind] = Object.entries(moneyRequests).find(([, { address }]) => address.test(pathname)) ?? [];
    if (!kind) return;
    // An instant withdrawal that the agency refuses goes on as a regular one.
    const goesOn = this.#wasInstantRefused && request.postData()?.includes("REGULAR");
    if (kind === "withdrawal") this.#wasInstantRefused = false;
    if (this.#isSecondTry(request)) return;
    if (!goesOn) this.#book(kind, -1);
    const id = searchParams.get("requestUuid");
    if (id && this.#ticketIds.has(id)) this.#repeated.push(`the ticket ${id} was sent twice`);
    if (id) this.#ticketIds.add(id);
  }

  #isSecondTry(request: Request) {
    const content = request.url() + request.postData();
    if (this.#refused.delete(content)) return true;
    const hear = (answer: Response | null) => answer?.status() === 401 && this.#refused.add(content);
    request.response().then(hear, () => undefined);
    return false;
  }
}
