import type { Ref } from "preact";
import { useImperativeHandle, useLayoutEffect, useRef } from "preact/hooks";
import { parseAddress } from "../outgoing";
import { frameActivity } from "./frame-activity";
import { type FrameKind, type Permissions, permissions } from "./permissions";
import { type Return, returnEvents } from "./returns";

const activityPeriod = 200;

/** Whether a window is that of the frame, or lies in it at any depth. */
function isWithin(frame: HTMLIFrameElement | null, inner: Window | null): boolean {
  if (!inner) return false;
  return inner === frame?.contentWindow || (inner !== inner.parent && isWithin(frame, inner.parent));
}

interface PlatformWebViewProps {
  /** Decides what the page may do. */
  kind: FrameKind;
  url: string;
  title: string;
  class?: string;
  testId?: string;
  /** Gives a way to send messages to the page. If it has forwarded to another origin, only those for "*" arrive. */
  controller?: Ref<{ postMessage: (data: unknown, receiver?: "*") => void }>;
  onLoad?: () => void;
  /** A message of the page, or of a frame within it. Its content is an outsider's word. */
  onMessage?: (data: unknown, origin: string) => void;
  /** The page, or with `isInner` a frame within it, has navigated to an address on our own origin. */
  onReturn?: (address: URL, where: { isInner: boolean }) => void;
}

/** Shows an outside page, sandboxed and on its own origin. It fills its parent. */
export function PlatformWebView(props: PlatformWebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const loaded = useRef<HTMLIFrameElement | null>(null);
  const latest = useRef(props);
  latest.current = props;
  const url = parseAddress(props.url);
  const page = url?.protocol.startsWith("http") ? url : undefined;
  const { sandbox, allow }: Permissions = permissions[props.kind];

  useImperativeHandle(props.controller ?? null, () => ({
    postMessage: (data, receiver) => page && frame.current?.contentWindow?.postMessage(data, receiver ?? page.origin),
  }));
  useLayoutEffect(() => {
    const hear = ({ source, origin, data }: MessageEvent) => {
      if (isWithin(frame.current, source as Window | null)) latest.current.onMessage?.(data, origin);
    };
    const hearReturn = (event: Event) => {
      const { address, source } = (event as CustomEvent<Return>).detail;
      if (!isWithin(frame.current, source)) return;
      frameActivity.next("navigated");
      latest.current.onReturn?.(new URL(address), { isInner: source !== frame.current?.contentWindow });
    };
    addEventListener("message", hear);
    addEventListener(returnEvents.frame, hearReturn);
    const timer = setInterval(() => frameActivity.next("running"), activityPeriod);
    return () => {
      removeEventListener("message", hear);
      removeEventListener(returnEvents.frame, hearReturn);
      clearInterval(timer);
      // The browser tells this page of a frame's last step a moment later.
      setTimeout(() => frameActivity.next("removed"), activityPeriod);
    };
  }, []);

  function onLoad() {
    frameActivity.next(loaded.current === frame.current ? "navigated" : "running");
    loaded.current = frame.current;
    latest.current.onLoad?.();
  }

  return (
    <iframe
      // A new element for a new page: changing `src` would leave an entry in the browser's history.
      key={page?.href}
      ref={frame}
      src={page?.href}
      title={props.title}
      class={props.class}
      style={{ display: "block", width: "100%", height: "100%", border: 0 }}
      data-testid={props.testId}
      sandbox={sandbox}
      allow={allow}
      onLoad={onLoad}
    />
  );
}
