/*
 * Words the time left until an end date in the app's language.
 */
import { LumoraLocale } from "#/texts";

/** "Expiră în  2z :5h :30m"; nothing once the end has passed. */
export function countdownText(endDate: Date, now: number) {
  // Rounded down, so half a minute past the end is already -1 and gives nothing.
  const minutes = Math.floor((endDate.getTime() - now) / 60_000);
  if (minutes < 0) return undefined;
  const texts = LumoraLocale.current;
  // For 3210 minutes: 2 days, 53 % 24 = 5 hours and 30 minutes. Under one minute no part is left.
  const parts = [
    minutes >= 1440 && `${Math.floor(minutes / 1440)}${texts.countdownTimerDays} `,
    minutes >= 60 && `${Math.floor(minutes / 60) % 24}${texts.countdownTimerHours} `,
    minutes >= 1 && `${minutes % 60}${texts.countdownTimerMinutes}`,
  ];
  return `${texts.plexeonExpireText} ${parts.filter(Boolean).join(":")}`;
}
