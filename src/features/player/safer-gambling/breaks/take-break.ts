import { PlexeonRestApiDataProvider } from "#/features/content";
import { StoredLogin, UserModel, UserRestApiDataProvider } from "#/session";
import { lockAccount } from "../lock-account";

export interface Break {
  /** A time-out, or else a self-exclusion. */
  readonly isPause: boolean;
  /** The days of a time-out. For a self-exclusion, 0 is six months and 1 is for good. */
  readonly value: number;
}

/** Undefined when the platform had to be asked and did not say yes; its dialog has told why. */
export async function isAccountPassword(typed: string) {
  const user = UserModel.instance;
  const userName = user.userName.peek();
  const stored = await StoredLogin.credentials();
  const known = user.password || (stored.username === userName ? stored.password : "");
  if (known) return typed === known;

  // A session that began from a mail's link knows no password, and its player has the same right to a break.
  try {
    await UserRestApiDataProvider.instance.login(userName, typed);
    return true;
  } catch {
    return undefined;
  }
}

export async function takeBreak({ isPause, value }: Break) {
  const user = UserModel.instance;
  if (!isPause) return lockAccount(() => user.suspendAccount(value));

  const isSamePlayer = user.watchPlayer();
  const now = await PlexeonRestApiDataProvider.instance.getCurrentServerTime();
  const excludedUntil = new Date(now.getTime() + value * 86_400_000).toISOString();
  return lockAccount(() => UserRestApiDataProvider.instance.pauseAccount(excludedUntil), { isSamePlayer });
}
