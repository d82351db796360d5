import { byBrand } from "#/config";
import { launchLinkedGame } from "#/features/casino";
import { NavigatorService, openRoute } from "#/navigation";

export type Destination = "casino" | "sport" | "deposit" | "agency";

/** Closes the wheel, and its dialogs with it. */
export function navigateTo(destination: Destination, externalGameId = "") {
  const routes = { deposit: "depositRoute", agency: "agenciesRoute", casino: undefined, sport: undefined } as const;
  const selectedPage = destination === "sport" ? "sport" : "casino";
  NavigatorService.instance.showHome({ selectedPage, newRoute: routes[destination] });
  if (externalGameId) void launchLinkedGame({ externalGameId });
}

export const goToMainScreen = () => navigateTo(byBrand<Destination>({ PLV: "sport", other: "casino" }));

/** After a deposit the wheel opens anew, with the chances that it has earned. */
export async function openDeposit() {
  if (await openRoute("quickDepositRoute"))
    NavigatorService.instance.showHome({ newRoute: "luckyWheelRoute", arguments: { isAfterDeposit: true } });
}
