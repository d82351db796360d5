// The statistics provider's pages: the tracker of a live match, and the past meetings of two sides.
import { html, htmlPage, type Markup, pages, Reply, type World } from "../core";
import type { Fixture } from "../domain/offer/fixture";
import { offerOf, rulesOf } from "../domain/offer/offer";
import { scoreOf } from "../domain/offer/play";
import { type Language, languageOf, type Wording, wording } from "../domain/offer/sports";

/**
 * The three variables hold the light colours, and the dark scheme overrides them, so rules that
 * use them need no second version.
 */
const style = `:root{color-scheme:light dark;--card:#fff;--soft:#5b6577;--line:#e3e6eb}
@media(prefers-color-scheme:dark){:root{--card:#30343c;--soft:#b4bccb;--line:#444a55}body{background:#1d2026;color:#fff}}
body{max-width:560px;margin:auto;font-size:14px;text-align:center}h1{margin:0 0 12px;font-size:15px}
table{width:100%;table-layout:fixed;border-spacing:0;border-radius:8px;background:var(--card)}
td,th{padding:10px 6px}td{font-weight:700}thead th{font-size:12px}
tbody tr>*{border-top:1px solid var(--line)}tbody th{font-weight:400;color:var(--soft)}`;

/**
 * Each entry holds both languages and is read by language, as in words.score[language].
 */
const words = {
  tracker: wording("Statisticile meciului", "Match statistics"),
  meetings: wording("Ultimele întâlniri directe", "Last meetings"),
  nothing: wording("Nu există statistici pentru acest meci.", "There are no statistics for this match."),
  score: wording("Scor", "Score"),
  set: wording("Setul", "Set"),
  corners: wording("Cornere", "Corners"),
  cards: wording("Cartonașe", "Cards"),
};

/**
 * The label stands between the two figures, under the empty middle column of the table's head, so
 * the home side is on the left throughout.
 */
const row = (label: string, [home, away]: readonly number[]) =>
  html`<tr>
    <td>${home}</td>
    <th>${label}</th>
    <td>${away}</td>
  </tr>`;

/**
 * Shared by both statistics pages, which differ in their title and in how they make rows. An id
 * that matches no fixture and a fixture that yields no rows end alike, in the sentence that there
 * are no statistics, so rowsOf may return an empty list but is never given a missing fixture.
 */
function page(world: World, id: string, title: Wording, language: Language, rowsOf: (fixture: Fixture) => Markup[]) {
  const fixture = offerOf(world).fixtures.get(Number(id));
  const rows = fixture ? rowsOf(fixture) : [];
  const [home, away] = fixture?.teams ?? [];
  const figures = rows.length
    ? html`<table>
        <thead>
          <tr>
            <th>${home?.name}</th>
            <td></td>
            <th>${away?.name}</th>
          </tr>
        </thead>
        <tbody>
          ${rows}
        </tbody>
      </table>`
    : html`<p>${words.nothing[language]}</p>`;
  return htmlPage(
    title[language],
    html`<h1>${title[language]}</h1>
      ${figures}`,
    style,
  );
}

function trackerRows(fixture: Fixture, language: Language) {
  const { play } = fixture;
  // A fixture without play has no score to show yet.
  if (!play) return [];
  const rules = rulesOf(fixture);
  // Timed sports bring their own word for a period; the others count sets, so the second row of
  // such a match reads "Setul 2".
  const period = rules.kind === "timed" ? rules.period : words.set;
  // Counts the cards of side 0 and side 1, in the order that row expects: two for home and one for
  // away give [2, 1].
  const cards = [0, 1].map((side) => play.cards.filter((card) => card.side === side).length);
  // Score and periods are shown even at zero, but corners and cards only once a side has one,
  // which also keeps them away from sports that have none.
  return [
    row(words.score[language], scoreOf(play, rules)),
    ...play.periods.map((score, at) => row(`${period[language]} ${at + 1}`, score)),
    ...(play.corners.some(Boolean) ? [row(words.corners[language], play.corners)] : []),
    ...(cards.some(Boolean) ? [row(words.cards[language], cards)] : []),
  ];
}

function meetingRows(world: World, fixture: Fixture) {
  // The past results are made up, not stored; the generator is asked for by the fixture's id, so
  // each fixture has its own.
  const random = world.randomFor(`meetings ${fixture.id}`);
  const { rules } = fixture.tournament.sport;
  // An outright has no two sides that could have met.
  if (rules.kind === "outright") return [];
  // In set sports one side gets the sets needed to win and the other fewer, in random order, so
  // there is no draw. Elsewhere each side's usual score shifts by up to 1.25 times its square
  // root: a usual 100 gives about 88 to 112. Small values cannot fall below zero, as the lowest
  // sum, about -0.39, rounds to zero.
  const result = () =>
    rules.kind === "sets"
      ? random.shuffled([rules.setsToWin, random.int(0, rules.setsToWin - 1)])
      : fixture.strength.map((usual) => Math.round(usual + (random.next() - 0.5) * 2.5 * Math.sqrt(usual)));
  // One meeting for each of the last five years, the latest first, counted back from the world's
  // clock.
  return [1, 2, 3, 4, 5].map((ago) => row(String(new Date(world.now).getFullYear() - ago), result()));
}

/** Defines the tracker for the element that asks for it, in the language that the page has registered. */
const widgetLoader = `{
  const { language } = window[document.currentScript.getAttribute("n")].o;
  for (const place of document.querySelectorAll('[data-sr-widget="match.lmtPlus"]')) {
    const query = new URLSearchParams({ matchId: place.dataset.srMatchId, lang: language });
    const tracker = document.createElement("iframe");
    tracker.src = new URL("/statistics/live?" + query, document.currentScript.src);
    tracker.title = "Tracker";
    tracker.style.cssText = "display:block;width:100%;height:100vh;border:0";
    place.append(tracker);
  }
}`;

// The loader goes only to a client id of 32 lower-case hex digits; others get a 403. It builds the
// tracker's address from its own script's address, so the frame comes from this server whatever
// page includes it.
pages("", {
  "GET /:client/widgetloader": ({ params }) =>
    /^[0-9a-f]{32}$/.test(params.client)
      ? new Reply({ body: widgetLoader, headers: { "content-type": "text/javascript" } })
      : new Reply({ status: 403 }),

  "GET /statistics/live": ({ world, query: { matchId = "", lang } }) =>
    page(world, matchId, words.tracker, languageOf(lang), (fixture) => trackerRows(fixture, languageOf(lang))),

  "GET /corbellonsoft/:language/match/:id": ({ world, params }) =>
    page(world, params.id, words.meetings, languageOf(params.language), (fixture) => meetingRows(world, fixture)),
});
