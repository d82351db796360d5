// The one game behind every title of the catalogue: three reels, and five lines that pay.
import { type Call, field, html, htmlPage, Markup, pages, type Random, refuse } from "../../core";
import { drawOutcome, fundsOf, playRound, seatOf, stallingGame } from "../../domain/casino/seats";
import { emblemOf } from "../game-art/game-picture";
import { lobbyOf } from "./launch";
import style from "./play.css?raw";
import script from "./slot-machine.browser.js?raw";
import { dialectOf, fullProgress } from "./studio-messages";

/** How many of a reel's 15 places each has, and how many stakes three in a line pay. 94 % comes back. */
const symbols = [
  { emblem: "melon", places: 5, pays: 1.5 },
  { emblem: "clover", places: 4, pays: 3 },
  { emblem: "bell", places: 3, pays: 5 },
  { emblem: "chest", places: 2, pays: 10 },
  { emblem: "crown", places: 1, pays: 40 },
];
/**
 * Holds each symbol's index once for each of its places. Three alike on one line have a chance of
 * places cubed in 15 cubed; times what they pay, that sums to 634.5 / 3375 = 0.188, and five lines
 * return 0.94. Changing a place or a payout changes this share.
 */
const reel = symbols.flatMap(({ places }, symbol) => Array.from({ length: places }, () => symbol));
/** The nine cells count down each reel in turn. */
const lines = [
  [0, 3, 6],
  [1, 4, 7],
  [2, 5, 8],
  [0, 4, 8],
  [2, 4, 6],
];
/**
 * In bani. The page steps through this list, and the spin route refuses a stake that is not in it.
 */
const stakes = [20, 50, 100, 200, 500, 1000, 2000];
/**
 * In bani as well; the drain button's wording names the same 4.50, so the two change together.
 */
const leftOver = 450;
const wordings = {
  ro: {
    rule: "Trei la fel, pe rând sau pe diagonală",
    balance: "Sold",
    spin: "Rotește",
    stake: "Miză",
    exit: "Ieși din joc",
    drain: "Cheltuie până la 4.50",
    won: "Ai câștigat",
    lost: "Fără câștig",
    noFunds: "Fonduri insuficiente",
    failed: "Runda nu a putut fi jucată",
  },
  en: {
    rule: "Three alike, in a row or a diagonal",
    balance: "Balance",
    spin: "Spin",
    stake: "Stake",
    exit: "Leave the game",
    drain: "Spend down to 4.50",
    won: "You won",
    lost: "No win",
    noFunds: "Not enough funds",
    failed: "The round could not be played",
  },
};

/**
 * Draws nine cells independently and pays for each line of three alike, so several lines add up: a
 * line of bells and one of melons give 5 + 1.5 = 6.5 stakes.
 */
function spin(random: Random) {
  const cells = Array.from({ length: 9 }, () => random.pick(reel));
  const paying = lines.filter((line) => line.every((cell) => cells[cell] === cells[line[0]!]));
  const times = paying.reduce((sum, [first]) => sum + symbols[cells[first!]!]!.pays, 0);
  // Lines that cross name their shared cell twice in lit, which does no harm, as the page only
  // adds a class to it.
  return { cells, lit: paying.flat(), times };
}

/**
 * A seat may lack a game, as the lottery's does; there is no slot machine to show for it.
 */
function gameOf(call: Call<"token">) {
  const { game } = seatOf(call);
  if (!game) throw refuse("GameNotFound", 404);
  return game;
}

/**
 * Read it after the round is played, since it takes the balance of the moment. The message is left
 * undefined for studios whose dialect has no balance entry.
 */
function standing(call: Call<"token">) {
  const balance = fundsOf(call.world, seatOf(call));
  return { balance, message: dialectOf(gameOf(call).studio).balance?.(balance) };
}

function gamePage(call: Call<"token">) {
  const game = gameOf(call);
  const { loaded = [], exit } = dialectOf(game.studio);
  const words = wordings[call.query.lang === "en" ? "en" : "ro"];
  // The browser script's whole knowledge of the game. Its opening messages are posted in order,
  // progress first; the stalling game stops there and never says that it has loaded.
  const setup = {
    words,
    balance: standing(call).balance,
    stakes,
    symbolCount: symbols.length,
    opening: [fullProgress, ...(game === stallingGame ? [] : loaded)],
    exit,
    lobby: lobbyOf(call),
  };
  // The hidden symbols are numbered by their place in the symbols table, the same index that the
  // cells carry, so a reel draws cell value 2 from symbol-2.
  const body = html`<main
      class="slot"
      data-setup="${JSON.stringify(setup)}"
      style="--art: url(/game-art/games/${game.slug}.svg)"
    >
      <svg hidden>
        ${symbols.map(({ emblem }, at) => html`<symbol id="symbol-${at}" viewBox="10 50 180 180">${new Markup(emblemOf(emblem))}</symbol>`)}
      </svg>
      <header>
        <small>${game.studio.name}${seatOf(call).player ? "" : " · DEMO"}</small>
        <h1>${game.name}</h1>
      </header>
      <div class="reels" aria-hidden="true">
        <div></div>
        <div></div>
        <div></div>
      </div>
      <output id="verdict">${words.rule}</output>
      <ul class="pays" aria-hidden="true">
        ${symbols.map(
          ({ pays }, at) =>
            html`<li>
              <svg><use href="#symbol-${at}" /></svg>×${pays}
            </li>`,
        )}
      </ul>
      <div class="desk">
        <p><small>${words.balance}</small><b id="balance"></b></p>
        <button id="spin" class="main">${words.spin}</button>
        <button id="stake"><small>${words.stake}</small><b></b></button>
      </div>
      <footer><button id="exit">${words.exit}</button><button id="drain">${words.drain}</button></footer>
    </main>
    <script type="module">
      ${new Markup(script)};
    </script>`;
  return htmlPage(game.name, body, style);
}

pages("/games", {
  "GET /:token": gamePage,

  "POST /:token/spin": (call) => {
    const stake = field(call.body, "stake", "number");
    if (!stakes.includes(stake)) throw refuse("InvalidAmount");
    // Drawn before the round is booked, as the win follows from it; a draw counts as won when at
    // least one line pays.
    const { cells, lit, times } = drawOutcome(call.world, spin, (outcome) => outcome.times > 0);
    // The win stays in whole bani, since every stake is a multiple of ten: 50 at 1.5 pays 75.
    playRound(call.world, seatOf(call), stake, stake * times);
    return { cells, lit, win: stake * times, ...standing(call) };
  },

  /** Loses all but 4.50 lei in one round, to try the low-balance alert. */
  "POST /:token/drain": (call) => {
    // With 5000 bani the stake is 4550 and 450 remain. At 450 or less no round is played, and the
    // answer just repeats the balance.
    const stake = standing(call).balance - leftOver;
    if (stake > 0) playRound(call.world, seatOf(call), stake, 0);
    return standing(call);
  },
});
