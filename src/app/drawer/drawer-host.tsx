import { useLayoutEffect, useRef } from "preact/hooks";
import { lazyView, NavigatorService } from "#/navigation";
import { UtilsLocale } from "#/texts";
import { panelTheme, useSwipe } from "#/ui";
import { usePresence } from "./use-presence";
import { closeDrawer } from "./close-drawer";
import css from "./drawer-host.module.css";

const MainDrawer = lazyView(() => import("./main-drawer"));

/** The panel that slides in from the left. Its content is downloaded when it first opens. */
export function DrawerHost() {
  const isOpen = NavigatorService.instance.isDrawerOpen.value;
  const panel = useRef<HTMLElement>(null);
  const swipe = useSwipe((step) => step > 0 && closeDrawer());
  useLayoutEffect(() => {
    if (!isOpen) return;
    const opener = document.activeElement as HTMLElement | null;
    panel.current?.focus({ preventScroll: true });
    return () => queueMicrotask(() => opener?.focus({ preventScroll: true }));
  }, [isOpen]);

  if (!usePresence(isOpen, 300)) return null;
  return (
    <div class={css.host} inert={!isOpen} aria-hidden={!isOpen} {...swipe}>
      <button type="button" class={css.shade} tabIndex={-1} aria-hidden onClick={closeDrawer} />
      <aside ref={panel} class={css.panel} data-theme={panelTheme} tabIndex={-1} aria-label={UtilsLocale.current.menu}>
        <MainDrawer />
      </aside>
    </div>
  );
}
