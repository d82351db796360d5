/*
 * Shows a scan button that pushes the scanner page, whose module comes through a dynamic import
 * instead of being bundled with the icon.
 */
import { lazyView, NavigatorService } from "#/navigation";
import { SportsbookLocale } from "#/texts";
import { IconButton } from "#/ui";

const View = /* @__PURE__ */ lazyView(() => import("./ticket-scanner-screen"));

export function TicketScannerIcon() {
  return (
    <IconButton
      icon="ui/scan"
      size={28}
      label={SportsbookLocale.current.ticketScannerScreenTitle}
      onPressed={() => NavigatorService.instance.push({ kind: "page", name: "ticketScannerScreen", View })}
    />
  );
}
