/*
 * Words a message's age by the device's clock, trying the cases in order: yesterday, a week or
 * more, over a day, hours, then minutes. Yesterday comes first because it goes by the calendar: 21
 * hours can already be "Ieri".
 */
import { capitalizeFirstLetter, formatDate, isYesterday } from "#/core";
import { AppLanguageModel, AppLocale, LumoraLocale } from "#/texts";

/** How long ago a message came: "acum 5 minute", "Ieri, 14:05", "Duminică, 08/03/2026". */
export function timeLabel(created: Date) {
  const texts = LumoraLocale.current;
  const isRomanian = AppLanguageModel.instance.appLocale.value === AppLocale.ro;
  const minutes = Math.trunc((Date.now() - created.getTime()) / 60_000);
  const hours = Math.trunc(minutes / 60);
  const date = formatDate(created, isRomanian ? "dd/MM/yyyy" : "MM/dd/yyyy");
  const ago = (count: number, one: string, many: string) => {
    const unit = count === 1 ? one : many;
    return isRomanian ? `${texts.notificationScreenNowLabel} ${count} ${unit}` : `${count}${unit}`;
  };

  if (isYesterday(created)) return `${texts.notificationYesterdayAt}, ${formatDate(created, "HH:mm")}`;
  if (hours >= 7 * 24) return date;
  // 24 whole hours still read as hours: at 00:10, a message from 23:40 two dates earlier is 24
  // hours and 30 minutes old, and gives "acum 24 ore".
  if (hours > 24) return `${capitalizeFirstLetter(formatDate(created, "EEEE", isRomanian ? "ro" : "en"))}, ${date}`;
  if (hours >= 1)
    return ago(hours, texts.notificationScreenSpentHoursAgoSingularLabel, texts.notificationScreenSpentHoursAgoLabel);
  if (minutes < 1) return texts.notificationScreenLessThanMinuteAgoLabel;
  return ago(
    minutes,
    texts.notificationScreenSpentMinutesAgoSingularLabel,
    texts.notificationScreenSpentMinutesAgoLabel,
  );
}
