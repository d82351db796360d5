import { otherTabWrites } from "#/platform";

/** Changes a preference as another tab would, and lets this one hear of it. */
export function writeInOtherTab(key: string, value: unknown) {
  if (value === undefined) localStorage.removeItem(key);
  else localStorage.setItem(key, JSON.stringify(value));
  otherTabWrites.next();
}
