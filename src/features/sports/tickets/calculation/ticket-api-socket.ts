import { filter } from "rxjs";
import { settings } from "#/config";
import { instanceOf } from "#/core";
import { ticketModeString } from "../slip/modes";
import { PreMatchTicket } from "../slip/prematch-ticket";
import { RegisteredSocketHandler } from "../wire/registered-socket-handler";
import { languageField } from "../wire/routing-key-manager";
import { CalculateTicketResult } from "./calculate-ticket-result";

class TicketApiSocketHandler extends RegisteredSocketHandler {
  static get instance() {
    return instanceOf(this);
  }

  protected readonly isPunterNeeded = false;

  get host() {
    return settings.ticketSocketCalculatorApiHost;
  }

  protected get protocol() {
    return settings.ticketCalculatorSocketProtocol;
  }
}

/** The ticket calculator. Its answers name no request: they come in order, and the last one holds. */
export class TicketApiSocketDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  /** Asks for the price of a ticket whose payment is the stake less the tax. */
  sendTicket(ticket: PreMatchTicket) {
    TicketApiSocketHandler.instance.sendMessage("calculateTicket", {
      requestUuid: settings.companyUuid,
      calculateSelectedSystems: ticket.type !== ticketModeString.system,
      calculateWays: true,
      language: languageField(),
      deliveryPlatform: "Web",
      ticket: PreMatchTicket.toMap(ticket),
    });
  }

  calculateTicket() {
    return TicketApiSocketHandler.instance.listenToEvent("calculateTicketResult", CalculateTicketResult.fromJson);
  }

  /** An answer that was on its way at such a moment never comes. */
  disconnections() {
    return TicketApiSocketHandler.instance.connected$.pipe(filter((isConnected) => !isConnected));
  }

  /** Every connection registers by itself; this is for an answer that says "Please register". */
  sendRegistration() {
    TicketApiSocketHandler.instance.sendRegistration();
  }
}
