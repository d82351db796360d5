// The statistics provider's pages: the tracker of a live match, and the past meetings of two sides.
import { html, htmlPage, type Markup, pages, type World } from "../core";
import type { Fixture } from "../domain/offer/fixture";
import { offerOf, rulesOf } from "../domain/offer/offer";
import { scoreOf } from "../domain/offer/play";

const style = `h1{font-size:17px;text-align:center}table{width:100%;border-radius:8px;background:#fff;text-align:center}
td,th{padding:10px}th{font-weight:400;color:#5b6577}footer{margin-top:16px;color:#5b6577;font-size:12px;text-align:center}`;

const row = (label: string, [home, away]: readonly number[]) =>
  html`<tr>
    <td>${home}</td>
    <th>${label}</th>
    <td>${away}</td>
  </tr>`;

function page(world: World, id: string, language: string, rows: (fixture: Fixture) => Markup[]) {
  const fixture = offerOf(world).fixtures.get(Number(id));
  const figures =
    fixture &&
    html`<h1>${fixture.name}</h1>
      <table>
        ${rows(fixture)}
      </table>`;
  return htmlPage(
    "Statistics",
    html`${figures}
      <footer>${id} · ${language}</footer>`,
    style,
  );
}

function trackerRows(fixture: Fixture, isEnglish: boolean) {
  const { play } = fixture;
  if (!play) return [];
  const cards = [0, 1].map((side) => play.cards.filter((card) => card.side === side).length);
  return [
    row(isEnglish ? "Score" : "Scor", scoreOf(play, rulesOf(fixture))),
    ...play.periods.map((score, at) => row(`${at + 1}.`, score)),
    ...(play.corners.some(Boolean) ? [row(isEnglish ? "Corners" : "Cornere", play.corners)] : []),
    ...(cards.some(Boolean) ? [row(isEnglish ? "Cards" : "Cartonașe", cards)] : []),
  ];
}

function meetingRows(world: World, fixture: Fixture) {
  const random = world.randomFor(`meetings ${fixture.id}`);
  const { rules } = fixture.tournament.sport;
  if (rules.kind === "outright") return [];
  const result = () =>
    rules.kind === "sets"
      ? random.shuffled([rules.setsToWin, random.int(0, rules.setsToWin - 1)])
      : fixture.strength.map((usual) => Math.round(usual + (random.next() - 0.5) * 2.5 * Math.sqrt(usual)));
  return [1, 2, 3, 4, 5].map((ago) => row(String(new Date(world.now).getFullYear() - ago), result()));
}

pages("", {
  "GET /statistics/live": ({ world, query: { matchId = "", lang = "ro" } }) =>
    page(world, matchId, lang, (fixture) => trackerRows(fixture, lang === "en")),

  "GET /corbellonsoft/:language/match/:id": ({ world, params }) =>
    page(world, params.id, params.language, (fixture) => meetingRows(world, fixture)),
});
