import { expect, test } from "vitest";
import { splitText } from "./split-text";

test.each([
  [["terms", "policy"], "the [terms] and the [policy]"],
  [["policy", "terms"], "the terms and the [policy]"],
  [["rules", "", "the", "the"], "[the] terms and [the] policy"],
])("segments %j", (segments, marked) => {
  const items = segments.map((text) => ({ text }));
  const pieces = splitText("the terms and the policy", items);
  expect(pieces.map((piece) => (typeof piece === "string" ? piece : `[${piece.text}]`)).join("")).toBe(marked);
});
