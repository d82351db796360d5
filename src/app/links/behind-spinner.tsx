import { NavigatorService, useBack } from "#/navigation";
import { CenteredSpinner } from "#/ui";

/** Whoever goes back no longer wants what he was waiting for, as if he had tapped something else. */
function WaitingPage() {
  useBack(() => {
    NavigatorService.instance.watchTap();
    return false;
  });
  return <CenteredSpinner />;
}

/** An answer that is at hand shows no spinner. */
export async function behindSpinner<T>(work: Promise<T>) {
  let waiting: { close: () => void } | undefined;
  const timer = setTimeout(() => {
    waiting = NavigatorService.instance.show({ kind: "page", View: WaitingPage, leavesAtOnce: true });
  });
  try {
    return await work;
  } finally {
    clearTimeout(timer);
    waiting?.close();
  }
}
