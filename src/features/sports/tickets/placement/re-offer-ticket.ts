/*
 * Reads the platform's message that offers a ticket on other terms. One reader serves both the
 * original and the offered ticket, so their odds and gains can be compared field by field.
 */
import { demandObject, type Json, parseJsonToList } from "#/core";
import { EventCompetitor } from "../history/bet";
import { dates, decimals, integers, many, one, rawLists, type Read, recordOf, texts } from "../wire/record-of";
import { CheckTicketTournament } from "./check-ticket-response";

/**
 * Here startsAt is read as a date, while the check of a placed ticket reads it as an integer.
 */
const ReOfferedTicketBet = recordOf({
  ...integers("id", "eventMarketOutcomeId"),
  ...texts("displayId"),
  ...decimals("odd"),
  event: one(recordOf({ ...integers("id"), ...texts("name", "displayId"), ...dates("startsAt") })),
  market: one(recordOf({ ...integers("id"), ...texts("name") })),
  marketOutcome: one(recordOf({ ...integers("id"), ...texts("name", "shortcut", "betSlipName") })),
  tournament: one(CheckTicketTournament),
  eventCompetitors: many(EventCompetitor),
  ...rawLists("eventMarketCompetitors", "specialValues"),
});
export type ReOfferedTicketBet = Read<typeof ReOfferedTicketBet>;

const ReOfferedTicket = recordOf({
  ...integers("id"),
  ...decimals("oddMax", "oddMin", "paymentAmount", "winningAmountMax"),
  ticketBets: many(ReOfferedTicketBet),
});
export type ReOfferedTicket = Read<typeof ReOfferedTicket>;

const offer = recordOf({
  /** The seconds that the player has to decide, whatever the platform says. */
  duration: () => 60,
  ...texts("reOfferedMessage"),
  originalTicket: one(ReOfferedTicket),
  reOfferedTicket: one(ReOfferedTicket),
  ...dates("receivedTime"),
});

/** Other terms that the platform offers for a ticket. It is accepted or declined by `reOfferedTicket.id`. */
export type ReOfferTicket = Read<typeof offer>;
export const ReOfferTicket = {
  fromJson(json: Json): ReOfferTicket {
    // Only the first element counts. The default covers an empty list; a null element is not
    // replaced and goes on to demandObject.
    const [first = {}] = parseJsonToList(json, "list");
    // The offer sits under "data" of that element, not in the element itself.
    return one(offer)(demandObject(first), "data");
  },
};
