/*
 * Lottery periods are fetched from a settings file and turned into countdown texts that change
 * every second. A resumed app loads the file and starts the timer anew from the clock; any other
 * state stops it. The two signals share one order, so a text belongs to the lottery at the same
 * index.
 */
import { signal } from "@preact/signals";
import { settings } from "#/config";
import { askTwice, decodeJson, instanceOf, type Json, parseJsonToInt, parseJsonToRecords } from "#/core";
import { appLifecycleSubject, callService, isForeground, log } from "#/platform";

/** Both in minutes. */
interface HomeLotteryData {
  readonly roundPeriod: number;
  readonly offsetInMinutes: number;
}

const readLottery = (json: Json): HomeLotteryData => ({
  roundPeriod: parseJsonToInt(json, "roundPeriod"),
  offsetInMinutes: parseJsonToInt(json, "offsetInMinutes"),
});

const hour = 3600;
/**
 * The % operator keeps the sign of its left side: -200 % 300 is -200, and this makes it 100.
 */
const modulo = (value: number, by: number) => ((value % by) + by) % by;
/**
 * Takes "HH:mm:ss" out of the ISO text, which is in UTC, so the device's time zone does not shift
 * the result.
 */
const clockText = (seconds: number) => new Date(seconds * 1000).toISOString().slice(11, 19);

/** The periods count from the start of the hour, and whole hours are dropped. */
function secondsToDraw({ roundPeriod, offsetInMinutes }: HomeLotteryData, now: Date) {
  // At 14:03:20 with a period of 5, 200 seconds of the hour are gone and -200 modulo 300 leaves
  // 100. With a period of 60 and an offset of 30 it is 3400, then 5200, and without the whole hour
  // 1600. A result of 0 becomes a full period, since the draw is due right now.
  const toBoundary = modulo(-(now.getMinutes() * 60 + now.getSeconds()), roundPeriod * 60);
  return modulo(toBoundary + offsetInMinutes * 60, hour) || roundPeriod * 60;
}

/** Counts down to the next draw of each of Corbello's frequent lotteries. */
export class HomeLotteryModel {
  static get instance() {
    return instanceOf(this);
  }

  readonly lotteries = signal<readonly HomeLotteryData[]>([]);
  /** "HH:mm:ss", in the order of `lotteries`. */
  readonly countdownTexts = signal<readonly string[]>([]);

  #countdownTimer: ReturnType<typeof setInterval> | undefined;
  readonly #lifecycle = appLifecycleSubject.subscribe((state) =>
    state === "resumed" ? void this.#load() : clearInterval(this.#countdownTimer),
  );

  async fetchLotteryData() {
    const response = await askTwice(() => callService(settings.homeLotteryFile));
    if (response.status !== 200) return;
    const lotteries = parseJsonToRecords(decodeJson(await response.text()), "data", readLottery);
    // A period of 0 must not get through: the modulo would give NaN, the fallback 0, and the next
    // tick would show 23:59:59.
    this.lotteries.value = lotteries.filter(({ roundPeriod }) => roundPeriod > 0);
  }

  calculateCountdown() {
    const draws = this.lotteries.peek().map((lottery) => ({ ...lottery, left: secondsToDraw(lottery, new Date()) }));
    // Stopping the old timer first keeps a single one running, however often this is called.
    clearInterval(this.#countdownTimer);
    this.#countdownTimer = setInterval(() => {
      this.countdownTexts.value = draws.map((draw) => clockText(--draw.left));
      // Zero is shown for its own second and only then topped up, so a period of 5 goes from
      // 00:00:00 to 00:04:59.
      for (const draw of draws) if (draw.left % hour === 0) draw.left += draw.roundPeriod * 60;
    }, 1000);
  }

  dispose() {
    this.#lifecycle.unsubscribe();
    clearInterval(this.#countdownTimer);
  }

  async #load() {
    await this.fetchLotteryData().catch((error: unknown) => log.warn("The lotteries were not loaded", error));
    // The app may have been left or the model disposed during the request. A timer started then
    // would have nothing to stop it. After a failed load the countdown still starts, with the
    // lotteries from before.
    if (isForeground() && !this.#lifecycle.closed) this.calculateCountdown();
  }
}
