/*
 * Serves a chat window to be shown in the app's frame, and answers what is written in it. The app
 * steers the window with commands sent by postMessage, and the window reports back by naming a
 * handler. A visitor's text goes to the messages route, which passes it to sendOut and picks a
 * ready answer by the words it contains. The window's state is kept in localStorage, where a
 * reloaded page finds it again.
 */
import { field, html, htmlPage, Markup, pages } from "../../core";
import { sendOut } from "../../domain/outbox";

/**
 * The first pattern that matches wins, so the order matters: "cum retrag pe card" contains both
 * "retrag" and "card" and must meet the withdrawal row before the deposit one. The last pattern
 * matches any text and has to stay last. Patterns are tested against small letters, so they must
 * not contain capitals.
 */
const answers: [about: RegExp, text: string, path?: string][] = [
  [/limit|pauz|exclu|depend/, "Îți poți pune limite, poți lua o pauză sau te poți autoexclude.", "/joc-responsabil"],
  [/retrag|retras/, "O retragere pe card durează între 2 și 5 zile lucrătoare.", "/intrebari-frecvente/retragere"],
  [/depun|depus|card/, "Depunerile online ajung în cont imediat.", "/intrebari-frecvente/depunere"],
  [/bilet|pariu|cot[aăe]/, "Un bilet se decide după rezultatul oficial.", "/regulamente/sport"],
  [/parol|cont|document/, "Găsești pașii în întrebările despre cont.", "/intrebari-frecvente/contul-meu"],
  [/mul[tț]umesc|mersi/, "Cu plăcere! Te mai pot ajuta cu ceva?"],
  [/^/, "Am notat. Întrebarea ta este despre cont, depuneri, retrageri sau un bilet?"],
];

/**
 * The list of lines takes the height that header and form leave over and scrolls within it, so
 * both stay in view however long the talk grows.
 */
const style = `:root{color-scheme:light dark}
body{background:light-dark(#f4f5f7,#1d1f24);color:light-dark(#1c2330,#f2f2f2);display:flex;flex-direction:column;gap:8px;height:100dvh;padding:12px}
header,form{display:flex;align-items:center;gap:8px}header b,input{flex:1;min-width:0}
header{border-bottom:1px solid #8884;padding-bottom:8px;line-height:1.25}header small{display:block;font-weight:400}
header button{background:none;padding:0 6px}header button,a{color:light-dark(#24406f,#a9c4f5)}
#lines{flex:1;display:flex;flex-direction:column;gap:8px;overflow:auto}
#lines p{max-width:80%;margin:0;padding:8px 12px;border-radius:14px;background:light-dark(#fff,#33373f);align-self:start;overflow-wrap:anywhere}
#lines .own{background:#24406f;color:#fff;align-self:end}#lines a{display:block}`;

/**
 * The app's commands arrive as pairs of name and argument and run in their order; unknown names
 * are skipped, as are messages from another origin. Nothing is drawn on loading: the lines first
 * appear with the open command. The addresses "messages" and "end" are relative and reach the POST
 * routes only because the page lies directly under /chat. Lines are set as textContent, so that
 * typed markup shows as plain text. A failed or unreadable answer becomes an empty object, which
 * brings up the failure line.
 */
const script = new Markup(`<script>
const form = document.querySelector("form"), lines = document.getElementById("lines"), app = form.dataset.app;
const call = (handler, ...args) => parent.postMessage({ handler, args }, app);
// The window keeps its visitor and his conversation on the device until it is told otherwise.
const nobody = { name: "", email: "" };
let { visitor = nobody, talk = [], isRunning = false } = JSON.parse(localStorage.getItem("chat")) ?? {};
const keep = () => localStorage.setItem("chat", JSON.stringify({ visitor, talk, isRunning }));

function draw() {
  keep();
  const greeting = { text: "Bună" + (visitor.name && ", " + visitor.name) + "! Cu ce te pot ajuta?" };
  lines.replaceChildren(...[greeting, ...talk].map(({ text, link, isOwn }) => {
    const line = Object.assign(document.createElement("p"), { textContent: text, className: isOwn ? "own" : "" });
    if (link) line.append(Object.assign(document.createElement("a"), { href: link, textContent: "Află mai multe" }));
    return line;
  }));
  lines.scrollTop = lines.scrollHeight;
}
const say = (line) => (talk.push(line), draw());

const commands = {
  setLocale: (language) => (document.documentElement.lang = language),
  identify: (given) => (visitor = given),
  open() {
    draw();
    call("webWidgetOpenedCallback");
    setTimeout(() => form.text.focus(), 1000);
  },
  logout: () => (visitor = nobody),
  "chat:end"() {
    // The end is told once the desk has confirmed it.
    if (isRunning) fetch("end", { method: "POST" }).finally(() => call("chatEndedCallback"));
    isRunning = false;
  },
  clear: () => ((talk = []), draw()),
  close: () => call("chatCloseCallback"),
  navigate: (address) => location.replace(address),
};
addEventListener("message", ({ origin, data }) => {
  if (origin !== app) return;
  for (const [name, argument] of data.commands) commands[name]?.(argument);
  keep();
});

form.onsubmit = async (event) => {
  event.preventDefault();
  const text = form.text.value.trim();
  if (!text) return;
  form.reset();
  if (!isRunning) call("chatStartedCallback");
  isRunning = true;
  say({ text, isOwn: true });
  const asked = fetch("messages", { method: "POST", body: JSON.stringify({ ...visitor, text }) });
  const answer = await asked.then((response) => response.json()).catch(() => ({}));
  say(answer.text ? answer : { text: "Mesajul nu a putut fi trimis." });
  if (!document.hasFocus()) call("unreadMessagesCallback");
};
lines.onclick = (event) => {
  if (!event.target.href) return;
  event.preventDefault();
  call("linkTapped", event.target.href);
};
document.getElementById("close").onclick = commands.close;
document.getElementById("end").onclick = () => (commands[isRunning ? "chat:end" : "close"](), commands.clear());
</script>`);

pages("/chat", {
  "GET /:page.html": ({ brand, origins }) =>
    htmlPage(
      "Chat",
      html`<header>
          <b>Ioana <small>Echipa ${brand.name}</small></b>
          <button id="end">Încheie</button>
          <button id="close">Ascunde</button>
        </header>
        <div id="lines" role="log"></div>
        <form data-app="${origins.app}">
          <input name="text" aria-label="Mesaj" placeholder="Scrie un mesaj" autocomplete="off" />
          <button>Trimite</button>
        </form>
        ${script}`,
      style,
    ),

  "POST /end": () => ({}),

  "POST /messages": ({ world, body, origins }) => {
    const question = field(body, "text", "string");
    sendOut(world, "chat", { name: field(body, "name", "string"), email: field(body, "email", "string"), question });
    // The assertion holds because the last pattern matches even where no other does.
    const [, text, path] = answers.find(([about]) => about.test(question.toLowerCase()))!;
    // Thanks and the closing question have no path, so their link stays undefined and the window
    // adds no anchor to the line.
    return { text, link: path && origins.app + path };
  },
});
