import { useLayoutEffect, useRef, useState } from "preact/hooks";
import type { ScreenProps } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { LumoraAppBar, SvgIcon, Tabs } from "#/ui";
import { BonusCodeWidget } from "./bonus-code-widget";
import css from "./bonus-history-screen.module.css";
import { BonusesList } from "./bonuses-list";

const [codeTab, activeTab, closedTab] = [0, 1, 2];

/** A bonus tab is kept once it has been opened. Another `edition` loads the lists anew. */
const startAt = (tab: number, edition = 0) => ({ tab, opened: [tab], edition });

export default function BonusHistoryScreen({ tab: first = codeTab }: ScreenProps<"bonusHistoryRoute">) {
  const [{ tab, opened, edition }, setTabs] = useState(
    startAt([activeTab, closedTab].includes(first) ? first : codeTab),
  );
  const texts = LumoraLocale.current;
  const titles = [
    texts.depositScreenCodBonusLabelText,
    texts.activeBonusHistoryScreenTitle,
    texts.closedBonusHistoryScreenTitle,
  ];
  const body = useRef<HTMLDivElement>(null!);
  const places = useRef<Record<number, number>>({});
  useLayoutEffect(() => body.current.scrollTo(0, places.current[tab] ?? 0), [tab]);
  function select(next: number) {
    places.current[tab] = body.current.scrollTop;
    setTabs({ tab: next, opened: [...opened, next], edition });
  }

  return (
    <LumoraAppBar
      screenName="bonusHistoryScreen"
      title={texts.myAccountScreenBonusesButtonText}
      header={<Tabs isAccented labels={titles} selectedIndex={tab} onSelected={select} />}
      isNarrow={tab === codeTab}
      bodyRef={body}
    >
      <h2 class={css.title}>
        <SvgIcon name="icons/bonus_title" size={28} />
        {titles[tab]}
      </h2>
      {tab === codeTab && <BonusCodeWidget />}
      {[activeTab, closedTab]
        .filter((each) => opened.includes(each))
        .map((each) => (
          <div key={`${each} ${edition}`} role="tabpanel" class={css.panel} hidden={each !== tab}>
            <BonusesList
              isActive={each === activeTab}
              onCancelled={() => setTabs((now) => startAt(activeTab, now.edition + 1))}
            />
          </div>
        ))}
    </LumoraAppBar>
  );
}
