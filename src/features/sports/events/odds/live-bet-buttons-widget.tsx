import { computed } from "@preact/signals";
import { useMemo } from "preact/hooks";
import { getOutcomeName, LiveCubit, type LiveMatch, type LiveMatchBet } from "#/features/sports/offer";
import { liveButtonsPerRow } from "./arrangement";
import { liveBuilderChoice, liveSlipChoice } from "./live-choices";
import { NoBetAvailable, OddsButtons, screenWidth } from "./odds-buttons";

interface Props {
  market: LiveMatchBet;
  match: LiveMatch;
  moreMarketsCount?: number;
  /** The outcomes of a 1X2 market read "1", "x" and "2" instead of their names. */
  useOutcomeType: boolean;
  isBetBuilder?: boolean;
  /** As the bet builder is to list it. */
  marketName?: string;
}

/** The odds of one live market. */
export function LiveBetButtonsWidget({ market, match, moreMarketsCount = 0, marketName = "", ...props }: Props) {
  const marketTypes = useMemo(() => computed(() => LiveCubit.instance.liveFullState.value.bets), []).value;
  const outcomes = [...market.mbOutcomes.values()].map((outcome) => ({
    outcome,
    name: getOutcomeName(outcome, marketTypes, props.useOutcomeType),
  }));
  if (!outcomes.length) return <NoBetAvailable />;

  const names = outcomes.map(({ name }) => name);
  const fullNames = outcomes.map(({ outcome }) => getOutcomeName(outcome, marketTypes, false));
  const choiceOf = props.isBetBuilder ? liveBuilderChoice : liveSlipChoice;
  const choices = outcomes
    .sort((a, b) => a.outcome.mboPosition - b.outcome.mboPosition)
    .map((named) => choiceOf({ ...named, market, marketName, match }));
  return (
    <OddsButtons
      choices={choices}
      perRow={liveButtonsPerRow(names, fullNames, screenWidth.value)}
      moreCount={moreMarketsCount}
    />
  );
}
