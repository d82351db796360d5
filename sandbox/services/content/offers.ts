// Descriptions of the player-account platform's promotions, which the app joins with them by `iCoreID`.
import { service } from "../../core";
import type { Scene } from "../../pages/content/pictures";
import { type Button, buttons, editionOf, paragraphs, usualTerms, wireButton, type Wording } from "./edition";

/**
 * Both lists share these fields. A wording is a pair, Romanian first and English second, and `say`
 * picks from it when a request comes in.
 */
interface Offer {
  title: Wording;
  pitch: Wording;
  scene: Scene;
}

/**
 * An entry may name several ids, so one description serves 15 and 16 alike, while 0 takes the
 * place of an id. The order matters: an entry's place becomes its priority and its name, so moving
 * one renames it.
 */
const bonuses: (Offer & { iCoreID: number | number[]; button: Button })[] = [
  {
    iCoreID: [15, 16],
    title: ["100% până la 1 000 de lei", "100% up to 1,000 lei"],
    pitch: ["Alege bonusul când depui cel puțin 50 de lei.", "Choose the bonus when you deposit at least 50 lei."],
    scene: "coins-violet",
    button: buttons.deposit,
  },
  {
    iCoreID: 0,
    title: ["Cashback 10% la mesele live", "10% live cashback"],
    pitch: ["Se acordă automat în fiecare luni, fără cod.", "Granted every Monday, no code needed."],
    scene: "cards-green",
    button: buttons.liveCasino,
  },
];

/**
 * The button has the narrower type of `buttons.casino` because the handler reads `button.link`
 * directly, which a button leading to a section or a promotion need not have.
 */
const freebies: (Offer & { iCoreID: number; button: typeof buttons.casino })[] = [
  {
    iCoreID: 901,
    title: ["<b>100</b> de rotiri gratuite", "<b>100</b> free spins"],
    pitch: ["La Șapte de Foc, fără depunere.", "On Șapte de Foc, no deposit needed."],
    scene: "seven-red",
    button: buttons.casino,
  },
  {
    iCoreID: 902,
    title: ["<b>25 de lei</b> la mesele live", "<b>25 lei</b> at the live tables"],
    pitch: ["La ruletă sau blackjack, fără depunere.", "On roulette or blackjack, no deposit needed."],
    scene: "roulette-green",
    button: buttons.liveCasino,
  },
];

service("content", "/api/v1", {
  "GET /bonuses": (call) => {
    const edition = editionOf(call);
    const { say, picture, schedule } = edition;
    // Priority counts from 0 and the name from 1, so the first entry is `bonus-1` with priority 0.
    // A list of ids is not equal to 0, so 15 and 16 show an expiry date and the cashback does not.
    const list = bonuses.map(({ iCoreID, title, pitch, scene, button }, priority) => ({
      name: `bonus-${priority + 1}`,
      enable: true,
      showExpiryDate: iCoreID !== 0,
      exterior: {
        exteriorImage: picture(scene, "card"),
        title: say(title),
        priority,
        iCoreID,
        conditions: {},
        schedule: schedule(),
      },
      interior: {
        interiorImage: picture(scene, "card"),
        description: paragraphs(say(pitch)),
        termsConditions: say(usualTerms),
        button: wireButton(edition, button),
      },
    }));
    return { list, elementCount: list.length };
  },

  "GET /freebies": (call) => {
    const { say, picture, schedule } = editionOf(call);
    // The name comes from the id here, so it survives reordering, though the priority changes. The
    // visible button just says "Claim"; the entry's own button supplies the text and link of the
    // confirmation that follows.
    const list = freebies.map(({ iCoreID, title, pitch, scene, button }, priority) => ({
      name: `freebie-${iCoreID}`,
      enable: true,
      showExpiryDate: true,
      exterior: { image: picture(scene, "card"), title: say(title), priority, iCoreID, schedule: schedule(7) },
      interior: {
        description: paragraphs(say(pitch)),
        termsConditions: say(usualTerms),
        button: { text: say(["Revendică", "Claim"]) },
        confirmationDescription: say([
          "Cadoul este în contul tău. Mult succes!",
          "The gift is in your account. Good luck!",
        ]),
        confirmationButtonText: say(button.text),
        confirmationButtonLink: { desktop: button.link, mobile: button.link },
      },
    }));
    return { list, elementCount: list.length };
  },
});
