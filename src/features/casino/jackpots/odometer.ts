export interface OdometerColumn {
  /** A column that keeps its key rolls to its new number; one with a new key starts there. */
  readonly key: string;
  /** The amount's digits up to this column: a low column turns many times while a high one moves a step. */
  readonly value: number;
  readonly duration: number;
  /** A zero that only fills the room. */
  readonly isFaded: boolean;
  /** The separator that stands before the column. */
  readonly separator: "" | " " | ".";
}

export function odometerColumns(amount: number): OdometerColumn[] {
  const bani = Math.round(Math.abs(amount) * 100);
  const digits = String(bani).length;
  const count = Math.max(digits, amount.toFixed(0).length + 2);

  return Array.from({ length: count }, (_, at) => {
    const toRight = count - 1 - at;
    const isDecimal = toRight < 2;
    const startsThousands = at > 0 && !isDecimal && (toRight - 1) % 3 === 0;
    return {
      key: isDecimal ? `decimal${at}` : String(toRight),
      value: Math.floor(bani / 10 ** toRight),
      duration: isDecimal ? 10_000 : 6000,
      isFaded: !isDecimal && toRight >= digits,
      separator: toRight === 1 ? "." : startsThousands ? " " : "",
    };
  });
}

/** The timing of an endless strip of ten digits, for a move from one number to another. */
export function rollTiming(from: number, to: number, duration: number) {
  const iterations = Math.abs(to - from) / 10;
  const place = (from % 10) / 10;
  const isUp = to > from;
  return {
    iterations,
    iterationStart: isUp ? place : 1 - place,
    duration: duration / iterations,
    direction: isUp ? "normal" : "reverse",
  } as const;
}
