// Tells verdicts: those on prematch tickets on a feed of their own, those on live tickets on the live feed.
import { linksOf, type World } from "../../core";
import { reOfferIdOf, verdictGiven } from "../../domain/bookmaker/placement";
import { type Slip, type Ticket, ticketChanged } from "../../domain/bookmaker/ticket";
import { punterUuidOf } from "../../domain/offer";
import { sendLive } from "../live/feed";
import { registeredFeed, registrations } from "./registrations";
import { liveTicket } from "./wire/live-ticket";
import { platformSlip, platformTicket } from "./wire/platform-ticket";

const sportsTickets = registeredFeed("sports-tickets");

/** The last element of a list is no part of the message. */
const envelope = (element: object) => [element, {}];

function messageOf(world: World, ticket: Ticket, reOffer?: Slip): [string, unknown] {
  const { language } = ticket;
  const data = platformTicket(ticket, language);
  const prefix = ticket.player ? "ticket" : "codeTemplateTicket";
  if (reOffer) {
    const offer = {
      reOfferedMessage: ticket.message,
      receivedTime: world.now,
      originalTicket: { ...data, id: ticket.id },
      reOfferedTicket: { ...platformSlip(reOffer, language), id: reOfferIdOf(ticket) },
    };
    return ["ticketReOffered", envelope({ data: offer })];
  }
  if (ticket.state === "cancelled") {
    return [
      "ticketCanceledEvent",
      { id: ticket.id, ticketHashes: data.ticketHashes[0], ticketRequest: data.ticketRequest },
    ];
  }
  if (ticket.state !== "rejected") return [`${prefix}Accepted`, envelope({ data })];
  const riskManagement = { rules: [{ message: ticket.message }] };
  return [
    `${prefix}Rejected`,
    envelope({ errors: [{ code: 400, detail: "Rejected", data: { ...data, riskManagement } }] }),
  ];
}

const tellLive = (world: World, ticket: Ticket) =>
  sendLive(
    world,
    "ticketUpdate",
    ({ player, language }) => player && player === ticket.player && liveTicket(ticket, language),
  );

verdictGiven.listen((world, { ticket, reOffer }) => {
  if (ticket.product === "live") return tellLive(world, ticket);
  const punterUuid = ticket.player && punterUuidOf(world, ticket.player);
  for (const link of linksOf(world, sportsTickets)) {
    const client = registrations.get(link);
    // A verdict goes to the run that asked; a cancellation to wherever the player is by now.
    const isMeant =
      ticket.state === "cancelled" ? client?.punterUuid === punterUuid : client?.routingKey === ticket.routingKey;
    if (client && isMeant) link.send(...messageOf(world, ticket, reOffer));
  }
});

ticketChanged.listen((world, ticket) => {
  if (ticket.product === "live" && (ticket.state === "won" || ticket.state === "lost")) tellLive(world, ticket);
});
