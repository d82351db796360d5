import logo from "@brand/logo.svg?raw";
import sign from "@brand/sign.svg?raw";
import { Brand } from "#/config";
import css from "./pictures.module.css";
import { describedAs } from "./svg-icon";

interface Props {
  /** The word mark, or the small sign alone. */
  variant?: "word" | "sign";
  /** What it lies on: a page, the home page's app bar, or a ground in the brand's colour (or any dark one). */
  on?: "page" | "bar" | "brand";
  height?: number;
  class?: string;
}

export const BrandLogo = ({ variant = "word", on = "page", height = 24, class: extra = "" }: Props) => (
  <span
    class={`${css.logo} ${extra}`}
    style={{ height: `${height}px` }}
    data-on={on}
    {...describedAs(Brand.fromEnvironment().displayName)}
    dangerouslySetInnerHTML={{ __html: variant === "word" ? logo : sign }}
  />
);
