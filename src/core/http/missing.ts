import { parseJsonToInt } from "../json/readers";
import { isRefusal } from "./data-provider";
import { RestApiException } from "./exceptions";

/**
 * For a service that says "not found" where there is nothing yet, such as of a player whom it has not met. That is an
 * answer, and means `none`.
 */
export const orNone = <T>(call: Promise<T>, none: T) =>
  call.catch((failure: unknown) => {
    const isMissing = failure instanceof RestApiException && parseJsonToInt(failure.errorMap, "statusCode") === 404;
    if (isMissing && isRefusal(failure)) return none;
    throw failure;
  });
