import { expect, test } from "vitest";
import { AuthenticationCubit, LiveStreamingService } from "#/features/sports/offer";
import { UserModel } from "#/session";
import { logIn, withSandbox } from "#test";
import { LiveStreamingCubit } from "./live-streaming-cubit";

const sandbox = withSandbox({ stopped: true });

test.each([
  ["a renewal of the session", "LiveStreamingStarted", () => AuthenticationCubit.instance.renewSession()],
  ["a logout", "LiveStreamingInitial", () => UserModel.instance.logout()],
])("a stream that is on its way during %s ends as %s", async (_, kind, change) => {
  AuthenticationCubit.instance.followPlayer();
  await logIn();
  await expect.poll(() => AuthenticationCubit.instance.isUserAuthenticated).toBe(true);
  await LiveStreamingService.instance.fetchStreams();
  const [idMatch] = LiveStreamingService.instance.streams.keys();

  await sandbox.rule({ match: "streams/watch", delay: 1000 });
  const starting = LiveStreamingCubit.instance.startStream({ idMatch: idMatch! });
  await expect.poll(() => sandbox.calls("streams/watch")).toHaveLength(1);
  await change();
  await sandbox.run("advance", { ms: 1000 });
  await starting;
  expect(LiveStreamingCubit.instance.current.kind).toBe(kind);
});
