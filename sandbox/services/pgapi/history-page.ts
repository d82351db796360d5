import { type Call, field, refuse } from "../../core";

/** The platform writes its times in UTC, without a zone. */
export const platformTime = (at: number) => new Date(at).toISOString().slice(0, -1);

function timeIn(query: Call["query"], key: string) {
  const time = new Date(field(query, key, "string").replace(" ", "T"));
  if (Number.isNaN(time.getTime())) throw refuse("InvalidDate");
  return time;
}

/**
 * The page of `rows` that a history query asks for, newest first, and how many rows its period holds. Whoever asks for a
 * larger page than the `largest` gets that.
 */
export function historyPage<Row extends { at: number }>(rows: readonly Row[], query: Call["query"], largest: number) {
  const [size, page] = [Math.min(Number(query.PageSize), largest), Number(query.PageNumber)];
  if (!(size >= 1 && page >= 1)) throw refuse("InvalidPaging");
  const [from, to] = [timeIn(query, "FromDate").getTime(), timeIn(query, "ToDate").getTime()];
  const found = rows.filter(({ at }) => at >= from && at <= to).toReversed();
  return { rows: found.sort((a, b) => b.at - a.at).slice((page - 1) * size, page * size), count: found.length };
}
