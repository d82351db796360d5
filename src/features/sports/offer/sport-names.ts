import { SportsbookLocale } from "#/texts";

export const isBasketBall = (sportName: string) => ["basketball", "baschet"].includes(sportName.toLowerCase());

/** The name of a tennis court's surface; one that we do not know reads as the feed spells it. */
export function getSurfaceName(surface: string) {
  const names = new Map([
    ["red_clay", SportsbookLocale.current.tennisSurfaceRedClay],
    ["red_clay_indoor", SportsbookLocale.current.tennisSurfaceRedClayIndoor],
    ["green_clay", SportsbookLocale.current.tennisSurfaceGreenClay],
    ["hardcourt_outdoor", SportsbookLocale.current.tennisSurfaceHardOutdoor],
    ["hardcourt_indoor", SportsbookLocale.current.tennisSurfaceHardIndoor],
  ]);
  return names.get(surface) ?? surface;
}
