import { formatDate, parseDateTime, startOfDay } from "#/core";
import { StorageService } from "#/platform";

/** A preference that holds until midnight. */
const dayFlag = (flagKey: string, timeKey: string) => ({
  set() {
    StorageService.instance.save(flagKey, true);
    StorageService.instance.save(timeKey, formatDate(new Date(), "yyyy-MM-dd HH:mm:ss.SSS"));
  },
  /** Clears the flag of an earlier day, and says whether it still holds. */
  renew() {
    const setAt = parseDateTime(StorageService.instance.getString(timeKey) ?? "");
    const holds = setAt !== undefined && setAt >= startOfDay(new Date());
    StorageService.instance.save(flagKey, holds);
    return holds;
  },
});

export const spinLaterPressed = dayFlag("spin_later_pressed", "spin_later_press_timestamp");
export const wheelButtonPressed = dayFlag(
  "fortune_wheel_widget_button_pressed",
  "fortune_wheel_button_press_timestamp",
);
