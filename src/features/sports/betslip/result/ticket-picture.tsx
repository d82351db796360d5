import { toBlob } from "html-to-image";
import JsBarcode from "jsbarcode";
import { render } from "preact";
import { Brand } from "#/config";
import { toLocalIsoString } from "#/core";
import { TicketPlacementResult } from "#/features/sports/tickets";
import { BrandLogo, classes } from "#/ui";
import cards from "../sheet/cards.module.css";
import { PlacedTicket, TicketSerial } from "./placed-ticket";
import css from "./result.module.css";

function TicketPicture({ serial, result }: { serial: string; result: TicketPlacementResult }) {
  const minHeight = `${100 * TicketPlacementResult.numberOfBets(result) + 500}px`;
  return (
    <div class={classes(cards.list, css.picture)} style={{ minHeight }}>
      {Brand.fromEnvironment().is("CRB", "TNL") && <BrandLogo height={32} class={css.logo} />}
      <svg class={css.barcode} preserveAspectRatio="none" data-barcode />
      <TicketSerial serial={serial} />
      <PlacedTicket result={result} isForScreenShot />
    </div>
  );
}

async function capture(serial: string, result: TicketPlacementResult) {
  const stage = Object.assign(document.createElement("div"), { className: css.offScreen, inert: true });
  document.body.append(stage);
  try {
    render(<TicketPicture serial={serial} result={result} />, stage);
    const bars = { format: "CODE39", height: 96, margin: 20, displayValue: false };
    JsBarcode(stage.querySelector("[data-barcode]"), serial, bars);
    // On a coarse screen the narrow bars would blur into the wide ones.
    return await toBlob(stage.firstElementChild as HTMLElement, { pixelRatio: Math.max(devicePixelRatio, 2) });
  } finally {
    render(null, stage);
    stage.remove();
  }
}

/** Draws an agency ticket with the barcode of its code, and hands the picture to the browser's downloads. */
export async function saveTicketPicture(serial: string, result: TicketPlacementResult) {
  const picture = await capture(serial, result);
  if (!picture) throw new Error("The ticket could not be drawn");
  const href = URL.createObjectURL(picture);
  const download = `ticket_${toLocalIsoString(new Date()).replace("T", " ")}.png`;
  Object.assign(document.createElement("a"), { href, download }).click();
  // The browser may ask the player first, and reads the picture only then.
  setTimeout(() => URL.revokeObjectURL(href), 60_000);
}
