/*
 * Draws a section heading with the documents icon before the given text.
 */
import { SvgIcon } from "#/ui";
import css from "./documents.module.css";

export function DocumentsHeading({ text }: { text: string }) {
  return (
    <h2 class={css.heading}>
      <SvgIcon name="icons/my_documents" size={28} />
      {text}
    </h2>
  );
}
