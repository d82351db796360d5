import css from "./rich-text.module.css";
import { splitText } from "./split-text";

export interface RichTextSpanItem {
  text: string;
  /** Without one, a link looks like a link and any other segment is bold. */
  class?: string;
  onTap?: () => unknown;
}

function Segment({ text, class: name, onTap }: RichTextSpanItem) {
  if (!onTap) return <span class={name ?? css.strong}>{text}</span>;
  function follow(event: Event) {
    event.preventDefault();
    onTap?.();
  }
  // A button could not wrap with the sentence around it.
  return (
    <a href={location.pathname} class={name ?? css.link} onClick={follow}>
      {text}
    </a>
  );
}

/** A sentence with styled or tappable segments, given in the order in which they occur. */
export function RichTextSpanBuilder(props: { text: string; items: readonly RichTextSpanItem[]; class?: string }) {
  return (
    <span class={props.class}>
      <span class={css.sentence}>
        {splitText(props.text, props.items).map((piece, at) =>
          typeof piece === "string" ? piece : <Segment key={at} {...piece} />,
        )}
      </span>
    </span>
  );
}

interface SegmentsProps {
  text: string;
  segments: readonly string[];
  class?: string;
  segmentClass?: string;
}

/** Emphasises segments; plain when the first of them does not occur. */
export function TextWithCustomSegments({ text, segments, segmentClass, class: name }: SegmentsProps) {
  const shown = text.includes(segments[0] ?? "") ? segments : [];
  return (
    <RichTextSpanBuilder text={text} class={name} items={shown.map((it) => ({ text: it, class: segmentClass }))} />
  );
}

export function BulletPoint({ title, text }: { title: string; text: string }) {
  return (
    <p class={css.bullet}>
      <b aria-hidden>• </b>
      <span>
        <b>{title} </b>
        {text}
      </span>
    </p>
  );
}
