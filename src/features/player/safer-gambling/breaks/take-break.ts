import { filter, firstValueFrom, map, merge } from "rxjs";
import { PlexeonRestApiDataProvider } from "#/features/content";
import { appLifecycleSubject } from "#/platform";
import { UserModel, UserRestApiDataProvider } from "#/session";
import { lockAccount } from "../lock-account";

export interface Break {
  /** A time-out, or else a self-exclusion. */
  readonly isPause: boolean;
  /** The days of a time-out. For a self-exclusion, 0 is six months and 1 is for good. */
  readonly value: number;
}

const patienceForClock = 2500;

/** Who wants to stop may close the app at once. Then the break leaves with the device's time, before the page has gone. */
function serverTime() {
  const clock = PlexeonRestApiDataProvider.instance.getCurrentServerTime(patienceForClock);
  const isClosing = appLifecycleSubject.pipe(filter((state) => state === "paused"));
  return firstValueFrom(merge(clock, isClosing.pipe(map(() => new Date()))));
}

export async function takeBreak({ isPause, value }: Break) {
  const user = UserModel.instance;
  if (!isPause) return lockAccount(() => user.suspendAccount(value));

  const isSamePlayer = user.watchPlayer();
  const now = await serverTime();
  const excludedUntil = new Date(now.getTime() + value * 86_400_000).toISOString();
  return lockAccount(() => UserRestApiDataProvider.instance.pauseAccount(excludedUntil), { isSamePlayer });
}
