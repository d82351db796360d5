import type { Ticket } from "../../../domain/bookmaker/ticket";

const largestPage = 20;

/** Whoever asks for a larger page gets that. */
export const ticketPage = (tickets: Ticket[], offset: unknown, count: unknown) =>
  tickets.slice(Number(offset), Number(offset) + Math.min(Number(count), largestPage));
