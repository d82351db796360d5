import { parseJsonToIntList } from "#/core";
import { flags, integers, many, type Read, recordOf } from "../wire/record-of";
import { languageField, routingKeyField } from "../wire/routing-key-manager";
import { TicketBet } from "./ticket-bet";

/** `ticketBetIndex` is the bet's position in the ticket's `ticketBets`. */
export const TicketUnitBet = recordOf({ ...integers("ticketBetIndex"), ...flags("banker", "ways") });
export type TicketUnitBet = Read<typeof TicketUnitBet>;

/** How bets are combined. The record is its own wire form and stored form. */
export const TicketUnit = recordOf({
  selectedSystems: (json, key): readonly number[] => parseJsonToIntList(json, key),
  ticketUnitBets: many(TicketUnitBet),
});
export type TicketUnit = Read<typeof TicketUnit>;

export interface Payment {
  readonly value: number;
  readonly type: "total";
}

export interface PreMatchTicket {
  readonly payment: Payment;
  /** One of `ticketModeString`. */
  readonly type: string;
  readonly ticketBets: readonly TicketBet[];
  readonly ticketUnits: readonly TicketUnit[];
}

export const PreMatchTicket = {
  toMap: ({ payment, type, ticketBets, ticketUnits }: PreMatchTicket) => ({
    payment,
    language: languageField(),
    type,
    ticketBets: ticketBets.map(TicketBet.toMap),
    ticketUnits,
    ticketAppliedBonus: {},
    routingKey: routingKeyField(),
  }),
};

/** The same ticket, as it is sent when the player asks for a code to pay in a shop. */
export const AgencyTicket = {
  toMap: ({ payment, type, ticketBets, ticketUnits }: PreMatchTicket) => ({
    language: languageField(),
    routingKey: routingKeyField(),
    payment,
    type,
    ticketBets: ticketBets.map(TicketBet.toAgencyMap),
    ticketUnits,
  }),
};
