import { expect, test, vi } from "vitest";
import { viewport } from "#/platform";
import { textColourOn } from "./game-item-custom-label";
import { gamesPageSize, gridTileSize, numberOfGridColumns, rowTileSize } from "./tile-sizes";

test.each([
  { brand: "MRL", window: [400, 800], grid: [185, 277.5], row: 158.8, columns: 2, page: 20 },
  { brand: "MRL", window: [360, 800], grid: [165, 247.5], row: 141.6, columns: 2, page: 20 },
  { brand: "MRL", window: [800, 360], grid: [165, 247.5], row: 141.6, columns: 4, page: 40 },
  { brand: "MRL", window: [810, 1080], grid: [190, 285], row: 202.5, columns: 4, page: 40 },
  { brand: "MRL", window: [1180, 1080], grid: [185, 277.5], row: 196.7, columns: 6, page: 40 },
  { brand: "CRB", window: [392, 800], grid: [120, 192], row: 105.1, columns: 3, page: 20 },
  { brand: "PLV", window: [434, 800], grid: [202, 202], row: 173.4, columns: 2, page: 40 },
])("$brand in a window of $window", ({ brand, window: [width = 0, height = 0], grid, row, columns, page }) => {
  vi.stubGlobal("BRAND", brand);
  viewport.value = { width, height };
  expect(Object.values(gridTileSize())).toEqual(grid);
  expect(rowTileSize().width).toBeCloseTo(row, 1);
  expect([numberOfGridColumns(), gamesPageSize()]).toEqual([columns, page]);
});

test("a label is written in black on yellow and in white on dark blue", () => {
  expect(["#ffff00ff", "#00008bff"].map(textColourOn)).toEqual(["black", "white"]);
});
