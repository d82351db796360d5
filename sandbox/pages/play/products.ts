// The virtual games and the lottery: pick one, and see what is drawn.
import { type Call, field, html, htmlPage, Markup, pages, refuse } from "../../core";
import { drawOutcome, fundsOf, lotteryName, playRound, seatOf } from "../../domain/casino/seats";
import { lobbyOf } from "./launch";
import style from "./play.css?raw";
import script from "./products.browser.js?raw";

interface Market {
  /** In Romanian and English. */
  question: [string, string];
  /**
   * Both the button's text and the value that the bet sends back, so a pick must be unique within
   * its market.
   */
  picks: string[];
  /** How many of the picks are drawn. */
  winners: number;
}

/**
 * Gives text, not numbers, because picks are compared with the text of the pressed button:
 * numbers(3) is "1", "2", "3".
 */
const numbers = (count: number) => Array.from({ length: count }, (_, at) => String(at + 1));

const lottery: Market = {
  question: ["Alege un număr. Se extrag șase.", "Pick a number. Six are drawn."],
  picks: numbers(49),
  winners: 6,
};
/**
 * The keys are the games' external ids. A seat without a game, or with an id not listed here, gets
 * the lottery of 49 numbers.
 */
const markets: Record<string, Market> = {
  "fotbal-virtual": {
    question: ["Vulturii – Zimbrii: cum se termină?", "Vulturii – Zimbrii: how will it end?"],
    picks: ["1", "X", "2"],
    winners: 1,
  },
  "curse-de-ogari": {
    question: ["Care ogar câștigă?", "Which dog wins?"],
    picks: ["Fulger", "Vifor", "Sprinten", "Luna", "Haiduc", "Săgeata"],
    winners: 1,
  },
  "sase-norocos": { ...lottery, picks: numbers(28) },
};
const wordings = {
  ro: {
    balance: "Sold",
    stake: "Miză",
    bet: "Pariază",
    won: "Ai câștigat",
    lost: "Fără câștig",
    failed: "Pariul nu a fost acceptat",
    close: "Închide",
  },
  en: {
    balance: "Balance",
    stake: "Stake",
    bet: "Bet",
    won: "You won",
    lost: "No win",
    failed: "The bet was not accepted",
    close: "Close",
  },
};
/**
 * In bani, so each bet costs 2.00 lei; the page only shows it, and the bet route takes no stake
 * from the request.
 */
const stake = 200;

const marketOf = (call: Call<"token">) => markets[seatOf(call).game?.externalId ?? ""] ?? lottery;
/**
 * Pays back 90 % on average, cut to two decimals: three picks with one winner give 2.70, six give
 * 5.40, and 49 numbers with six drawn give 7.35.
 */
const oddOf = ({ picks, winners }: Market) => Math.floor((90 * picks.length) / winners) / 100;

function productPage(call: Call<"token">) {
  const [seat, market, isEnglish] = [seatOf(call), marketOf(call), call.query.lang === "en"];
  const words = wordings[isEnglish ? "en" : "ro"];
  // The English name is used only when there is one; otherwise the game's own name, and the
  // lottery's for a seat without a game.
  const name = (isEnglish && seat.game?.englishName) || (seat.game?.name ?? lotteryName);
  // Read by the browser script from data-setup, so names changed here must change there too. A
  // seat without a player is a guest, who sees the odds but cannot bet.
  const setup = { words, isGuest: !seat.player, balance: fundsOf(call.world, seat), lobby: lobbyOf(call) };
  const body = html`<main
      class="product"
      data-setup="${JSON.stringify(setup)}"
      style="--art: url(/game-art/games/${seat.game?.slug ?? "sase-norocos"}.svg)"
    >
      <header>
        <small>${market.question[isEnglish ? 1 : 0]}</small>
        <h1>${name}</h1>
      </header>
      <div class="picks ${market.winners > 1 ? "balls" : ""}">
        ${market.picks.map((pick, at) => html`<button aria-pressed="${String(at === 0)}">${pick}</button>`)}
      </div>
      <output id="verdict"></output>
      <div class="desk">
        <p><small>${seat.player ? words.balance : "DEMO"}</small><b id="balance"></b></p>
        <button id="bet" class="main" disabled>${words.bet}</button>
        <p><small>${words.stake} · ×${oddOf(market).toFixed(2)}</small><b>${(stake / 100).toFixed(2)} lei</b></p>
      </div>
      <footer>${seat.game && html`<button id="exit">${words.close}</button>`}</footer>
    </main>
    <script type="module">
      ${new Markup(script)};
    </script>`;
  return htmlPage(name, body, style);
}

pages("/products", {
  "GET /:token": productPage,

  "POST /:token/bet": (call) => {
    const [seat, market, pick] = [seatOf(call), marketOf(call), field(call.body, "pick", "string")];
    // The 401 is what makes the browser script ask for a login, so it must stay apart from the
    // other refusals.
    if (!seat.player || seat.hasExpired) throw refuse("PlayerTokenNotFound", 401);
    if (!market.picks.includes(pick)) throw refuse("InvalidPick");
    // Shuffling and taking the first few draws without repeats. The last function tells
    // drawOutcome which draws win for this pick.
    const drawn = drawOutcome(
      call.world,
      (random) => random.shuffled(market.picks).slice(0, market.winners),
      (winners) => winners.includes(pick),
    );
    // The product of stake and odd is rounded to whole bani: 200 at 2.70 wins 540, stake included.
    const win = drawn.includes(pick) ? Math.round(stake * oddOf(market)) : 0;
    // The round is booked before the balance is read, so the answer already contains the stake and
    // the win.
    playRound(call.world, seat, stake, win);
    return { drawn, win, balance: fundsOf(call.world, seat) };
  },
});
