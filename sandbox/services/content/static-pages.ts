/*
 * Keeps pages of HTML by name and answers requests for a single one. Pages are registered while
 * modules load, by the calls below and by other modules that import `staticPage`, so a module has
 * to be loaded before its pages can be found. The route looks the text up, lets the brand's
 * edition prepare both languages and returns Romanian alone for a page without English. The map is
 * shared by all worlds.
 */
import { Reply, service } from "../../core";
import { brandNamed, editionOf, usualTerms, type Wording } from "./edition";

/** Some pages exist in Romanian only. */
type PageText = Wording | readonly [ro: string];

/**
 * This must stand above the calls that publish, as they run during loading. A second page under
 * the same name replaces the first.
 */
const published = new Map<string, PageText>();

/** Publishes a page of HTML under a name. "{brand}" stands for the brand's name. */
export const staticPage = (name: string, content: PageText) => void published.set(name, content);

/**
 * Gives the text as it was registered, with "{brand}" still in it, or undefined for an unknown
 * name.
 */
export const publishedPage = (name: string) => published.get(name);

/** Tindral's editors keep their own copy. */
function brandPage(name: string, content: Wording) {
  // Both names get the same content, so an edit to "Contact" shows in "ContactTN" too. To let them
  // differ, publish the two names separately.
  staticPage(name, content);
  staticPage(`${name}TN`, content);
}

// The pages are registered further down, which works because the handler reads the map when a
// request arrives.
service("content", "/api/v1", {
  "GET /static-pages/single": (call) => {
    const { page = "", brand } = call.query;
    // The brand is taken from the query and handed to `editionOf`, and this happens before the
    // page is looked up.
    const { inBoth } = editionOf(call, brandNamed(brand));
    const content = published.get(page);
    if (!content) throw new Reply({ status: 404, body: { message: "Page not found" } });
    // `inBoth` takes a pair, so a page in Romanian only gets empty English for the moment. The
    // reply below leaves that out again.
    const { ro, en } = inBoth([content[0], content[1] ?? ""]);
    const title = { ro: page, en: page };
    // The number of texts decides, not whether the English is empty. `summer_promo_35` has one
    // text and returns `ro` alone. The title is simply the page's name in both languages.
    return { name: page, page, brand, enabled: true, title, content: content.length === 1 ? { ro } : { ro, en } };
  },
});

staticPage("affiliate_page", usualTerms);
// The promotions send the same `usualTerms` as their conditions, so a change to that wording
// reaches them and these pages together.
brandPage("BonusCasino", usualTerms);

// "{brand}" has no dollar sign, so the template literal leaves it as plain text to be filled in
// per request. The line breaks become part of the HTML, where they count as white space between
// the blocks.
brandPage("Contact", [
  `<h2>Suntem aici pentru tine</h2><p>Echipa {brand} îți răspunde zilnic, non-stop. Cel mai repede ne găsești pe chat.</p>
<h3>E-mail</h3><p><a href="mailto:suport@lumora.example">suport@lumora.example</a><br>Răspundem în cel mult 24 de ore.</p>
<h3>Reclamații</h3><p>Scrie-ne numele de utilizator și codul biletului sau al plății. Nu îți vom cere niciodată parola.</p>`,
  `<h2>We are here for you</h2><p>The {brand} team answers around the clock. Chat is the quickest way to reach us.</p>
<h3>E-mail</h3><p><a href="mailto:suport@lumora.example">suport@lumora.example</a><br>We answer within 24 hours.</p>
<h3>Complaints</h3><p>Tell us your user name and the code of the ticket or payment. We will never ask for your password.</p>`,
]);

brandPage("DespreNoi", [
  `<h2>Despre {brand}</h2><p>{brand} aduce la un loc pariurile sportive, sloturile și mesele live, într-o aplicație făcută pentru jucătorii din România.</p>
<h3>Ce ne propunem</h3><ul><li>Reguli clare, scrise pe înțelesul tuturor.</li><li>Plăți rapide, fără costuri ascunse.</li><li>Un joc care rămâne distracție, cu limite pe care le alegi tu.</li></ul>`,
  `<h2>About {brand}</h2><p>{brand} brings sports betting, slots and live tables together in one app made for players in Romania.</p>
<h3>What we aim for</h3><ul><li>Clear rules in plain words.</li><li>Fast payments with no hidden costs.</li><li>Play that stays fun, within limits that you choose.</li></ul>`,
]);

// The table is written out once per language. A changed payment time has to be edited in both, or
// the two versions will contradict each other.
brandPage("DepuneriSiRetrageri", [
  `<h2>Depuneri</h2><p>Poți depune doar cu instrumente de plată emise pe numele tău.</p>
<table><tr><th>Metodă</th><th>Depunere</th><th>Retragere</th></tr><tr><td>Card</td><td>Imediat</td><td>2–5 zile</td></tr><tr><td>Portofel electronic</td><td>Imediat</td><td>24 de ore</td></tr><tr><td>Agenție</td><td>Imediat</td><td>După aprobare</td></tr></table>
<h2>Retrageri</h2><p>Înainte de prima retragere îți verificăm identitatea. Cât timp o cerere este în așteptare, o poți anula. Impozitul se reține la sursă, conform legii.</p>`,
  `<h2>Deposits</h2><p>You may deposit only with payment instruments issued in your name.</p>
<table><tr><th>Method</th><th>Deposit</th><th>Withdrawal</th></tr><tr><td>Card</td><td>Instant</td><td>2–5 days</td></tr><tr><td>E-wallet</td><td>Instant</td><td>24 hours</td></tr><tr><td>Shop</td><td>Instant</td><td>Once approved</td></tr></table>
<h2>Withdrawals</h2><p>We verify your identity before your first withdrawal. You may cancel a request while it is pending. Tax is withheld at source, as the law requires.</p>`,
]);

// The contact address stands in the link and in its text, in both languages, so changing it takes
// four edits.
brandPage("DataProtection", [
  `<h2>Protecția datelor</h2><p>{brand} prelucrează datele tale pentru a-ți administra contul, a efectua plățile și a respecta obligațiile legale.</p>
<h3>Ce date păstrăm</h3><ul><li>Datele de identificare și de contact.</li><li>Istoricul jocurilor și al plăților.</li><li>Preferințele tale de comunicare.</li></ul>
<h3>Drepturile tale</h3><p>Poți cere accesul la date, corectarea sau ștergerea lor, scriind la <a href="mailto:dpo@lumora.example">dpo@lumora.example</a>. Acordul pentru marketing se retrage oricând din cont.</p>`,
  `<h2>Data protection</h2><p>{brand} processes your data to run your account, make payments and meet its legal duties.</p>
<h3>What we keep</h3><ul><li>Your identity and contact details.</li><li>Your history of games and payments.</li><li>Your communication preferences.</li></ul>
<h3>Your rights</h3><p>You may ask to see, correct or erase your data by writing to <a href="mailto:dpo@lumora.example">dpo@lumora.example</a>. You can withdraw your marketing consent in your account at any time.</p>`,
]);

// The advice in the promotions links to paths of its own and not to this page name, so renaming
// this page does not alter those links.
brandPage("JocResponsabil", [
  `<h2>Joacă responsabil</h2><p>Jocurile de noroc sunt o formă de divertisment, nu o sursă de venit. Sunt interzise minorilor.</p>
<h3>Păstrează controlul</h3><ul><li>Stabilește dinainte cât timp și câți bani aloci.</li><li>Nu încerca să recuperezi pierderile.</li><li>Nu juca pe bani împrumutați.</li></ul>
<h3>Cum te ajută {brand}</h3><p>Din cont îți poți seta limite, poți lua o pauză sau te poți autoexclude. Dacă jocul nu mai este o plăcere, vorbește cu noi sau cu un specialist.</p>`,
  `<h2>Play responsibly</h2><p>Gambling is entertainment, not a source of income. It is forbidden to minors.</p>
<h3>Stay in control</h3><ul><li>Decide beforehand how much time and money to spend.</li><li>Do not chase losses.</li><li>Do not play with borrowed money.</li></ul>
<h3>How {brand} helps</h3><p>In your account you can set limits, take a break or exclude yourself. If playing is no longer a pleasure, talk to us or to a counsellor.</p>`,
]);

// The name already belongs to one brand, so the page is published directly. `brandPage` would add
// a second copy ending in "TN".
staticPage("TNL_LDB_2025_M_TOMBOLA", [
  `<h3>Regulamentul tombolei</h3><ol><li>Participă jucătorii {brand} de peste 18 ani, cu contul verificat.</li><li>Biletele se acordă pentru jocul cu bani reali din perioada campaniei.</li><li>Câștigătorii sunt extrași aleatoriu și anunțați în 3 zile lucrătoare.</li><li>Premiile nu se pot schimba în bani.</li></ol>`,
  `<h3>Raffle rules</h3><ol><li>Open to {brand} players over 18 with a verified account.</li><li>Tickets are earned by real-money play during the campaign.</li><li>Winners are drawn at random and told within 3 working days.</li><li>Prizes cannot be exchanged for money.</li></ol>`,
]);

// A single text makes this a page in Romanian only. Adding a second one is enough for the reply to
// include English.
staticPage("summer_promo_35", [
  `<h3>Regulamentul campaniei</h3><ol><li>Participă jucătorii {brand} de peste 18 ani, cu un singur cont.</li><li>Se ia în calcul doar jocul cu bani reali din perioada campaniei.</li><li>Premiile se acordă în 72 de ore și sunt valabile 7 zile.</li></ol>`,
]);
