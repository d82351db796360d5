/*
 * Answers with the slides and stories of the app's carousels, drawn from two sources: coming
 * football matches and the brand's campaigns. `eventSliders` and `campaignSliders` build entries
 * of much the same shape, and the matches go first. The route then adds the common fields, numbers
 * the joined list and filters it by type last. Pictures, schedules and button colours depend on
 * the edition of the request.
 */
import { type BrandCode, hours, Reply, service } from "../../core";
import { calendarOf, type Fixture, offeredMarketsOf, sports } from "../../domain/offer";
import type { Format, Scene } from "../../pages/content/pictures";
import { type Campaign, campaignsOf } from "./campaigns";
import { type Button, buttons, type Edition, editionOf, forEverybody, wireButton, wireLabels } from "./edition";

/** Each brand's carousel has its own shape. */
const formats: Record<BrandCode, Format> = {
  MRL: "tall",
  KSV: "square",
  OMBT: "square",
  PLV: "wide",
  CRB: "card",
  TNL: "card",
};

/**
 * Two brands have a colour of their own. For the others the lookup finds nothing and white is
 * used, so PLV gets "#FFFFFF".
 */
const styledButton = (edition: Edition, button: Button) => ({
  ...wireButton(edition, button),
  styling: { backgroundColor: { CRB: "#D60001", TNL: "#1F6F86" }[edition.brand.code as string] ?? "#FFFFFF" },
});

/**
 * A story's format comes first, then Sport's wide one, then the brand's own. So a CRB campaign in
 * the casino is a card with just the pitch below it, while on Sport its slider is wide and carries
 * title, pitch and terms.
 */
function campaignSlider(edition: Edition, campaign: Campaign, type: "SLIDER" | "STORY", pages: string[]) {
  const { say, brand } = edition;
  const { id, scene, button } = campaign;
  const [title, pitch] = [say(campaign.title), say(campaign.pitch)];
  const format = type === "STORY" ? "story" : pages.includes("Sport") ? "wide" : formats[brand.code];
  const terms = say(["Se aplică termeni și condiții. 18+", "Terms and conditions apply. 18+"]);
  const details: Button = { text: ["Află mai multe", "Find out more"], promo: id };
  // A deposit campaign leads straight to the deposit, or to registration for a visitor. Any other
  // opens its promotion by id for both.
  const isAboutDeposit = button.section === "deposit";
  // Type and pages are part of the id because one campaign can appear several times. A campaign
  // "x" in Casino and Casino Live becomes "slider-casino,casino live-x".
  return {
    id: `${type}-${pages.join()}-${id}`.toLowerCase(),
    type,
    pages,
    title,
    // Where the picture is a card or a story, the app shows the title itself.
    description:
      format === "card" || format === "story"
        ? `<p>${pitch}</p>`
        : `<h3>${title}</h3><p>${pitch}</p><small>${terms}</small>`,
    image: edition.picture(scene, format),
    label: wireLabels(edition, campaign.label),
    conditions: campaign.conditions ?? forEverybody,
    bonusAbuserFlag: isAboutDeposit,
    schedule: edition.schedule(campaign.lasts, campaign.weekdays),
    button: {
      loggedIn: styledButton(edition, isAboutDeposit ? button : details),
      notLoggedIn: styledButton(edition, isAboutDeposit ? buttons.register : details),
    },
  };
}

function eventSlider(edition: Edition, fixture: Fixture, type: string, scene: Scene) {
  const markets = offeredMarketsOf(fixture);
  // A special market is preferred and the first one is the fallback, so a ZENTRA fixture needs at
  // least one market, with an outcome in it. Other types send an empty list.
  const picked = type === "ZENTRA" ? [markets.find((market) => market.type.group.isSpecial) ?? markets[0]!] : [];
  const button = styledButton(edition, buttons.sport);
  return {
    id: `${type}-${fixture.id}`.toLowerCase(),
    type,
    pages: ["Sport"],
    title: fixture.name,
    description: `<p>${fixture.tournament.name}</p>`,
    image: type === "ZENTRA" ? "Irrelevant" : edition.picture(scene, type === "STORY" ? "story" : "wide"),
    conditions: forEverybody,
    schedule: edition.schedule(),
    button: { loggedIn: button, notLoggedIn: button },
    eventId: fixture.id,
    marketOutcomes: picked.map(({ id, outcomes }) => ({ marketId: String(id), outcomeIds: [String(outcomes[0]!.id)] })),
  };
}

/** The editors pick the next big football matches. */
function eventSliders(edition: Edition) {
  const { world } = edition;
  // `filter` makes a new array, so sorting does not disturb the calendar. The sort is stable: top
  // tournaments move ahead and the calendar's order holds within both groups.
  const matches = calendarOf(world)
    .filter(
      ({ tournament, teams, startsAt }) =>
        tournament.sport.id === sports.football.id && teams.length === 2 && startsAt > world.now + hours(1),
    )
    .sort((a, b) => Number(b.tournament.isTop) - Number(a.tournament.isTop));
  const scenes: Scene[] = ["ball-green", "trophy-blue", "ball-red", "ball-teal"];
  const types = ["SLIDER", "SLIDER", "SLIDER", "STORY", "STORY", "STORY", "ZENTRA", "ZENTRA", "ZENTRA"];
  // The types are dealt out by place, so four matches give three sliders, one story and no ZENTRA.
  // The scenes start again after the fourth.
  return matches
    .slice(0, types.length)
    .map((match, at) => eventSlider(edition, match, types[at]!, scenes[at % scenes.length]!));
}

function campaignSliders(edition: Edition) {
  return campaignsOf(edition.brand.code).flatMap((campaign) => {
    const { pages = [] } = campaign;
    // Sport is split off because `campaignSlider` would give the wide format to any slider whose
    // pages include it. A campaign on Sport and Casino makes three entries, one for the lobby and
    // two for Sport; one without pages makes none.
    const lobbies = pages.filter((page) => page !== "Sport");
    const onSport = pages.includes("Sport") ? (["SLIDER", "STORY"] as const) : [];
    return [
      ...(lobbies.length ? [campaignSlider(edition, campaign, "SLIDER", lobbies)] : []),
      ...onSport.map((type) => campaignSlider(edition, campaign, type, ["Sport"])),
    ];
  });
}

service("content", "/api/v1", {
  "GET /sliders": (call) => {
    const edition = editionOf(call);
    // Both dates are required: a missing one becomes empty text and fails the pattern, which wants
    // a space before the time and a fraction after the seconds.
    const { type, expirationStartingDate = "", expirationEndingDate = "" } = call.query;
    if (
      ![expirationStartingDate, expirationEndingDate].every((date) =>
        /^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d\.\d+$/.test(date),
      )
    )
      throw new Reply({ status: 400, body: { message: "Invalid expiration dates" } });
    const usual = { enable: true, android: true, ios: true, textColor: "#FFFFFF" };
    // Priorities are given before the filter, so they do not depend on the type asked for. With
    // nine matches, the first story has priority 3 even when only stories are requested.
    const list = [...eventSliders(edition), ...campaignSliders(edition)]
      .map((slider, priority) => ({ ...usual, ...slider, name: slider.id, priority }))
      .filter((slider) => type === undefined || slider.type === type);
    return { list, elementCount: list.length };
  },
});
