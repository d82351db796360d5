/*
 * Drives the model against the sandbox server without rendering a screen, and checks what was
 * stored, requested or opened. The cases deal mostly with order and failure: a check that ends
 * before the login screen closes, a cancelled login, a double press, a lost answer and a press
 * during login. The closing table covers the masking of names.
 */
import { expect, test } from "vitest";
import { NavigatorService } from "#/navigation";
import { UserModel } from "#/session";
import { SnackBars } from "#/ui";
import { logIn, withSandbox } from "#test";
import { hideUsername } from "../participation/hide-username";
import { SummerPromoModel } from "./summer-promo-model";

const sandbox = withSandbox();

/**
 * Ends the wait on the login route inside playNow. For a guest playNow reaches that route without
 * an earlier await, so this can be called right after the press.
 */
const closeLogin = () => NavigatorService.instance.open.value.find(({ name }) => name === "loginRoute")?.close();

test("a login whose check has ended before its screen closes still subscribes", async () => {
  const model = SummerPromoModel.instance;
  const pressed = model.playNow(undefined, () => undefined);
  await logIn();
  // The check has finished while the login screen is still open, so the press finds a known "not
  // subscribed" and has to go on from there.
  await model.userAuthenticationChanged(true);
  closeLogin();
  await pressed;
  expect(await sandbox.read("campaigns")).toMatchObject({ summer: ["demo"] });
});

test("a cancelled login subscribes nobody later", async () => {
  const model = SummerPromoModel.instance;
  const pressed = model.playNow(undefined, () => undefined);
  closeLogin();
  await pressed;
  await logIn();
  await model.userAuthenticationChanged(true);
  // The press ended with the cancelled login; the later login runs a check, which must not
  // subscribe by itself.
  expect(await sandbox.calls("/participant/subscribe")).toEqual([]);
});

test("two presses are one request, and its failure is told and ends no session", async () => {
  const model = SummerPromoModel.instance;
  const user = await logIn();
  await sandbox.rule({ match: "/participant/subscribe", status: 401 });
  // Both calls start before either is answered, which is what makes them share one request.
  await Promise.all([model.subscribeUser(), model.subscribeUser()]);
  expect(await sandbox.calls("/participant/subscribe")).toHaveLength(1);
  expect(SnackBars.instance.current.value).toMatchObject({ type: "error" });
  // False, not undefined: the refusal counts as an answer, and the visitor is still a player after
  // the 401.
  expect([model.isSubscribed.value, user.visitor.value]).toEqual([false, "player"]);
});

test("a subscription whose answer was lost is looked up, and not told as failed", async () => {
  await logIn();
  await sandbox.rule({ match: "/participant/subscribe", cut: true });
  await SummerPromoModel.instance.subscribeUser();
  expect([SummerPromoModel.instance.isSubscribed.value, SnackBars.instance.current.value?.type]).toEqual([
    true,
    "success",
  ]);
});

test("a press waits for what is known of a player who has just come, and sends nobody to verify himself", async () => {
  const model = SummerPromoModel.instance;
  const coming = logIn();
  // The login is deliberately not awaited before the press: the visitor is a player already, while
  // the rest of the login may still be running.
  await expect.poll(() => UserModel.instance.visitor.value).toBe("player");
  await sandbox.rule({ match: "withdrawal/parameters", status: 500 });
  await model.playNow(undefined, () => undefined);
  await coming;
  // Polled, because playNow returns without waiting for the subscription it sends.
  await expect.poll(() => sandbox.read("campaigns")).toMatchObject({ summer: ["demo"] });
  expect(NavigatorService.instance.open.value).toEqual([]);
});

// "maria" loses her first two letters unless the row is her own, while the three-letter "ana"
// stays whole.
test.each([
  ["ana", false, "ana"],
  ["maria", false, "**ria"],
  ["maria", true, "maria"],
])("%s (own: %s) shows as %s", (name, isOwn, shown) => expect(hideUsername(name, isOwn)).toBe(shown));
