import type Hls from "hls.js";
import { log } from "#/platform";

type Stop = "paused" | "failed";

/** Plays one HLS stream in a video element. Every start begins anew, at the live edge. */
export class StreamPlayback {
  readonly #video: HTMLVideoElement;
  readonly #address: string;
  readonly #onStopped: (why: Stop) => void;
  #hls: Hls | undefined;
  #turn = 0;
  /** A script can read a stream only if its server allows other origins. The browser's own player need not ask. */
  #isLeftToBrowser = false;

  constructor(video: HTMLVideoElement, address: string, onStopped: (why: Stop) => void) {
    this.#video = video;
    this.#address = address;
    this.#onStopped = onStopped;
  }

  async start() {
    const turn = ++this.#turn;
    try {
      const Hls = this.#isLeftToBrowser ? undefined : (await import("hls.js")).default;
      if (turn !== this.#turn) return;
      this.#hls?.destroy();
      this.#hls = undefined;
      if (Hls?.isSupported()) {
        this.#hls = new Hls({ maxBufferLength: 25, backBufferLength: 30 });
        this.#hls.on(Hls.Events.ERROR, (_, { fatal, error }) => fatal && turn === this.#turn && this.#giveUp(error));
        this.#hls.loadSource(this.#address);
        this.#hls.attachMedia(this.#video);
      } else this.#video.src = this.#address;
      // A browser that will not start by itself leaves that to the play button.
      this.#video
        .play()
        .catch(({ name }: DOMException) => name === "NotAllowedError" && turn === this.#turn && this.pause());
    } catch (error) {
      if (turn === this.#turn) this.#fail(error);
    }
  }

  /** Also stops downloading. It is told from here: a video that has not begun has no "pause" event. */
  pause(why: Stop = "paused") {
    this.#turn++;
    this.#video.pause();
    this.#hls?.stopLoad();
    this.#onStopped(why);
  }

  dispose() {
    this.pause();
    this.#hls?.destroy();
    this.#video.removeAttribute("src");
    this.#video.load();
  }

  #giveUp(error: unknown) {
    const hasBegun = this.#video.readyState > HTMLMediaElement.HAVE_NOTHING;
    if (hasBegun || !this.#video.canPlayType("application/vnd.apple.mpegurl")) return this.#fail(error);
    this.#isLeftToBrowser = true;
    void this.start();
  }

  #fail(error: unknown) {
    log.warn("The stream could not be played", error);
    this.pause("failed");
  }
}
