import { html, htmlPage, Markup, pages } from "../../core";
import { gameRules, type RulesFolder } from "../../domain/game-rules";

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

// The brand's web site, as far as the app shows it in a frame.
pages("/site", {
  "GET /*": ({ brand, params, origins }) => {
    const files = /regulamente|rules/.test(params.rest) ? filesOf(gameRules) : [];
    const body = html`<p id="smartBanner">Descarcă aplicația ${brand.name}</p>
      <main data-app="${origins.app}">
        <h1>${brand.name}</h1>
        <p>Aceasta este pagina <b>/${params.rest}</b> a site-ului.</p>
        ${files.map((name) => html`<p><a href="#" download="${name}">${name}</a></p>`)}
        <p><a href="mailto:suport@${brand.name.toLowerCase()}.example">Scrie-ne</a></p>
      </main>
      ${script}`;
    return htmlPage(brand.name, body);
  },
});
