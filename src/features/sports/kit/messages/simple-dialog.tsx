import type { ComponentChildren } from "preact";
import { useLayerTextId } from "#/navigation";
import { SportsbookLocale } from "#/texts";
import { classes, DialogBuilder, DialogManager, OutlinedButton } from "#/ui";
import { SimpleButton } from "../buttons/button";
import css from "./simple-dialog.module.css";

/** A question with "yes" and "no"; `onYes` runs once the dialog has closed. */
export async function showSimpleDialog(
  content: ComponentChildren,
  onYes: () => unknown,
  title: string,
  answers: { yes?: string; no?: string } = {},
) {
  const isYes = await DialogManager.show<boolean>(title, ({ close }) => (
    <DialogBuilder hideCloseButton isDismissible class={classes("sportsbook", css.dialog)}>
      <h2>{title}</h2>
      <div id={useLayerTextId()} class={css.content}>
        {content}
      </div>
      <SimpleButton class={css.answer} onPressed={() => close(true)}>
        {answers.yes ?? SportsbookLocale.current.yes}
      </SimpleButton>
      <OutlinedButton class={css.answer} onPressed={() => close(false)}>
        {answers.no ?? SportsbookLocale.current.no}
      </OutlinedButton>
    </DialogBuilder>
  ));
  if (isYes) await onYes();
}
