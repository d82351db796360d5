import { useEffect, useState } from "preact/hooks";
import { lazyView, openRoute } from "#/navigation";
import { UserModel } from "#/session";

const BalanceBanner = lazyView(() => import("./balance-banner"), { quiet: true });
const closingTime = 400;

/** For a screen with a `BalanceField`: the state of its banner, and the `layer` to put over its positioned body. */
export function useBalanceBanner() {
  const [state, setState] = useState<"closed" | "open" | "closing">("closed");
  const isGuest = UserModel.instance.visitor.value === "guest";

  useEffect(() => {
    if (isGuest) setState("closed");
    if (state !== "closing") return undefined;
    const timer = setTimeout(() => setState("closed"), closingTime);
    return () => clearTimeout(timer);
  }, [state, isGuest]);

  /** Answers whether there was a banner to close, as a step of the back button does. */
  function close() {
    if (state === "open") setState("closing");
    return state === "open";
  }

  return {
    isOpen: state === "open",
    toggle: () => setState(state === "open" ? "closing" : "open"),
    close,
    layer: !isGuest && state !== "closed" && (
      <BalanceBanner isHidden={state === "closing"} onClose={close} onDeposit={() => void openRoute("depositRoute")} />
    ),
  };
}
