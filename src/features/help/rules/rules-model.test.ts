import { expect, test, vi } from "vitest";
import { withSandbox } from "#test";
import { categoryLook } from "./category-look";
import { RulesModel } from "./rules-model";
import { rulesFileAddress, RulesRestApiDataProvider } from "./rules-rest-api-data-provider";

const sandbox = withSandbox();

test("the tree gives each category its own rules, and is loaded until every folder could be read", async () => {
  const model = RulesModel.instance;
  await sandbox.rule({ match: "GET rules", status: 500 });
  await model.getRules();
  expect(model.categories.value).toEqual([]);

  await sandbox.rule({ match: "GET rules/mrl/ro//02", status: 500 });
  await model.getRules();
  expect(model.getRootDirectoryByName("Live Casino")).toMatchObject({ isFile: false, offsprings: undefined });
  const { expanded } = model.getRootDirectoryByName("Live Casino")!;

  await model.getRules();
  const titles = model.categories.value.map((name) => categoryLook(name).title);
  expect([...titles.slice(0, 3), titles.at(-1)]).toEqual(["Sport", "Casino live", "Casino", "Toate"]);
  expect(model.getRootDirectoryByName("Casino")?.nodeName).toBe("03___Casino");
  expect(["CASINO", "toate", "x"].map((name) => model.tabIndexForRequestedCategory(name))).toEqual([2, 6, 0]);
  const file = model.getRootDirectoryByName("Sport")!.offsprings![0]!;
  expect(file.displayName).toBe("Regulament pariuri");
  expect(rulesFileAddress(file.path)).toMatch(/\/mrl\/ro\/01___Sport\/Regulament%20pariuri\.v2\.pdf$/);

  const listed = model.getRootDirectoryByName("Live Casino")!;
  expect([listed.offsprings!.length, listed.expanded === expanded], "as open as it was").toEqual([2, true]);

  const asked = await sandbox.calls("GET rules");
  await model.getRules();
  expect(await sandbox.calls("GET rules")).toHaveLength(asked.length);
});

test.each(["MRL", "CRB"])("%s finds all files in the shared tree, depth first", async (brand) => {
  vi.stubGlobal("BRAND", brand);
  const paths = (await RulesRestApiDataProvider.instance.getFileNames())!.map((each) => new URL(each).pathname);
  expect(paths).toHaveLength(13);
  expect(paths[2]).toBe("/ro/01___Sport/01___Reguli%20pe%20sporturi/Fotbal.pdf");
});
