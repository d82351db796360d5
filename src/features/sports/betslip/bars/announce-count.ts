import { nextPaint } from "#/platform";
import { SportsbookLocale } from "#/texts";
import { announce } from "#/ui";

/** After a tap that changes the slip: its bar moves in silence. A frame late like the bar, so that the odd is drawn first. */
export async function announceCount(numberOfBets: number) {
  await nextPaint();
  announce(`${SportsbookLocale.current.slipLabel}: ${numberOfBets}`);
}
