import { log, parseAddress, reportError } from "#/platform";
import { parseJsonToString } from "../json/readers";
import { instanceOf } from "../state/model";
import { ConnectionException, RestApiException, TimeoutException } from "./exceptions";

class ReportedFailures extends Set<string> {}

/**
 * Leaves a line on the console for a failed call, and reports an answer that could not be read. It names the host at
 * most: paths, queries and bodies hold personal codes and tokens.
 */
export function traceFailure(failure: unknown) {
  if (failure instanceof RestApiException) {
    const host = parseAddress(parseJsonToString(failure.errorMap, "url"))?.host ?? "no host";
    return log.always(`A call failed: ${failure.message} (${host})`);
  }
  if (failure instanceof ConnectionException || failure instanceof TimeoutException)
    return log.always(`A call failed: ${failure.message}`);

  const { message, stack = "" } = failure instanceof Error ? failure : new Error("Unknown error");
  // Only some browsers begin a stack with the message.
  const trace = stack.includes(message) ? stack : `${message}\n${stack}`;
  log.always(`An answer could not be read: ${trace}`);
  // A poll would send the same report every few seconds.
  const reported = instanceOf(ReportedFailures);
  if (!reported.has(trace)) reportError(failure);
  reported.add(trace);
}
