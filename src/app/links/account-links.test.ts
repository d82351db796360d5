/*
 * Follows verification links against the sandbox and checks which dialog each one ends in.
 */
import { expect, test } from "vitest";
import { NavigatorService } from "#/navigation";
import { withSandbox } from "#test";
import { accountLinks } from "./account-links";
import { DeepLink } from "./deep-link";

const sandbox = withSandbox();
const dialogs = () => NavigatorService.instance.open.value.map(({ label }) => label);

test("a link that verifies an address is believed when its answer is lost, and when it is used again", async () => {
  const { key } = await sandbox.run<{ key: string }>("mail-link", { purpose: "verification" });
  await sandbox.rule({ match: "email-verification", cut: true });
  // The first round loses an answer and tries again, the second finds the code stored on the
  // device, and the third is refused.
  for (const [code, news] of [
    [key, "Bine ai venit pe Marleth!"],
    [key, "Bine ai venit pe Marleth!"],
    ["unknown", "Verificarea e-mailului a eșuat"],
  ]) {
    const address = new URL(`https://marleth.example/verificare-email?activationCode=${code}`);
    // Not awaited, because onOpen waits for its dialog, which is closed at the end of the round.
    void accountLinks(new DeepLink(address))!.onOpen!();
    await expect.poll(dialogs).toEqual([news]);
    NavigatorService.instance.top.value!.close();
  }
});
