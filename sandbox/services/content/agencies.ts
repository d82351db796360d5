import { service } from "../../core";
import type { Scene } from "../../pages/content/pictures";
import { type Edition, editionOf, usualTerms, type Wording } from "./edition";

type AgencyPromo = [id: string, scene: Scene, title: Wording, body: Wording];

const promos: AgencyPromo[] = [
  [
    "biletul-norocos",
    "ball-green",
    ["Biletul norocos", "The lucky ticket"],
    [
      "Orice bilet de minimum 20 de lei jucat în agenție intră în tragerea de duminică.",
      "Every ticket of 20 lei or more played in a shop enters Sunday's draw.",
    ],
  ],
  [
    "ora-jackpotului",
    "seven-violet",
    ["Ora jackpotului", "Jackpot hour"],
    [
      "Premii suplimentare la aparate, zilnic între 18:00 și 19:00.",
      "Extra prizes on the machines, daily from 18:00 to 19:00.",
    ],
  ],
];

const exclusive: AgencyPromo[] = [
  [
    "cardul-de-fidelitate",
    "gift-blue",
    ["Cardul de fidelitate {brand}", "The {brand} loyalty card"],
    [
      "Cere cardul la ghișeu și strânge puncte la fiecare vizită.",
      "Ask for the card at the counter and collect points on every visit.",
    ],
  ],
];

const bigWins: [sum: string, scene: Scene, address: Wording][] = [
  ["184.250 lei", "trophy-red", ["București, Calea Moșilor", "Bucharest, Calea Moșilor"]],
  ["96.400 lei", "coins-blue", ["Cluj-Napoca, Strada Horea", "Cluj-Napoca, Horea Street"]],
  ["52.780 lei", "ruby-violet", ["Iași, Bulevardul Independenței", "Iași, Independenței Boulevard"]],
];

const wirePromos = ({ inBoth, picture }: Edition, list: AgencyPromo[]) =>
  list.map(([id, scene, title, [ro, en]], priority) => ({
    id,
    internalName: id,
    enable: true,
    priority,
    exterior: { image: picture(scene, "card"), title: inBoth(title) },
    interior: {
      image: picture(scene, "strip"),
      body: inBoth([`<p>${ro}</p>`, `<p>${en}</p>`]),
      termsAndConditions: inBoth(usualTerms),
      button: { text: inBoth(["Toate promoțiile", "All promotions"]), link: inBoth(["/promo", "/en/promo"]) },
    },
  }));

service("content", "/api/v1", {
  "GET /agencies/android": (call) => {
    const edition = editionOf(call, call.brand);
    return {
      promos: wirePromos(edition, promos),
      exclusive: wirePromos(edition, exclusive),
      info: bigWins.map(([sum, scene, address], priority) => ({
        sum,
        priority,
        address: edition.inBoth(address),
        image: edition.picture(scene, "ground"),
      })),
    };
  },
});
