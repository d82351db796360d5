import { service } from "../../core";
import { ticketWithCode } from "../../domain/bookmaker/ticket";
import { notFound } from "./sports-platform";
import { platformTicket } from "./wire/platform-ticket";
import { malformed } from "./wire/read-slips";

// The account's game history opens a ticket by the reference of its ledger entry, which is its code.
service("ticket-details", "/v1/web", {
  "GET /tickets/:code": ({ world, headers, params }) => {
    if (!headers["x-rovo-scd-company-id"]) throw malformed("Unknown company");
    const ticket = ticketWithCode(world, params.code);
    return ticket ? platformTicket(ticket) : notFound();
  },
});
