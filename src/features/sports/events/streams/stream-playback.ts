import type Hls from "hls.js";
import { log } from "#/platform";

/** Plays one HLS stream in a video element. Every start begins anew, at the live edge. */
export class StreamPlayback {
  readonly #video: HTMLVideoElement;
  readonly #address: string;
  readonly #onFailed: () => void;
  #hls: Hls | undefined;
  #turn = 0;

  constructor(video: HTMLVideoElement, address: string, onFailed: () => void) {
    this.#video = video;
    this.#address = address;
    this.#onFailed = onFailed;
  }

  async start() {
    const turn = ++this.#turn;
    try {
      const { default: Hls } = await import("hls.js");
      if (turn !== this.#turn) return;
      this.#hls?.destroy();
      if (Hls.isSupported()) {
        this.#hls = new Hls({ maxBufferLength: 25, backBufferLength: 30 });
        this.#hls.on(Hls.Events.ERROR, (_, { fatal, error }) => fatal && this.#fail(error));
        this.#hls.loadSource(this.#address);
        this.#hls.attachMedia(this.#video);
      } else this.#video.src = this.#address;
      // A browser that will not start by itself leaves that to the play button.
      this.#video.play().catch(() => undefined);
    } catch (error) {
      if (turn === this.#turn) this.#fail(error);
    }
  }

  /** Also stops downloading. */
  pause() {
    this.#turn++;
    this.#video.pause();
    this.#hls?.stopLoad();
  }

  dispose() {
    this.pause();
    this.#hls?.destroy();
  }

  #fail(error: unknown) {
    log.warn("The stream could not be played", error);
    this.pause();
    this.#onFailed();
  }
}
