import { UserModel } from "#/session";
import { samplePassword } from "../sandbox/domain/players";

/** Logs a sample player in against the sandbox of `withSandbox`, and waits for the profile. */
export async function logIn(userName = "demo") {
  const user = UserModel.instance;
  const loaded = new Promise((done) =>
    user.sessionReady.subscribe((profile) => profile.userName === userName && done(0)),
  );
  await user.login(userName, samplePassword);
  await loaded;
  return user;
}
