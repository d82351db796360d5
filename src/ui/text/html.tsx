import { useLayoutEffect, useRef, useState } from "preact/hooks";
import { DownloadFailed } from "#/navigation";
import { reportError } from "#/platform";
import { classes } from "../classes";
import css from "./html.module.css";
import { loadSanitizer } from "./load-sanitizer";
import { openURL } from "./open-url";

interface Props {
  html: string;
  /** Takes a tapped link's address in place of `openURL`. */
  onLinkTap?: (url: string) => unknown;
  class?: string;
  testId?: string;
}

let sanitize: ((html: string) => DocumentFragment | null) | undefined;

/** The only way by which markup from a server reaches the page. */
export function Html({ html, onLinkTap = openURL, class: name, testId }: Props) {
  const box = useRef<HTMLDivElement>(null);
  const [status, setStatus] = useState<"loading" | "failed" | "ready">(sanitize ? "ready" : "loading");

  useLayoutEffect(() => {
    if (sanitize) return box.current?.replaceChildren(sanitize(html) ?? "");
    if (status !== "loading") return;
    loadSanitizer().then(
      (loaded) => {
        sanitize = loaded.sanitize;
        setStatus("ready");
      },
      (error: unknown) => {
        reportError(error);
        setStatus("failed");
      },
    );
  }, [html, status]);

  function followLink(event: MouseEvent) {
    const href = (event.target as Element).closest("a")?.getAttribute("href")?.trim();
    if (href === undefined) return;
    event.preventDefault();
    event.stopPropagation();
    if (href.startsWith("#")) {
      const anchor = CSS.escape(href.slice(1));
      box.current?.querySelector(`[id="${anchor}"], [name="${anchor}"]`)?.scrollIntoView();
    } else if (href !== "") onLinkTap(href);
  }

  if (status === "failed") return <DownloadFailed />;
  return (
    <div ref={box} role="presentation" class={classes(css.html, name)} data-testid={testId} onClick={followLink} />
  );
}
