import { expect, test } from "vitest";
import { NavigatorService } from "#/navigation";
import { withSandbox } from "#test";
import { accountLinks } from "./account-links";
import { DeepLink } from "./deep-link";

const sandbox = withSandbox();
const layers = () => NavigatorService.instance.open.value.length;

test("a link that verifies an address is believed when its answer is lost, and refused when it is used again", async () => {
  const { key } = await sandbox.run<{ key: string }>("mail-link", { purpose: "verification" });
  await sandbox.rule({ match: "email-verification", cut: true });
  const address = new URL(`https://marleth.example/verificare-email?activationCode=${key}`);
  void accountLinks(new DeepLink(address))!.onOpen!();
  await expect.poll(layers, { message: "the good news" }).toBe(1);
  NavigatorService.instance.top.value!.close();
  void accountLinks(new DeepLink(address))!.onOpen!();
  await expect.poll(layers, { message: "the bad news" }).toBe(1);
});
