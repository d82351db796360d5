/*
 * Answers any path under /site with a page made up from the address: its beginning sets the
 * language, and words in it choose an article or the list of rule files. The page's script waits
 * for a message from the app, then removes the elements the app names and, if asked to, reports
 * taps on rule files instead of letting the browser follow them.
 */
import { html, htmlPage, Markup, pages } from "../../core";
import { gameRules, type RulesFolder } from "../../domain/game-rules";
import { publishedPage } from "../../services/content/static-pages";

/**
 * Walks the folders depth first and gives the files' names alone: a text entry is a file, anything
 * else a folder to go into, whose own name is dropped.
 */
const filesOf = (folder: RulesFolder): string[] =>
  Object.entries(folder).flatMap(([name, entry]) => (typeof entry === "string" ? [name] : filesOf(entry)));

/** What the real site needs too, to behave inside the app. */
const script = new Markup(`<script>
const app = document.querySelector("main").dataset.app;
addEventListener("message", ({ origin, data }) => {
  if (origin !== app || !data.isNative) return;
  localStorage.setItem("isNative", "true");
  for (const id of data.remove) document.getElementById(id)?.remove();
  if (data.reportsRules) document.onclick = (event) => {
    const name = event.target.closest("a[download]")?.getAttribute("download");
    if (!name) return;
    event.preventDefault();
    parent.postMessage({ handler: "getRuleName", args: [name] }, app);
  };
});
setTimeout(() => document.body.insertAdjacentHTML("beforeend", '<p id="CybotCookiebotDialog">Acest site folosește cookie-uri.</p>'), 300);
</script>`);

const style = `body{padding:0}main,body>p,footer{max-width:640px;margin:auto;padding:16px}h2{margin-top:8px}a{color:#24406f}
small,footer{color:#566074;font-size:13px;overflow-wrap:anywhere}footer{border-top:1px solid #d5d9e0}
#smartBanner,#CybotCookiebotDialog{background:#24406f;color:#fff}`;

/** The site shows the content platform's pages too. */
const articles: [path: RegExp, name: string][] = [
  [/responsabil|responsible/, "JocResponsabil"],
  [/depun|deposit|retrag|withdraw/, "DepuneriSiRetrageri"],
  [/confiden|privacy|protect/, "DataProtection"],
  [/despre|about/, "DespreNoi"],
  [/^/, "Contact"],
];

// The brand's web site, as far as the app shows it in a frame.
pages("/site", {
  "GET /*": ({ brand, params: { rest }, origins }) => {
    const isEnglish = rest.startsWith("en/");
    // The first match wins, and the last pattern matches every path, so a page about nothing
    // listed shows the contact article.
    const [, name] = articles.find(([path]) => path.test(rest))!;
    // An article that has only one text shows it in both languages.
    const [ro, en = ro] = publishedPage(name)!;
    const article = new Markup((isEnglish ? en : ro).replaceAll("{brand}", brand.name));
    const files = filesOf(gameRules).map((file) => html`<p><a href="#" download="${file}">${file}</a></p>`);
    // The script has to follow main, because it reads the app's origin from that element as soon
    // as it runs.
    const body = html`<p id="smartBanner">Descarcă aplicația ${brand.name}</p>
      <main data-app="${origins.app}">
        <small>${brand.name.toLowerCase()}.example/${rest}</small>
        ${/regulamente|rules/.test(rest) ? files : article}
      </main>
      <footer>18+ · ${isEnglish ? "Play responsibly" : "Joacă responsabil"} · © ${brand.name}</footer>
      ${script}`;
    return htmlPage(brand.name, body, style);
  },
});
