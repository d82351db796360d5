import { type ComponentChildren, Fragment, type FunctionComponent } from "preact";
import { useErrorBoundary, useLayoutEffect, useState } from "preact/hooks";
import { reportError } from "#/platform";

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
 * A view whose code is downloaded when it is first shown: lazyView(() => import("./x")).
 * A `quiet` one is an extra, and shows nothing while it loads or when it fails.
 */
export function lazyView<Props extends object>(
  load: () => Promise<{ default: FunctionComponent<Props> }>,
  { quiet = false } = {},
): FunctionComponent<Props> {
  let Loaded: FunctionComponent<Props> | undefined;

  return function LazyView(props) {
    const [status, setStatus] = useState<"loading" | "failed" | "ready">(Loaded ? "ready" : "loading");
    useLayoutEffect(() => {
      if (status !== "loading") return;
      load().then(
        (module) => {
          Loaded = module.default;
          setStatus("ready");
        },
        (error: unknown) => {
          reportError(error);
          setStatus("failed");
        },
      );
    }, [status]);

    if (Loaded) return <Loaded {...props} />;
    if (quiet) return null;
    // A browser remembers a module that failed to download until the page is loaded anew.
    return status === "failed" ? <viewStates.Failed retry={() => location.reload()} /> : <viewStates.Loading />;
  };
}
