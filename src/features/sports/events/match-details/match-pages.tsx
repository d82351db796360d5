import { computed } from "@preact/signals";
import { useMemo } from "preact/hooks";
import { LiveBetBuilderCubit } from "#/features/sports/betslip";
import { SportsbookLocale } from "#/texts";
import { CenteredSpinner, SvgIcon } from "#/ui";
import { BetBuilderInfo, FilterBar, MarketList, NoMarkets } from "../details/market-list";
import { isBuildingElsewhere } from "../odds/live-choices";
import { BetGroupWidget } from "./bet-group-widget";
import type { MatchDetailsCubit } from "./match-details-cubit";
import css from "./match-details.module.css";

interface Props {
  details: MatchDetailsCubit;
}

export function MatchOddsPage({ details }: Props) {
  if (details.isLoading.value) return <CenteredSpinner />;
  if (!details.betGroups.value.length) {
    return (
      <p class={css.closed}>
        <SvgIcon name="lock" />
        {SportsbookLocale.current.noBetAvailableForThisMatchText}
      </p>
    );
  }
  return (
    <>
      <FilterBar
        labels={details.betGroupFilters.value.map(({ betGroupName }) => betGroupName)}
        selectedIndex={details.selectedFilterIndex.value}
        onSelected={(index) => details.filter(index)}
      />
      <MarketList>
        {details.sortedBetGroup.value.map((group) => (
          <BetGroupWidget key={group.key} details={details} group={group} />
        ))}
      </MarketList>
    </>
  );
}

export function LiveBetBuilderContent({ details }: Props) {
  const match = details.match.value;
  const selection = useMemo(
    () => computed(() => LiveBetBuilderCubit.instance.eventSelectionsByMatch.get(match.idMatch)),
    [match],
  ).value;
  if (details.isLoading.value) return <CenteredSpinner />;
  const groups = selection ? details.getBetsForLiveBetBuilder(selection) : [];
  if (!groups.length) return <NoMarkets />;
  const warning = SportsbookLocale.current.betBuilderCombineWithOtherBetsHeaderMsg;
  return (
    <MarketList>
      <BetBuilderInfo warning={isBuildingElsewhere(match) ? warning : undefined} />
      {groups.map((group) => (
        <BetGroupWidget key={group.key} details={details} group={group} isBetBuilder />
      ))}
    </MarketList>
  );
}
