import { deflateSync } from "node:zlib";
import { expect, test } from "vitest";
import { unpack } from "./unpack";

test("messages of any length come out whole, whatever came before them", () => {
  for (const length of [70_000, 12, 65_536, 65_535, 3, 400_000]) {
    const text = "1.85,".repeat(length).slice(0, length);
    expect(unpack(deflateSync(text)) === text, `${length} characters`).toBe(true);
  }
});
