import { addDays, formatDate, isSameDay } from "#/core";
import { AppLanguageModel, SportsbookLocale } from "#/texts";
import { Today } from "./today";

interface Options {
  convertToYesterdayTodayTomorrow?: boolean;
  /** A pattern of `formatDate`. Without one: weekday, day, month and year in the language's own order. */
  dateTemplate?: string;
  includeTime?: boolean;
  onlyTime?: boolean;
  toUpperCase?: boolean;
}

const usualTemplates = { ro: "E, d MMM y", en: "E, MMM d, y" };

function dayInWords(date: Date) {
  const [today, texts] = [new Date(Today.instance.start.value), SportsbookLocale.current];
  if (isSameDay(date, today)) return texts.todayText;
  if (isSameDay(date, addDays(today, -1))) return texts.yesterdayText;
  return isSameDay(date, addDays(today, 1)) ? texts.tomorrowText : undefined;
}

/** "Astăzi, 18:00" or "lun., 14 sept. 2026, 18:00". */
export function formatSportDate(date: Date, options: Options = {}) {
  const { convertToYesterdayTodayTomorrow: inWords = true, includeTime = true } = options;
  const time = formatDate(date, "HH:mm");
  if (options.onlyTime) return time;
  const language = AppLanguageModel.instance.appLocale.value.name;
  const day =
    (inWords && dayInWords(date)) || formatDate(date, options.dateTemplate ?? usualTemplates[language], language);
  const shownDay = options.toUpperCase ? day.toUpperCase() : day;
  return includeTime ? `${shownDay}, ${time}` : shownDay;
}
