import { useLayoutEffect } from "preact/hooks";
import { CenteredSpinner, ErrorState } from "#/ui";
import { BetBuilderInfo, FilterBar, MarketList, NoMarkets } from "../details/market-list";
import type { EventDetailsCubit } from "./event-details-cubit";
import { MarketCardWidget } from "./market-card-widget";

interface Props {
  details: EventDetailsCubit;
}

export function EventOddsPage({ details }: Props) {
  if (details.status.value === "loading") return <CenteredSpinner />;
  if (details.status.value === "failed") return <ErrorState onRetry={() => details.fetchMetaData()} />;
  const [groups, markets] = [details.eventMarketGroups.value, details.eventMarkets.value];
  const selectedIndex = details.selectedGroupIndex.value;
  return (
    <>
      {/* The bar stays over a group that has emptied: it is the way back to the others. */}
      {groups.length > 0 && (markets.length > 0 || selectedIndex > 0) && (
        <FilterBar
          labels={groups.map(({ name }) => name)}
          selectedIndex={selectedIndex}
          onSelected={(index) => details.filterMarketsByEventGroup(index)}
        />
      )}
      {markets.length ? (
        <MarketList>
          {markets.map((market) => (
            <MarketCardWidget key={market.id} details={details} market={market} />
          ))}
        </MarketList>
      ) : (
        <NoMarkets />
      )}
    </>
  );
}

export function PrematchBetBuilderContent({ details }: Props) {
  const markets = details.betBuilderMarkets.value;
  useLayoutEffect(() => details.openFirstBuilderMarkets(), [details, markets]);
  if (details.status.value === "failed") return <ErrorState onRetry={() => details.fetchMetaData()} />;
  if (details.hasBuilderFailed.value) return <ErrorState onRetry={() => details.fetchBuilderSelections()} />;
  if (!details.betBuilderOutcomeIds.value && details.status.value !== "gone") return <CenteredSpinner />;
  if (!markets.length) return <NoMarkets />;
  return (
    <MarketList>
      <BetBuilderInfo />
      {markets.map((market) => (
        <MarketCardWidget key={market.id} details={details} market={market} isBetBuilder />
      ))}
    </MarketList>
  );
}
