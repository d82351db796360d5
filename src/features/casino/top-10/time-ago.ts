import { toLocalIsoString } from "#/core";
import { LumoraLocale } from "#/texts";

/** "acum 3 ore"; the date and time for what is six days old or has not happened yet. */
export function getTimeAgo(time: Date, now = Date.now()) {
  const texts = LumoraLocale.current;
  const seconds = Math.floor((now - time.getTime()) / 1000);
  if (seconds < 1 || seconds >= 6 * 86_400) return toLocalIsoString(time).replace("T", " ");
  if (seconds >= 86_400) return texts.top10WinningTimeAgoDaysText(Math.floor(seconds / 86_400));
  if (seconds >= 3600) return texts.top10WinningTimeAgoHoursText(Math.floor(seconds / 3600));
  if (seconds >= 60) return texts.top10WinningTimeAgoMinutesText(Math.floor(seconds / 60));
  return texts.top10WinningTimeAgoSecondsText(seconds);
}
