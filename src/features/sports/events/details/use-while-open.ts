import { useLayoutEffect } from "preact/hooks";
import { Subscription } from "rxjs";
import { type Stack, useLayer } from "#/navigation";

/**
 * Runs `start` when a page opens, and what it returns the moment the page closes. The page stays mounted while it
 * slides out, and by then the page that replaces it may have begun.
 */
export function useWhileOpen(stack: Stack, start: () => () => void) {
  const layer = useLayer();
  useLayoutEffect(() => {
    if (!stack.open.peek().some((each) => each === layer)) return undefined;
    const page = new Subscription(start());
    page.add(stack.changes$.subscribe((change) => change.layer === layer && page.unsubscribe()));
    return () => page.unsubscribe();
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- once for each page
  }, [stack, layer]);
}
