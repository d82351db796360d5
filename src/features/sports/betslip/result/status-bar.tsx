import { SvgIcon, useAnnouncement } from "#/ui";
import css from "./result.module.css";

const icons = { error: "alert", pending: "alert", reOffer: "ui/offer", loaded: "check-circle" };

export function StatusBar({ mode, title }: { mode: keyof typeof icons; title: string }) {
  // It comes with its sheet, so that a region of its own would not be heard.
  useAnnouncement(title);
  return (
    <p class={css.status} data-mode={mode}>
      <SvgIcon name={icons[mode]} />
      {title}
    </p>
  );
}
