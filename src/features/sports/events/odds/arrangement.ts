const columnBreakpoints = [
  { below: 350, oneColumn: 10, twoColumns: 4 },
  { below: 400, oneColumn: 15, twoColumns: 6 },
  { below: 600, oneColumn: 20, twoColumns: 8 },
];

const isUnderOver = (name: string) => /under|over|sub|peste/i.test(name);

/** The first name that passes a limit decides. */
export function maxFittingColumns(names: readonly string[], screenWidth: number) {
  const limits = columnBreakpoints.find(({ below }) => screenWidth < below);
  const long = limits && names.find((name) => name.length > limits.twoColumns);
  if (!long) return 3;
  return long.length > limits.oneColumn ? 1 : 2;
}

/** How many of a prematch market's `count` buttons share a row. `names` are in the market's stored order. */
export function prematchButtonsPerRow(names: readonly string[], count: number, screenWidth: number) {
  const columns = names.every(isUnderOver) ? 2 : maxFittingColumns(names.slice(0, count), screenWidth);
  return count >= 4 || columns === 3 ? columns : 1;
}

/** The same for a live market. `fullNames` are the names as they read without "1", "x" and "2" in their place. */
export function liveButtonsPerRow(names: readonly string[], fullNames: readonly string[], screenWidth: number) {
  const columns = maxFittingColumns(names, screenWidth);
  if (names.length >= 4) return columns;
  return columns === 3 || fullNames.every(isUnderOver) ? 3 : 1;
}
