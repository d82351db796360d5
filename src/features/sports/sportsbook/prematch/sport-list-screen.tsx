import { useState } from "preact/hooks";
import { CustomListViewItem, SportPage } from "#/features/sports/kit";
import { type DailyBonusEvents, SportsCubit } from "#/features/sports/offer";
import { useLayer } from "#/navigation";
import { SportsbookLocale, UtilsLocale } from "#/texts";
import { CenteredSpinner, IconButton, SvgIcon } from "#/ui";
import { announceLength } from "../lists/announce-length";
import { PrematchScroller } from "../lists/offer-lists";
import { SportsScreenCubit } from "./sports-screen-cubit";
import css from "./sports-screen.module.css";

const iconBox = (code?: string) => (
  <span class={css.icon}>{code !== undefined && <SvgIcon name={`sport_icons/${code}`} />}</span>
);
const checkMark = (isChosen: boolean) => (isChosen ? <SvgIcon name="check" size={20} class={css.chosen} /> : null);

/** The sport selector, with the daily-bonus lists above the sports. */
export function SportListScreen() {
  const { close } = useLayer();
  const { hasTree, meta, selectedSport, dailyBonusLists, selectedDailyBonusList } = SportsCubit.instance;
  const chosenList = selectedDailyBonusList.value;
  const [showsLists, setShowsLists] = useState(chosenList.name !== "");
  const texts = SportsbookLocale.current;

  function choose(sportId: number, list?: DailyBonusEvents) {
    const screen = SportsScreenCubit.instance;
    screen.chooseSport(sportId, list);
    close();
    if (screen.currentTab.peek() === 0) announceLength();
  }

  return (
    <SportPage
      class={css.selectorPage}
      testId="sportListScreen"
      title={texts.sportSelectorHeaderText}
      leading={<IconButton icon="ui/close" size={30} label={UtilsLocale.current.close} onPressed={() => close()} />}
    >
      {hasTree.value ? (
        <PrematchScroller class={css.selector}>
          <CustomListViewItem
            title={texts.dailyBonusesText}
            leading={iconBox("bonus_star")}
            trailing={<SvgIcon name={showsLists ? "ui/chevron_up" : "ui/chevron_down"} size={16} />}
            isExpanded={showsLists}
            onTap={() => setShowsLists(!showsLists)}
          />
          {showsLists &&
            dailyBonusLists.value.map((list) => (
              <CustomListViewItem
                key={`list ${list.groupId}`}
                title={list.name}
                leading={iconBox()}
                trailing={checkMark(list === chosenList)}
                onTap={() => choose(list.sportId, list)}
              />
            ))}
          {[...meta.value.sports.values()].map(({ id, name, iconCode }) => (
            <CustomListViewItem
              key={id}
              title={name}
              leading={iconBox(iconCode)}
              trailing={checkMark(!chosenList.name && id === selectedSport.value.id)}
              onTap={() => choose(id)}
            />
          ))}
        </PrematchScroller>
      ) : (
        <CenteredSpinner />
      )}
    </SportPage>
  );
}
