import { SnackBarBuilder } from "#/features/sports/kit";
import { SportsbookLocale } from "#/texts";

interface Row {
  readonly outcomeId: number | string;
}

const mostRows = 10;

export const withoutOutcome = <R extends Row>(rows: readonly R[], outcomeId: R["outcomeId"]) =>
  rows.filter((row) => row.outcomeId !== outcomeId);

/** Adds the row, or removes that of its outcome. Undefined, with a word to the player, when there is no room. */
export function toggleRow<R extends Row>(rows: readonly R[], row: R) {
  const others = withoutOutcome(rows, row.outcomeId);
  if (others.length < rows.length) return others;
  if (rows.length < mostRows) return [...rows, row];
  SnackBarBuilder.showSnackBar(SportsbookLocale.current.betBuilderTooMuchSelections, { type: "error" });
  return undefined;
}

/** A price counts only for exactly the outcomes that it was given for, and a custom bet needs two. */
export const isPriceFor = (priced: readonly Row[], chosen: readonly Row[]) =>
  chosen.length >= 2 &&
  priced.length === chosen.length &&
  priced.every((row, at) => row.outcomeId === chosen[at]!.outcomeId);
