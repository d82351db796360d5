/*
 * Serves the terms and conditions as HTML and records what a player does with an action offered in
 * a message. Accepting the terms stores the version in force, the same number that login compares
 * to decide whether to show the terms message again. Actions other than that one are passed on
 * through actionHandled.
 */
import { field, refuse, service } from "../../core";
import { accountOf, actionHandled, termsOf } from "../../domain/accounts";
import { playerOf } from "../../domain/sessions";
import { portalOf } from "./access";

/**
 * Both languages must return the same shape, as the route picks one of the two functions and uses
 * the result alike. The keys of clauses are the headings, and their order gives the section
 * numbers. A heading that is a plain whole number would jump to the front, as such keys come first
 * in an object.
 */
const romanian = (brand: string) => ({
  title: "Termeni și condiții",
  clauses: {
    "Cine poate juca": `Un cont ${brand} poate fi deschis doar de persoane care au împlinit 18 ani. Fiecare persoană poate avea un singur cont.`,
    "Verificarea identității":
      "Contul trebuie verificat cu un act de identitate în 30 de zile de la prima depunere. Până atunci nu se pot face retrageri.",
    "Depuneri și retrageri":
      "Poți folosi doar mijloace de plată pe numele tău. Taxele prevăzute de lege se rețin la sursă și sunt afișate înainte de confirmare.",
    "Pariuri și jocuri":
      'Un pariu este valabil după ce a fost acceptat și apare în istoricul contului. Evenimentele anulate se socotesc la cota 1. Fiecare joc are <a href="/regulamente">regulamentul</a> lui.',
    Bonusuri:
      "Fiecare bonus are condiții proprii de rulaj și un termen de valabilitate. Poți renunța oricând la un bonus.",
    "Joc responsabil": "Îți poți stabili limite, poți lua o pauză sau te poți autoexclude oricând din contul tău.",
  },
});

const english = (brand: string) => ({
  title: "Terms and conditions",
  clauses: {
    "Who may play": `Only people aged 18 or over may open an account with ${brand}. Each person may hold one account.`,
    "Proof of identity":
      "The account must be verified with an identity document within 30 days of the first deposit. Until then nothing can be withdrawn.",
    "Deposits and withdrawals":
      "You may use only means of payment in your own name. Taxes required by law are withheld and shown before you confirm.",
    "Bets and games":
      'A bet stands once it has been accepted and appears in your history. Cancelled events count at odds of 1. Each game has its <a href="/en/rules">rules</a>.',
    Bonuses: "Each bonus has its own wagering rules and expiry date. You may give up a bonus at any time.",
    "Responsible gaming": "You can set limits, take a break or exclude yourself at any time from your account.",
  },
});

service("pgapi", "/api/portal/v1", {
  "GET /template/terms-and-conditions": ({ world, query }) => {
    const locale = field(query, "Locale", "string");
    // Any locale but en-US gets the Romanian text, though the answer repeats the locale that was
    // asked for. The portal named in the query supplies the brand that goes into the first clause.
    const { title, clauses } = (locale === "en-US" ? english : romanian)(portalOf(query, "PortalId").name);
    // Sections are numbered from 1, so the first Romanian heading becomes "1. Cine poate juca".
    // The text goes in as HTML, which lets the links in the clauses work; a literal ampersand or
    // angle bracket in a clause has to be written as an entity.
    const sections = Object.entries(clauses).map(
      ([heading, text], at) => `<h3>${at + 1}. ${heading}</h3><p>${text}</p>`,
    );
    return {
      version: termsOf(world).version,
      locale,
      termsAndConditionsTitle: title,
      termsAndConditionsContent: sections.join(""),
      ishtmlcontent: true,
    };
  },

  "POST /message/handle/:id": (call) => {
    const { world, body, params } = call;
    const [player, actionId] = [playerOf(call), field(body, "actionid", "number")];
    // The action is named twice, as a number in the body and as text in the path, and the two must
    // agree.
    if (String(actionId) !== params.id) throw refuse("ActionNotFound");
    // Compared with the current action id, so an answer to any other action leaves acceptedTerms
    // alone and goes to the listeners.
    if (actionId === termsOf(world).actionId) accountOf(world, player).acceptedTerms = termsOf(world).version;
    else actionHandled.tell(world, { player, actionId });
  },
});
