/**
 * Runs the slot machine in the browser: it asks the server for each round, rolls the reels to the
 * cells that come back, and shows the win. Every round goes through play, which locks the spin
 * button, shows the balance and passes the studio's message to the framing page. The symbols on
 * the way are random decoration; the result is the server's alone.
 */
const setup = JSON.parse(document.querySelector("main").dataset.setup);
const [verdict, balance, spin, stake] = ["verdict", "balance", "spin", "stake"].map((id) =>
  document.getElementById(id),
);
const reels = [...document.querySelectorAll(".reels > div")];
const wantsStillness = matchMedia("(prefers-reduced-motion: reduce)").matches;
/**
 * A position in setup.stakes, not an amount: 2 stands for 100 bani in the list that the server
 * sends.
 */
let stakeAt = 2;

const lei = (bani) => `${(bani / 100).toFixed(2)} lei`;
/**
 * Skips a missing message, as not every studio reports its balance.
 */
const tell = (message) => message && parent.postMessage(message, "*");
const drawn = (symbols) => symbols.map((symbol) => `<svg><use href="#symbol-${symbol}"/></svg>`).join("");

async function ask(action, body = {}) {
  const response = await fetch(`${location.pathname}/${action}`, { method: "POST", body: JSON.stringify(body) });
  const answer = await response.json();
  if (!response.ok) throw new Error(answer.errorMessage);
  return answer;
}

/** The new symbols come from above, behind a run of others. */
async function roll(reel, symbols, at) {
  // Later reels get longer runs, 9, 13 and 17 symbols, and so stop one after another.
  const run = Array.from({ length: 9 + at * 4 }, () => Math.floor(Math.random() * setup.symbolCount));
  reel.insertAdjacentHTML("afterbegin", drawn([...symbols, ...run]));
  const motion = { duration: wantsStillness ? 0 : 700 + at * 300, easing: "cubic-bezier(0.3, 0, 0.3, 1.08)" };
  // Starts with the old symbols still in view. The first reel has 12 new ones above them, each a
  // third of its height, so it starts at -400 %.
  await reel.animate({ translate: [`0 ${(-100 * (run.length + 3)) / 3}%`, "0 0"] }, motion).finished;
  // Drops the run again, so that the reels hold nine symbols in all and a cell's number finds its
  // picture.
  reel.innerHTML = drawn(symbols);
}

async function play(round) {
  spin.disabled = true;
  verdict.textContent = "";
  verdict.className = "";
  try {
    const answer = await round();
    balance.textContent = lei(answer.balance);
    tell(answer.message);
  } catch (error) {
    verdict.textContent = error.message === "InsufficientFunds" ? setup.words.noFunds : setup.words.failed;
  }
  spin.disabled = false;
}

async function spinReels() {
  const answer = await ask("spin", { stake: setup.stakes[stakeAt] });
  // Holds back the win while the reels turn: with 1150 after a win of 150 it shows 10.00 lei, and
  // play adds the rest afterwards.
  balance.textContent = lei(answer.balance - answer.win);
  await Promise.all(reels.map((reel, at) => roll(reel, answer.cells.slice(at * 3, at * 3 + 3), at)));
  for (const cell of answer.lit) document.querySelectorAll(".reels svg")[cell].classList.add("lit");
  verdict.textContent = answer.win ? `${setup.words.won} ${lei(answer.win)}` : setup.words.lost;
  verdict.className = answer.win ? "won" : "";
  return answer;
}

const showStake = () => (stake.lastElementChild.textContent = lei(setup.stakes[stakeAt]));

spin.addEventListener("click", () => void play(spinReels));
stake.addEventListener("click", () => {
  stakeAt = (stakeAt + 1) % setup.stakes.length;
  showStake();
});
document.getElementById("drain").addEventListener("click", () => void play(() => ask("drain")));
document
  .getElementById("exit")
  .addEventListener("click", () => (setup.exit ? tell(setup.exit) : location.assign(setup.lobby)));

// Fills the reels before the first spin with a fixed pattern; with five symbols the first reel
// shows 0, 3, 1.
reels.forEach((reel, at) => (reel.innerHTML = drawn([0, 1, 2].map((row) => (at * 2 + row * 3) % setup.symbolCount))));
balance.textContent = lei(setup.balance);
showStake();
setup.opening.forEach(tell);
