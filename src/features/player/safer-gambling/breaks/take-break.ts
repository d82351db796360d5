import { PlexeonRestApiDataProvider } from "#/features/content";
import { UserModel, UserRestApiDataProvider } from "#/session";
import { lockAccount } from "../lock-account";

export interface Break {
  /** A time-out, or else a self-exclusion. */
  readonly isPause: boolean;
  /** The days of a time-out. For a self-exclusion, 0 is six months and 1 is for good. */
  readonly value: number;
}

/** Who wants to stop may close the app at once, so the break must leave soon. */
const patienceForClock = 2500;

export async function takeBreak({ isPause, value }: Break) {
  const user = UserModel.instance;
  if (!isPause) return lockAccount(() => user.suspendAccount(value));

  const isSamePlayer = user.watchPlayer();
  const now = await PlexeonRestApiDataProvider.instance.getCurrentServerTime(patienceForClock);
  const excludedUntil = new Date(now.getTime() + value * 86_400_000).toISOString();
  return lockAccount(() => UserRestApiDataProvider.instance.pauseAccount(excludedUntil), { isSamePlayer });
}
