import { DetailedException, parseJsonToInt } from "#/core";
import { StorageService } from "#/platform";

const key = "lost_login_answers";
const mostInARow = 3;
const pause = 8 * 60_000;

/**
 * The tries with the stored password that got no verdict, in a row. Each may have been refused, and a few refusals
 * within a quarter of an hour bar the account. So after the third, the next ones keep their distance.
 */
export const LostAnswers = {
  areTooMany() {
    const stored = StorageService.instance.get(key);
    const isFresh = Math.abs(Date.now() - parseJsonToInt(stored, "last")) < pause;
    return isFresh && parseJsonToInt(stored, "count") >= mostInARow;
  },
  add(failure: unknown) {
    // "Service unavailable": nobody has looked at the password.
    if (failure instanceof DetailedException && failure.errorMap.statusCode === 503) return;
    const count = parseJsonToInt(StorageService.instance.get(key), "count", 0) + 1;
    StorageService.instance.save(key, { count, last: Date.now() });
  },
  forget: () => StorageService.instance.remove(key),
};
