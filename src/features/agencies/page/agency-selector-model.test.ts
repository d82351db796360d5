import { expect, onTestFinished, test, vi } from "vitest";
import { withSandbox } from "#test";
import { Brand } from "#/config";
import { AgencyListModel } from "../list/agency-list-model";
import { AgencySelectorModel } from "./agency-selector-model";

const sandbox = withSandbox({ stopped: true });

test("the agencies for a text wait for the places above them, but a second at most", async () => {
  const model = new AgencySelectorModel(await AgencyListModel.instance.getAgencyListForWithdrawal([Brand.marleth]));
  await sandbox.rule({ match: "autocomplete", delay: 5000 });
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  onTestFinished(() => void vi.useRealTimers());
  model.searchText.value = "oradea";
  await vi.advanceTimersByTimeAsync(500);
  await expect.poll(() => sandbox.calls("autocomplete")).toHaveLength(1);
  expect([model.isLoading.value, model.answers.value]).toEqual([true, 0]);
  await vi.advanceTimersByTimeAsync(1000);
  expect(model.shownAgencies.value.map(({ city }) => city)).toEqual(["Oradea"]);
  model.dispose();
});
