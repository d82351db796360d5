import type { Json } from "../json/decode";
import { parseJsonToInt, parseJsonToString } from "../json/readers";
import { RestApiException, UnauthorizedException } from "./exceptions";
import { traceFailure } from "./trace";

export interface BaseErrorMessage {
  readonly message: string;
  readonly statusCode: number;
  /** The service's own code says "no", whatever the HTTP status. */
  readonly isRefusal?: boolean;
}

export const BaseErrorMessage = {
  fromJson(errorMap: Json): BaseErrorMessage {
    const key = Object.keys(errorMap).find((name) => name.toLowerCase().includes("message")) ?? "";
    return { message: parseJsonToString(errorMap, key), statusCode: parseJsonToInt(errorMap, "statusCode") };
  },
};

/** How a service reacts to its failures. `handleException` must take the same failure twice without harm. */
export interface BaseRestApiExceptionHandler {
  handleException?(errorMap: Json, exception: unknown): void;
  fromJsonWrapper(errorMap: Json): BaseErrorMessage;
}

/** The one failure that data providers pass on. `errorMap` is empty when no answer came or it could not be read. */
export class DetailedException<Message extends BaseErrorMessage = BaseErrorMessage> extends Error {
  readonly errorMap: Json;
  readonly exception: unknown;
  readonly errorMessage: Message | undefined;

  constructor(errorMap: Json, exception: unknown, errorMessage?: Message) {
    super(exception instanceof RestApiException ? exception.message : "A call got no readable answer", {
      cause: exception,
    });
    this.errorMap = errorMap;
    this.exception = exception;
    this.errorMessage = errorMessage;
  }
}

/** The player-account platform says so by a code, under any status. */
export const isTooOften = ({ errorMessage }: Json) => String(errorMessage).includes("RateLimitExceeded");

/** Too slow, too early or too often. */
const isNotNow = (errorMap: Json) => [408, 425, 429].includes(Number(errorMap.statusCode)) || isTooOften(errorMap);

/**
 * Whether the service has answered "no". After any other failure it may have carried the request out all the same, so
 * ask what became of it. A code that is known for a "no" is one under any status; without one, only a 4xx is. A page of
 * HTML comes from something on the way, not from the service.
 */
export function isRefusal(failure: unknown): boolean {
  if (failure instanceof DetailedException) {
    const { errorMap, errorMessage, exception } = failure;
    return (errorMessage?.isRefusal === true && !isTooOften(errorMap)) || isRefusal(exception);
  }
  if (!(failure instanceof RestApiException)) return false;
  const { errorMap } = failure;
  const status = parseJsonToInt(errorMap, "statusCode");
  const isPage = /^\s*</.test(parseJsonToString(errorMap, "message"));
  const isNo = status >= 400 && status < 500 && !isNotNow(errorMap) && !isPage;
  return isNo || failure instanceof UnauthorizedException;
}

/**
 * Whether the service broke down over the request. That ended it, but it may have been carried out before, so ask soon
 * what became of it. Behind any other 5xx, which comes from something on the way, the service may still be at work.
 */
export const isBreakdown = (failure: unknown) =>
  failure instanceof DetailedException && failure.errorMap.statusCode === 500;

/** By default a failure is thrown, and the service's exception handler hears of it only if it is a 401. */
export interface ErrorPolicy {
  callExceptionHandler?: boolean;
  ignoreErrors?: false;
}

/** Answers `undefined` after a failure. That means "not known", never "none". */
export type QuietPolicy = Omit<ErrorPolicy, "ignoreErrors"> & { ignoreErrors: true };

export abstract class BaseRestApiDataProvider {
  protected get exceptionHandler(): BaseRestApiExceptionHandler | undefined {
    return undefined;
  }

  protected handleCall<T>(call: () => Promise<T>, policy?: ErrorPolicy): Promise<T>;
  protected handleCall<T>(call: () => Promise<T>, policy: ErrorPolicy | QuietPolicy): Promise<T | undefined>;
  protected async handleCall<T>(call: () => Promise<T>, policy: ErrorPolicy | QuietPolicy = {}) {
    try {
      return await call();
    } catch (failure) {
      traceFailure(failure);
      const handler = this.exceptionHandler;
      const errorMap = failure instanceof RestApiException ? failure.errorMap : {};
      if (failure instanceof UnauthorizedException) handler?.handleException?.(errorMap, failure);
      if (policy.callExceptionHandler) handler?.handleException?.(errorMap, failure);
      if (policy.ignoreErrors) return undefined;
      throw new DetailedException(errorMap, failure, handler?.fromJsonWrapper(errorMap));
    }
  }
}
