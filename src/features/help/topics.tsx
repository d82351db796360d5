import { SvgIcon } from "#/ui";
import css from "./topics.module.css";

// What the rules and the frequently asked questions look like: topics under a header, with rows that fold.

export function TopicHeader({ icon, header }: { icon: string; header: string }) {
  if (header === "") return null;
  return (
    <h2 class={css.header}>
      <SvgIcon name={icon} />
      {header}
    </h2>
  );
}

export function FoldButton({ title, isOpen, onTap }: { title: string; isOpen: boolean; onTap: () => unknown }) {
  return (
    <button type="button" class={css.fold} aria-expanded={isOpen} onClick={() => onTap()}>
      {title}
      <SvgIcon name={isOpen ? "ui/box_minus" : "ui/box_plus"} size={22} />
    </button>
  );
}
