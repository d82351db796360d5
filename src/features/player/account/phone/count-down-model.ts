import { computed, signal } from "@preact/signals";
import { LumoraLocale } from "#/texts";

const waitSeconds = 60;

const formatSeconds = (seconds: number) => `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, "0")}`;

/** The minute that a code may take to come. It goes by the clock: timers rest while the player reads the message. */
export class CountDownModel {
  readonly #secondsLeft = signal(waitSeconds);
  #timer?: ReturnType<typeof setInterval>;

  readonly resendLabel = computed(() => {
    const [text, left] = [LumoraLocale.current.resendSms, this.#secondsLeft.value];
    return left > 0 && left < waitSeconds ? `${text} (${formatSeconds(left)})` : text;
  });

  startTimer() {
    this.stopTimer();
    const startedAt = Date.now();
    this.#secondsLeft.value = waitSeconds;
    this.#timer = setInterval(() => {
      this.#secondsLeft.value = waitSeconds - Math.round((Date.now() - startedAt) / 1000);
      if (this.#secondsLeft.peek() <= 0) this.stopTimer();
    }, 1000);
  }

  stopTimer() {
    clearInterval(this.#timer);
  }
}
