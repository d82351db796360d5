import { useEffect, useState } from "preact/hooks";
import { Brand } from "#/config";
import { useIsInPage, useIsOnTop, useLayerTitleId } from "#/navigation";
import { announce, useAnnouncement } from "../announcements/announcements";

/** One page may just be making way for the next. */
const shortestStay = 300;

/** Names the view's page in the browser's tab and history, and aloud when it comes to the front. */
export function usePageName(name: string) {
  const isPage = useIsInPage();
  const isInFront = useIsOnTop() && isPage;
  useEffect(() => {
    if (!isInFront) return undefined;
    const { displayName } = Brand.fromEnvironment();
    const title = name && name !== displayName ? `${name} - ${displayName}` : displayName;
    const timer = setTimeout(() => {
      // A main page may be named by its own bar and by the bottom bar.
      if (document.title === title) return;
      document.title = title;
      announce(name);
    }, shortestStay);
    return () => clearTimeout(timer);
  }, [isInFront, name]);

  // A sheet is named when it takes the focus, unless it has still been waiting for this view.
  const titleId = useLayerTitleId();
  const [isLate] = useState(() => titleId && document.activeElement?.getAttribute("aria-labelledby") === titleId);
  useAnnouncement(isLate ? name : "");
}
