/*
 * Pushes changes in live matches to connected clients over a socket feed. A link must first send
 * `subscribe`, which stores its language and market count and answers with the full state; until
 * then its other messages have no effect. Domain events for odds, play, kick-off and finish then
 * go out through `sendLive`, which builds a body for each subscriber, so that language and number
 * of markets can differ. What was last told of goals and cards is kept for each match, not for
 * each subscriber.
 */
import { deflateSync } from "node:zlib";
import { command, feed, field, type Link, linksOf, type World } from "../../core";
import { type Fixture, offeredMarketsOf } from "../../domain/offer/fixture";
import { finished, kickedOff, oddsChanged, offerOf, playMoved } from "../../domain/offer/offer";
import { isLiveCpv, punterWithUuid } from "../../domain/offer/punters";
import { type Language, languageOf } from "../../domain/offer/sports";
import type { Player } from "../../domain/players";
import { betOf, bettingOf, betTypesOf, cardsOf, catalogueOf, matchesOf, scoresOf, statusOf } from "./wire";

interface Subscriber {
  link: Link;
  language: Language;
  betCount: number;
  /** The matches of which it wants every market. */
  matches: Set<number>;
  player?: Player;
}

/**
 * The value holds its own key, which a WeakMap allows: once nothing else refers to the link, both
 * can be collected, so no clean-up on close is needed here.
 */
const subscribers = new WeakMap<Link, Subscriber>();
/** What the subscribers have been told of each match. */
const told = new WeakMap<Fixture, { goals: number; cards: number }>();
const suspended = new WeakSet<Fixture>();

const send = (link: Link, type: string, body: unknown) =>
  link.send("message", { type, data: deflateSync(JSON.stringify(body), { level: 1 }) });

/**
 * Needs a fixture with a play. Counts are enough, because new goals are read from the tail of the
 * list.
 */
const remember = (fixture: Fixture) =>
  told.set(fixture, { goals: fixture.play!.goals.length, cards: fixture.play!.cards.length });

const liveFeed = feed("live", "/socket.io", (link) => {
  // Comes before the listeners are attached, so a link refused here cannot subscribe.
  if (!isLiveCpv(link.caller.query.cpv)) return link.close();
  const { world } = link;
  link.on("subscribe", (wish) => {
    const language = languageOf(field(wish, "language", "string"));
    const betCount = field(field(wish, "subscribeOptions", "object"), "betCount", "number");
    const live = [...offerOf(world).live];
    subscribers.set(link, { link, language, betCount, matches: new Set() });
    // Sets the baseline to what this state already contains, so that the next move of play sends
    // only later goals as `score`.
    live.forEach(remember);
    send(link, "state", { ...catalogueOf(language), ...matchesOf(live, betCount, language) });
  });
  link.on("message", (message) => {
    const subscriber = subscribers.get(link);
    const [type, data] = [field(message, "type", "string"), field(message, "data", "object", {})];
    if (!subscriber) return;
    if (type === "login") subscriber.player = punterWithUuid(world, data.uuid);
    // Fixtures and `matches` are keyed by number, so an id sent as "12" has to become 12. Without
    // a list the loop does nothing, as with a plain login.
    for (const id of field(data, "matches", "list", []).map(Number)) {
      if (type === "subscribeMatches") openMatch(subscriber, offerOf(world).fixtures.get(id));
      if (type === "unsubscribeMatches") subscriber.matches.delete(id);
    }
  });
});

/**
 * An unknown fixture or one that is not live gets no answer. The match is added to the set before
 * the delayed answer, so an odds change in between already carries all its markets.
 */
function openMatch({ link, language, matches }: Subscriber, fixture: Fixture | undefined) {
  if (fixture?.phase !== "live") return;
  matches.add(fixture.id);
  const answer = () => {
    const bets = betTypesOf(fixture.tournament.sport, language);
    send(link, "matchState", { matches: matchesOf([fixture], Infinity, language).matches, bets });
  };
  // Gathering all markets takes a moment. In a world whose time stands still, it takes none.
  if (link.world.options.stopped) answer();
  else link.world.clock.after(100, answer);
}

/**
 * A link that has not subscribed gives an empty list, which flatMap drops.
 */
const subscribersOf = (world: World) => linksOf(world, liveFeed).flatMap((link) => subscribers.get(link) ?? []);

/** `write` gives the body for one subscriber, or nothing to leave that one out. */
export function sendLive(world: World, type: string, write: (subscriber: Subscriber) => unknown) {
  for (const subscriber of subscribersOf(world)) {
    const body = write(subscriber);
    if (body) send(subscriber.link, type, body);
  }
}

oddsChanged.listen((world, { fixture, markets }) => {
  if (fixture.phase !== "live") return;
  sendLive(world, "betchange", ({ language, betCount, matches }) => {
    // An undefined end makes `slice` keep all markets. With a betCount of 3, a change to the
    // fourth offered market leaves `bets` empty, but the message still goes out with the current
    // `activeBets`.
    const known = offeredMarketsOf(fixture).slice(0, matches.has(fixture.id) ? undefined : betCount);
    const bets = markets.filter((market) => known.includes(market)).map((market) => betOf(fixture, market, language));
    return { ...bettingOf(fixture), bets };
  });
  // A change of bets opens betting on the match, so a suspension is told after it.
  if (fixture.isSuspended || suspended.delete(fixture)) {
    // The first odds change after the suspension ends finds this entry, deletes it and sends a
    // `bettingStatus` of true. Later changes find no entry and send no status.
    if (fixture.isSuspended) suspended.add(fixture);
    sendLive(world, "matchBettingStatus", () => ({ idMatch: String(fixture.id), bettingStatus: !fixture.isSuspended }));
  }
});

playMoved.listen((world, fixtures) => {
  sendLive(world, "currentMatches", ({ language }) => fixtures.map((fixture) => statusOf(fixture, language)));
  for (const fixture of fixtures) {
    // A match that went live after the last subscription has no entry yet, so it counts from 0 and
    // its first goal is sent.
    const { goals = 0, cards = 0 } = told.get(fixture) ?? {};
    // With 1 goal told and 3 now scored, the goals at index 1 and 2 go out as two messages. Cards
    // differ: a higher count sends the whole list again.
    for (const score of scoresOf(fixture).slice(goals)) sendLive(world, "score", () => score);
    if (cardsOf(fixture).length > cards)
      sendLive(world, "setCards", () => ({ idMatch: String(fixture.id), cards: cardsOf(fixture) }));
    // Has to follow the sends; updated earlier, the counts would hide the new goals and cards.
    remember(fixture);
  }
});

kickedOff.listen((world, fixture) => {
  if (fixture.phase === "live")
    sendLive(world, "addMatches", ({ betCount, language }) => matchesOf([fixture], betCount, language));
});

finished.listen((world, { id }) => sendLive(world, "removeMatches", () => ({ idMatch: String(id) })));

command(
  "live-message",
  "Sends any message on the live feed; the body is its JSON text.",
  { type: "newConfig", body: "{}" },
  (world, { type, body }) => {
    // The body is JSON text already, so it bypasses `send`, which would encode it a second time as
    // a string.
    for (const { link } of subscribersOf(world)) link.send("message", { type, data: deflateSync(body) });
  },
);
