import { Brand } from "#/config";
import { formatDate } from "#/core";
import { PlexeonSliderType } from "./plexeon-slider-type";

export interface PlexeonSliderFilterData {
  /** Without one, sliders of every type. */
  readonly type?: PlexeonSliderType;
}

const tenYears = 315_360_000_000;
const written = (time: number) => formatDate(new Date(time), "yyyy-MM-dd HH:mm:ss.SSS");

export const PlexeonSliderFilterData = {
  toMap: ({ type }: PlexeonSliderFilterData, now = Date.now()) => ({
    enabled: "true",
    android: "true",
    expirationStartingDate: written(now),
    expirationEndingDate: written(now + tenYears),
    type: type && PlexeonSliderType[type].toUpperCase(),
    cageCode: Brand.fromEnvironment().cageCode,
  }),
};
