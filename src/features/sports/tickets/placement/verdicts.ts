/*
 * Reads the socket's verdicts on prematch tickets into typed values. Small readers for names,
 * selections and bets are nested into larger ones, and the types are derived from the readers, so
 * a changed field changes its type as well. Accepted and rejected verdicts come as lists that pass
 * through `elementsOf` first, while a cancellation is read directly as one record.
 */
import { demandObject, type Json, parseJsonToList, parseJsonToString } from "#/core";
import { decimals, integers, many, one, rawLists, type Read, recordOf, texts, under } from "../wire/record-of";
import { CheckTicketHash, CheckTicketTicketUnit } from "./check-ticket-response";

const named = one(recordOf(texts("name")));

const selection = recordOf({ market: named, marketOutcome: named, ...rawLists("eventCompetitors", "specialValues") });

/** One part of a prematch custom bet. */
export type Selection = Read<typeof selection>;
export const Selection = {
  toStringUI: ({ market, marketOutcome }: Selection) => `  • ${market.name}: ${marketOutcome.name}`,
};

const CodeTemplateTicketBet = recordOf({
  ...integers("id"),
  ...decimals("odd"),
  event: one(recordOf({ ...integers("id"), ...texts("name") })),
  market: named,
  marketOutcome: named,
  ...rawLists("eventCompetitors"),
  selections: many(selection),
});

/** Of the placement that this answers. */
const requestUuid = under("ticketRequest.requestUuid", parseJsonToString);

/**
 * Spread into the accepted ticket and into the `data` of a rejection, so both name their request
 * by the same path.
 */
const ticketFields = { requestUuid, ticketBets: many(CodeTemplateTicketBet), ticketUnits: many(CheckTicketTicketUnit) };

/** The first hash is the serial of an online ticket, or the code of an agency ticket. */
const CodeTemplateTicketAccepted = recordOf({
  ...integers("numberOfCombinations"),
  ...decimals("oddMax", "paymentAmount", "winningAmountMax", "winningAmountMin"),
  ...texts("type"),
  ticketHashes: many(CheckTicketHash),
  ...ticketFields,
});
export type CodeTemplateTicketAccepted = Read<typeof CodeTemplateTicketAccepted>;

const riskRules = many(recordOf(texts("message")));

const CodeTemplateTicketRejectedError = recordOf({
  data: one(recordOf({ riskManagement: one(recordOf({ rules: riskRules })), ...ticketFields })),
  // Reads from the whole error, hence the full path. Only the first rule's message is kept, and
  // without rules it is "".
  firstErrorMessage: (json) => under("data.riskManagement.rules", riskRules)(json)[0]?.message ?? "",
});

/** A verdict is a list whose last element is no part of the message. */
const elementsOf = (json: Json) => parseJsonToList(json, "list").slice(0, -1).map(demandObject);

/**
 * A list of three elements gives two tickets, and a list of one gives none.
 */
export const CodeTemplateTicketAcceptedResult = {
  fromJson: (json: Json) => ({
    tickets: elementsOf(json).map((each) => one(CodeTemplateTicketAccepted)(each, "data")),
  }),
};
export type CodeTemplateTicketAcceptedResult = Read<typeof CodeTemplateTicketAcceptedResult>;

/**
 * Flattens the errors of all elements: two elements with one and two errors give one list of
 * three.
 */
export const CodeTemplateTicketRejectedResult = {
  fromJson: (json: Json) => ({
    errors: elementsOf(json).flatMap((each) => many(CodeTemplateTicketRejectedError)(each, "errors")),
  }),
};
export type CodeTemplateTicketRejectedResult = Read<typeof CodeTemplateTicketRejectedResult>;

export const AdminTicketCancel = recordOf({ requestUuid, ticketHashes: one(CheckTicketHash) });
