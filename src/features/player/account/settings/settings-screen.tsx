/*
 * Shows the settings as three tabs: password, marketing agreements and application. The selected
 * index is the only state, shared by the tab bar in the header and the page below it.
 */
import { useState } from "preact/hooks";
import { loadChangePasswordWidget } from "#/features/player/login";
import { lazyView, type ScreenProps } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { LumoraAppBar, TabPage, Tabs } from "#/ui";
import { MarketingAgreementsWidget } from "./marketing-agreements-widget";
import { SettingsWidget } from "./settings-widget";

/**
 * In the order of the labels below: the unsubscribe screen opens index 1 to reach the agreements.
 */
const pages = [lazyView(loadChangePasswordWidget), MarketingAgreementsWidget, SettingsWidget];

export default function SettingsScreen({ tab = 0 }: ScreenProps<"settingsRoute">) {
  // An index without a page falls back to the first: 3 becomes 0.
  const [selectedIndex, onSelected] = useState(tab in pages ? tab : 0);
  const texts = LumoraLocale.current;
  const labels = [
    texts.privacySettingsScreenChangePassword,
    texts.privacySettingsScreenChangeMarketingAgreements,
    texts.settingsScreenApplicationScreen,
  ];
  const tabs = { labels, selectedIndex, onSelected };
  const Page = pages[selectedIndex]!;
  return (
    <LumoraAppBar
      screenName="settingsScreen"
      title={texts.settingsScreenAppBarTitleText}
      header={<Tabs isAccented {...tabs} />}
    >
      <TabPage {...tabs}>
        <Page />
      </TabPage>
    </LumoraAppBar>
  );
}
