import { instanceOf } from "#/core";
import { AuthenticationDataProvider } from "#/features/sports/offer";
import { uuid } from "#/platform";

/** Names this run of the app, so that the platform's answers find their way back to it. */
export class RoutingKeyManager {
  static get instance() {
    return instanceOf(this);
  }

  readonly value = uuid();
}

export const languageField = () => ({ default: AuthenticationDataProvider.instance.currentISO6391Locale });

/** Every prematch ticket body carries it, so that it can be answered. */
export const routingKeyField = () => ({ value: RoutingKeyManager.instance.value });
