import { useEffect, useRef } from "preact/hooks";
import { log } from "#/platform";
import css from "./details.module.css";

/** The margin is the quiet zone that a reader needs: ten narrow bars wide. */
const bars = {
  format: "CODE39",
  width: 2,
  height: 64,
  margin: 0,
  marginLeft: 20,
  marginRight: 20,
  displayValue: false,
};

/** The code as a shop's scanner, and our own, reads it. */
export function TicketBarcode({ code }: { code: string }) {
  const picture = useRef<SVGSVGElement>(null);
  useEffect(() => {
    import("jsbarcode")
      .then(({ default: draw }) => picture.current && draw(picture.current, code, bars))
      .catch((error: unknown) => log.warn("The barcode could not be drawn", error));
  }, [code]);
  return (
    <div class={css.barcode} data-testid="ticketBarcode">
      <svg ref={picture} preserveAspectRatio="none" aria-hidden />
    </div>
  );
}
