/*
 * Gives the prematch client its rules for combining markets, prepares tickets under a code, turns
 * down re-offers, and shows tickets by punter or by code. The routes first require a known
 * company, which they take from a header or from the query. Preparing only answers true, so the
 * ticket itself is looked up by code in another call.
 */
import { field, service } from "../../core";
import { prepare, takeReOffer } from "../../domain/bookmaker/placement";
import { combiningMarkets } from "../../domain/bookmaker/risk";
import { slipResult } from "../../domain/bookmaker/settlement";
import { historyOf, type Ticket, ticketOfRequest, ticketWithCode } from "../../domain/bookmaker/ticket";
import { languageOf, punterWithUuid, requireCompany } from "../../domain/offer";
import { notFound } from "./sports-platform";
import { gatewayTicket } from "./wire/gateway-ticket";
import { readPrematchSlip, returnAddressOf } from "./wire/read-slips";
import { ticketPage } from "./wire/ticket-page";

/** What a list can be filtered by. Here a ticket that has won or lost is still one that was accepted. */
const filtersOf = (ticket: Ticket) => ({
  status: ticket.state === "rejected" || ticket.state === "cancelled" ? ticket.state : "accepted",
  resolutionStatus: slipResult(ticket),
  cashouted: ticket.state === "cashedOut" ? "1" : "0",
});

service("sports-gateway", "", {
  "GET /web/config": ({ headers }) => {
    requireCompany(headers.companyuuid);
    return { allowedCombiningMarkets: combiningMarkets };
  },

  "POST /generate-web-code": ({ world, query, body }) => {
    requireCompany(query.companyUuid);
    const ticket = field(body, "ticket", "object");
    const requestUuid = field(field(body, "metadata", "object"), "requestUuid", "string");
    // A repeated request id prepares nothing and still answers true. The slip is read only for a
    // new id, so a retry does not depend on the offer still being the same.
    if (!ticketOfRequest(world, requestUuid)) {
      prepare(world, readPrematchSlip(world, ticket), { requestUuid, ...returnAddressOf(ticket) });
    }
    return true;
  },

  "DELETE /web/reject-re-offer-tickets": ({ world, headers, body }) => {
    requireCompany(headers["x-rovo-dozoz-company-uuid"]);
    // The re-offer that was taken is not used any further; only whether there was one decides
    // between an empty answer and a 404.
    return takeReOffer(world, field(field(body, "ticket", "object"), "id", "number")) ? {} : notFound();
  },

  "GET /punters-ticket-list/:uuid": ({ world, query, params }) => {
    requireCompany(query.companyUuid);
    const player = punterWithUuid(world, params.uuid);
    if (!player) throw notFound();
    // A filter that is absent from the query passes everything. One that is present lists accepted
    // values in capitals, separated by commas: "filter[status]=ACCEPTED,REJECTED" keeps a
    // cashed-out ticket but not a cancelled one.
    const passes = (ticket: Ticket) =>
      Object.entries(filtersOf(ticket)).every(
        ([name, value]) => query[`filter[${name}]`]?.split(",").includes(value.toUpperCase()) ?? true,
      );
    // Filtering comes before paging, so the offset counts matching tickets only.
    const tickets = historyOf(world, player, "prematch").filter(passes);
    const page = ticketPage(tickets, query["page[offset]"], query["page[limit]"]);
    return { items: page.map((ticket) => gatewayTicket(ticket)) };
  },

  "GET /check-code/:code": ({ world, query, params }) => {
    requireCompany(query.companyUuid);
    const ticket = ticketWithCode(world, params.code);
    return ticket ? gatewayTicket(ticket, languageOf(query.language)) : notFound();
  },
});
