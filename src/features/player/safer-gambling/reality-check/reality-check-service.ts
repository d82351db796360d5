import { signal } from "@preact/signals";
import { merge, type Subscription } from "rxjs";
import { instanceOf, parseJsonToInt, parseJsonToString } from "#/core";
import { appLifecycleSubject, isForeground, StorageService } from "#/platform";
import { UserModel } from "#/session";
import { showRealityCheckDialog } from "./reality-check-dialog";

const hour = 3_600_000;
/** At most this much is lost when the page is killed without a word. */
const savingPeriod = 15_000;
const key = "time_played";

/** What one login has played, in all its tabs and over its reloads. */
interface Play {
  readonly loginId: string;
  /** In milliseconds. */
  readonly played: number;
  readonly answeredHours: number;
}

/** Reminds a logged-in player of the time, after each hour with the app in the foreground. */
export class RealityCheckService {
  static get instance() {
    return instanceOf(this);
  }

  readonly elapsedHours = signal(0);
  #listeners?: Subscription;
  #play?: Play;
  #running?: { since: number; timer: ReturnType<typeof setTimeout> };
  #dialog?: { close: () => void };

  start() {
    const { authenticationSubject, sessionEnded } = UserModel.instance;
    this.#listeners = merge(authenticationSubject, sessionEnded, appLifecycleSubject).subscribe(() => this.#advance());
    // Saving here would have two tabs answer each other for ever.
    this.#listeners.add(StorageService.instance.changedElsewhere(key).subscribe(() => this.#update()));
  }

  dispose() {
    this.#listeners?.unsubscribe();
    clearTimeout(this.#running?.timer);
  }

  #advance(answeredHours = 0) {
    this.#update(answeredHours);
    // A tab that wakes after a logout must not write over the next player's time.
    const isStillLoggedIn = UserModel.instance.watchPlayer();
    if (this.#play && isStillLoggedIn()) StorageService.instance.save(key, this.#play);
  }

  #update(answeredHours = 0) {
    const play = (this.#play = this.#playUntilNow(answeredHours));
    clearTimeout(this.#running?.timer);
    this.#running = undefined;
    if (play && isForeground()) {
      const timer = setTimeout(() => this.#advance(), Math.min(savingPeriod, hour - (play.played % hour)));
      this.#running = { since: performance.now(), timer };
    }
    this.elapsedHours.value = Math.floor((play?.played ?? 0) / hour);
    this.#showReminder(this.elapsedHours.peek() > (play?.answeredHours ?? 0));
  }

  /** Whichever tab has counted further is right, so two windows side by side do not count twice. */
  #playUntilNow(answeredHours: number): Play | undefined {
    const { loginId } = UserModel.instance;
    if (!loginId) return undefined;
    const own = this.#play?.loginId === loginId ? this.#play : undefined;
    const record = StorageService.instance.get(key);
    const stored = parseJsonToString(record, "loginId") === loginId ? record : undefined;
    const ran = this.#running ? performance.now() - this.#running.since : 0;
    return {
      loginId,
      played: Math.max(own ? own.played + ran : 0, parseJsonToInt(stored, "played")),
      answeredHours: Math.max(answeredHours, own?.answeredHours ?? 0, parseJsonToInt(stored, "answeredHours")),
    };
  }

  #showReminder(isDue: boolean) {
    if (!isDue) {
      this.#dialog?.close();
      this.#dialog = undefined;
    } else if (!this.#dialog) {
      const dialog = showRealityCheckDialog(this.elapsedHours);
      this.#dialog = dialog;
      void dialog.result.then(() => {
        if (this.#dialog === dialog) this.#advance(this.elapsedHours.peek());
      });
    }
  }
}

/** Runs with the app's first code: a download that fails later must not cost the reminder. */
export const startRealityCheck = () => RealityCheckService.instance.start();
