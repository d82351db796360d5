import { otherTabWrites } from "#/platform";

/** Changes a preference as another tab would, and lets this one hear of it. */
export function writeInOtherTab(key: string, value: unknown) {
  const newValue = value === undefined ? null : JSON.stringify(value);
  if (newValue === null) localStorage.removeItem(key);
  else localStorage.setItem(key, newValue);
  otherTabWrites.next({ key, newValue });
}
