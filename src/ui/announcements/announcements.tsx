import { signal } from "@preact/signals";
import { useEffect, useRef } from "preact/hooks";
import { instanceOf } from "#/core";
import { useIsOnTop } from "#/navigation";

/** Two at once must both be heard. */
const longestList = 3;

class Announcements {
  static get instance() {
    return instanceOf(this);
  }
  readonly latest = signal<readonly { text: string }[]>([]);
}

/** Says to a screen reader what the eye sees happen. An empty text says nothing. */
export function announce(text: string) {
  const { latest } = Announcements.instance;
  if (text !== "") latest.value = [...latest.peek().slice(1 - longestList), { text }];
}

/** Announces the text at first and whenever it changes; behind another page only once the player is back. */
export function useAnnouncement(text: string) {
  const isOnTop = useIsOnTop();
  const said = useRef("");
  useEffect(() => {
    if (!isOnTop || said.current === text) return;
    said.current = text;
    announce(text);
  }, [isOnTop, text]);
}

/** Stands once in the root view from the start on: a region that comes together with its text is not heard. */
export const AnnouncementHost = () => (
  <div class="hidden-text" aria-live="polite">
    {Announcements.instance.latest.value.map((each) => (
      <p key={each}>{each.text}</p>
    ))}
  </div>
);
