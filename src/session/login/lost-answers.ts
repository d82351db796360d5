import { DetailedException, isTooOften, parseJsonToInt, RestApiServerException } from "#/core";
import { StorageService } from "#/platform";

const key = "lost_login_answers";
const mostInARow = 3;
const pause = 8 * 60_000;
/** The platform bars an account for a few refusals within this time. */
const memory = 15 * 60_000;

const timeSinceLast = () => Math.abs(Date.now() - parseJsonToInt(StorageService.instance.get(key), "last"));
const inARow = () => (timeSinceLast() < memory ? parseJsonToInt(StorageService.instance.get(key), "count", 0) : 0);

/**
 * The tries with the stored password that got no answer, in a row. Each may have been refused. So after the third, the
 * next ones keep their distance.
 */
export const LostAnswers = {
  areTooMany: () => inARow() >= mostInARow && timeSinceLast() < pause,
  add(failure: unknown) {
    // A breakdown is no verdict on the password, but a limit on tries asks for distance.
    const isServerFault = failure instanceof DetailedException && failure.exception instanceof RestApiServerException;
    if (isServerFault && !isTooOften(failure.errorMap)) return;
    StorageService.instance.save(key, { count: inARow() + 1, last: Date.now() });
  },
  forget: () => StorageService.instance.remove(key),
};
