/*
 * Serves the betting offer over HTTP and pushes its changes over a socket. Each request passes
 * `admit`, which checks the company and settles the language. The routes that list things then
 * take the fixtures in the window asked for and derive sports, categories, tournaments and counts
 * from those alone, so nothing without a fixture is listed there. The listeners at the end pass
 * new fixtures, changed odds and kick-offs to the open links of the same world.
 */
import { type Call, feed, linksOf, Reply, service, type World } from "../../core";
import type { Tournament } from "../../domain/offer/competitions";
import { type Fixture, type Market, marketsOf } from "../../domain/offer/fixture";
import { groupIdOf, marketGroupsOf, marketTypesOf } from "../../domain/offer/market-types";
import { calendarOf, fixtureAdded, kickedOff, oddsChanged, offerOf } from "../../domain/offer/offer";
import { isCompany, requireCompany } from "../../domain/offer/punters";
import { type Language, type Sport, sports } from "../../domain/offer/sports";
import { eventOf, mapping, namesOf, pushOf, shortened } from "./wire";

/** The language comes as "en" or as {"default":"en"}. */
function admit({ query }: Call): Language {
  requireCompany(query.companyUuid);
  // Anything else means Romanian, including a missing language. The pattern allows no space after
  // the colon.
  return /^en$|"default":"en"/.test(query.language ?? "") ? "en" : "ro";
}

/** A time without a zone is meant as in the zone that the query names. */
function timeIn(timeZone: string, text: string) {
  // The added "Z" reads the text as UTC for now. Empty text becomes a bare "Z", which does not
  // parse, so a missing end of the window gives the 400.
  const asUtc = Date.parse(`${text}Z`);
  if (Number.isNaN(asUtc)) throw new Reply({ status: 400, body: { message: "A window of time is needed" } });
  // The Swedish locale writes the year first and a 24-hour clock, so swapping the space for a "T"
  // makes it parse again.
  const shown = new Date(asUtc).toLocaleString("sv-SE", { timeZone }).replace(" ", "T");
  // Takes the zone's offset away. For 12:00 in a zone two hours ahead, `shown` is 14:00, and twice
  // 12 less 14 gives 10:00 UTC.
  return 2 * asUtc - Date.parse(`${shown}Z`);
}

function fixturesAsked({ world, query }: Call) {
  const [from, to] = ["from", "to"].map((end) => timeIn(query.timezone ?? "UTC", query[`filter[${end}]`] ?? ""));
  // Both ends of the window are included, and suspended fixtures are left out.
  return calendarOf(world).filter(({ isSuspended, startsAt }) => !isSuspended && startsAt >= from! && startsAt <= to!);
}

/**
 * A Set compares objects by identity, so this relies on fixtures sharing their tournament and
 * sport objects. The first appearance sets the order.
 */
const distinct = <Item>(items: Item[]) => [...new Set(items)];
/**
 * Sorting by the sport's position first also puts the sports in order when they are later
 * collected from this list.
 */
const tournamentsOf = (fixtures: Fixture[]) =>
  distinct(fixtures.map((each) => each.tournament)).sort((a, b) => a.sport.position - b.sport.position || a.id - b.id);

const sportOf = ({ id, name, iconCode, position }: Sport, language: Language) => ({
  id,
  name: name[language],
  shortName: name[language],
  iconCode,
  position,
});

function categoriesOf(tournaments: Tournament[], fixtures: Fixture[], language: Language) {
  // One tournament stands for its category, since just the category and sport are read from it.
  // Positions are counted from 1 within the tournaments passed in, which for `/meta` are those of
  // one sport.
  const categories = new Map(tournaments.map((each) => [each.category.id, each]));
  return [...categories.values()].map(({ category: { id, name, isoCode }, sport }, at) => ({
    id,
    sportId: sport.id,
    name: name[language],
    isoCode,
    position: at + 1,
    numberOfEvents: fixtures.filter((each) => each.tournament.category.id === id).length,
    tournaments: tournaments
      .filter((each) => each.category.id === id)
      .map((tournament) => ({
        id: tournament.id,
        categoryId: id,
        name: tournament.name,
        shortName: tournament.name,
        description: tournament.note?.[language] ?? "",
        position: tournament.position,
        numberOfEvents: fixtures.filter((each) => each.tournament === tournament).length,
      })),
  }));
}

/**
 * The outcomes are built with 0 merely to count them: three outcomes become ids 1, 2 and 3.
 * `isSpecial` tells here that the type has lines, whereas `isCustomBet` depends on its group.
 */
const marketTypesFor = (sport: Sport, language: Language) =>
  marketTypesOf(sport).map((type, at) => ({
    id: type.id,
    sportId: sport.id,
    name: type.name[language],
    position: at + 1,
    isSpecial: Boolean(type.lines),
    isCustomBet: !type.group.isSpecial,
    marketGroups: [groupIdOf(sport, type.group)],
    outcomes: type.outcomes(0).map((_, place) => ({ id: place + 1, position: place + 1 })),
  }));

const marketGroupsFor = (sport: Sport, language: Language) =>
  marketGroupsOf(sport).map((group) => ({
    id: groupIdOf(sport, group),
    sportId: sport.id,
    name: group.name[language],
    position: group.id,
    isSpecial: group.isSpecial ? 1 : 0,
  }));

service("distribution", "/api/v1", {
  "GET /sports": (call) => ({ data: { sports: Object.values(sports).map((sport) => sportOf(sport, admit(call))) } }),

  "GET /meta": (call) => {
    const [language, fixtures] = [admit(call), fixturesAsked(call)];
    const tournaments = tournamentsOf(fixtures);
    const offered = distinct(tournaments.map((each) => each.sport));
    // Excluding markets leaves both `markets` and `marketGroups` undefined, and JSON drops such
    // fields.
    const hasMarkets = !call.query.exclude?.includes("markets");
    const tree = offered.map((sport) => ({
      ...sportOf(sport, language),
      numberOfEvents: fixtures.filter((each) => each.tournament.sport === sport).length,
      categories: categoriesOf(
        tournaments.filter((each) => each.sport === sport),
        fixtures,
        language,
      ),
      markets: hasMarkets ? marketTypesFor(sport, language) : undefined,
    }));
    const marketGroups = hasMarkets ? offered.flatMap((sport) => marketGroupsFor(sport, language)) : undefined;
    return { data: { sports: tree, marketGroups } };
  },

  "GET /events": (call) => {
    const [language, { query }] = [admit(call), call];
    // Without a filter everything passes. Ids are compared as whole text, so "1,15" allows 1 and
    // 15 but not 5.
    const allows = (filter: string, id: number) => query[`filter[${filter}]`]?.split(",").includes(String(id)) ?? true;
    const events = fixturesAsked(call).flatMap((fixture) => {
      const { sport } = fixture.tournament;
      if (!allows("sportId", sport.id) || (query.offerTemplate && fixture.isUnlisted)) return [];
      // The cut to one market comes before the filters, so with `offerTemplate` they test the
      // first market alone.
      const offered = query.offerTemplate ? marketsOf(fixture).slice(0, 1) : marketsOf(fixture);
      const markets = offered.filter(
        ({ type }) => allows("marketId", type.id) && allows("marketGroupId", groupIdOf(sport, type.group)),
      );
      // A fixture with no market left is dropped entirely. The names are spread last and win over
      // equal fields of the event.
      return markets.length ? [{ ...eventOf(fixture, markets, language), ...namesOf(fixture) }] : [];
    });
    return {
      data: query.shortProps
        ? { _mapping: mapping, events: events.map((each) => shortened(each, "event")) }
        : { events },
    };
  },

  "GET /events/:id": (call) => {
    const language = admit(call);
    // No window applies here, and an id that is not a number finds nothing. A finished fixture
    // counts as absent.
    const fixture = offerOf(call.world).fixtures.get(Number(call.params.id));
    // An object that is not there is written as an empty list.
    if (!fixture || fixture.phase === "finished") return { data: [] };
    return { data: eventOf(fixture, marketsOf(fixture), language) };
  },

  "GET /topOffer": (call) => {
    const language = admit(call);
    // The sports below are collected from these top tournaments, so a sport without one is missing
    // from the answer.
    const tournaments = tournamentsOf(fixturesAsked(call)).filter((each) => each.isTop);
    const topOffer = tournaments.map(({ id, name, position, category, sport }) => ({
      id,
      name,
      position,
      isoCode: category.isoCode,
      iconCode: sport.iconCode,
      categoryName: category.name[language],
      sportId: sport.id,
      sportName: sport.name[language],
    }));
    return {
      data: {
        topOffer,
        sports: distinct(tournaments.map((each) => each.sport)).map((each) => sportOf(each, language)),
      },
    };
  },
});

/**
 * A link without a valid company is closed on arrival. `isCompany` fits because a yes or no is
 * needed here, not a refused request.
 */
const socket = feed("distribution", "/socket.io", (link) => isCompany(link.caller.query.company) || link.close());

/**
 * The markets come as a function so that they are not worked out when nobody is connected.
 */
function push(world: World, fixture: Fixture, markets: () => Market[]) {
  for (const link of linksOf(world, socket)) {
    link.send("addEvent", { data: pushOf(fixture, markets()) });
  }
}

// Odds are pushed before kick-off only, and with just the changed markets.
oddsChanged.listen(
  (world, { fixture, markets }) => fixture.phase === "prematch" && push(world, fixture, () => markets),
);
fixtureAdded.listen((world, fixture) => push(world, fixture, () => marketsOf(fixture)));
// At kick-off the fixture is sent with an empty list of markets.
kickedOff.listen((world, fixture) => push(world, fixture, () => []));
