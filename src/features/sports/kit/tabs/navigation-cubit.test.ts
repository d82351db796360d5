import { firstValueFrom, take, toArray } from "rxjs";
import { expect, test } from "vitest";
import { NavigatorService } from "#/navigation";
import { NavigationCubit } from "./navigation-cubit";

test("a tab keeps its history while another is shown, and is told each time that it is chosen again", async () => {
  const navigation = NavigationCubit.instance;
  const states = firstValueFrom(navigation.states$.pipe(take(3), toArray()));
  const { sports } = navigation.stacks;
  for (const name of ["root", "tournament", "event"]) sports.show({ kind: "page", name, View: () => null });

  navigation.navigateToScreen("sports");
  expect(sports.top.value?.name).toBe("event");
  navigation.navigateToScreen("sports");
  navigation.navigateToScreen("sports");
  expect(sports.top.value?.name).toBe("root");
  expect(await states).toMatchObject([{ isSameScreen: false }, { isSameScreen: true }, { isSameScreen: true }]);
});

test("a ticket screen that starts late still learns which page was asked for", async () => {
  NavigationCubit.instance.goToTicketHistory(1, 0);
  expect(await firstValueFrom(NavigatorService.instance.selectedPageSubject)).toBe("tickets");
  expect(await firstValueFrom(NavigationCubit.instance.ticketPageRequests)).toEqual({ page: 1, tab: 0 });
});
