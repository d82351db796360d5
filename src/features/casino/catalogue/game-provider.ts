/*
 * Translates between the code's studio names and the catalogue's ids, which depend on brand and
 * environment. Both directions rest on one table, and the reverse lookup calls the forward one, so
 * they use the same column.
 */
import { byBrand, Environment } from "#/config";

/**
 * The catalogue's id of each studio. In production: Corbello and Pelvora; the others.
 * Elsewhere: Corbello and Tindral; Marleth; Pelvora; Cassivo and Ombrett. 0 stands for none.
 */
const providerIds = {
  amusnet: [1, 49, 1, 49, 1, 53],
  pragmatic: [2, 50, 2, 50, 2, 54],
  greenTube: [3, 51, 3, 51, 3, 55],
  evolution: [5, 52, 5, 52, 5, 56],
  playson: [6, 53, 6, 53, 6, 57],
  playNGo: [7, 54, 7, 54, 0, 58],
  ctgaming: [10, 55, 10, 55, 7, 59],
  isoftbet: [11, 56, 11, 56, 11, 60],
  habanero: [12, 57, 12, 57, 12, 61],
  wazdan: [41, 59, 41, 59, 41, 63],
  tomHorn: [42, 60, 42, 60, 42, 64],
  synot: [43, 61, 43, 61, 43, 65],
  hacksaw: [44, 62, 44, 62, 44, 66],
  gamingCorps: [45, 63, 45, 63, 45, 67],
  bfGames: [71, 72, 71, 72, 71, 69],
  blueprint: [48, 66, 48, 66, 48, 70],
  skywind: [81, 82, 78, 0, 0, 77],
  bigTimeGaming: [73, 74, 92, 74, 73, 93],
  igt: [83, 84, 79, 84, 83, 0],
  netent: [80, 78, 96, 78, 80, 97],
  redTiger: [79, 77, 90, 77, 79, 91],
  noLimitCity: [75, 76, 94, 76, 75, 95],
  egtDigital: [85, 86, 103, 86, 85, 104],
  nsoft: [89, 90, 113, 90, 89, 114],
  tech4bet: [94, 96, 117, 96, 94, 119],
  stakelogic: [91, 92, 116, 92, 91, 120],
  gGames: [93, 95, 115, 95, 93, 126],
  gaming7777: [87, 88, 112, 88, 87, 111],
  spribe: [40, 58, 40, 58, 40, 62],
  elk: [46, 64, 46, 64, 46, 68],
};

export type GameProvider = keyof typeof providerIds;

export const GameProvider = {
  // The column is chosen on each call, so a new studio needs a value in all six places of its row.
  getProviderId(provider: GameProvider) {
    const column = Environment.isProd
      ? byBrand({ CRB: 0, PLV: 0, other: 1 })
      : byBrand({ CRB: 2, TNL: 2, MRL: 3, PLV: 4, other: 5 });
    // A 0 turns into an empty string here, so it is never sent as the id "0".
    return String(providerIds[provider][column] || "");
  },

  // Takes the first studio whose id fits the current column. The same number can mean different
  // studios: 90 belongs to one in column 1 and to another in column 2.
  getProviderEnumById: (id: string): GameProvider | undefined =>
    (Object.keys(providerIds) as GameProvider[]).find((provider) => GameProvider.getProviderId(provider) === id),
};
