import {
  exhaustMap,
  filter,
  interval,
  map,
  merge,
  NEVER,
  skip,
  startWith,
  Subject,
  Subscription,
  switchMap,
  takeUntil,
} from "rxjs";
import { isJson, type Json, parseJsonToDouble, parseJsonToStringList, textFields } from "#/core";
import { AuthenticationCubit, AuthenticationDataProvider } from "#/features/sports/offer";
import { appLifecycleSubject, claimForPage, isForeground, log, nextSeen, StorageService } from "#/platform";
import { type Verdict, verdictWait } from "./placement";

export interface SentTicket {
  readonly requestUuid: string;
  /** The id under which the platform knows it, once it has answered the post. */
  readonly ticketUuid: string;
  /** Whose it is. */
  readonly punter: string;
  readonly picks: readonly string[];
  readonly stake: number;
  /** The slip that was sent, for as long as its bets are kept off the device's slip. */
  readonly slip: Json | undefined;
  /** The slip held other bets beside its own when it was sent. */
  readonly isAmongOthers: boolean;
  /** The player knows that it may still be booked, so that another ticket of the same bets is meant as one. */
  readonly isKnownOpen: boolean;
  /** The player already takes it for placed, though it was still pending. */
  readonly isToldPlaced: boolean;
  /** Nobody could tell its end, and the player has sent another in its place. */
  readonly isReplaced: boolean;
}

interface Steps {
  isAwaited(requestUuid: string): boolean;
  /** Undefined when the platform knows no such request. Throws when it cannot be asked. */
  check(requestUuid: string): Promise<Verdict | undefined>;
  hear(requestUuid: string, verdict: Verdict | undefined): void;
}

const readTicket = (json: Json): SentTicket => ({
  ...textFields(json, "requestUuid", "ticketUuid", "punter"),
  picks: parseJsonToStringList(json, "picks"),
  stake: parseJsonToDouble(json, "stake"),
  slip: isJson(json.slip) ? json.slip : undefined,
  isAmongOthers: json.isAmongOthers === true,
  isKnownOpen: json.isKnownOpen === true,
  isToldPlaced: json.isToldPlaced === true,
  isReplaced: json.isReplaced === true,
});

/**
 * The tickets whose last word the player has not heard yet. They are kept on the device: whatever becomes of the tab that
 * sent one, the tab in front asks the platform until there is something to tell.
 */
export class SentTickets {
  readonly #key: string;
  readonly #steps: Steps;
  readonly #running = new Subscription();
  readonly #changes = new Subject<void>();
  readonly #missing = new Set<string>();
  /** The tickets that only this tab may tell of, each with the way to let go. */
  readonly #claims = new Map<string, () => void>();
  readonly #released = new Subject<string>();

  constructor(slipKey: string, steps: Steps) {
    this.#key = `${slipKey}_sent`;
    this.#steps = steps;
    const returns = merge(appLifecycleSubject.pipe(skip(1)), AuthenticationCubit.instance.states$);
    const turns = merge(returns.pipe(map(() => false)), interval(verdictWait).pipe(map(() => true)));
    const asking = merge(this.#changes, StorageService.instance.changedElsewhere(this.#key)).pipe(
      startWith(undefined),
      switchMap(() => (this.#all.length ? turns : NEVER)),
      exhaustMap((isOverdue) => this.#ask(isOverdue)),
    );
    this.#running.add(asking.subscribe());
  }

  /** Those of the present player, oldest first. */
  get owed() {
    const punter = AuthenticationDataProvider.instance.authInfo.uuid;
    return this.#all.filter((ticket) => punter !== "" && ticket.punter === punter);
  }

  find(id: string) {
    return this.owed.find(({ requestUuid, ticketUuid }) => id !== "" && [requestUuid, ticketUuid].includes(id));
  }

  add(ticket: Pick<SentTicket, "requestUuid" | "picks" | "stake" | "slip" | "isAmongOthers">) {
    const punter = AuthenticationDataProvider.instance.authInfo.uuid;
    const untold = { isKnownOpen: false, isToldPlaced: false, isReplaced: false };
    this.#keep([...this.#all, { ...ticket, ...untold, punter, ticketUuid: "" }]);
  }

  update(requestUuid: string, changed: Partial<SentTicket>) {
    this.#keep(this.#all.map((ticket) => (ticket.requestUuid === requestUuid ? { ...ticket, ...changed } : ticket)));
  }

  /** Whether this tab may tell the end of a ticket: one tab does, and while its result is open that is the tab. */
  async claim(requestUuid: string) {
    if (this.#claims.has(requestUuid)) return true;
    let letGo = () => {};
    const isFree = await claimForPage(requestUuid, new Promise((done) => (letGo = done)));
    if (isFree) this.#claims.set(requestUuid, letGo);
    return isFree;
  }

  release(requestUuid: string) {
    this.#claims.get(requestUuid)?.();
    this.#claims.delete(requestUuid);
    this.#released.next(requestUuid);
  }

  /** What the player has been told of a ticket that is still open. */
  note(requestUuid: string, told: Partial<Pick<SentTicket, "isKnownOpen" | "isToldPlaced">>) {
    this.#onceSeen(requestUuid, () => this.update(requestUuid, told));
  }

  /** The player has been told the end. */
  strike(requestUuid: string) {
    this.#onceSeen(requestUuid, () => this.#keep(this.#all.filter((ticket) => ticket.requestUuid !== requestUuid)));
  }

  dispose() {
    this.#running.unsubscribe();
  }

  #onceSeen(requestUuid: string, work: () => void) {
    const isLeft = this.#released.pipe(filter((left) => left === requestUuid));
    this.#running.add(nextSeen.pipe(takeUntil(isLeft)).subscribe(work));
  }

  get #all() {
    const stored = StorageService.instance.get(this.#key);
    return Array.isArray(stored) ? stored.filter(isJson).map(readTicket) : [];
  }

  #keep(tickets: readonly SentTicket[]) {
    StorageService.instance.save(this.#key, tickets.length ? tickets : undefined);
    this.#changes.next();
  }

  async #ask(isOverdue: boolean) {
    for (const { requestUuid, ticketUuid } of isForeground() ? this.owed : []) {
      if (this.#steps.isAwaited(requestUuid) || !(await claimForPage(requestUuid, Promise.resolve()))) continue;
      try {
        const verdict = await this.#steps.check(ticketUuid || requestUuid);
        // The platform may lag behind its answer to the post: a ticket must be missing twice.
        if (verdict || this.#missing.has(requestUuid)) this.#steps.hear(requestUuid, verdict);
        else if (isOverdue) this.#missing.add(requestUuid);
      } catch (error) {
        log.warn("A sent ticket could not be checked", error);
      }
    }
  }
}
