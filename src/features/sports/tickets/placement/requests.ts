import { settings } from "#/config";
import { AuthenticationDataProvider } from "#/features/sports/offer";
import { uuid } from "#/platform";
import { LiveTicket } from "../slip/live-ticket";
import { AgencyTicket, PreMatchTicket } from "../slip/prematch-ticket";
import { languageField, routingKeyField } from "../wire/routing-key-manager";

export interface CreateTicketMetaData {
  readonly product: string;
  readonly deliveryPlatform: string;
  readonly cpvUuid: string;
  readonly paymentMethod: string;
  /** The platform books a request id once only; the ticket is later checked by it. */
  readonly requestUuid: string;
  readonly playerUuid: string;
  readonly productInstanceUuid: string;
}

const newRequest = (product: string, cpvUuid: string, productInstanceUuid: string): CreateTicketMetaData => ({
  product,
  deliveryPlatform: "Web",
  cpvUuid,
  paymentMethod: "VirtualMoney",
  requestUuid: uuid(),
  playerUuid: AuthenticationDataProvider.instance.authInfo.uuid,
  productInstanceUuid,
});

export const CreateTicketMetaData = {
  /** For one prematch placement or re-offer acceptance of the current player, under a new request id. */
  forPrematch: () => newRequest("SportsbookSM", settings.prematchCpvUuid, settings.prematchProductInstanceUuid),

  /** For one live placement of the current player, under a new request id. */
  forLive: () => newRequest("LiveBetting", settings.liveApiCpv, settings.liveProductInstanceUuid),

  toMap(metadata: CreateTicketMetaData, isAgencyTicket = false) {
    const { playerUuid, productInstanceUuid, paymentMethod, requestUuid, ...origin } = metadata;
    if (isAgencyTicket) return { ...origin, requestUuid, sources: [] };
    const sources = [
      { type: "player", uuid: playerUuid },
      { type: "productInstance", uuid: productInstanceUuid },
    ];
    return { ...origin, paymentMethod, requestUuid, sources };
  },
};

interface RequestParams<Ticket> {
  readonly metadata: CreateTicketMetaData;
  readonly ticket: Ticket;
}

export const CreatePreMatchTicketRequestParams = {
  toMap: ({ metadata, ticket }: RequestParams<PreMatchTicket>) => ({
    metadata: CreateTicketMetaData.toMap(metadata),
    ticket: PreMatchTicket.toMap(ticket),
  }),
};

export const CreateAgencyTicketRequestParams = {
  toMap: ({ metadata: { deliveryPlatform, requestUuid }, ticket }: RequestParams<PreMatchTicket>) => ({
    metadata: { deliveryPlatform, requestUuid },
    ticket: AgencyTicket.toMap(ticket),
  }),
};

/** Accepts a re-offer, which it names by the id of the offered ticket alone. */
export const ReOfferTicketRequestParams = {
  toMap: ({ metadata, ticket }: RequestParams<{ readonly reOfferedTicketId: number }>) => ({
    metadata: CreateTicketMetaData.toMap(metadata),
    ticket: { reOfferedTicketId: ticket.reOfferedTicketId, language: languageField(), routingKey: routingKeyField() },
  }),
};

export const CreateLiveTicketRequestParams = {
  toMap: ({ metadata, ticket }: RequestParams<LiveTicket>, { isAgencyTicket = false } = {}) => ({
    metadata: CreateTicketMetaData.toMap(metadata, isAgencyTicket),
    ticket: LiveTicket.toMap(ticket, isAgencyTicket),
  }),
};
