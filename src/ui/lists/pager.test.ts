import { signal } from "@preact/signals";
import { expect, test } from "vitest";
import { Pager } from "./pager";

function pagerOver(rows: string, failsAt?: number) {
  const [items, asked] = [signal<readonly string[]>([]), [] as number[]];
  const pager = new Pager({
    items,
    pageSize: 2,
    async fetchPage({ offset, count }) {
      const call = asked.push(offset);
      await Promise.resolve();
      if (call === failsAt) throw new Error("offline");
      const page = rows.slice(offset, offset + count).split("");
      items.value = offset ? [...items.value, ...page] : page;
      return page.length;
    },
  });
  return { pager, asked, shown: () => items.value.join(""), change: (now: string) => (rows = now) };
}

test("pages are loaded one at a time until one comes short, and a failed page is asked for again", async () => {
  const { pager, asked, shown } = pagerOver("abcd", 2);
  await Promise.all([pager.loadNext(), pager.loadNext()]);
  await pager.loadNext();
  expect([pager.status.value, shown()]).toEqual(["failed", "ab"]);
  for (let more = 0; more < 3; more++) await pager.loadNext();
  expect([pager.status.value, shown(), asked]).toEqual(["complete", "abcd", [0, 2, 2, 4]]);
});

test("refreshing during a load neither doubles rows nor skips a page", async () => {
  const { pager, asked, shown } = pagerOver("abcdef");
  await pager.loadNext();
  await Promise.all([pager.loadNext(), pager.refresh(), pager.refresh()]);
  expect(shown()).toBe("ab");
  await pager.loadNext();
  expect([shown(), asked]).toEqual(["abcd", [0, 2, 0, 2]]);
});

test("a renewal leaves what is shown until its answer, also if that fails, and the next page waits for it", async () => {
  const { pager, asked, shown, change } = pagerOver("abcdef", 3);
  for (let pages = 0; pages < 2; pages++) await pager.loadNext();
  change("bcdefg");
  expect([await pager.renew(), shown()]).toEqual([false, "abcd"]);
  const renewals = [pager.renew(), pager.renew()];
  const next = pager.loadNext();
  expect(shown()).toBe("abcd");
  expect(await Promise.all(renewals)).toEqual([true, true]);
  await next;
  expect([shown(), asked]).toEqual(["bcdefg", [0, 2, 0, 0, 4]]);
});
