/** In degrees. */
export interface Coordinates {
  readonly latitude: number;
  readonly longitude: number;
}

/** Why there is no position. A browser does not tell a refusal for now from one for ever. */
export type PositionFailure = "serviceNotEnabled" | "permissionNotGranted" | "couldNotFetch";

const ask = (options: PositionOptions) =>
  new Promise<Coordinates | PositionFailure>((answer) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => answer({ latitude, longitude }),
      (error) => {
        if (error.code === error.PERMISSION_DENIED) answer("permissionNotGranted");
        else answer(error.code === error.TIMEOUT ? "couldNotFetch" : "serviceNotEnabled");
      },
      options,
    );
  });

/** Asks for the permission if need be. Without a fix in 15 seconds, the last one that the device has stored will do. */
export async function getPosition(accuracy: "low" | "best"): Promise<Coordinates | PositionFailure> {
  if (!globalThis.navigator?.geolocation) return "serviceNotEnabled";
  const fresh = await ask({ enableHighAccuracy: accuracy === "best", timeout: 15_000 });
  if (typeof fresh === "object" || fresh === "permissionNotGranted") return fresh;
  const stored = await ask({ maximumAge: Infinity, timeout: 0 });
  return typeof stored === "object" ? stored : fresh;
}

const earthRadius = 6_378_137;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** As the crow flies, in metres. */
export function distanceBetween(from: Coordinates, to: Coordinates) {
  const north = Math.sin(radians(to.latitude - from.latitude) / 2) ** 2;
  const east = Math.sin(radians(to.longitude - from.longitude) / 2) ** 2;
  const share = north + east * Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude));
  return 2 * earthRadius * Math.asin(Math.sqrt(Math.min(1, share)));
}
