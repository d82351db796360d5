import { signal } from "@preact/signals";
import { Subscription } from "rxjs";
import { instanceOf } from "#/core";
import { appLifecycleSubject, isForeground } from "#/platform";
import { UserModel } from "#/session";
import { showRealityCheckDialog } from "./reality-check-dialog";

const hour = 3_600_000;

/** Reminds a logged-in player of the time, after each hour with the app in the foreground. */
export class RealityCheckService {
  static get instance() {
    return instanceOf(this);
  }

  readonly elapsedHours = signal(0);
  readonly #listeners = new Subscription();
  /** Until the next reminder, as of the last pause or reminder. Undefined without a player. */
  #timeLeft?: number;
  #running?: { since: number; timer: ReturnType<typeof setTimeout> };
  #dialog?: { close: () => void };

  start() {
    const user = UserModel.instance;
    const begin = () => {
      if (user.isLoggedIn.peek()) this.#timeLeft ??= hour;
      this.#resumeTimer();
    };
    this.#listeners.add(user.authenticationSubject.subscribe(begin));
    // Not every "logged out" stops the clock: a silent renewal is the same stretch of play.
    this.#listeners.add(user.sessionEnded.subscribe(() => this.#stopTimer()));
    this.#listeners.add(
      appLifecycleSubject.subscribe((state) => (state === "resumed" ? this.#resumeTimer() : this.#pauseTimer())),
    );
  }

  dispose() {
    this.#listeners.unsubscribe();
    this.#pauseTimer();
  }

  #resumeTimer() {
    if (this.#running || this.#timeLeft === undefined || !isForeground()) return;
    const timer = setTimeout(() => this.#onRealityCheckReceived(), this.#timeLeft);
    this.#running = { since: performance.now(), timer };
  }

  #pauseTimer() {
    if (!this.#running || this.#timeLeft === undefined) return;
    clearTimeout(this.#running.timer);
    this.#timeLeft -= performance.now() - this.#running.since;
    this.#running = undefined;
  }

  #stopTimer() {
    this.#pauseTimer();
    this.#timeLeft = undefined;
    this.#dialog?.close();
    this.elapsedHours.value = 0;
  }

  #onRealityCheckReceived() {
    this.#running = undefined;
    this.#timeLeft = hour;
    this.#resumeTimer();
    this.elapsedHours.value++;
    if (this.#dialog) return;
    const dialog = showRealityCheckDialog(this.elapsedHours);
    this.#dialog = dialog;
    void dialog.result.then(() => (this.#dialog = undefined));
  }
}

/** Runs with the app's first code: a download that fails later must not cost the reminder. */
export const startRealityCheck = () => RealityCheckService.instance.start();
