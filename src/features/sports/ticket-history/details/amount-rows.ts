/*
 * Turns a ticket into label and value pairs for its amounts: the stake for every ticket, the other
 * rows by kind of ticket, status and bonus. Odds and money are already text here, while a count of
 * combinations stays a number. The test for the chance bonus is exported so that the card which
 * draws these rows can apply the same condition.
 */
import { TicketHistoryItem } from "#/features/sports/tickets";
import { SportsbookLocale } from "#/texts";
import { money } from "../statuses/status-look";

type Row = readonly [label: string, value: string | number];

/** A lost ticket that the chance bonus has paid for all the same. */
export const hasChanceBonus = ({ status, ticketHistoryItemType, paidOutBonus }: TicketHistoryItem) =>
  status === "lost" && ticketHistoryItemType === "prematch" && paidOutBonus > 0;

/** The labelled lines above a ticket's win. */
export function amountRows(ticket: TicketHistoryItem) {
  const texts = SportsbookLocale.current;
  const combinations = TicketHistoryItem.totalCombinations(ticket);
  const rows: Row[] = [];
  // An open system takes neither branch, so it shows its stake and no count or range of wins.
  if (!TicketHistoryItem.isSystemTicket(ticket)) {
    if (combinations > 1) rows.push([texts.ticketDetailsTotalCombinations, combinations]);
    rows.push([texts.ticketScannerTotalOdd, ticket.oddMax.toFixed(2)]);
  } else if (ticket.status !== "open") {
    rows.push([texts.numberOfCombinations, combinations]);
    if (ticket.status !== "prepared") {
      rows.push([texts.potentialMinimumWinShort, money(ticket.minWinnings)]);
      rows.push([texts.potentialWinCapitalLetters, money(ticket.maxWinnings)]);
    }
  }
  rows.push([texts.betTextCapitalLetters, money(ticket.stake)]);
  if (hasChanceBonus(ticket)) rows.push([texts.bonusChanceText.toUpperCase(), money(ticket.paidOutBonus)]);
  return rows;
}
