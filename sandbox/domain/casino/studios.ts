/*
 * Lists the game studios and looks them up by key or by a brand's number for them. The table is
 * constant, and both its types and its lookups are derived from it, so a new studio needs only a
 * new row.
 */
import type { BrandCode } from "../../core";

/** `key` says whose launcher and messages a studio's games use. Corbello and Pelvora number the studios apart. */
export const studios = [
  { key: "amusnet", name: "Aurora Reels", ids: [1, 49], colour: "#e0452c" },
  { key: "pragmatic", name: "Carpat Play", ids: [2, 50], colour: "#e38a00" },
  { key: "greenTube", name: "Verdant Games", ids: [3, 51], colour: "#3f9a1c" },
  { key: "isoftbet", name: "Nimbus Soft", ids: [11, 56], colour: "#2f86d6" },
  { key: "egtDigital", name: "Orion Digital", ids: [85, 86], colour: "#8a4be0" },
  { key: "playson", name: "Fox & Finch", ids: [6, 53], colour: "#d9662b" },
  { key: "habanero", name: "Ardei Iute", ids: [12, 57], colour: "#d9170a" },
  { key: "wazdan", name: "Zimbru Studio", ids: [41, 59], colour: "#a87937" },
  { key: "stakelogic", name: "Meridian Slots", ids: [91, 92], colour: "#139c8f" },
  { key: "ctgaming", name: "Cetate Gaming", ids: [10, 55], colour: "#c2307a" },
  { key: "evolution", name: "Salon Live", ids: [5, 52], colour: "#aa8c56" },
  { key: "nsoft", name: "Arena Virtuală", ids: [89, 90], colour: "#2f6fd6" },
] as const;

/**
 * Because of `as const`, `key` is a union of the listed keys. `studioNamed` thus takes no other
 * key, which is why its `!` holds.
 */
export type Studio = (typeof studios)[number];

export const studioNamed = (key: Studio["key"]) => studios.find((studio) => studio.key === key)!;

/**
 * CRB and PLV use the first id and every other brand the second: amusnet is 1 or 49.
 */
export const studioId = ({ ids }: Studio, brand: BrandCode) => ids[brand === "CRB" || brand === "PLV" ? 0 : 1];
