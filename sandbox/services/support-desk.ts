/*
 * Takes support tickets, numbers them within their world and passes them to the outbox, and also
 * serves a drawing of a head with a headset. The two halves share nothing: tickets belong to one
 * service and the drawing to another.
 */
import { type Call, field, Reply, service, svg, worldState } from "../core";
import { sendOut } from "../domain/outbox";

/**
 * The number last given out, so a world's first ticket is 7001.
 */
const ticketsOf = worldState(() => ({ lastId: 7000 }));

/**
 * Turns away a request with an authorization header before it reads the body, so such a request
 * uses up no number.
 */
function createTicket({ world, body, headers }: Call) {
  // The sandbox plays the gateway too, which alone knows the agent's credential.
  if (headers.authorization) throw new Reply({ status: 400, body: { error: "The app must send no credential" } });
  const ticket = field(body, "ticket", "object");
  const requester = field(ticket, "requester", "object");
  // The same number goes to the outbox and back to the app, which ties the two together.
  const id = ++ticketsOf(world).lastId;
  sendOut(world, "support-ticket", {
    id,
    subject: field(ticket, "subject", "string"),
    priority: field(ticket, "priority", "string"),
    text: field(field(ticket, "comment", "object"), "body", "string"),
    name: field(requester, "name", "string"),
    email: field(requester, "email", "string"),
  });
  return new Reply({ status: 201, body: { ticket: { id, status: "new" } } });
}

service("support-desk", "/api/v2", { "POST /tickets": createTicket });

const supportPicture = () =>
  svg(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 160 160">
<circle cx="80" cy="80" r="76" fill="#dfe7f5"/><path d="M32 139a50 40 0 0 1 96 0 76 76 0 0 1-96 0" fill="#24406f"/>
<circle cx="80" cy="72" r="29" fill="#f2c6a0"/>
<g fill="none" stroke="#2d323d" stroke-linecap="round"><path d="M46 70a34 36 0 0 1 68 0" stroke-width="6"/>
<path d="M46 68v12m68-12v12" stroke-width="13"/><path d="M114 82q-2 15-24 15" stroke-width="4"/>
<path d="M70 68v3m20-3v3M71 82q9 7 18 0" stroke-width="3.5"/></g><circle cx="89" cy="97" r="5" fill="#2d323d"/></svg>`);

// The brand in the second path is matched but not read.
service("cdn", "/app", { "GET /images/support.svg": supportPicture, "GET /:brand/images/support.svg": supportPicture });
