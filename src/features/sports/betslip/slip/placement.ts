import { Subscription, timer } from "rxjs";
import {
  BalanceCubit,
  mayHaveBeenBooked,
  TicketApiDataProvider,
  type TicketList,
  ticketListChanged,
} from "#/features/sports/tickets";

export const verdictWait = 10_000;

interface Steps<Answer> {
  /** Undefined when the platform knows no such request. Throws when it cannot be asked. */
  check(requestUuid: string): Promise<Answer | undefined>;
  onChecked(answer: Answer): void;
  /** Certainly not booked. */
  onNotCreated(failure?: unknown): void;
  /** Booked or not: nobody could tell. */
  onUnknown(): void;
}

/** One press of the place button. Once it has ended, nothing that it asked for is heard any more. */
export class Placement {
  readonly #waiting = new Subscription();
  readonly #requestUuid: string;
  /** The id that the platform gave in its answer to the post. */
  #ticketUuid = "";

  constructor(requestUuid: string) {
    this.#requestUuid = requestUuid;
  }

  get isWaiting() {
    return !this.#waiting.closed;
  }

  isMeantBy(requestUuid: string) {
    return [this.#requestUuid, this.#ticketUuid].includes(requestUuid);
  }

  end() {
    this.#waiting.unsubscribe();
  }

  whenOverdue(work: () => void) {
    this.#waiting.add(timer(verdictWait).subscribe(work));
  }

  /** Posts the ticket, once, and checks it by its request id if no verdict ends the placement in time. */
  async post<Answer>(body: object, steps: Steps<Answer>) {
    try {
      this.#ticketUuid = (await TicketApiDataProvider.instance.createTicket(body, this.#requestUuid)).ticketUuid;
      if (!this.#ticketUuid) return this.#conclude(() => steps.onNotCreated());
    } catch (failure) {
      if (!mayHaveBeenBooked(failure)) return this.#conclude(() => steps.onNotCreated(failure));
    }
    this.whenOverdue(() => void this.#check(steps));
  }

  #check<Answer>(steps: Steps<Answer>) {
    // A post that the platform has acknowledged may still be booked, even if the check does not know it yet.
    const onMissing = this.#ticketUuid ? steps.onUnknown : steps.onNotCreated;
    return steps.check(this.#ticketUuid || this.#requestUuid).then(
      (answer) => this.#conclude(() => (answer ? steps.onChecked(answer) : onMissing())),
      () => this.#conclude(steps.onUnknown),
    );
  }

  #conclude(step: () => void) {
    if (!this.isWaiting) return;
    this.end();
    step();
  }
}

/** After a ticket was booked, or may have been. */
export function reloadBalanceAnd(list: TicketList) {
  BalanceCubit.instance.updateBalance();
  ticketListChanged.next(list);
}
