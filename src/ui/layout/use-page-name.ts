import { useEffect, useState } from "preact/hooks";
import { Brand } from "#/config";
import { useIsInPage, useIsOnTop, useLayerTitleId } from "#/navigation";
import { useAnnouncement } from "../announcements/announcements";

/** Names the view's page in the browser's tab and history, and aloud when it opens. */
export function usePageName(name: string) {
  const isPage = useIsInPage();
  const isInFront = useIsOnTop() && isPage;
  useEffect(() => {
    const { displayName } = Brand.fromEnvironment();
    if (isInFront) document.title = name && name !== displayName ? `${name} - ${displayName}` : displayName;
  }, [isInFront, name]);

  // A sheet is named when it takes the focus, unless it has still been waiting for this view.
  const titleId = useLayerTitleId();
  const [isLate] = useState(() => titleId && document.activeElement?.getAttribute("aria-labelledby") === titleId);
  useAnnouncement(isPage || isLate ? name : "");
}
