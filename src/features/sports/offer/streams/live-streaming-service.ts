import { settings } from "#/config";
import { ReplaySubject } from "rxjs";
import { askTwice, BaseRestApiRequestHandler, instanceOf, parseJsonToMap, parseJsonToString } from "#/core";
import { callService, log } from "#/platform";

export interface LiveStreamingData {
  /** The page that names the stream's playlist. */
  readonly pageUrl: string;
}

/** By `idMatch`. */
export type LiveStreams = ReadonlyMap<string, LiveStreamingData>;

class LiveStreamsRequestHandler extends BaseRestApiRequestHandler {
  get host() {
    return settings.liveStreamsApiHost;
  }
}

/** Which live matches have a video stream, and where it plays. */
export class LiveStreamingService {
  static get instance() {
    return instanceOf(this);
  }

  streams: LiveStreams = new Map();
  readonly streamsSubject = new ReplaySubject<LiveStreams>(1);

  /** On a failure the known streams stay. */
  async fetchStreams() {
    try {
      const answer = await new LiveStreamsRequestHandler().sendRequest("get", "api/v1/streams");
      const pages = parseJsonToMap(answer, "data");
      this.streams = new Map(Object.keys(pages).map((id) => [id, { pageUrl: parseJsonToString(pages, id) }]));
      this.streamsSubject.next(this.streams);
    } catch (error) {
      log.warn("The list of streams could not be fetched", error);
    }
  }

  /** The address of the HLS playlist that the page names; "" when there is none or the page cannot be had. */
  async getLiveStreamingMultimediaUrl(pageUrl: string) {
    try {
      const signal = AbortSignal.timeout(60_000);
      const read = () => callService(new URL(pageUrl).href, { signal }).then((answer) => answer.text());
      return /src="(https?:\/\/[^"]+\.m3u8)"/.exec(await askTwice(read, signal))?.[1] ?? "";
    } catch {
      return "";
    }
  }
}
