// What the tests of this module do to come by an offer, a player and a slip.
import type { Observable } from "rxjs";
import { vi } from "vitest";
import { RemoteConfig } from "#/config";
import { delay, resetInstances } from "#/core";
import { SnackBarBuilder } from "#/features/sports/kit";
import {
  AuthenticationCubit,
  AuthenticationDataProvider,
  type Event,
  LiveCubit,
  type LiveMatch,
  Meta,
  SportsCubit,
} from "#/features/sports/offer";
import { StoredLogin, UserModel } from "#/session";
import { logIn, type withSandbox } from "#test";
import { feedSlips } from "./feed-slips";
import { LiveTicketCubit } from "./live/live-ticket-cubit";
import { TicketCubit } from "./prematch/ticket-cubit";
import type { MyTicketStates } from "./slip/my-ticket-states";

type Sandbox = ReturnType<typeof withSandbox>;

/** Unlike `expect.poll`, it never moves the slips' clock. */
export async function until(holds: () => unknown) {
  for (const end = Date.now() + 15_000; !(await holds()); await delay(5)) {
    if (Date.now() > end) throw new Error(`Never came true: ${holds.toString()}`);
  }
}

/** The slips wait by RxJS timers, which are `setInterval`: that stands still from `openSportsbook` on, the network does not. */
export const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);

/** Gives the football events and matches on offer. Called again, it is a restart of the app. */
export async function openSportsbook() {
  await delay(0);
  resetInstances();
  if (!vi.isFakeTimers()) vi.useFakeTimers({ toFake: ["setInterval", "clearInterval"] });
  const snackBars = vi.spyOn(SnackBarBuilder, "showSnackBar").mockReturnValue();
  const [prematch, live] = [SportsCubit.instance, LiveCubit.instance];
  feedSlips();
  live.connect();
  prematch.fetchMeta();
  await until(() => prematch.isLoaded.value && !live.isLoading.value);
  const { matches, sports } = live.liveFullState.value;
  return {
    events: [...prematch.events.value.values()].filter((event) => event.sportId === 4),
    matches: [...matches.values()].filter((match) => sports.get(match.idSport)?.sportName === "Fotbal"),
    told: () => snackBars.mock.calls.map(([text]) => text),
  };
}

/** Waits until both feeds of verdicts know the player. */
export async function logInToBet(sandbox: Sandbox) {
  AuthenticationCubit.instance.followPlayer();
  await logIn();
  await until(() => TicketCubit.instance.current.isUserAuthenticated);
  LiveCubit.instance.resetConnection();
  const hasHeard = async (address: string, text: string) => JSON.stringify(await sandbox.calls(address)).includes(text);
  await until(async () => (await hasHeard("HEAR sports-tickets", "Punter")) && hasHeard("HEAR live", '"login"'));
}

/** Returns once the app and the sportsbook have both logged in again by themselves. */
export async function renewLogin(sandbox: Sandbox) {
  const { accessToken } = AuthenticationDataProvider.instance.authInfo;
  await RemoteConfig.instance.initialise();
  await StoredLogin.saveCredentials({ username: "demo", password: UserModel.instance.password });
  await sandbox.run("expire-sessions");
  await UserModel.instance.getPlayerData(false);
  await until(() => ![accessToken, ""].includes(AuthenticationDataProvider.instance.authInfo.accessToken));
}

export function pickOf(event: Event, outcomeAt = 0, marketAt = 0) {
  const market = [...event.markets.values()][marketAt]!;
  const sport = Meta.getSportById(SportsCubit.instance.meta.value, event.sportId);
  return { event, market, outcome: [...market.outcomes.values()][outcomeAt]!, sport };
}

export function tap(event: Event, outcomeAt = 0, marketAt = 0) {
  const { market, outcome, sport } = pickOf(event, outcomeAt, marketAt);
  TicketCubit.instance.addBet(event, market, outcome, sport);
  return outcome;
}

export function livePickOf(match: LiveMatch, outcomeAt = 0, marketAt = 0) {
  const market = match.sortedMatchBets[marketAt]!;
  return { market, outcome: [...market.mbOutcomes.values()][outcomeAt]! };
}

export function tapLive(match: LiveMatch, outcomeAt = 0) {
  const { market, outcome } = livePickOf(match, outcomeAt);
  const { bets } = LiveCubit.instance.liveFullState.value;
  LiveTicketCubit.instance.addLiveBet(
    bets,
    outcome,
    bets.find((bet) => bet.idBet === market.idBet)!,
    market,
    match,
  );
  return outcome;
}

/** A list that fills with the slip's tags. */
export function tagsOf(slip: { states$: Observable<{ myTicketState: MyTicketStates }> }) {
  const tags: MyTicketStates[] = [];
  slip.states$.subscribe(({ myTicketState }) => tags.push(myTicketState));
  return tags;
}

export const verdictOf = async (slip: TicketCubit | LiveTicketCubit) => {
  await until(() => slip.progress?.mode !== "loading");
  return slip.progress?.mode === "error" ? slip.progress.errorMessage : slip.progress?.mode;
};

/** Those placed in this test, newest first. */
export const ticketsIn = async (sandbox: Sandbox) =>
  (
    await sandbox.read<{ code: string; state: string; payment: number; requestUuid?: string; oddMax: number }[]>(
      "tickets",
    )
  ).filter((ticket) => ticket.requestUuid);
