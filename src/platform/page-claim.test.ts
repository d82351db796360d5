import { expect, test, vi } from "vitest";
import { claimForPage } from "./page-claim";

test("a page that holds a claim may ask again, and another gets it once it is released", async () => {
  const taken = new Set(["elsewhere"]);
  const request = async (name: string, _: LockOptions, hold: (lock: object | null) => unknown) => {
    if (taken.has(name)) return hold(null);
    taken.add(name);
    await hold({});
    taken.delete(name);
  };
  vi.stubGlobal("navigator", { locks: { request } });

  let release = () => {};
  expect(await claimForPage("own", new Promise((done) => (release = done)))).toBe(true);
  expect([await claimForPage("own"), await claimForPage("elsewhere")]).toEqual([true, false]);
  release();
  await expect.poll(() => taken.has("own")).toBe(false);
});
