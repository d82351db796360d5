import { Brand } from "#/config";
import type { CurrentDesign } from "../service/wheel-of-fortune-http-request-handler";
import css from "./wheel-theme.module.css";

export const themeClass = css.theme;

/** With `themeClass`, gives an element the wheel's tokens for this brand and season. */
export const themeOf = (design: CurrentDesign) => ({
  "data-wheel-brand": Brand.fromEnvironment().cageCode,
  "data-design": design,
});

/** Corbello and Tindral share one make of wheel: a light disc with two lines of text, in a ring that stands still. */
export const hasRingedWheel = () => Brand.fromEnvironment().is("CRB", "TNL");
