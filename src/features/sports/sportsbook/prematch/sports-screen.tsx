import { SportPage, SwipePages } from "#/features/sports/kit";
import { SportsCubit } from "#/features/sports/offer";
import { SportsbookLocale } from "#/texts";
import { CenteredSpinner, ErrorState, Spinner, SvgIcon, Tabs } from "#/ui";
import { SportsCalendarListScreen } from "../calendar/sports-calendar-list-screen";
import { SportsCompetitionsListScreen } from "../competitions/sports-competitions-list-screen";
import { pushSportRoute } from "../root/routes";
import { SportListScreen } from "./sport-list-screen";
import { SportsScreenCubit } from "./sports-screen-cubit";
import css from "./sports-screen.module.css";

/** The first page of the sports tab. */
export function SportsScreen() {
  const [offer, screen, texts] = [SportsCubit.instance, SportsScreenCubit.instance, SportsbookLocale.current];
  const index = screen.currentTab.value;
  const changeTab = (to: number) => screen.changeScreenTab(to);
  const pages = [
    { key: "calendar", view: <SportsCalendarListScreen /> },
    { key: "competitions", view: offer.hasEvents.value ? <SportsCompetitionsListScreen /> : <CenteredSpinner /> },
  ];

  return (
    <SportPage
      testId="sportsScreen"
      title={offer.hasFailed.value ? texts.prematch : <SportTitle />}
      bottom={
        <Tabs
          isOnBar
          class={css.tabs}
          labels={[texts.sportScreenCalendarsHeader, texts.sportScreenCompetitionsHeader]}
          selectedIndex={index}
          onSelected={changeTab}
        />
      }
    >
      {offer.hasFailed.value ? (
        <ErrorState onRetry={() => offer.fetchMeta()} />
      ) : offer.hasTree.value ? (
        <SwipePages pages={pages} index={index} onChange={changeTab} />
      ) : (
        <CenteredSpinner />
      )}
    </SportPage>
  );
}

function SportTitle() {
  const { hasTree, selectedSport, selectedDailyBonusList } = SportsCubit.instance;
  return (
    <button
      type="button"
      class={css.title}
      data-testid="sportSelectorButton"
      onClick={() => pushSportRoute("sportListScreen", <SportListScreen />)}
    >
      {hasTree.value ? (
        <>
          {selectedDailyBonusList.value.name || selectedSport.value.name}
          <SvgIcon name="down" size={16} />
        </>
      ) : (
        <Spinner size={20} />
      )}
    </button>
  );
}
