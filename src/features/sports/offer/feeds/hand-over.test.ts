import { expect, test, vi } from "vitest";
import { HandOver } from "./hand-over";

test("changes are gathered, while a verdict or an end goes at once, behind what came before it", () => {
  vi.useFakeTimers();
  const posted: string[] = [];
  const handOver = new HandOver((heard) => posted.push(heard.map(([id]) => id).join()));
  const hear = (id: number, type = "betchange") => handOver.add([id, "message", [{ type }]]);
  for (const id of [1, 2, 3]) hear(id);
  expect(posted).toEqual(["1"]);
  vi.advanceTimersByTime(180);
  hear(4);
  hear(5, "ticketUpdate");
  handOver.add([6, "disconnect", ["transport close"]]);
  expect(posted).toEqual(["1", "2,3", "4,5", "6"]);
});
