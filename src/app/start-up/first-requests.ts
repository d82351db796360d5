import { RemoteConfig, settings } from "#/config";
import { instanceOf } from "#/core";
import { setGateway } from "#/platform";
import { AppLanguageModel } from "#/texts";
import { needsOf } from "./ways-in";

/** What the first screen waits for. It is asked for side by side, by whichever of the page's two scripts runs first. */
export class FirstRequests {
  static get instance() {
    return instanceOf(this);
  }

  readonly address = new URL(location.href);
  readonly remoteConfig: Promise<void>;
  readonly texts: Promise<void>;
  /** Never fails: the screen asks again for what did not come, and tells of it. */
  readonly needs: Promise<unknown>;
  /** The app's own script has come for them. */
  areTaken = false;

  constructor() {
    setGateway(settings.gateway);
    this.remoteConfig = RemoteConfig.instance.initialise();
    this.remoteConfig.catch(() => undefined); // `main` reports it, but may not be there yet.
    // Before the needs: the services answer in the app's language.
    this.texts = AppLanguageModel.instance.initLocale();
    this.needs = Promise.allSettled(needsOf(this.address).map(async (need) => need()));
  }
}
