import type { ComponentChildren } from "preact";
import { useContext, useRef } from "preact/hooks";
import { KeptPage } from "#/navigation";
import { useSwipe } from "#/ui";
import { IsShown } from "./shown";
import css from "./swipe-pages.module.css";

interface Props {
  pages: readonly { key: string; view: ComponentChildren }[];
  index: number;
  onChange: (index: number) => void;
}

/** The pages of a tab bar. Each is built when it is first shown, and then kept. */
export function SwipePages({ pages, index, onChange }: Props) {
  const isShown = useContext(IsShown);
  const opened = useRef(new Set<string | undefined>()).current.add(pages[index]?.key);
  const swipe = useSwipe((step) => pages[index + step] && onChange(index + step));

  return (
    <div class={css.pages} {...swipe}>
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
