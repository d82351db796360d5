const usualPlaceholders = ["[X]", "[Y]", "[Z]", "[Q]"];
const numberedParts = /setnr|gamenr|goalnr|framenr|inningnr/;

const fill = (name: string, placeholders: readonly string[], parts: string[]) =>
  placeholders.reduce((text, placeholder, at) => text.replaceAll(placeholder, () => parts[at]!), name);

const isPlainValue = (specialValue: string) => specialValue !== "*" && !specialValue.includes("|");

/** A live market's name with its special values: in place of the placeholders, or else in brackets behind it. */
export function insertMbSpecialValues(
  name: string,
  specialValue: string,
  displayRules: { readonly specialValuesOrder: readonly string[] },
  groupingEnabled: boolean,
  betId: string,
) {
  if (!specialValue) return name;
  const parts = specialValue.split("|");
  const order = displayRules.specialValuesOrder.map((each) => each.trim());
  const placeholders = order.length ? order : usualPlaceholders.slice(0, parts.length);
  if (placeholders.length !== parts.length) return name;
  if (placeholders.some((each) => name.includes(each))) return fill(name, placeholders, parts);
  const isUntold = !groupingEnabled && isPlainValue(specialValue) && !name.includes(specialValue);
  return isUntold || numberedParts.test(betId) ? `${name} (${specialValue})` : name;
}

/** The same where only the name and the value are known, as on a ticket. */
export function insertMbSpecialValuesForTicket(marketName: string, specialValue: string) {
  if (!specialValue) return marketName;
  const parts = specialValue.split("|");
  const placeholders = usualPlaceholders.slice(0, parts.length);
  if (placeholders.some((each) => marketName.includes(each))) return fill(marketName, placeholders, parts);
  return isPlainValue(specialValue) ? `${marketName} (${specialValue})` : marketName;
}

const emptyLast = (a: string, b: string) => Number(!a) - Number(!b);
const asNumber = (text: string) => (text.trim() && Number.isFinite(Number(text)) ? Number(text) : -1);
const compareStringAsNumber = (a: string, b: string) => emptyLast(a, b) || asNumber(a) - asNumber(b);

/** Orders the lines of one market type: fewer parts first, then part by part as numbers; empty last. */
export function compareSpecialValues(a: string, b: string) {
  const [ofA, ofB] = [a.split("|"), b.split("|")];
  return (
    emptyLast(a, b) ||
    ofA.length - ofB.length ||
    ofA.reduce((order, part, at) => order || compareStringAsNumber(part, ofB[at]!), 0)
  );
}
