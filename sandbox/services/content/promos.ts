/*
 * Serves the promotion categories and the full promotion pages of the brand that a request is for.
 * The campaigns come from `campaignsOf`, and `wirePromo` joins each one's own title, picture and
 * timing with the steps, facts and questions that all promotions share. Those shared tables hold
 * both languages and are not changed by requests; the `say` of the request's edition picks the
 * text. An entry's place in its list becomes its priority, counted from 0.
 */
import { service } from "../../core";
import { type Icon, iconPath } from "../../pages/content/pictures";
import { type Campaign, campaignsOf } from "./campaigns";
import {
  buttons,
  type Edition,
  editionOf,
  forEverybody,
  paragraphs,
  usualTerms,
  wireButton,
  wireLabels,
  type Wording,
} from "./edition";

/**
 * The optional fields are exceptions to the defaults that the handler fills in. `enable` can only
 * be false here, as true is the default. The id "all" is also written into each promotion by
 * `wirePromo`, so the two must stay the same.
 */
const categories: { id: string; title: Wording; enable?: false; brand?: string; platform?: string }[] = [
  { id: "all", title: ["Toate", "All"] },
  { id: "casino", title: ["Casino", "Casino"] },
  { id: "sport", title: ["Sport", "Sport"] },
  { id: "jucatorinoi", title: ["Jucători noi", "New players"] },
  { id: "exclusiv", title: ["Exclusiv", "Exclusive"], platform: "APP" },
  { id: "bonusvip", title: ["Bonus VIP", "VIP bonus"] },
  { id: "agentii", title: ["Agenții", "Shops"] },
  { id: "arhiva", title: ["Arhivă", "Archive"], enable: false },
  { id: "tombola", title: ["Tombolă", "Raffle"], brand: "TNL" },
  { id: "desktop", title: ["Pe calculator", "On the desktop"], platform: "WEB" },
];

const steps: [Icon, Wording][] = [
  ["account", ["Intră în cont sau creează unul.", "Log in or create an account."]],
  ["play", ["Joacă în perioada promoției.", "Play while the promotion runs."]],
  ["gift", ["Primești premiul în cel mult 24 de ore.", "Your prize arrives within 24 hours."]],
];

const facts: [Icon, Wording][] = [
  ["wallet", ["Premiul intră în soldul de bonus", "The prize goes to your bonus balance"]],
  ["clock", ["Rulaj: de 30 de ori, în 7 zile", "Wagering: 30 times, within 7 days"]],
];

/**
 * `wirePromo` reads these by position, and the answer goes out as `description`, so the order
 * within a tuple matters.
 */
const questions: [title: Wording, subtitle: Wording, answer: Wording][] = [
  [
    ["Unde văd premiul?", "Where do I see my prize?"],
    ["Bonusurile tale", "Your bonuses"],
    [
      "În contul tău, la bonusurile active, împreună cu rulajul rămas.",
      "In your account, under active bonuses, with the wagering that is left.",
    ],
  ],
  [
    ["Pot renunța?", "Can I opt out?"],
    ["Anularea unui bonus", "Cancelling a bonus"],
    [
      "Da, oricând. Banii depuși de tine rămân în cont.",
      "Yes, at any time. The money you deposited stays in your account.",
    ],
  ],
];

function wirePromo(edition: Edition, campaign: Campaign, priority: number) {
  const { say, picture, schedule, origins } = edition;
  const { id, title, pitch, scene, lasts, begins } = campaign;
  // Steps and facts have the same shape, so one function serves both. `iconPath` gives the part
  // after the origin, which is put in front here.
  const row = ([icon, text]: [Icon, Wording]) => ({ icon: origins.foreign + iconPath(icon), text: say(text) });
  // The address differs between the languages along with the text, so the whole link is part of
  // the wording.
  const advice: Wording = [
    '<a href="/joc-responsabil">Joacă responsabil</a>',
    '<a href="/en/responsible-gaming">Play responsibly</a>',
  ];
  const invitation: Wording = [
    "Promoția este deschisă în aplicația {brand}. Citește pașii și condițiile înainte să participi.",
    "The promotion is open in the {brand} app. Read the steps and the terms before you take part.",
  ];
  // A campaign with `begins` gets two paragraphs, the pitch and the advice, because the invitation
  // says that the promotion is open already. Without it there are three. The expiry date shows
  // just when `lasts` is given, the same value that goes to `schedule`. Note that the steps sit in
  // an object of their own, while `info` and `accordion` are plain lists.
  return {
    id,
    name: id,
    enable: true,
    showExpiryDate: lasts !== undefined,
    iCoreID: 0,
    exterior: {
      image: picture(scene, "card"),
      title: say(title),
      priority,
      conditions: campaign.conditions ?? forEverybody,
      schedule: schedule(lasts, campaign.weekdays, begins),
      category: ["all", ...campaign.categories],
      label: wireLabels(edition, campaign.label),
    },
    interior: {
      interiorImage: picture(scene, "strip"),
      description: paragraphs(`<b>${say(pitch)}</b>`, ...(begins ? [] : [say(invitation)]), say(advice)),
      termsConditions: say(usualTerms),
      steps: { steps: steps.map(row) },
      info: facts.map(row),
      accordion: questions.map((texts) => ({
        title: say(texts[0]),
        subtitle: say(texts[1]),
        description: say(texts[2]),
      })),
      button: { loggedIn: wireButton(edition, campaign.button), notLoggedIn: wireButton(edition, buttons.register) },
    },
  };
}

service("content", "/api/v1", {
  "GET /categories": (call) => {
    const { say } = editionOf(call);
    // The entry's own limits are spread last so that they win: the archive keeps `enable: false`
    // but gets "ALL" twice, and the raffle keeps its brand. The other way round, the defaults
    // would switch the archive on.
    const list = categories.map(({ id, title, ...limits }, priority) => {
      const usual = { enable: true, brand: "ALL", platform: "ALL" };
      return { id, name: id, fragmentLink: id, title: say(title), priority, ...usual, ...limits };
    });
    return { list, elementCount: list.length };
  },

  "GET /promos": (call) => {
    const edition = editionOf(call);
    const list = campaignsOf(edition.brand.code).map((campaign, at) => wirePromo(edition, campaign, at));
    return { list, elementCount: list.length };
  },
});
