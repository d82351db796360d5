import { expect, onTestFinished, test, vi } from "vitest";
import { Brand } from "#/config";
import { AgencyListModel, brandsForAgencyList } from "#/features/agencies";
import { withSandbox } from "#test";
import { AgencyChoice } from "./agency-choice";

const sandbox = withSandbox({ stopped: true });

test("neither the typed text nor a chosen place selects another agency than the one tapped since", async () => {
  const brands = brandsForAgencyList({ isForCash: true });
  const agencies = await AgencyListModel.instance.getAgencyListForWithdrawal(brands);
  const tapped = agencies.find(({ city }) => city !== "Oradea")!;
  const choice = new AgencyChoice(agencies);
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  choice.searchText.value = "oradea";
  choice.setSelectedAgency(tapped);
  await vi.advanceTimersByTimeAsync(500);
  expect(choice.selectedAgency.value).toBe(tapped);

  vi.useRealTimers();
  await choice.submitSearch();
  expect(choice.selectedAgency.value?.city, "the player may still ask for his text").toBe("Oradea");
  const answer = choice.choosePlace({ placeId: "oradea", description: "Oradea, România" });
  expect(choice.selectedAgency.value, "nobody withdraws from an agency out of sight").toBeUndefined();
  choice.setSelectedAgency(tapped);
  await answer;
  expect(choice.selectedAgency.value).toBe(tapped);
  expect(choice.isLoading.value).toBe(false);
  choice.dispose();
});

test("the agencies for a text wait for the places above them, but a second at most", async () => {
  const choice = new AgencyChoice(await AgencyListModel.instance.getAgencyListForWithdrawal([Brand.marleth]));
  await sandbox.rule({ match: "autocomplete", delay: 5000 });
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  onTestFinished(() => void vi.useRealTimers());
  choice.searchText.value = "oradea";
  const answer = choice.search();
  await expect.poll(() => sandbox.calls("autocomplete")).toHaveLength(1);
  expect(choice.selectedAgency.value).toBeUndefined();
  await vi.advanceTimersByTimeAsync(1000);
  await answer;
  expect(choice.selectedAgency.value?.city).toBe("Oradea");
  choice.dispose();
});

test("nobody withdraws from an agency, or near a place, that was found for an earlier text", async () => {
  const choice = new AgencyChoice(await AgencyListModel.instance.getAgencyListForWithdrawal([Brand.marleth]));
  choice.searchText.value = "cluj";
  const answer = choice.search();
  choice.searchText.value = "oradea";
  await answer;
  expect([choice.selectedAgency.value?.city, choice.isSearching.value]).toEqual(["Cluj-Napoca", true]);
  await sandbox.rule({ match: "autocomplete", status: 500 });
  await choice.search();
  await choice.submitSearch();
  expect([choice.selectedAgency.value?.city, choice.isSearching.value]).toEqual(["Oradea", false]);
  choice.dispose();
});
