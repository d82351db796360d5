/*
 * Prices several selections of one fixture as a custom bet, over HTTP before the match and over a
 * socket feed while it is live. Both ways pass the selections they find through the same
 * combination check and pricing, but use different ids. A live link holds at most one calculation,
 * which is priced on subscription and again when the fixture's odds change or it finishes. Links
 * that asked for selections also hear of fixtures that kick off later.
 */
import { type Call, field, type Link, linksOf, service, type World } from "../../core";
import {
  builderSelectionsOf,
  canBeCombined,
  combinableWith,
  combinedOdd,
  groupedByMarket,
  hasBuilder,
} from "../../domain/bookmaker/custom-bets";
import {
  findLiveSelection,
  findSelection,
  finished,
  type Fixture,
  isOpen,
  kickedOff,
  liveIds,
  liveMarketIds,
  oddsChanged,
  offerOf,
  requireCompany,
  type Selection,
} from "../../domain/offer";
import { olderFeed } from "./registrations";
import { customBetIds } from "./wire/live-ticket";
import { malformed } from "./wire/read-slips";

/** The selections, if all were found and they make a custom bet. */
function combination(fixture: Fixture, found: (Selection | undefined)[]) {
  const chosen = found.filter((selection) => selection !== undefined);
  // One unknown id voids the whole set instead of being dropped: three ids with one not found
  // leave two chosen against three found, so the result is undefined.
  return chosen.length === found.length && canBeCombined(fixture, chosen) ? chosen : undefined;
}

/**
 * Kept apart from combination because the callers treat it differently: the HTTP route refuses
 * closed outcomes, while the live feed still sends their odds with available set to false.
 */
const areOpen = (chosen: Selection[]) => chosen.every(({ fixture, outcome }) => isOpen(fixture, outcome));

const prematchMarkets = (all: Selection[]) =>
  groupedByMarket(all).map(({ market, selections }) => ({
    eventMarketId: market.id,
    eventMarketOutcomeIds: selections.map(({ outcome }) => outcome.id),
  }));

function prematchEventOf({ world, headers, params }: Call<"id">) {
  requireCompany(headers.companyuuid);
  const fixture = offerOf(world).fixtures.get(Number(params.id));
  // The optional chaining gives an unknown id the same answer as a fixture that is no longer
  // prematch.
  if (fixture?.phase !== "prematch") throw malformed("The event is not on offer");
  return fixture;
}

service("custom-bet", "/custombet", {
  "GET /selections/event/:id": (call) => ({ selections: prematchMarkets(builderSelectionsOf(prematchEventOf(call))) }),

  "POST /calculate/event/:id": (call) => {
    const fixture = prematchEventOf(call);
    const ids = field(call.body, "eventMarketOutcomeIds", "list");
    const chosen = combination(
      fixture,
      ids.map((id) => findSelection(call.world, Number(id))),
    );
    if (!chosen || !areOpen(chosen)) throw malformed("The selections cannot be combined");
    const odds = combinedOdd(chosen);
    // The probability is the plain inverse of the odds, so odds of 4 give 0.25.
    return {
      odds,
      probability: 1 / odds,
      selections: { selections: prematchMarkets(combinableWith(fixture, chosen)) },
    };
  },
});

const liveMarkets = (fixture: Fixture, all: Selection[]) =>
  groupedByMarket(all).map(({ market, selections }) => ({
    id: liveMarketIds(fixture, market).idMb,
    outcomes: selections.map((selection) => ({ id: liveIds(selection).idMbo })),
  }));

const eventSelectionsOf = (fixture: Fixture) => ({
  id: fixture.id,
  fqn: `sr:match:${fixture.id}`,
  markets: liveMarkets(fixture, builderSelectionsOf(fixture)),
});

/**
 * What a link wants priced. The outcomes stay as ids and are looked up again at each pricing, so
 * the result follows the current offer.
 */
interface Calculation {
  id: string;
  fixture: Fixture;
  outcomes: string[];
  /** The result that was sent last. */
  told?: string;
}

/**
 * Both collections hold their links weakly, so an entry here does not keep a link in memory and
 * nothing has to be removed when it closes.
 */
const wantSelections = new WeakSet<Link>();
const calculations = new WeakMap<Link, Calculation>();

/**
 * An impossible combination is not an error on this path: it is sent as a result with odd 0, no
 * selections and an errorCode, and the calculation stays subscribed.
 */
function sendPrice(link: Link, calculation: Calculation) {
  const { id, fixture, outcomes } = calculation;
  const chosen = combination(
    fixture,
    outcomes.map((idMbo) => findLiveSelection(link.world, idMbo)),
  );
  const result = {
    id,
    eventId: fixture.id,
    ...customBetIds(fixture),
    available: chosen !== undefined && areOpen(chosen),
    odd: chosen ? combinedOdd(chosen) : 0,
    selections: chosen ? liveMarkets(fixture, combinableWith(fixture, chosen)) : [],
    errorCode: chosen ? "" : "INVALID_COMBINATION",
    errorMessage: chosen ? "" : "The selections cannot be combined",
  };
  // The result is compared as JSON with the one sent before. Since told starts undefined, the
  // first result always goes out, and later ones only when something in them differs.
  if (calculation.told !== JSON.stringify(result)) link.send("event_calculation", result);
  calculation.told = JSON.stringify(result);
}

const builderFeed = olderFeed("live", "/custombet/live/api/v1/calculation/client/distribution/sio2", (link) => {
  const { fixtures, live } = offerOf(link.world);
  link.on("subscribe_selections", () => {
    wantSelections.add(link);
    const eventSelections = [...live].filter(hasBuilder).map(eventSelectionsOf);
    // The whole list goes first, then the same fixtures one by one under the event name that a
    // kick-off uses later.
    link.send("current_selections", { eventSelections });
    for (const each of eventSelections) link.send("event_selections", each);
  });
  link.on("subscribe_calculation", (sent) => {
    const fixture = fixtures.get(field(sent, "eventId", "number"));
    if (fixture?.phase !== "live")
      return link.send("subscribe_error", { type: "calculation", message: "Unknown event" });
    const calculation = {
      id: field(sent, "id", "string"),
      fixture,
      outcomes: field(sent, "outcomes", "list").map(String),
    };
    // Replaces the link's earlier calculation, if there was one. It has to be stored for later
    // odds changes to reach it.
    calculations.set(link, calculation);
    sendPrice(link, calculation);
  });
  link.on("unsubscribe_calculation", (sent) => {
    // The id here is compared with the fixture's id, not with the id given to the calculation. An
    // unsubscribe for a fixture that has since been replaced therefore leaves the new calculation
    // in place.
    if (String(calculations.get(link)?.fixture.id) === field(sent, "id", "string")) calculations.delete(link);
  });
});

function reprice(world: World, fixture: Fixture) {
  for (const link of linksOf(world, builderFeed)) {
    const calculation = calculations.get(link);
    if (calculation?.fixture === fixture) sendPrice(link, calculation);
  }
}

oddsChanged.listen((world, { fixture }) => reprice(world, fixture));
finished.listen(reprice);
// A fixture without a builder gets an empty list of links, so nothing is sent for it.
kickedOff.listen((world, fixture) => {
  for (const link of hasBuilder(fixture) ? linksOf(world, builderFeed) : []) {
    if (wantSelections.has(link)) link.send("event_selections", eventSelectionsOf(fixture));
  }
});
