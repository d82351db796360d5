/*
 * Places tickets for a signed-in player and reports on them afterwards. Placing answers only that
 * the request was received; the client then asks for the outcome with the same requestUuid, which
 * ties the two calls together. Live and prematch tickets share these routes but are read and
 * written in different formats. The punter, metadata and not-found helpers are exported for other
 * services.
 */
import { type Call, field, Reply, service } from "../../core";
import { place, takeReOffer } from "../../domain/bookmaker/placement";
import { historyOf, type Slip, ticketOfRequest } from "../../domain/bookmaker/ticket";
import { isLiveCpv, languageOf, playerOfLaunchToken, punterOf, punterUuidOf, requireCompany } from "../../domain/offer";
import type { Player } from "../../domain/players";
import { liveStatuses, liveTicket } from "./wire/live-ticket";
import { platformTicket } from "./wire/platform-ticket";
import { malformed, readLiveSlip, readPrematchSlip, returnAddressOf } from "./wire/read-slips";

/**
 * Builds the reply without throwing it, so a route may either return or throw it.
 */
export const notFound = () => new Reply({ status: 404, body: { code: 404, message: "Ticket not found" } });

export function platformPunterOf(call: Call) {
  requireCompany(call.headers["http-x-dozoz-club-uuid"]);
  return punterOf(call);
}

/** The body's metadata, which must name the player whose session it came with. */
export function metadataOf({ world, body }: Call, player: Player) {
  const metadata = field(body, "metadata", "object");
  // The sources list may name several kinds of origin; only the entry of type player is compared
  // with the session.
  const source = field(metadata, "sources", "list").find((each) => field(each, "type", "string") === "player");
  if (field(source, "uuid", "string") !== punterUuidOf(world, player))
    throw malformed("The ticket is of another player");
  return metadata;
}

function prematchSlipOf({ world }: Call, player: Player, ticket: Record<string, unknown>): Slip {
  // An ordinary ticket is read from the body. With a re-offer id, the slip kept in the offer is
  // used, so the selections and stakes in the body do not count.
  if (ticket.reOfferedTicketId === undefined) return readPrematchSlip(world, ticket);
  const offer = takeReOffer(world, field(ticket, "reOfferedTicketId", "number"));
  // A re-offer that is gone and one made to another player get the same message.
  if (offer?.original.player !== player) throw malformed("The re-offer has expired");
  return offer.slip;
}

service("sports-platform", "/web", {
  "POST /tickets/add.json": (call) => {
    const { world, headers, query, body } = call;
    const player = platformPunterOf(call);
    // The launch token in this header must lead to the same player as the session, or nothing is
    // placed.
    if (playerOfLaunchToken(world, headers["dozoz-tp-token"]) !== player)
      throw new Reply({ status: 401, body: { code: 401 } });
    const [metadata, ticket] = [metadataOf(call, player), field(body, "ticket", "object")];
    const requestUuid = field(metadata, "requestUuid", "string");
    // The id must be present in the metadata and repeated unchanged in the query.
    if (!requestUuid || requestUuid !== query.requestUuid) throw malformed("The request ids differ");

    // LiveBetting with an unknown cpvUuid leaves isLive false and then fails the next line, so it
    // is never read as a prematch ticket.
    const isLive = metadata.product === "LiveBetting" && isLiveCpv(metadata.cpvUuid);
    if (!isLive && metadata.product !== "SportsbookSM") throw malformed("Unknown product");
    // Sending the same request twice places one ticket, and both calls answer RECEIVED.
    if (!ticketOfRequest(world, requestUuid)) {
      const address = isLive ? { language: languageOf(headers["zovid-locale"]) } : returnAddressOf(ticket);
      const slip = isLive ? readLiveSlip(world, ticket) : prematchSlipOf(call, player, ticket);
      place(world, player, slip, { requestUuid, ...address });
    }
    return { requestUuid, status: "RECEIVED" };
  },

  "GET /tickets/request/:requestUuid/product/:product/check.json": (call) => {
    const player = platformPunterOf(call);
    const ticket = ticketOfRequest(call.world, call.params.requestUuid);
    const language = languageOf(call.headers["zovid-locale"]);
    if (ticket?.player !== player) throw notFound();
    const answer = ticket.product === "live" ? liveTicket(ticket, language) : platformTicket(ticket, language);
    // The product in the path must match the one in the written ticket, otherwise the ticket
    // counts as not found.
    return answer.product === call.params.product ? answer : notFound();
  },

  "GET /ticketsHistory/:file": (call) => {
    const { world, query, params } = call;
    const player = platformPunterOf(call);
    // The product id stands both in the query and in the file name, and the two must agree.
    if (!isLiveCpv(query.cpvUuid) || params.file !== `${query.cpvUuid}.json`) throw malformed("Unknown product");
    const offset = Number(query.offset);
    // The status filter runs before the slice, so paging counts matching tickets only: offset 20
    // with count 10 gives the 21st to the 30th match.
    const tickets = historyOf(world, player, "live")
      .filter(({ state }) => !query.status || query.status.split(",").includes(liveStatuses[state]))
      .slice(offset, offset + Number(query.count));
    return { data: tickets.map((ticket) => liveTicket(ticket, languageOf(query.id_language))) };
  },
});
