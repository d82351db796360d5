import { useState } from "preact/hooks";
import { type ScreenProps, useBack } from "#/navigation";
import { LumoraLocale, UtilsLocale } from "#/texts";
import { IconButton, LumoraAppBar, TabPage, Tabs } from "#/ui";
import { BreakChoices } from "./breaks/break-choices";
import { TakeABreakScreen } from "./breaks/take-a-break-screen";
import { LimitsTab } from "./limits/limits-tab";

/** Responsible gaming: deposit limits, then a time-out tab and a self-exclusion tab that offer the same pages. */
export default function LimitScreen({ tab = 0, close }: ScreenProps<"limitsRoute">) {
  const [selectedIndex, onSelected] = useState(tab === 1 || tab === 2 ? tab : 0);
  const [choicesByTab] = useState(() => [undefined, new BreakChoices(), new BreakChoices()]);
  const choices = choicesByTab[selectedIndex];
  const texts = LumoraLocale.current;
  const labels = [
    texts.responsibleGamingTabLimitsText,
    texts.responsibleGamingTabTakeABreakText,
    texts.bottomMenuAutoExclusionDropdownText,
  ];
  const tabs = { labels, selectedIndex, onSelected };
  const hidePanel = () => choices?.hideOnPop() ?? false;
  useBack(hidePanel);

  return (
    <LumoraAppBar
      screenName="limitScreen"
      title={texts.mainScreenDrawerResponsibleGamingText}
      leading={
        <IconButton
          icon="ui/back"
          size={20}
          label={UtilsLocale.current.back}
          testId="limitScreenAppBarBackButton"
          onPressed={() => hidePanel() || close()}
        />
      }
      actions={
        <IconButton
          icon="ui/close"
          label={UtilsLocale.current.close}
          testId="limitScreenAppBarCloseButton"
          onPressed={() => choices?.isTaking.peek() || close()}
        />
      }
      header={<Tabs {...tabs} />}
    >
      <TabPage {...tabs}>{choices ? <TakeABreakScreen choices={choices} /> : <LimitsTab />}</TabPage>
    </LumoraAppBar>
  );
}
