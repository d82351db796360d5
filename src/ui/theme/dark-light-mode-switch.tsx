import { useId } from "preact/hooks";
import { Brand } from "#/config";
import { LumoraLocale } from "#/texts";
import { CustomizedRadioButton } from "../choices/radio-buttons";
import { ListViewWithSeparator } from "../layout/cards";
import css from "./dark-light-mode-switch.module.css";
import { ThemeModel } from "./theme-model";

export function DarkLightModeSwitch() {
  const group = useId();
  const theme = ThemeModel.instance;
  const texts = LumoraLocale.current;
  const { cageCode } = Brand.fromEnvironment();
  const choices = [
    ["light", texts.mainDrawerThemeLightModeText(cageCode)],
    ["dark", texts.mainDrawerThemeDarkModeText(cageCode)],
    ["system", texts.mainDrawerThemeSystemModeText(cageCode)],
  ] as const;

  return (
    <div role="radiogroup" aria-label={texts.mainDrawerThemeDisplayModeText}>
      <ListViewWithSeparator>
        {choices.map(([mode, label]) => (
          <label key={mode} class={css.row}>
            {label}
            <CustomizedRadioButton isSelected={mode === theme.themeMode.value} color="var(--success)" />
            <input
              type="radio"
              name={group}
              checked={mode === theme.themeMode.value}
              onChange={() => theme.setThemeMode(mode)}
            />
          </label>
        ))}
      </ListViewWithSeparator>
    </div>
  );
}
