const isOn = import.meta.env.MODE === "development";

/** The debug log: silent outside development. Never give it a token, a password or a personal code. */
export const log = {
  info: (...what: unknown[]) => (isOn ? console.info(...what) : undefined),
  warn: (...what: unknown[]) => (isOn ? console.warn(...what) : undefined),
  /** Shows in a release too, so it takes only a text that the app itself has worded. */
  always: (line: string) => console.warn(line),
};
