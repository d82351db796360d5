import { NavigatorService } from "#/navigation";
import { CenteredSpinner } from "#/ui";

/** An answer that is at hand shows no spinner. */
export async function behindSpinner<T>(work: Promise<T>) {
  let waiting: { close: () => void } | undefined;
  const timer = setTimeout(() => {
    waiting = NavigatorService.instance.show({ kind: "page", View: CenteredSpinner, leavesAtOnce: true });
  });
  try {
    return await work;
  } finally {
    clearTimeout(timer);
    waiting?.close();
  }
}
