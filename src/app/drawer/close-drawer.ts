import { NavigatorService } from "#/navigation";

export function closeDrawer() {
  NavigatorService.instance.isDrawerOpen.value = false;
}
