import type { FunctionComponent } from "preact";
import { type Closable, NavigatorService } from "#/navigation";

/** Opens dialogs above every screen, also from code that has no view. */
export const DialogManager = {
  /** `View` draws a `DialogBuilder`; `label` names the dialog for screen readers. */
  show<Result = never>(label: string, View: FunctionComponent<Closable<Result>>, scrim?: string) {
    return NavigatorService.instance.push<Result>({ kind: "dialog", label, scrim, View });
  },
};
