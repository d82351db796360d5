// The operator's own service for the tickets that a player keeps: agency codes and tickets from a shop.
import { type Call, field, Reply, service } from "../../core";
import { savedTicketsOf } from "../../domain/bookmaker/saved-tickets";
import { type Ticket, ticketWithCode } from "../../domain/bookmaker/ticket";
import { playersOf } from "../../domain/players";
import { notFound } from "./sports-platform";
import { gatewayTicket } from "./wire/gateway-ticket";
import { platformTicket } from "./wire/platform-ticket";
import { ticketPage } from "./wire/ticket-page";

/**
 * The names of a player's lists; the routes below use prepared and retail.
 */
type List = keyof ReturnType<typeof savedTicketsOf>;

const apiKeys = ["d2a61f9e-7c04-4e3b-a85d-1b9f6e20c7a4", "4f1e9b7c-a2d8-4c60-95e3-0d7a3b8f1e62"];

/**
 * The routes below all reach this check, either through playerWithId or, when removing, directly.
 * A new route that calls neither would be open without a key.
 */
function requireKey({ headers }: Call) {
  if (!apiKeys.includes(String(headers["x-api-key"])))
    throw new Reply({ status: 401, body: { message: "Unknown API key" } });
}

/**
 * Ids are compared as text because they arrive in the query or as a string field. A missing id
 * matches nobody and gives the 404.
 */
function playerWithId(call: Call, id: unknown) {
  requireKey(call);
  const player = playersOf(call.world).find((each) => String(each.id) === id);
  if (!player) throw new Reply({ status: 404, body: { message: "Unknown player" } });
  return player;
}

function pageOf(call: Call, tickets: Ticket[]) {
  return ticketPage(tickets, call.query.skip, call.query.take);
}

function save(call: Call, list: List, playerKey: string, codeKey: string) {
  // The arguments are evaluated first, so an unknown key or player is refused before the ticket is
  // looked up. The result must be the stored array itself, since the unshift below is what saves
  // the ticket.
  const saved = savedTicketsOf(call.world, playerWithId(call, field(call.body, playerKey, "string")))[list];
  const ticket = ticketWithCode(call.world, field(call.body, codeKey, "string"));
  // The prepared list takes only tickets in that state, and the retail list takes the others
  // except rejected ones. For an unknown code this can still be true with the retail list, so the
  // next line tests the ticket itself as well.
  const isOfList = ticket?.state !== "rejected" && (ticket?.state === "prepared") === (list === "prepared");
  // A ticket that already belongs to a player cannot be saved, whichever list is meant.
  if (!ticket || ticket.player || !isOfList) throw notFound();
  if (saved.includes(ticket)) throw new Reply({ status: 409, body: { message: "The ticket is saved already" } });
  // Added at the front, so the first page starts with the ticket saved last.
  saved.unshift(ticket);
  return { id: ticket.id };
}

/**
 * The request names a ticket but no player, so the players' lists are searched in turn and the
 * search stops at the first one that holds the id.
 */
function remove(call: Call<"id">, list: List) {
  requireKey(call);
  for (const player of playersOf(call.world)) {
    const saved = savedTicketsOf(call.world, player)[list];
    const at = saved.findIndex(({ id }) => String(id) === call.params.id);
    // The void drops the array that splice returns, so the route has no result to send.
    if (at >= 0) return void saved.splice(at, 1);
  }
  throw notFound();
}

service("sportsbook-api", "/api/v1", {
  "GET /betslip": (call) => {
    const { prepared } = savedTicketsOf(call.world, playerWithId(call, call.query.externalUserId));
    // A saved ticket can leave the prepared state later, so the state is checked again when
    // reading. It stays in the list but is no longer shown.
    const unpaid = prepared.filter(({ state }) => state === "prepared" && call.query.brand === "CRB");
    return {
      data: pageOf(call, unpaid).map((ticket) => ({
        id: ticket.id,
        ticket: { ...platformTicket(ticket), ticketHashes: ticket.code },
      })),
    };
  },
  "POST /betslip": (call) => save(call, "prepared", "externalUserId", "code"),
  "DELETE /betslip/delete/:id": (call) => remove(call, "prepared"),

  "GET /ticket-history": (call) => {
    const { retail } = savedTicketsOf(call.world, playerWithId(call, call.query.username));
    return { data: pageOf(call, retail).map((ticket) => ({ id: ticket.id, details: gatewayTicket(ticket) })) };
  },
  "POST /ticket-history": (call) => save(call, "retail", "username", "ticketCode"),
  "DELETE /ticket-history/:id": (call) => remove(call, "retail"),

  "GET /ticket": (call) => {
    const player = playerWithId(call, call.query.playerId);
    // Codes that match no ticket become empty arrays, which flatMap removes, so one bad code does
    // not spoil the others.
    const tickets = (call.query.ticketCodes ?? "").split(",").flatMap((code) => ticketWithCode(call.world, code) ?? []);
    // Tickets of other players are left out without an error, so the answer can be shorter than
    // the list of codes.
    const own = tickets.filter((ticket) => ticket.player === player);
    return { tickets: own.map(({ code, bonusBani }) => ({ ticketCode: code, hasBonusMoney: bonusBani > 0 })) };
  },
});
