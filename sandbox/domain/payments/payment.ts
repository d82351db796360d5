import type { Instrument } from "./instruments";

export interface Payment {
  readonly id: string;
  readonly at: number;
  readonly direction: "deposit" | "withdrawal";
  readonly instrument: Instrument;
  /** What the account gains or loses: a deposit after its tax, a withdrawal before it. Never negative. */
  readonly bani: number;
  status: "Pending" | "Approved" | "Declined" | "Cancelled";
}

/** What a payment has done to the account so far. A withdrawal takes its money as soon as it is asked for. */
export function effectOf({ direction, status, bani }: Payment) {
  if (direction === "deposit") return status === "Approved" ? bani : 0;
  return status === "Pending" || status === "Approved" ? -bani : 0;
}

export const paymentId = (playerId: number, serial: number) => `T${playerId}${String(serial).padStart(4, "0")}`;
