import { BaseRestApiRequestHandler, parseJsonToStringMap } from "#/core";
import { firebaseApp, type FirebaseSettings, log, viaGateway } from "#/platform";
import { settings } from "../settings";

const fetchTimeout = 10_000;
const minimumFetchInterval = 60_000;

/** Where the remote values come from: each key with its raw text. */
export interface RemoteConfigSource {
  fetch(): Promise<Record<string, string>>;
  /** Calls back whenever the values may have changed. Returns the way to stop. */
  watch(onChange: () => void): () => void;
}

/** One JSON document, and server-sent events that announce its changes. */
class HttpSource extends BaseRestApiRequestHandler implements RemoteConfigSource {
  get host() {
    return settings.remoteConfigHost;
  }

  async fetch() {
    return parseJsonToStringMap(await this.sendRequest("get", "/v1/config", { timeout: fetchTimeout }), "values");
  }

  watch(onChange: () => void) {
    let events: EventSource;
    let retry: ReturnType<typeof setTimeout>;
    const open = () => {
      events = new EventSource(viaGateway(`https://${this.host}/v1/updates`));
      // A change made while the stream was closed is announced to nobody.
      events.onopen = events.onmessage = onChange;
      // The browser reconnects a broken stream by itself, but not one that was refused.
      events.onerror = () => events.readyState === events.CLOSED && (retry = setTimeout(open, minimumFetchInterval));
    };
    open();
    return () => {
      clearTimeout(retry);
      events.close();
    };
  }
}

function firebaseSource(firebase: FirebaseSettings): RemoteConfigSource {
  const opened = Promise.all([firebaseApp(firebase), import("firebase/remote-config")]).then(([app, sdk]) => {
    const config = sdk.getRemoteConfig(app);
    config.settings = { fetchTimeoutMillis: fetchTimeout, minimumFetchIntervalMillis: minimumFetchInterval };
    return { sdk, config };
  });
  return {
    async fetch() {
      const { sdk, config } = await opened;
      await sdk.fetchAndActivate(config);
      return Object.fromEntries(Object.entries(sdk.getAll(config)).map(([key, value]) => [key, value.asString()]));
    },
    watch(onChange) {
      const observer = { next: onChange, error: log.warn, complete: onChange };
      const stop = opened.then(({ sdk, config }) => sdk.onConfigUpdate(config, observer));
      return () => void stop.then((unsubscribe) => unsubscribe());
    },
  };
}

export const remoteConfigSource = () => (settings.firebase ? firebaseSource(settings.firebase) : new HttpSource());
