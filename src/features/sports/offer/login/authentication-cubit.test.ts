import { expect, test } from "vitest";
import { NavigatorService } from "#/navigation";
import { UserModel } from "#/session";
import { withSandbox } from "#test";
import startOffer from "../start-offer";
import { liveMatchStatsURL } from "../statistics-pages";
import { AuthenticationCubit } from "./authentication-cubit";
import { AuthenticationDataProvider } from "./authentication-data-provider";

const sandbox = withSandbox({ stopped: true });
const login = "users/b2b/authenticate.json";
const logIn = () => UserModel.instance.login("demo", "Demo1234!");
const isAuthenticated = () => AuthenticationCubit.instance.isUserAuthenticated;

test("the app's login opens the sportsbook's session and names the player on the live feed; its logout closes it", async () => {
  startOffer();
  await logIn();
  await expect.poll(isAuthenticated).toBe(true);
  const { uuid, accessToken } = AuthenticationDataProvider.instance.authInfo;
  expect(accessToken).toMatch(/^Bearer \w+$/);
  expect(liveMatchStatsURL()).toMatch(/&lang=ro&logout=true$/);
  const heardLast = async () => (await sandbox.calls("HEAR live")).slice(-2).map(({ body }) => body);
  await expect.poll(heardLast).toMatchObject([{ language: "ro" }, { type: "login", data: { uuid } }]);

  await UserModel.instance.logout();
  await expect.poll(heardLast).toMatchObject([{ type: "login" }, { language: "ro" }]);
  expect(AuthenticationDataProvider.instance).toMatchObject({
    platformToken: "",
    authInfo: { uuid: "", accessToken: "" },
  });
});

test("an answer that comes after the logout opens no session", async () => {
  await sandbox.rule({ match: login, delay: 1000, body: { Uuid: "late" } });
  const loggingIn = AuthenticationCubit.instance.handleAuthentication({ token: "t", id: 7 });
  await expect.poll(() => sandbox.calls(login)).toMatchObject([{ body: { id: "7", token: "t@native" } }]);
  await AuthenticationCubit.instance.handleAuthentication({});
  await sandbox.run("advance", { ms: 1000 });
  await loggingIn;
  expect([isAuthenticated(), AuthenticationDataProvider.instance.authInfo.uuid]).toEqual([false, ""]);
});

test.each([
  { match: login, status: 503 },
  { match: "prod-game", status: 503 },
  { match: "prod-game", body: {} },
])("a login that fails by %j is repeated by itself, without a word", async (failure) => {
  await sandbox.rule(failure);
  AuthenticationCubit.instance.followPlayer();
  await logIn();
  await expect.poll(isAuthenticated).toBe(true);
  expect(await sandbox.calls(failure.match)).toHaveLength(2);
  expect(NavigatorService.instance.open.value).toEqual([]);
});

test("a session that was never opened is opened on request, but not for a guest", async () => {
  await AuthenticationCubit.instance.retryLogin();
  expect(await sandbox.calls("prod-game")).toEqual([]);
  await logIn();
  await AuthenticationCubit.instance.retryLogin();
  expect(isAuthenticated()).toBe(true);
});
