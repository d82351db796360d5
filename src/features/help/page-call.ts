import { parseJsonToString, parseJsonToStringList } from "#/core";

/** A framed page calls one of the app's handlers by posting `{ handler, args }`. */
export const pageCallOf = (message: unknown) => ({
  handler: parseJsonToString(message, "handler"),
  argument: parseJsonToStringList(message, "args")[0] ?? "",
});
