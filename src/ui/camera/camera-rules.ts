import type { CameraFacing } from "#/platform";

const zoomLimit = 3;

export const firstZoom = (cameraMax: number) => Math.max(1, Math.min(1.5, cameraMax));

export const nextZoom = (zoom: number, cameraMax: number) =>
  zoom + 0.5 <= Math.min(cameraMax, zoomLimit) ? zoom + 0.5 : 1;

export const nextFlashMode = { off: "always", always: "torch", torch: "off" } as const;
export type FlashMode = keyof typeof nextFlashMode;

/** The clockwise degrees that put a picture upright which was taken with the phone turned to the left. */
export const uprightTurn = (quarterTurns: number, facing: CameraFacing) =>
  (360 + quarterTurns * (facing === "back" ? -90 : 90)) % 360;
