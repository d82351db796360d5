import { succeeds } from "#/core";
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
  const isSamePlayer = user.watchPlayer();
  await user.autoLogin();
  const userName = user.userName.peek();
  const stored = await StoredLogin.credentials();
  if (!isSamePlayer()) return undefined;
  // Either may be the newer one: another tab may have changed the password.
  const known = [user.password, stored.username === userName ? stored.password : ""].filter(Boolean);
  if (known.length) return known.includes(typed);

  // A session that began from a mail's link knows no password, and its player has the same right to a break.
  return ((await succeeds(user.confirmPassword(typed))) && isSamePlayer()) || undefined;
}

export async function takeBreak({ isPause, value }: Break) {
  const user = UserModel.instance;
  if (!isPause) return lockAccount(() => user.suspendAccount(value));

  const isSamePlayer = user.watchPlayer();
  const now = await PlexeonRestApiDataProvider.instance.getCurrentServerTime();
  const excludedUntil = new Date(now.getTime() + value * 86_400_000).toISOString();
  return lockAccount(() => UserRestApiDataProvider.instance.pauseAccount(excludedUntil), { isSamePlayer });
}
