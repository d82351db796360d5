import { RemoteConfig, settings } from "#/config";
import { instanceOf } from "#/core";
import { FirstLobby } from "#/features/casino";
import { setGateway } from "#/platform";
import { AppLanguageModel, AppLocale } from "#/texts";

/** What the first screen waits for. It is asked for side by side, by whichever of the page's two scripts runs first. */
export class FirstRequests {
  static get instance() {
    return instanceOf(this);
  }

  readonly remoteConfig: Promise<void>;
  readonly lobby: Promise<void> | undefined;

  constructor() {
    setGateway(settings.gateway);
    this.remoteConfig = RemoteConfig.instance.initialise();
    this.remoteConfig.catch(() => undefined); // `main` reports it, but may not be there yet.

    // The catalogue answers in the app's language, which is Romanian until the other texts have come.
    const { storedLocale } = AppLanguageModel.instance;
    if (storedLocale !== AppLocale.ro) AppLanguageModel.instance.prepare(storedLocale);
    else if (BRAND !== "PLV") this.lobby = FirstLobby.instance.ask();
  }
}
