import { parseAddress } from "#/platform";
import { ComtradeErrorMessage, CtGameRestApiDataProvider, platformReason } from "#/session";
import { LumoraLocale } from "#/texts";
import type { GameProvider } from "../catalogue/game-provider";

/** Where a game or product can be loaded. It fails when the platform refuses, or names nothing that a frame can show. */
export async function getGameUrl(extGameId: string, { isDemo }: { isDemo: boolean }) {
  const { location } = await CtGameRestApiDataProvider.instance.getGameUrl(extGameId, !isDemo);
  if (!parseAddress(location)?.protocol.startsWith("http"))
    throw new Error(`The launch of ${extGameId} has no address`);
  return location;
}

export function launchFailureText(failure: unknown) {
  const texts = LumoraLocale.current;
  if (ComtradeErrorMessage.of(failure).errorMessage === "GameRestricted") return texts.restrictedAccessMessage;
  return platformReason(failure) ?? texts.nativeApiErrorMessageGameAvailability;
}

/** The platform may name the lobby of a web site, from where no game finds back into the app. */
const namedLobby = /%26lobbyUrl%3d(?:(?!%26)[^&#])*/gi;

/** What some studios need changed in their launch address. */
export function getDirectLaunchUrl(studio: GameProvider | undefined, url: string) {
  if (studio === "pragmatic")
    return url.replace(namedLobby, `%26lobbyURL=${encodeURIComponent(`${location.origin}/close`)}`);
  if (studio === "egtDigital") return `${url}&hideHandCursor=true`;
  if (studio !== "amusnet") return url;
  const address = new URL(url);
  address.searchParams.delete("client");
  return address.href;
}
