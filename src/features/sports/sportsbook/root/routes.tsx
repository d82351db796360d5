import { NavigationCubit } from "#/features/sports/kit";
import type { ComponentChildren } from "preact";

/** Opens a page in the sports tab. */
export function pushSportRoute(name: string, page: ComponentChildren) {
  void NavigationCubit.instance.stacks.sports.push({ kind: "page", name: `SportRoute.${name}`, View: () => page });
}
