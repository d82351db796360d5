/*
 * Presents the gallery's sample pages behind a row of tabs, with a button in the app bar that
 * changes the theme. The selected index is the one piece of state here: it marks the tab and picks
 * the component to render. Another tab means another component type, so the page that is left is
 * unmounted and loses its state.
 */
import { useState } from "preact/hooks";
import { IconButton, LumoraAppBar, Tabs, ThemeModel } from "#/ui";
import { ControlSamples } from "./control-samples";
import { DisplaySamples, ListSamples } from "./display-samples";
import css from "./gallery.module.css";
import { MessageSamples } from "./message-samples";
import { PictureSamples } from "./picture-samples";
import { SportSamples } from "./sport-samples";

/**
 * The keys are the tab labels, and their order ties label to page: index 2 is "Display" in both
 * Object.keys and Object.values.
 */
const pages = {
  Controls: ControlSamples,
  Messages: MessageSamples,
  Display: DisplaySamples,
  Pictures: PictureSamples,
  Lists: ListSamples,
  Sport: SportSamples,
};

/** Every component of the kit in its states. Only in development, at /gallery. */
export function GalleryScreen() {
  const [tab, setTab] = useState(0);
  const Page = Object.values(pages)[tab]!;
  const theme = ThemeModel.instance;
  const otherTheme = theme.getBrightnessColor("dark", "light");
  return (
    <LumoraAppBar
      screenName="gallery"
      title="Gallery"
      hideBackButton
      actions={
        <IconButton icon={`ui/theme_${otherTheme}`} label="Theme" onPressed={() => theme.setThemeMode(otherTheme)} />
      }
      header={<Tabs labels={Object.keys(pages)} selectedIndex={tab} onSelected={setTab} />}
      bodyClass={css.samples}
    >
      <Page />
    </LumoraAppBar>
  );
}
