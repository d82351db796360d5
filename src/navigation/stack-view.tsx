import { untracked } from "@preact/signals";
import { type ComponentChildren, createContext } from "preact";
import { useContext, useEffect, useId, useLayoutEffect, useRef, useState } from "preact/hooks";
import { useSubscription } from "#/core";
import { appLifecycleSubject, frameActivity, isForeground } from "#/platform";
import { FirstScreen } from "./first-screen";
import { FocusKeeper } from "./focus-keeper";
import { Guarded } from "./lazy-view";
import type { Closable, Layer, Stack } from "./stack";
import css from "./stack.module.css";

const OwnLayer = createContext<Layer | undefined>(undefined);
const TitleId = createContext<string | undefined>(undefined);
const TextId = createContext<string | undefined>(undefined);
const IsOnTop = createContext(true);
const IsCovered = createContext(false);

/** Asked while the view's layer is on top, the newest first; true uses the press up. */
export function useBack(step: () => boolean) {
  const steps = useContext(OwnLayer)?.backSteps;
  const latest = useRef(step);
  latest.current = step;
  useLayoutEffect(() => {
    const ask = () => latest.current();
    steps?.unshift(ask);
    return () => void steps?.splice(steps.indexOf(ask), 1);
  }, [steps]);
}

const nothingToClose = { close: () => undefined };

/** Closes the layer that the view stands in, for views that do not get its `close` as a prop. */
export const useLayer = <Result = never,>() => (useContext(OwnLayer) ?? nothingToClose) as Closable<Result>;

/** Whether the view stands in a page. Sheets and dialogs have a label. */
export const useIsInPage = () => useContext(OwnLayer)?.kind === "page";

/** In a sheet that was opened without a label: the id for the heading that names it. */
export const useLayerTitleId = () => useContext(TitleId);

/** In a dialog: the id for the text that says what it is about, which is read after its title. */
export const useLayerTextId = () => useContext(TextId);

/** False while another layer lies over the view's own, or its stack is not shown. */
export const useIsOnTop = () => useContext(IsOnTop);

/** Follows what `read` reads only while the view's page is in front, so that a feed draws nothing behind it. */
export const useWhileOnTop = <Value,>(read: () => Value) => (useIsOnTop() ? read() : untracked(read));

/** Gives a way to run an action now or, while the view is not in front, once it is again. The last one counts. */
export function useWhenOnTop() {
  const isOnTop = useIsOnTop();
  const latest = useRef(isOnTop);
  latest.current = isOnTop;
  const waiting = useRef<(() => unknown) | undefined>(undefined);
  useEffect(() => {
    if (!isOnTop) return;
    waiting.current?.();
    waiting.current = undefined;
  }, [isOnTop]);
  return (action: () => unknown) => {
    if (latest.current) action();
    else waiting.current = action;
  };
}

const freshness = 60_000;

/** Runs an action when the player comes back to the view, from another page or another app, but once a minute at most. */
export function useReturn(action: () => unknown) {
  const isOnTop = useIsOnTop();
  const [last] = useState(() => ({ time: Date.now() }));
  const look = useRef<() => void>(undefined);
  look.current = () => {
    if (!isOnTop || !isForeground() || Date.now() - last.time < freshness) return;
    last.time = Date.now();
    action();
  };
  useEffect(() => look.current?.(), [isOnTop]);
  useSubscription(appLifecycleSubject, () => look.current?.());
}

/** Builds its content only once no page covers it, and then keeps it: a link's screen does not pay for what lies beneath. */
export function OnceSeen({ children }: { children: ComponentChildren }) {
  const isCovered = useContext(IsCovered);
  const [isSeen, setSeen] = useState(!isCovered && !FirstScreen.instance.isUndecided);
  useLayoutEffect(() => {
    if (isSeen || isCovered) return undefined;
    // Not at once, as one page may just be making way for the next.
    const timer = setTimeout(() => setSeen(true), 30);
    return () => clearTimeout(timer);
  }, [isSeen, isCovered]);
  return isSeen ? <>{children}</> : null;
}

/** One of several pages in the same place. While hidden it keeps its state and scroll position, and costs no layout. */
export function KeptPage({ shown, children }: { shown: boolean; children: ComponentChildren }) {
  const isOnTop = useIsOnTop() && shown;
  return (
    <div class={css.kept} inert={!shown} aria-hidden={!shown}>
      <IsOnTop value={isOnTop}>
        <Guarded>{children}</Guarded>
      </IsOnTop>
    </div>
  );
}

export const StackView = ({ stack, shown = true }: { stack: Stack; shown?: boolean }) => (
  <div class={css.stack} inert={!shown} aria-hidden={!shown}>
    {stack.mounted.value.map((layer) => (
      <LayerView key={layer} stack={stack} layer={layer} shown={shown} />
    ))}
  </div>
);

function LayerView({ stack, layer, shown }: { stack: Stack; layer: Layer; shown: boolean }) {
  const [open, mounted] = [stack.open.value, stack.mounted.value];
  const [isOpen, inert] = [open.includes(layer), layer !== open.at(-1)];
  const topPage = open.findLast((each) => each.kind === "page");
  const isCovered = topPage !== undefined && mounted.indexOf(layer) < mounted.indexOf(topPage);
  const isOnTop = useIsOnTop() && shown && !inert;
  const box = useRef<HTMLDivElement>(null!);
  const [focus] = useState(() => new FocusKeeper());
  const id = useId();
  const titleId = layer.kind === "page" || layer.label ? undefined : id;
  const textId = layer.kind === "dialog" ? `${id}-text` : undefined;

  useLayoutEffect(() => {
    if (inert || box.current.contains(document.activeElement)) return;
    // At the start nothing had the focus, and from a bar beside the stack none is taken.
    const isDue = stack.open.peek().length > 1 || box.current.parentElement!.contains(document.activeElement);
    if (!focus.restore() && isDue) box.current.focus({ preventScroll: true });
  }, [inert, stack, focus]);

  // A frame takes the focus without an event.
  useSubscription(frameActivity, (activity) => activity === "removed" && focus.look());

  useLayoutEffect(() => {
    if (isOpen) return;
    // Timed on the body: the transitions of a hidden stack never end.
    const time = layer.leavesAtOnce ? 0 : Number.parseFloat(getComputedStyle(box.current).transitionDuration) * 1000;
    document.body.animate(null, time || 0).onfinish = () => {
      stack.mounted.value = stack.mounted.peek().filter((each) => each !== layer);
    };
  }, [isOpen, layer, stack]);

  return (
    <div
      ref={box}
      class={css[layer.kind]}
      style={layer.scrim && { background: layer.scrim }}
      data-state={isCovered ? "covered" : isOpen ? "open" : "leaving"}
      data-layer={layer.name}
      role={layer.kind === "page" ? undefined : "dialog"}
      aria-label={layer.label}
      aria-labelledby={titleId}
      aria-describedby={textId}
      aria-hidden={inert}
      inert={inert}
      tabIndex={-1}
      onFocusIn={(event) => focus.follow(event.target as HTMLElement, event.currentTarget)}
    >
      <OwnLayer value={layer}>
        <IsOnTop value={isOnTop}>
          <TitleId value={titleId}>
            <TextId value={textId}>
              <IsCovered value={isCovered}>
                <Guarded>{layer.view}</Guarded>
              </IsCovered>
            </TextId>
          </TitleId>
        </IsOnTop>
      </OwnLayer>
    </div>
  );
}
