import { expect, test } from "vitest";
import { RemoteConfig } from "#/config";
import { withSandbox } from "#test";
import { faqCategories, faqTabOf } from "./faq-categories";

const sandbox = withSandbox();

test("a link names its tab in either language", () => {
  expect(["Retragere", "bets", "joc-responsabil", "promotii", ""].map(faqTabOf)).toEqual([4, 5, 2, 0, 0]);
});

test("without the cash desk, its two entries say that it is coming", async () => {
  await sandbox.flag("isCashDeskEnabled", false);
  await RemoteConfig.instance.initialise();
  const [deposit, withdrawal] = faqCategories()
    .slice(3)
    .map(({ questionList }) => questionList);
  expect(deposit![8]![0]).toBe("Cum fac o depunere în agențiile Marleth? (în curând)");
  expect(withdrawal![1]![1]).toContain("agențiile Marleth. (în curând)");
});
