import { computed, effect, signal } from "@preact/signals";
import { instanceOf } from "#/core";
import { StorageService } from "#/platform";

export type ThemeMode = "light" | "dark" | "system";

function storedMode(): ThemeMode {
  const isDark = StorageService.instance.getBoolean("isThemeModeDark");
  const isSystem = StorageService.instance.getBoolean("isThemeModeSystem");
  if (isSystem || (isDark === undefined && isSystem === undefined)) return "system";
  return isDark ? "dark" : "light";
}

/** The player's choice of light or dark. Styles follow by `data-theme`; only a view that CSS cannot serve asks here. */
export class ThemeModel {
  static get instance() {
    return instanceOf(this);
  }

  readonly #isDeviceDark = signal(false);
  readonly themeMode = signal(storedMode());
  readonly currentTheme = computed(() => {
    const mode = this.themeMode.value;
    if (mode !== "system") return mode;
    return this.#isDeviceDark.value ? "dark" : "light";
  });
  readonly isDarkMode = computed(() => this.currentTheme.value === "dark");

  /** Puts the theme on the page, and keeps it in step with the choice and the device. */
  initializeTheme() {
    const device = matchMedia("(prefers-color-scheme: dark)");
    this.#isDeviceDark.value = device.matches;
    device.addEventListener("change", ({ matches }) => (this.#isDeviceDark.value = matches));
    effect(() => {
      document.documentElement.dataset.theme = this.currentTheme.value;
    });
  }

  setThemeMode(mode: ThemeMode) {
    if (mode === this.themeMode.peek()) return;
    this.themeMode.value = mode;
    StorageService.instance.save("isThemeModeDark", mode === "dark");
    StorageService.instance.save("isThemeModeSystem", mode === "system");
  }

  getBrightnessColor<T>(light: T, dark: T) {
    return this.isDarkMode.value ? dark : light;
  }
}
