import { expect, test } from "vitest";
import { firstZoom, nextZoom, uprightTurn } from "./camera-rules";

test.each([
  [8, [1.5, 2, 2.5, 3, 1, 1.5]],
  [2.2, [1.5, 2, 1, 1.5]],
  [1.2, [1.2, 1, 1]],
])("a camera that zooms up to %d steps through %j", (cameraMax, steps) => {
  const seen = [firstZoom(cameraMax)];
  while (seen.length < steps.length) seen.push(nextZoom(seen.at(-1)!, cameraMax));
  expect(seen).toEqual(steps);
});

test("a picture is turned upright, the front camera's the other way round", () => {
  expect([0, 1, 2, 3].map((turns) => uprightTurn(turns, "back"))).toEqual([0, 270, 180, 90]);
  expect([0, 1, 2, 3].map((turns) => uprightTurn(turns, "front"))).toEqual([0, 90, 180, 270]);
});
