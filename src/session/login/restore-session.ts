import { oneTabAtATime } from "#/platform";
import { UserRestApiDataProvider } from "../account/user-rest-api-data-provider";
import type { LoginResponse } from "../records/login-response";
import type { UserProfile } from "../records/user-profile";
import { DeviceLogin } from "./device-login";
import { StoredLogin } from "./stored-login";

/** A session that the platform has granted. */
export interface Grant extends LoginResponse {
  readonly userName: string;
  /** Absent when a token was enough. */
  readonly password?: string;
  /** With which the platform has answered for the token. */
  readonly profile?: UserProfile;
}

const provider = () => UserRestApiDataProvider.instance;

/** A password login may end the player's other sessions, so the tabs take turns and share the token that it gives. */
export const inTurnForToken = <T>(work: () => Promise<T>) => oneTabAtATime("token", work);

export async function grantByToken(login: DeviceLogin, jwt: string, showsFailure = true): Promise<Grant | undefined> {
  if (!jwt || !DeviceLogin.isCurrent(login)) return undefined;
  const profile = await provider().getPlayer(jwt, { showsFailure });
  if (!profile || !DeviceLogin.admits(login, profile.playerId)) return undefined;
  const { playerId, userName } = profile;
  const isBonusAbuser = StoredLogin.isBonusAbuser(userName);
  return { jwt, playerId, userName, isBonusAbuser, termsActionId: undefined, profile };
}

/** A session for this login's player and nobody else: by the stored token, or else by the stored password. */
export async function restoreSession(login: DeviceLogin, isWanted: () => boolean) {
  const tried = await StoredLogin.jwtToken();
  const grant = await grantByToken(login, tried);
  if (grant || !isWanted()) return grant;
  return inTurnForToken(async () => {
    const newest = await StoredLogin.jwtToken();
    return (newest === tried ? undefined : await grantByToken(login, newest)) ?? grantByPassword(login, isWanted);
  });
}

async function grantByPassword(login: DeviceLogin, isWanted: () => boolean): Promise<Grant | undefined> {
  const { username, password } = await StoredLogin.credentials();
  if (!username || !password || !isWanted()) return undefined;
  const response = await provider()
    .login(username, password)
    .catch(() => undefined);
  if (!response) return undefined;
  if (!isWanted() || !DeviceLogin.admits(login, response.playerId)) return void provider().logOut(response.jwt);
  await StoredLogin.saveJwtToken(response.jwt);
  return { ...response, userName: username, password };
}
