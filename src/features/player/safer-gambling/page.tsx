import type { ComponentChildren } from "preact";
import { classes, ResponsiveColumn, SvgIcon } from "#/ui";
import css from "./page.module.css";

export function Page({ children, class: name }: { children: ComponentChildren; class?: string }) {
  return <ResponsiveColumn class={classes(css.page, name)}>{children}</ResponsiveColumn>;
}

export function Heading({ icon, text }: { icon?: string; text: string }) {
  return (
    <h2 class={css.heading}>
      {icon && <SvgIcon name={icon} />}
      {text}
    </h2>
  );
}

export function Information({ icon = "ui/info", text }: { icon?: string; text: string }) {
  return (
    <p class={css.information}>
      <SvgIcon name={icon} size={20} />
      {text}
    </p>
  );
}
