/**
 * Runs a product page inside its frame: the player picks one button, bets on it, and sees the
 * draw, the win and the new balance. Everything it needs at the start comes from the data-setup of
 * main. The bet button stays disabled until the framing page has sent its greeting, because
 * messages to that page must carry the name found there.
 */
const { words, ...setup } = JSON.parse(document.querySelector("main").dataset.setup);
const [verdict, balance, bet] = ["verdict", "balance", "bet"].map((id) => document.getElementById(id));
const picks = [...document.querySelectorAll(".picks button")];
const showBalance = (bani) => (balance.textContent = setup.isGuest ? "–" : `${(bani / 100).toFixed(2)} lei`);

/** The framing page's greeting names the frame; nothing can be told before it. */
let frameName;
const tell = (type) => parent.postMessage(`${frameName}:0:0:message:${JSON.stringify({ type })}`, "*");

addEventListener("message", ({ source, data }) => {
  // A greeting "[iFrameSizer]game:8" gives the name "[iFrameSizer]game", prefix included, which
  // tell then repeats.
  if (source !== parent || !String(data).startsWith("[iFrameSizer]")) return;
  [frameName] = data.split(":");
  bet.disabled = false;
});

async function placeBet() {
  bet.disabled = true;
  // Relies on one pick being pressed at any time: the server marks the first, and choose moves the
  // mark.
  const pick = picks.find((each) => each.ariaPressed === "true").textContent;
  try {
    const response = await fetch(`${location.pathname}/bet`, { method: "POST", body: JSON.stringify({ pick }) });
    // An expired seat is both reported to the framing page and shown as a failed bet, as the next
    // line throws for it too.
    if (response.status === 401) tell("loginRequired");
    if (!response.ok) throw new Error("Refused");
    const answer = await response.json();
    for (const each of picks) each.classList.toggle("lit", answer.drawn.includes(each.textContent));
    verdict.textContent = answer.win ? `${words.won} ${(answer.win / 100).toFixed(2)} lei` : words.lost;
    verdict.className = answer.win ? "won" : "";
    showBalance(answer.balance);
    tell("ticketResolved");
  } catch {
    verdict.textContent = words.failed;
    verdict.className = "";
  }
  bet.disabled = false;
}

function choose(pick) {
  for (const each of picks) each.ariaPressed = String(each === pick);
  history.pushState(null, "", `#${encodeURIComponent(pick.textContent)}`);
}

for (const pick of picks) pick.addEventListener("click", () => choose(pick));
bet.addEventListener("click", () => (setup.isGuest ? tell("loginRequired") : void placeBet()));
document.getElementById("exit")?.addEventListener("click", () => location.assign(setup.lobby));
showBalance(setup.balance);
