import { Subscription, timer } from "rxjs";
import { isJson, type Json, parseJsonToMap, textFields } from "#/core";
import { AuthenticationCubit } from "#/features/sports/offer";
import { BalanceCubit } from "#/features/sports/tickets";
import { isForeground, log, StorageService } from "#/platform";
import { UserModel } from "#/session";
import { verdictWait } from "./placement";

export interface Checked {
  readonly status: string;
  readonly serial: string;
}

interface Steps {
  /** Undefined when the platform knows no such request. Throws when it cannot be asked. */
  check(requestUuid: string): Promise<Checked | undefined>;
  tell(verdict: { requestUuid: string; serial: string; isAccepted: boolean }): void;
  giveBack(slip: Json): void;
}

/**
 * The bets of a ticket that has no verdict yet, kept aside so that no tab offers them again. The tab that sent it may be
 * closed or reloaded before it knows, so any other asks the platform, and gives the bets back if nothing was booked.
 */
export class SentSlip {
  readonly #key: string;
  readonly #steps: Steps;
  #wait = Subscription.EMPTY;
  #isDisposed = false;

  constructor(slipKey: string, steps: Steps) {
    this.#key = `${slipKey}_sent`;
    this.#steps = steps;
  }

  keep(requestUuid: string, slip: object) {
    this.#wait.unsubscribe();
    StorageService.instance.save(this.#key, { requestUuid, slip, loginId: UserModel.instance.loginId });
  }

  drop() {
    StorageService.instance.remove(this.#key);
  }

  /** For a slip that was sent elsewhere, if there is one. */
  watch() {
    this.#wait.unsubscribe();
    if (!this.#stored || this.#isDisposed) return;
    const wait = (this.#wait = new Subscription());
    const ask = () =>
      this.#ask(wait)
        .catch((error: unknown) => log.warn("A sent ticket could not be checked", error))
        .then(() => wait.closed || this.watch());
    wait.add(timer(verdictWait).subscribe(() => void ask()));
  }

  dispose() {
    this.#isDisposed = true;
    this.#wait.unsubscribe();
  }

  get #stored() {
    const json = StorageService.instance.get(this.#key);
    if (!isJson(json)) return undefined;
    return { ...textFields(json, "requestUuid", "loginId"), slip: parseJsonToMap(json, "slip") };
  }

  async #ask(wait: Subscription) {
    const sent = this.#stored;
    if (!sent || !isForeground() || !AuthenticationCubit.instance.isUserAuthenticated) return;
    if (sent.loginId !== UserModel.instance.loginId) return this.drop();
    const [{ requestUuid }, isSamePlayer] = [sent, UserModel.instance.watchPlayer()];
    const answer = await this.#steps.check(requestUuid);
    const status = answer?.status.toUpperCase();
    if (wait.closed || !isSamePlayer() || this.#stored?.requestUuid !== requestUuid || status === "PENDING") return;
    this.drop();
    BalanceCubit.instance.updateBalance();
    const isRefused = status === "REJECTED";
    if (!answer || isRefused) this.#steps.giveBack(sent.slip);
    if (isRefused || status === "OPEN")
      this.#steps.tell({ requestUuid, serial: answer!.serial, isAccepted: !isRefused });
  }
}
