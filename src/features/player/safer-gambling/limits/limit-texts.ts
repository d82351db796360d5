import { formatDate } from "#/core";
import { AppLanguageModel, LumoraLocale } from "#/texts";

const adjectives = { day: "Daily", week: "Weekly", month: "Monthly" } as const;

/** The periods that the player can limit. */
export type LimitPeriod = keyof typeof adjectives;

export const labelText = (period: LimitPeriod) =>
  LumoraLocale.current[`limitsScreen${adjectives[period]}LimitLabelText`];

/** Only a text: the platform decides when a change holds. */
function in48Hours() {
  const at = new Date(Date.now() + 48 * 3_600_000);
  const { languageTag } = AppLanguageModel.instance.appLocale.peek();
  const date = at.toLocaleDateString(languageTag, { year: "numeric", month: "short", day: "numeric" });
  return [date, formatDate(at, "HH:mm")] as const;
}

/** What saving `amount` will do to a limit of `active` lei. Either is 0 for "no limit". */
export function getPopUpMessage(period: LimitPeriod, amount: number, active: number) {
  const [texts, adjective] = [LumoraLocale.current, adjectives[period]];
  if (amount === 0) return texts[`limitsPopup${adjective}NoLimitSettingContentText`](...in48Hours());
  return active > 0 && amount > active
    ? texts[`limitsPopup${adjective}LimitSettingContentText`](amount.toFixed(2), ...in48Hours())
    : texts[`limitsPopup${adjective}LesserLimitSettingContentText`](amount.toFixed(2));
}
