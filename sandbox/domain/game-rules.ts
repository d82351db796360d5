/** A text is a document's first clause; anything else is a folder. */
export interface RulesFolder {
  /**
   * Folders nest to any depth, and the type of the value is the only thing that tells a document
   * from a folder. A name that is not there gives undefined, whatever the type says.
   */
  readonly [name: string]: string | RulesFolder;
}

/**
 * Folder names begin with a two-digit number and three underscores, documents with their plain
 * title, and the numbers start again inside a folder. Such keys do not count as integers, so
 * JavaScript lists them in the order written here. Documents and folders can be side by side, as
 * in "01___Sport".
 */
export const gameRules: RulesFolder = {
  "01___Sport": {
    "Regulament pariuri.v2.pdf": "Un pariu este valabil din clipa în care biletul a fost acceptat.",
    "Regulament cash out.pdf": "Suma oferită se schimbă odată cu cotele și este garantată doar după confirmare.",
    "01___Reguli pe sporturi": {
      "Fotbal.pdf": "Pariurile se decid după timpul regulamentar, fără prelungiri.",
      "Tenis.pdf": "La abandonul unui jucător, pariurile nedecise se socotesc la cota 1.",
      "Baschet.pdf": "Prelungirile se iau în calcul doar unde oferta o spune.",
    },
  },
  "02___Live Casino": {
    "Ruletă.pdf": "Mizele se primesc până când crupierul anunță închiderea pariurilor.",
    "Blackjack.pdf": "Crupierul trage până la 16 și se oprește la 17.",
  },
  "03___Casino": {
    "Regulament sloturi.pdf": "Fiecare rotire este decisă de un generator de numere aleatoare certificat.",
    "Regulament jackpot.pdf": "O parte din fiecare miză alimentează jackpotul afișat.",
  },
  "04___Virtuale": { "Fotbal virtual.pdf": "Meciurile sunt simulate și nu depind de evenimente reale." },
  "05___Lottery": { "Regulament loterii.pdf": "Biletele se decid după rezultatul oficial al extragerii." },
  "06___Promotions": {
    "Bonus de bun venit.pdf": "Bonusul se acordă o singură dată, la prima depunere.",
    "Roata norocului.pdf": "Un premiu trebuie revendicat înaintea următoarei rotiri.",
  },
};
