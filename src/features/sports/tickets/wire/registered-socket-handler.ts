import { filter } from "rxjs";
import { settings } from "#/config";
import { BaseApiSocketHandler } from "#/core";
import { AuthenticationDataProvider } from "#/features/sports/offer";
import { languageField, RoutingKeyManager } from "./routing-key-manager";

/** A feed that answers only a client that has given its routing key on this connection. */
export abstract class RegisteredSocketHandler extends BaseApiSocketHandler {
  protected abstract readonly isPunterNeeded: boolean;

  constructor() {
    super();
    this.connected$.pipe(filter(Boolean)).subscribe(() => this.sendRegistration());
  }

  protected override get queryParams() {
    return { companyUuid: settings.companyUuid };
  }

  sendRegistration() {
    const punterUuid = this.isPunterNeeded ? AuthenticationDataProvider.instance.authInfo.uuid : "";
    this.sendMessage("registration", {
      type: punterUuid ? "Punter" : "Web",
      language: languageField(),
      data: { routingKey: RoutingKeyManager.instance.value, ...(punterUuid && { punterUuid }) },
    });
  }
}
