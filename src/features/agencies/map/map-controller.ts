import type { Coordinates } from "#/platform";

export interface CameraPosition {
  readonly target: Coordinates;
  readonly zoom: number;
}

/** What the model may ask of the map on screen. */
export interface MapController {
  moveCamera(to: CameraPosition): void;
  /** Settles when the camera is at rest again. */
  animateCamera(to: CameraPosition): Promise<void>;
  zoomBy(step: number): void;
  /** Moves at once, to show all the points with a margin in pixels. */
  fit(points: readonly Coordinates[], padding: number): void;
  /** In pixels from the map's top left corner. */
  screenPositionOf(point: Coordinates): { x: number; y: number };
}

/** Latitude clamped to ±90, longitude wrapped into [-180, 180). */
export const onTheGlobe = ({ latitude, longitude }: Coordinates): Coordinates => ({
  latitude: Math.max(-90, Math.min(90, latitude)),
  longitude: longitude - 360 * Math.floor((longitude + 180) / 360),
});
