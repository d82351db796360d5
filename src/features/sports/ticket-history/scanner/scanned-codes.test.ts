import { expect, test, vi } from "vitest";
import { TicketApiDataProvider } from "#/features/sports/tickets";
import { checkTicketCode } from "./check-ticket-code";
import { ScannedCodes } from "./scanned-codes";

const frames = (count: number, text: string) => Array.from({ length: count }, () => [text]);

test.each([
  ["nine readings", frames(9, "A"), []],
  ["readings during the check", frames(25, "A"), ["A"]],
  ["four against six", [...frames(4, "A"), ...frames(6, "B")], ["B"]],
  ["five against five", [...frames(5, "B"), ...frames(5, "A")], ["B"]],
  ["three codes in the tenth frame", [...frames(5, "A"), ...frames(4, "B"), ["B", "B", "C"]], ["B"]],
  ["19 characters and spaces", frames(10, "0123456789 X6ABCDEFG "), ["0123456789X6ABCDEFG"]],
  ["a long text with a code", frames(10, "https://a.ro/b/X6ABCDEFGH/X6ZZZZZZZ"), ["X6ABCDEFG"]],
  ["a long text without one", frames(10, "https://a.ro/b/x6abcdefg"), [""]],
])("%s", (_, captures, checked) => {
  const check = vi.fn((_code: string) => new Promise(() => undefined));
  const codes = new ScannedCodes(check);
  for (const capture of captures) void codes.handleDetection(capture);
  expect(check.mock.calls.flat()).toEqual(checked);
});

test("an empty reading is not sent, and scanning goes on after it", async () => {
  vi.stubGlobal("navigator", {});
  const verifyTicket = vi.spyOn(TicketApiDataProvider.instance, "verifyTicket");
  const check = vi.fn(checkTicketCode);
  const codes = new ScannedCodes(check);
  await codes.handleDetection(frames(10, "").flat());
  check.mockResolvedValue(undefined);
  await codes.handleDetection(frames(10, "A").flat());
  expect(check.mock.calls.flat()).toEqual(["", "A"]);
  expect(verifyTicket).not.toHaveBeenCalled();
});
