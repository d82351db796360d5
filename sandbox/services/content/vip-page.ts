// The VIP programme's texts: a JSON object, typed into the editors' rich-text field. The app reads the first language only.
import { html } from "../../core";
import { staticPage } from "./static-pages";

/**
 * Keys and values come out in the same order, so `benefits[0]` belongs to `descriptions[0]`: for
 * Silver, "Cashback 5%" and its limit of 250 lei. A benefit named by a bare whole number would
 * jump to the front of both lists.
 */
const level = (name: string, headerText: string, triggerText: string, benefits: Record<string, string>) => ({
  levelDisplayName: name,
  title: `Beneficiile nivelului ${name}`,
  footer: "Sunt ale tale. Le primești automat, cât timp îți păstrezi nivelul.",
  headerText,
  triggerText,
  benefits: Object.keys(benefits),
  descriptions: Object.values(benefits),
});

/**
 * The numbers do not rise with the levels: the texts lead from `vip3` through `vip2` to `vip1`,
 * and `vip4` is by invitation. `none` has just the two short texts. Questions and answers are
 * matched by position, so add or remove them in pairs.
 */
const configuration = {
  categories: {
    none: { headerText: "Strânge puncte și intră în clubul VIP {brand}.", triggerText: "clubul VIP" },
    vip3: level("Silver", "Ești membru Silver. Urmează nivelul Gold.", "Silver", {
      "Cashback 5%": "În fiecare luni, până la 250 de lei.",
      "Cadou aniversar": "100 de rotiri gratuite de ziua ta.",
      "Promoții pentru membri": "O ofertă nouă în fiecare lună.",
    }),
    vip2: level("Gold", "Ești membru Gold. Urmează nivelul Diamond.", "Gold", {
      "Cashback 10%": "În fiecare luni, până la 1 000 de lei.",
      "Retrageri prioritare": "Cererile tale sunt verificate primele.",
      "Cadou aniversar": "250 de rotiri gratuite de ziua ta.",
      "Turnee pentru membri": "Intrare liberă la turneele lunare.",
    }),
    vip1: level("Diamond", "Ești membru Diamond, cel mai înalt nivel.", "Diamond", {
      "Cashback 15%": "În fiecare luni, până la 5 000 de lei.",
      "Manager de cont": "O persoană dedicată, în fiecare zi.",
      "Retrageri prioritare": "Aprobate în cel mult două ore.",
      "Invitații la evenimente": "Meciuri și concerte, pentru două persoane.",
    }),
    vip4: level("Platinum", "Faci parte din cercul Platinum.", "Platinum", {
      "Oferte personale": "Stabilite împreună cu managerul tău de cont.",
      "Retrageri prioritare": "Aprobate în cel mult o oră.",
      "Experiențe exclusive": "Călătorii și locuri în lojă.",
    }),
  },
  questions: ["Cum strâng puncte?", "Cum trec la nivelul următor?", "Cum ajung la Platinum?"],
  answers: [
    "Primești un punct pentru fiecare 10 lei jucați la casino sau la pariuri.",
    "Automat: Silver la 1 000 de puncte, Gold la 5 000 și Diamond la 20 000.",
    "Nivelul Platinum se acordă doar pe bază de invitație.",
  ],
  additionalTextForAnswer: ["Mizele din bani bonus nu aduc puncte."],
};

/**
 * Built once, when the module loads, so later changes to `configuration` would not show.
 */
const page = html`<p>${JSON.stringify(configuration)}</p>`.text;

// The Romanian text fills both places, so the reply has an `en` field as well. The names are
// spelled out because `brandPage` would leave the first without its "CRB".
staticPage("vipConfigPageCRB", [page, page]);
staticPage("vipConfigPageTN", [page, page]);
