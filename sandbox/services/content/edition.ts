import { brands, type Call, days, Reply } from "../../core";
import { type Format, picturePath, type Scene } from "../../pages/content/pictures";

export type Wording = readonly [ro: string, en: string];

const everyDay = [1, 2, 3, 4, 5, 6, 7];
const generalKey = "3d7e1c52-9a6f-4b0d-a1e8-6c02d97f3b1a";

export function requireKey({ headers }: Call, accepted = [generalKey]) {
  if (!accepted.some((key) => key === headers["x-api-key"]))
    throw new Reply({ status: 401, body: { message: "Invalid API key" } });
}

export function brandNamed(cageCode: string | undefined) {
  const brand = Object.values(brands).find(({ code }) => code === cageCode);
  if (!brand) throw new Reply({ status: 400, body: { message: "Unknown cage code" } });
  return brand;
}

/** The content as one caller gets it: for their brand, in their language, at their world's time. */
export function editionOf(call: Call, brand = brandNamed(call.query.cageCode)) {
  requireKey(call);
  const { world, origins, headers } = call;
  const isEnglish = headers["accept-language"]?.startsWith("en") ?? false;
  const named = (text: string) => text.replaceAll("{brand}", brand.name);
  return {
    world,
    brand,
    origins,
    say: ([ro, en]: Wording) => named(isEnglish ? en : ro),
    inBoth: ([ro, en]: Wording) => ({ ro: named(ro), en: named(en) }),
    picture: (scene: Scene, format: Format) => origins.foreign + picturePath(scene, format),

    /** Ends so many days after the world began, and then runs again. With a negative number it is over. */
    schedule(lasts = 30, selectDays = everyDay, begins = -30) {
      const { at } = world.options;
      const rounds = lasts > 0 ? Math.floor((world.now - at) / days(lasts)) + 1 : 1;
      const [startDate, endDate] = [at + days(begins), at + rounds * days(lasts)].map((time) =>
        new Date(time).toISOString(),
      );
      return { startDate, endDate, selectDays };
    },
  };
}

export type Edition = ReturnType<typeof editionOf>;

export const paragraphs = (...texts: string[]) => texts.map((text) => `<p>${text}</p>`).join("");

export const forEverybody = { loggedIn: true, notLoggedIn: true };
export const forGuests = { loggedIn: false, notLoggedIn: true };
export const forPlayers = { loggedIn: true, notLoggedIn: false };
export const forNewcomers = { ...forEverybody, deposit: [{ operator: "<", value: 1 }] };
export const forDepositors = { ...forPlayers, deposit: [{ operator: ">=", value: 1 }] };
export const forVips = { ...forPlayers, vip: ["VIP1", "VIP2", "VIP3", "VIP4"] };

export interface Button {
  text: Wording;
  section?: string;
  promo?: string;
  link?: string;
}

export const buttons = {
  register: { text: ["Creează cont", "Sign up"], section: "register" },
  deposit: { text: ["Depune acum", "Deposit now"], section: "deposit" },
  casino: { text: ["Joacă acum", "Play now"], link: "/casino" },
  liveCasino: { text: ["Intră la mese", "Join a table"], link: "/casino-live" },
  sport: { text: ["Pariază acum", "Bet now"], link: "/pariuri-sportive" },
} satisfies Record<string, Button>;

export const wireButton = ({ say }: Edition, { text, section = "", promo = "", link = "" }: Button) => ({
  text: say(text),
  type: { section, promo, hyperLink: link, englishHyperLink: link && `/en${link}` },
});

const labels = {
  new: { text: ["NOU", "NEW"], backgroundColor: "#377D00" },
  top: { text: ["TOP", "TOP"], backgroundColor: "#BA0D00" },
  vip: { text: ["VIP", "VIP"], backgroundColor: "#8C5C31" },
} as const;

export type Label = keyof typeof labels;

export const wireLabels = ({ say }: Edition, name?: Label) =>
  name ? [{ ...labels[name], name, enable: true, text: say(labels[name].text), textColor: "#FFFFFF" }] : [];

export const usualTerms: Wording = [
  "<h3>Termeni și condiții</h3><ol><li>Pot participa jucătorii {brand} de peste 18 ani, cu un singur cont.</li><li>Oferta se acordă o dată pe persoană, adresă și metodă de plată.</li><li>Bonusul și câștigurile din rotiri se rulează de 30 de ori în 7 zile. Miza maximă în timpul rulajului este de 25 de lei.</li><li>Poți renunța oricând la bonus. O retragere cerută înainte de încheierea rulajului îl anulează.</li></ol><p>Joacă responsabil.</p>",
  "<h3>Terms and conditions</h3><ol><li>Open to {brand} players over 18 with a single account.</li><li>The offer is granted once per person, address and payment method.</li><li>The bonus and winnings from spins must be wagered 30 times within 7 days. The highest stake while wagering is 25 lei.</li><li>You may give up the bonus at any time. A withdrawal requested before the wagering is complete cancels it.</li></ol><p>Play responsibly.</p>",
];
