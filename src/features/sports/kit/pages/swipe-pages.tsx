import type { ComponentChildren, TargetedPointerEvent } from "preact";
import { useContext, useRef } from "preact/hooks";
import { KeptPage } from "#/navigation";
import { IsShown } from "./shown";
import css from "./swipe-pages.module.css";

/** Pixels sideways from which a drag turns the page. */
const turnAt = 60;

interface Props {
  pages: readonly { key: string; view: ComponentChildren }[];
  index: number;
  onChange: (index: number) => void;
}

/** The pages of a tab bar. Each is built when it is first shown, and then kept. */
export function SwipePages({ pages, index, onChange }: Props) {
  const isShown = useContext(IsShown);
  const opened = useRef(new Set<string | undefined>()).current.add(pages[index]?.key);
  const start = useRef<{ x: number; y: number }>(undefined);

  function press({ clientX: x, clientY: y, pointerType, target }: TargetedPointerEvent<HTMLElement>) {
    const isOnCarousel = (target as Element).closest("[data-align]") !== null;
    start.current = pointerType === "mouse" || isOnCarousel ? undefined : { x, y };
  }

  function lift({ clientX, clientY }: TargetedPointerEvent<HTMLElement>) {
    if (!start.current) return;
    const [across, down] = [start.current.x - clientX, start.current.y - clientY];
    const next = index + Math.sign(across);
    if (Math.abs(across) > Math.max(turnAt, 2 * Math.abs(down)) && pages[next]) onChange(next);
  }

  return (
    <div class={css.pages} onPointerDown={press} onPointerUp={lift}>
      {pages.map(
        ({ key, view }, at) =>
          opened.has(key) && (
            <div
              key={key}
              role="tabpanel"
              inert={at !== index}
              aria-hidden={at !== index}
              style={{ "--side": Math.sign(at - index) }}
            >
              <KeptPage shown={at === index}>
                <IsShown value={isShown && at === index}>{view}</IsShown>
              </KeptPage>
            </div>
          ),
      )}
    </div>
  );
}
