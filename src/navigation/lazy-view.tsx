import { type ComponentChildren, Fragment, type FunctionComponent } from "preact";
import { useErrorBoundary, useLayoutEffect, useState } from "preact/hooks";
import { reportError, restartWithNewestRelease } from "#/platform";
import { loadedView, loadView } from "./loaded-views";

/** What stands in for a view that is on its way or has failed. `app` fills it: the kit lies above this module. */
export const viewStates: { Loading: FunctionComponent; Failed: FunctionComponent<{ retry: () => void }> } = {
  Loading: () => null,
  Failed: () => null,
};

/** Keeps an exception of its children from taking the app down: reports it and offers another try. */
export function Guarded({ children }: { children: ComponentChildren }) {
  const [error, retry] = useErrorBoundary(reportError);
  return error ? <viewStates.Failed retry={retry} /> : <Fragment>{children}</Fragment>;
}

/**
 * Stands in for code that did not arrive. A browser remembers that failure until the page is loaded anew, and the
 * file may be one of a release that the server no longer has.
 */
export function DownloadFailed() {
  const [isRestarting, setRestarting] = useState(false);
  function restart() {
    setRestarting(true);
    void restartWithNewestRelease();
  }
  return isRestarting ? <viewStates.Loading /> : <viewStates.Failed retry={restart} />;
}

/**
 * A view whose code is downloaded when it is first shown: lazyView(() => import("./x")).
 * A `quiet` one is an extra, and shows nothing while it loads or when it fails.
 */
export function lazyView<Props extends object>(
  load: () => Promise<{ default: FunctionComponent<Props> }>,
  { quiet = false } = {},
): FunctionComponent<Props> {
  return function LazyView(props) {
    const Loaded = loadedView(load);
    const [status, setStatus] = useState<"loading" | "failed" | "ready">(Loaded ? "ready" : "loading");
    useLayoutEffect(() => {
      if (status !== "loading") return;
      loadView(load).then(
        () => setStatus("ready"),
        (error: unknown) => {
          reportError(error);
          setStatus("failed");
        },
      );
    }, [status]);

    if (Loaded) return <Loaded {...props} />;
    if (quiet) return null;
    return status === "failed" ? <DownloadFailed /> : <viewStates.Loading />;
  };
}
