import { isRefusal } from "#/core";
import { oneTabAtATime } from "#/platform";
import { AppLanguageModel, type AppLocale } from "#/texts";
import { UserRestApiDataProvider } from "../account/user-rest-api-data-provider";
import type { LoginResponse } from "../records/login-response";
import type { UserProfile } from "../records/user-profile";
import { DeviceLogin } from "./device-login";
import { LostAnswers } from "./lost-answers";
import { StoredLogin } from "./stored-login";

/** A session that the platform has granted. */
export interface Grant extends LoginResponse {
  readonly userName: string;
  /** Absent when a token was enough. */
  readonly password?: string;
  /** With which the platform has answered for the token, and the language that had been chosen when it was asked. */
  readonly profile?: UserProfile;
  readonly language?: AppLocale;
}

/** The platform's "no" to the stored password, or to the state that the player's account is in. */
export class Refusal {
  constructor(readonly failure: unknown) {}
}

const provider = () => UserRestApiDataProvider.instance;

/** A password login may end the player's other sessions, so the tabs take turns and share the token that it gives. */
export const inTurnForToken = <T>(work: () => Promise<T>) => oneTabAtATime("token", work);

/** Undefined when the platform refuses the token. It throws when the token could not be tried. */
async function grantByToken(login: DeviceLogin, jwt: string): Promise<Grant | undefined> {
  if (!jwt || !DeviceLogin.isCurrent(login)) return undefined;
  const language = AppLanguageModel.instance.chosenLocale;
  const profile = await provider().getPlayerOf(jwt);
  if (!profile || !DeviceLogin.admits(login, profile.playerId)) return undefined;
  const { playerId, userName } = profile;
  const isBonusAbuser = StoredLogin.isBonusAbuser(userName);
  return { jwt, playerId, userName, isBonusAbuser, termsActionId: undefined, profile, language };
}

/**
 * A session for this login's player and nobody else: by the stored token, or once that is refused by the stored
 * password. What the platform refuses is forgotten, so that it is not tried again and again until the account is barred.
 * "nothing" is left to try, either, without a password of this player. Undefined, or a failure that is thrown: it could
 * not be tried now.
 */
export async function restoreSession(login: DeviceLogin, isWanted: () => boolean) {
  const tried = await StoredLogin.jwtToken();
  const grant = await grantByToken(login, tried);
  if (grant || !isWanted()) return grant;
  return inTurnForToken(async () => {
    const newest = await StoredLogin.jwtToken();
    const newer = newest === tried ? undefined : await grantByToken(login, newest);
    return newer ?? grantByPassword(login, isWanted);
  });
}

async function grantByPassword(
  login: DeviceLogin,
  isWanted: () => boolean,
): Promise<Grant | Refusal | "nothing" | undefined> {
  const { username, password } = await StoredLogin.credentials();
  if (!username || !password) return "nothing";
  if (!isWanted() || LostAnswers.areTooMany()) return undefined;
  try {
    const response = await provider().login(username, password, { callExceptionHandler: false });
    LostAnswers.forget();
    if (!isWanted() || !DeviceLogin.admits(login, response.playerId)) {
      void provider().logOut(response.jwt);
      return isWanted() ? "nothing" : undefined;
    }
    await StoredLogin.saveJwtToken(response.jwt);
    return { ...response, userName: username, password };
  } catch (failure) {
    if (!isRefusal(failure)) {
      LostAnswers.add(failure);
      throw failure;
    }
    LostAnswers.forget();
    if (!isWanted()) return undefined;
    // The player may have changed it meanwhile.
    if ((await StoredLogin.credentials()).password !== password) return grantByPassword(login, isWanted);
    await StoredLogin.deletePassword();
    return new Refusal(failure);
  }
}
