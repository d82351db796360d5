const isOn = import.meta.env.MODE === "development";

/** The debug log: silent outside development. Never give it a token, a password or a personal code. */
export const log = {
  info: (...what: unknown[]) => (isOn ? console.info(...what) : undefined),
  warn: (...what: unknown[]) => (isOn ? console.warn(...what) : undefined),
};
