import { settings } from "#/config";
import { BehaviorSubject, distinctUntilChanged, EMPTY, interval, switchMap, tap } from "rxjs";
import { BaseApiSocketHandler, decodeJson, instanceOf, type Json, parseJsonToString } from "#/core";
import { WorkerSockets } from "../feeds/worker-sockets";
import { AuthenticationDataProvider } from "../login/authentication-data-provider";
import { readLiveMessage } from "./records/messages";
import { textOfPacked } from "./unpack";

const keepAliveInterval = 10_000;
const beatsToAwaitState = 3;

/** Unpacks what the worker has not: at once, not by the browser's own streams, so that messages keep their order. */
function decode(message: Json) {
  const body = decodeJson(typeof message.text === "string" ? message.text : textOfPacked(message.data));
  return readLiveMessage(parseJsonToString(message, "type"), body);
}

/** The live feed. Every connection subscribes in the app's language and names the player, if there is one. */
export class LiveApiSocketHandler extends BaseApiSocketHandler {
  static get instance() {
    return instanceOf(this);
  }

  readonly #hasState = new BehaviorSubject(false);
  /** Replays whether this connection has brought a state. Changes mean nothing without the state that they change. */
  readonly hasState$ = this.#hasState.pipe(distinctUntilChanged());

  readonly #keepAlive = this.connected$
    .pipe(
      tap((isConnected) => (isConnected ? this.#subscribe() : this.#hasState.next(false))),
      switchMap((isConnected) => (isConnected ? interval(keepAliveInterval) : EMPTY)),
    )
    .subscribe((beat) => {
      this.#send("serviceAlive");
      // The feed sends it only when asked.
      if (!this.#hasState.value && (beat + 1) % beatsToAwaitState === 0) this.#subscribe();
    });

  get host() {
    return settings.liveApiSocketHost;
  }

  protected override get queryParams() {
    return { cpv: settings.liveApiCpv, product: "live", protocol: "sio1", contentEncoding: "deflate" };
  }

  protected get protocol() {
    return settings.liveApiSocketProtocol;
  }

  protected override loadClient() {
    return WorkerSockets.instance.loadClient({ protocol: this.protocol, isPacked: true });
  }

  messageStream() {
    return this.listenToEvent("message", (json) => {
      const message = decode(json);
      if (message.type === "state") this.#hasState.next(true);
      return message;
    });
  }

  subscribeMatches(matches: string[]) {
    this.#send("subscribeMatches", { requireState: true, matches });
  }

  unsubscribeMatches(matches: string[]) {
    this.#send("unsubscribeMatches", { matches });
  }

  override dispose() {
    this.#keepAlive.unsubscribe();
    super.dispose();
  }

  /** Nothing waits for the next connection, which starts from a new subscription anyway. */
  #send(type: string, data?: Json) {
    this.sendMessage("message", { type, data }, { volatile: true });
  }

  #subscribe() {
    this.#hasState.next(false);
    const { currentISO6391Locale, authInfo } = AuthenticationDataProvider.instance;
    this.sendMessage("subscribe", {
      language: currentISO6391Locale,
      deliveryPlatform: "WebSubscribe",
      subscribeMode: "topSportBets",
      useBetAssist: true,
      encoding: "deflate",
      subscribeOptions: {
        autoSubscribe: true,
        betCount: 7,
        fullBetMeta: true,
        excludeBetGroups: false,
        excludeMeta: false,
        emptyState: false,
      },
    });
    if (authInfo.uuid) this.#send("login", { uuid: authInfo.uuid });
  }
}
