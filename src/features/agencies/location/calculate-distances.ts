import { type Coordinates, distanceBetween } from "#/platform";
import type { Agency } from "../list/agency";

/** Copies of the agencies with their distance from `start`, nearest first. Of two as near, the earlier stays first. */
export const calculateDistances = (agencies: readonly Agency[], start: Coordinates): Agency[] =>
  agencies
    .map((agency) => ({ ...agency, distance: distanceBetween(start, agency) }))
    .sort((a, b) => a.distance - b.distance);
