import type { ComponentChildren } from "preact";
import type { Loadable } from "#/core";
import { ErrorState } from "./placeholders";
import { CenteredSpinner } from "./spinner";

interface Props<Value> {
  state: Loadable<Value>;
  onRetry: () => unknown;
  /** Shown while loading, in place of the spinner. */
  skeleton?: ComponentChildren;
  errorMessage?: string;
  children: (value: Value) => ComponentChildren;
}

/** Shows the three states of what `useLoad` answers. */
export function LoadedView<Value>({ state, onRetry, skeleton, errorMessage, children }: Props<Value>) {
  if (state.status === "failed") return <ErrorState message={errorMessage} onRetry={onRetry} />;
  return <>{state.status === "ready" ? children(state.value) : (skeleton ?? <CenteredSpinner />)}</>;
}
