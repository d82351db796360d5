import { expect, test } from "vitest";
import { StorageService } from "#/platform";
import { ThemeModel } from "./theme-model";

test.each([
  [undefined, undefined, "system"],
  [true, true, "system"],
  [true, undefined, "dark"],
  [false, undefined, "light"],
  [undefined, false, "light"],
])("stored dark %s and system %s start as %s", (isDark, isSystem, mode) => {
  StorageService.instance.save("isThemeModeDark", isDark);
  StorageService.instance.save("isThemeModeSystem", isSystem);
  expect(ThemeModel.instance.themeMode.value).toBe(mode);
});

test("a new choice is stored, the present one is not", () => {
  const stored = () => ["isThemeModeDark", "isThemeModeSystem"].map((key) => localStorage.getItem(key));
  ThemeModel.instance.setThemeMode("system");
  expect(stored()).toEqual([null, null]);
  ThemeModel.instance.setThemeMode("dark");
  expect(stored()).toEqual(["true", "false"]);
  expect(ThemeModel.instance.getBrightnessColor("light", "dark")).toBe("dark");
});
