/*
 * Binds the event names of the prematch ticket socket to the parsers of their verdicts. The
 * provider passes each name with its `fromJson` to one handler, which adds only the host and
 * protocol from the settings and takes `listenToEvent` and `reloadData` from its base class. All
 * subscriptions go through that one handler, so resetting its connection concerns every listener.
 */
import { settings } from "#/config";
import { instanceOf } from "#/core";
import { RegisteredSocketHandler } from "../wire/registered-socket-handler";
import { ReOfferTicket } from "./re-offer-ticket";
import { AdminTicketCancel, CodeTemplateTicketAcceptedResult, CodeTemplateTicketRejectedResult } from "./verdicts";

class SportTicketSocketHandler extends RegisteredSocketHandler {
  static get instance() {
    return instanceOf(this);
  }

  protected readonly isPunterNeeded = true;

  get host() {
    return settings.sportsTicketSocketApiHost;
  }

  protected get protocol() {
    return settings.sportsTicketSocketProtocol;
  }
}

/** The verdicts on prematch tickets. Those named "code template" answer a request for an agency code. */
export class SportsTicketSocketDataProvider {
  static get instance() {
    return instanceOf(this);
  }

  readonly #socket = SportTicketSocketHandler.instance;

  /**
   * The parsed value holds a list of tickets, each with its own `requestUuid`, by which a listener
   * tells its own placement from another.
   */
  listenToTicketAccepted() {
    return this.#socket.listenToEvent("ticketAccepted", CodeTemplateTicketAcceptedResult.fromJson);
  }

  listenToTicketRejected() {
    return this.#socket.listenToEvent("ticketRejected", CodeTemplateTicketRejectedResult.fromJson);
  }

  listenToTicketCanceled() {
    return this.#socket.listenToEvent("ticketCanceledEvent", AdminTicketCancel.fromJson);
  }

  listenToReOfferedTicket() {
    return this.#socket.listenToEvent("ticketReOffered", ReOfferTicket.fromJson);
  }

  /**
   * Shares its parser with `ticketAccepted`, so only the event name tells the two answers apart.
   */
  listenToCodeTemplateAccepted() {
    return this.#socket.listenToEvent("codeTemplateTicketAccepted", CodeTemplateTicketAcceptedResult.fromJson);
  }

  listenToCodeTemplateRejected() {
    return this.#socket.listenToEvent("codeTemplateTicketRejected", CodeTemplateTicketRejectedResult.fromJson);
  }

  /** After a login or logout: the new connection registers the new player, or none. */
  resetConnection() {
    this.#socket.reloadData();
  }
}
