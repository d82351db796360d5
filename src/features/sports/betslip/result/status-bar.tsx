import { SvgIcon } from "#/ui";
import css from "./result.module.css";

const icons = { error: "alert", pending: "alert", reOffer: "ui/offer", loaded: "check-circle" };

export function StatusBar({ mode, title }: { mode: keyof typeof icons; title: string }) {
  return (
    <p class={css.status} data-mode={mode} role="alert">
      <SvgIcon name={icons[mode]} />
      {title}
    </p>
  );
}
