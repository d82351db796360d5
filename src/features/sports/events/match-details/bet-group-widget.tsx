import { FoldingCard } from "../details/market-list";
import { LiveBetButtonsWidget } from "../odds/live-bet-buttons-widget";
import { BettingClosed } from "../odds/odds-buttons";
import { BetGroup } from "./bet-group";
import type { MatchDetailsCubit } from "./match-details-cubit";

interface Props {
  details: MatchDetailsCubit;
  group: BetGroup;
  isBetBuilder?: boolean;
}

export function BetGroupWidget({ details, group, isBetBuilder }: Props) {
  const { key, groupName, bets } = group;
  const isOpened = details.opened.has(key);
  const hasBets = isOpened && details.hasOdds.value && bets.some((bet) => bet.mbOutcomes.size > 0);
  return (
    <FoldingCard
      title={groupName}
      isOpened={isOpened}
      onToggle={() => details.opened.toggle(key)}
      isFavorite={BetGroup.isFavourite(group)}
      onFavorite={() => details.toggleFavorite(group)}
    >
      {hasBets ? (
        bets.map((market) => (
          <LiveBetButtonsWidget
            key={market.idMb}
            market={market}
            match={details.match.value}
            useOutcomeType={groupName.toLowerCase() === "final"}
            isBetBuilder={isBetBuilder}
            marketName={groupName}
          />
        ))
      ) : (
        <BettingClosed />
      )}
    </FoldingCard>
  );
}
