import type { RefObject } from "preact";
import { useEffect } from "preact/hooks";
import { useLayer } from "#/navigation";

/** Closes the layer of a sheet or dialog when the ground around it is tapped. */
export function useTapBeside(frame: RefObject<HTMLElement | null>, isEnabled = false) {
  const { close } = useLayer();
  useEffect(() => {
    const scrim = isEnabled ? frame.current?.closest("[role=dialog]") : undefined;
    const dismiss = (event: Event) => event.target === scrim && close();
    scrim?.addEventListener("click", dismiss);
    return () => scrim?.removeEventListener("click", dismiss);
  }, [frame, isEnabled, close]);
}
