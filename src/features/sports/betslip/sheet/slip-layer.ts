import type { FunctionComponent } from "preact";
import { NavigatorService } from "#/navigation";
import { SportsbookLocale } from "#/texts";

const name = "betSlip";
const openSlip = () => NavigatorService.instance.open.peek().find((layer) => layer.name === name);

/** A second call, as from a double tap, leaves the open slip as it is. */
export function showSlipSheet(View: FunctionComponent) {
  if (openSlip()) return;
  void NavigatorService.instance.push({ kind: "sheet", name, label: SportsbookLocale.current.slipLabel, View });
}

export const closeSlipSheet = () => openSlip()?.close();
