import type { FunctionComponent } from "preact";
import { type Closable, type Content, NavigatorService } from "#/navigation";

/** Opens dialogs above every screen, also from code that has no view. */
export const DialogManager = {
  /** `View` draws a `DialogBuilder`; `label` names the dialog for screen readers. */
  show<Result = never>(
    label: string,
    View: FunctionComponent<Closable<Result>>,
    traits: Pick<Content, "scrim" | "pinned"> = {},
  ) {
    return NavigatorService.instance.push<Result>({ ...traits, kind: "dialog", label, View });
  },
};
