import { expect, test } from "vitest";
import { NavigatorService } from "#/navigation";
import { StoredLogin } from "#/session";
import { logIn, withSandbox } from "#test";
import { checkPassword } from "./check-password";

const sandbox = withSandbox();
const dialogs = () => NavigatorService.instance.open.value.length;

test("a password that was changed on another device is right, and remembered", async () => {
  await logIn();
  expect([await checkPassword("Demo1234!"), await sandbox.calls("player/login")]).toMatchObject([true, { length: 1 }]);
  await sandbox.run("password", { password: "Other1234!" });
  expect([await checkPassword(""), await checkPassword("Wrong1234!"), await checkPassword("Other1234!")]).toEqual([
    false,
    false,
    true,
  ]);
  expect([await StoredLogin.credentials(), dialogs()]).toEqual([{ username: "demo", password: "Other1234!" }, 0]);
  // Nobody is asked about no password: the platform would count it as a wrong one.
  expect(await sandbox.calls("player/login")).toHaveLength(3);
});

test.each([
  ["", 500],
  ["FailedLoginAttempt", 400],
])("a platform that says %j with %i says nothing about the password, and the player is told", async (code, status) => {
  await logIn();
  await sandbox.rule({ match: "player/login", status, body: { errorMessage: code } });
  expect([await checkPassword("Other1234!"), dialogs()]).toEqual([undefined, 1]);
});
