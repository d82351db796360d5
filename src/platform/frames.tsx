import type { Ref } from "preact";
import { useImperativeHandle, useLayoutEffect, useRef } from "preact/hooks";
import { parseAddress } from "./outgoing";

const returnMessage = "frame-returned";

/**
 * Inside a frame the app must not start: an outside page has sent the player back to our origin, or a stranger is
 * framing us. Tells a parent of our own origin the address and answers true.
 */
export function handOverToParent() {
  if (window.parent === window) return false;
  window.parent.postMessage({ type: returnMessage, address: location.href }, location.origin);
  return true;
}

interface PlatformWebViewProps {
  url: string;
  title: string;
  class?: string;
  testId?: string;
  /** Gives a way to send messages to the page. */
  controller?: Ref<{ postMessage: (data: unknown) => void }>;
  onLoad?: () => void;
  /** A message of this frame's own window. Its content is an outsider's word. */
  onMessage?: (data: unknown, origin: string) => void;
  /** The page has navigated to an address on our own origin. */
  onReturn?: (address: URL) => void;
}

/** Shows an outside page, sandboxed and on its own origin. It fills its parent. */
export function PlatformWebView(props: PlatformWebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef(props);
  latest.current = props;
  const url = parseAddress(props.url);
  const page = url?.protocol.startsWith("http") ? url : undefined;

  useImperativeHandle(props.controller ?? null, () => ({
    postMessage: (data) => page && frame.current?.contentWindow?.postMessage(data, page.origin),
  }));
  useLayoutEffect(() => {
    const hear = ({ source, origin, data }: MessageEvent) => {
      if (!source || source !== frame.current?.contentWindow) return;
      if (origin === location.origin && data?.type === returnMessage) latest.current.onReturn?.(new URL(data.address));
      else latest.current.onMessage?.(data, origin);
    };
    addEventListener("message", hear);
    return () => removeEventListener("message", hear);
  }, []);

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
      sandbox="allow-scripts allow-same-origin allow-forms allow-popups allow-popups-to-escape-sandbox allow-modals"
      allow="autoplay; fullscreen; payment"
      onLoad={() => latest.current.onLoad?.()}
    />
  );
}
