export interface JackpotProvider {
  readonly title: string;
  readonly emblem: string;
  /** The card's ground, from its top to its foot. */
  readonly colours: readonly [string, string];
  /** The levels that the card shows, the top one first. */
  readonly levelNames: readonly string[];
  /** Each level has a mark of its own before its amount. */
  readonly hasLevelIcons?: true;
  /** The levels stand one under the other, each name before its amount. */
  readonly isList?: true;
}

const tiers = ["GRAND", "MAJOR", "MINOR", "MINI"];

const product = (title: string, emblem: string, top: string, foot: string, levelNames: string[]): JackpotProvider => ({
  title,
  emblem: `jackpot/title/${emblem}`,
  colours: [top, foot],
  levelNames,
});

/** The jackpot products that have a card, by their names on the wire. */
const products = new Map<string, JackpotProvider>(
  Object.entries({
    EGT_DIGITAL_BELL_LINK: product("Bell Link", "bell_link", "#1d7fd1", "#082a5c", tiers.slice(0, 2)),
    EGT_DIGITAL_CLOVER_CHANCE: product("Clover Chance", "clover_chance", "#15803d", "#04260f", tiers),
    EGT_DIGITAL_HIGH_CASH: product("High Cash", "high_cash", "#7430c9", "#1f0845", tiers.slice(0, 2)),
    AMUSNET_JACKPOTCARDS: product("Jackpot Cards", "jackpot_cards", "#b3121f", "#33030a", ["♠", "♥", "♦", "♣"]),
    AMUSNET_EQ: product("Egypt Quest", "egypt_quest", "#c2661a", "#421a04", ["PLATINUM", "GOLD", "BRONZE", "SILVER"]),
    PRAGMATIC_JACKPOT_PLAY: {
      ...product("Jackpot Play", "jackpot_play", "#2740b0", "#070f38", tiers),
      hasLevelIcons: true,
    },
    CT_HOT_LUCK: product("Hot Luck", "hot_luck", "#0e7490", "#04222e", ["MEGA", "MAJOR", "MINOR"]),
    STAKELOGIC: {
      ...product("Spin to Win", "spin_to_win", "#a31a72", "#2e0524", ["GRAND |", "MAJOR |", "MINOR  |"]),
      isList: true,
    },
  }),
);

export const JackpotProvider = { fromString: (text: string) => products.get(text) };
