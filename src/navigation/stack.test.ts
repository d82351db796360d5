import { expect, test, vi } from "vitest";
import { NavigatorService, openRoute, routeAt } from "./navigator-service";
import { type Content, Stack } from "./stack";

const layer = (name: string, traits: Partial<Content<string>> = {}): Content<string> => ({
  kind: "page",
  name,
  View: () => null,
  ...traits,
});
const names = (stack: Stack) => stack.open.value.map(({ name }) => name);

test("a layer closes once, by its own handle, whatever lies over it", async () => {
  const stack = new Stack();
  const [, form] = ["home", "form", "dialog"].map((name) => stack.show(layer(name)));
  form!.close("saved");
  form!.close("again");
  expect([names(stack), await form!.result]).toEqual([["home", "dialog"], "saved"]);
  expect([stack.back(), stack.back(), names(stack)]).toEqual([true, false, ["home"]]);
});

test("a pinned dialog stays on top through new pages, back presses and the way home", () => {
  const stack = new Stack();
  stack.show(layer("home"));
  stack.show(layer("offline", { pinned: "notice", closesOnBack: false }));
  stack.show(layer("deposit"));
  stack.back();
  expect(names(stack)).toEqual(["home", "deposit", "offline"]);
  stack.popUntil();
  expect(names(stack)).toEqual(["home", "offline"]);
});

test("whatever opens last, a notice lies over a gate, and a gate over a question", () => {
  const stack = new Stack();
  for (const pinned of [undefined, "notice", "gate", "question", undefined] as const)
    stack.show(layer(pinned ?? "page", { pinned }));
  stack.show(layer("gate's own dialog", { pinned: "gate" }));
  expect(names(stack)).toEqual(["page", "page", "question", "gate", "gate's own dialog", "notice"]);
});

test("only listed arguments stand in the address, and are read back from it", () => {
  const navigator = NavigatorService.instance;
  navigator.screens = { limitsRoute: vi.fn(), simpleWebViewRoute: vi.fn() };
  void openRoute("limitsRoute", { tab: 2 });
  void openRoute("simpleWebViewRoute", { url: "https://secret.example" });

  expect(navigator.address.value).toBe("/limitsAppRoute?tab=2");
  const at = (address: string) => routeAt(new URL(address, "https://app.example"));
  expect(at("/limitsAppRoute?tab=2")).toEqual({ name: "limitsRoute", args: { tab: 2 } });
  expect([at("/simpleWebViewAppRoute?url=x"), at("/vipScreenAppRoute")]).toEqual([undefined, undefined]);
});
