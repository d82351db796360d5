// What the tests of this module do before they can place a ticket.
import type { Observable } from "rxjs";
import { expect } from "vitest";
import { AuthenticationCubit } from "#/features/sports/offer";
import { logIn, type withSandbox } from "#test";
import {
  CreateLiveTicketRequestParams,
  CreatePreMatchTicketRequestParams,
  CreateTicketMetaData,
} from "./placement/requests";
import { LiveTicketBet } from "./slip/live-ticket";
import type { PreMatchTicket } from "./slip/prematch-ticket";
import { TicketBet } from "./slip/ticket-bet";
import { TicketApiDataProvider } from "./ticket-api-data-provider";

type Sandbox = ReturnType<typeof withSandbox>;

/**
 * A prematch bet names its outcome by `id`, a live bet by `idMbo`.
 */
export interface OfferedEvent {
  id: number;
  sport: string;
  outcomes: { id: number; idMbo: string; odd: number }[];
}

/**
 * Waits for the cubit and not just for `logIn`, because the request metadata takes the player's
 * uuid from the authentication data.
 */
export async function logInToSportsbook(userName = "demo") {
  await logIn(userName);
  await expect.poll(() => AuthenticationCubit.instance.isUserAuthenticated).toBe(true);
}

/** Logs `demo` in, and gives the football matches on offer. */
export async function enterSportsbook(sandbox: Sandbox) {
  // Comes before the login, which then waits for this same cubit to report the player as
  // authenticated.
  AuthenticationCubit.instance.followPlayer();
  await logInToSportsbook();
  const offer = await sandbox.read<Record<"prematch" | "live", OfferedEvent[]>>("offer");
  const isFootball = ({ sport }: OfferedEvent) => sport === "Fotbal";
  return { prematch: offer.prematch.filter(isFootball), live: offer.live.filter(isFootball) };
}

/** A list that fills with what the stream sends. */
export function heard<T>(stream: Observable<T>) {
  // The list is returned at once and grows later, so a test has to poll it. Subscribe before the
  // action whose answer is expected.
  const list: T[] = [];
  stream.subscribe((value) => list.push(value));
  return list;
}

/**
 * `at` picks the outcome, the first by default; an index past the end throws.
 */
export const betOn = ({ id, outcomes }: OfferedEvent, at = 0): TicketBet => ({
  ...TicketBet.initial,
  eventId: id,
  eventMarketOutcomeId: outcomes[at]!.id,
  odd: outcomes[at]!.odd,
});

/** A combination, or with `sizes` a system. */
export function ticketOf(ticketBets: TicketBet[], value = 10, sizes?: number[][]): PreMatchTicket {
  // Units refer to bets by their position in `ticketBets`, so both must keep the same order.
  const ticketUnitBets = ticketBets.map((bet, ticketBetIndex) => ({
    ticketBetIndex,
    banker: bet.isFix,
    ways: bet.isWays,
  }));
  // Three bets without `sizes` give one unit with `selectedSystems` [3]; with [[2], [3]] they give
  // two units over the same bets.
  return {
    payment: { value, type: "total" },
    type: sizes ? "System" : "Combo",
    ticketBets,
    ticketUnits: (sizes ?? [[ticketBets.length]]).map((selectedSystems) => ({ selectedSystems, ticketUnitBets })),
  };
}

/**
 * The default metadata is made anew at each call, so two calls place two requests. Pass the same
 * metadata twice to repeat a request id.
 */
export const place = (ticket: PreMatchTicket, metadata = CreateTicketMetaData.forPrematch()) =>
  TicketApiDataProvider.instance.createTicket(
    CreatePreMatchTicketRequestParams.toMap({ metadata, ticket }),
    metadata.requestUuid,
  );

/** On the home side of each match; with a size it is a system. */
export function liveRequest(matches: OfferedEvent[], payin: number, parlays?: number) {
  const bets = matches.map(({ outcomes: [home] }) => ({
    ...LiveTicketBet.initial,
    idMatchBetOutcome: home!.idMbo,
    mboOddValue: home!.odd,
  }));
  // Three matches with `parlays` 2 give one group of 2 out of 3 and ticket type 2; without it
  // there is no group and the type is 1.
  const ticketCombinationGroups = parlays ? [{ events: bets.length, parlays }] : [];
  return {
    metadata: CreateTicketMetaData.forLive(),
    ticket: { payin, bets, ticketType: parlays ? 2 : 1, ticketCombinationGroups },
  };
}

/**
 * The request id is fixed when `liveRequest` builds the request, so placing the same object again
 * repeats the id.
 */
export const placeLive = (request: ReturnType<typeof liveRequest>) =>
  TicketApiDataProvider.instance.createTicket(
    CreateLiveTicketRequestParams.toMap(request),
    request.metadata.requestUuid,
  );
