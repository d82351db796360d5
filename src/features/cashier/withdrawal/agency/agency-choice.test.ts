import { expect, test, vi } from "vitest";
import { AgencyListModel, brandsForAgencyList } from "#/features/agencies";
import { withSandbox } from "#test";
import { AgencyChoice } from "./agency-choice";

withSandbox();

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
  const answer = choice.choosePlace({ placeId: "oradea", description: "Oradea, România" });
  expect(choice.selectedAgency.value, "nobody withdraws from an agency out of sight").toBeUndefined();
  choice.setSelectedAgency(tapped);
  await answer;
  expect(choice.selectedAgency.value).toBe(tapped);
  expect(choice.isLoading.value).toBe(false);
  choice.dispose();
});
