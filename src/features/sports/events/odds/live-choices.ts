import { announceCount, LiveBetBuilderCubit, LiveTicketCubit, showOverrideBetsDialog } from "#/features/sports/betslip";
import { LiveCubit, type LiveMatch, type LiveMatchBet, type LiveMatchBetOutcome } from "#/features/sports/offer";
import { SportsbookLocale } from "#/texts";
import type { Choice } from "./odds-buttons";

interface LivePick {
  outcome: LiveMatchBetOutcome;
  name: string;
  market: LiveMatchBet;
  marketName: string;
  match: LiveMatch;
}

/** A live custom bet shares the slip with nothing else. */
const askToReplace = (onConfirm: () => void) =>
  void showOverrideBetsDialog(onConfirm, {
    descriptionMessage: SportsbookLocale.current.betBuilderCombineWithOtherBetsErrorMsg,
  });

/** The market type is named by the first three parts of the outcome's `idBo`. */
function betKeyOf({ idBo }: LiveMatchBetOutcome) {
  const parts = idBo.split("/");
  return parts.length < 3 ? `${idBo}/` : parts.slice(0, 3).join("/");
}

function pickForSlip({ outcome, market, match }: LivePick) {
  const { bets } = LiveCubit.instance.liveFullState.peek();
  const key = betKeyOf(outcome);
  const bet = bets.find(({ idBet }) => idBet === key);
  if (!bet) return;
  const slip = LiveTicketCubit.instance;
  const add = () => {
    slip.addLiveBet(bets, outcome, bet, market, match);
    void announceCount(slip.numberOfBets);
  };
  if (!slip.isCustomBetActive) return add();
  askToReplace(() => {
    LiveBetBuilderCubit.instance.clearOutcomes();
    slip.deactivateCustomBet();
    add();
  });
}

function pickForBuilder({ outcome, market, marketName, match }: LivePick) {
  const [slip, builder] = [LiveTicketCubit.instance, LiveBetBuilderCubit.instance];
  function toggle() {
    builder.setEventCalculationId(match.idMatch);
    builder.addOrRemoveOutcome(outcome, market, marketName);
    if (builder.selectedOutcomes.length) slip.activateCustomBet();
    else slip.deactivateCustomBet();
    void announceCount(builder.selectedOutcomes.length);
  }
  if (!slip.current.bets.length && !isBuildingElsewhere(match)) return toggle();
  askToReplace(() => {
    slip.deleteAllBets();
    builder.clearOutcomes();
    toggle();
  });
}

/** The live builder works on another match. */
export function isBuildingElsewhere(match: LiveMatch) {
  const builder = LiveBetBuilderCubit.instance;
  return builder.idMatch !== "" && !builder.isMatchBetSameWithCurrentMatch(match);
}

export const liveSlipChoice = (pick: LivePick): Choice => ({
  id: pick.outcome.idMbo,
  name: pick.name,
  price: pick.outcome.price,
  isSelected: () => LiveTicketCubit.instance.isOutComeSelected(pick.outcome.idMbo),
  standing: () => (pick.match.bettingStatus ? "open" : "locked"),
  onTap: () => pickForSlip(pick),
});

export function liveBuilderChoice(pick: LivePick): Choice {
  const { outcome, match } = pick;
  const builder = LiveBetBuilderCubit.instance;
  return {
    ...liveSlipChoice(pick),
    isSelected: () => builder.isOutcomeOnBetBuilder(outcome),
    standing() {
      if (!match.bettingStatus || isBuildingElsewhere(match)) return "locked";
      if (builder.isOutcomeOnBetBuilder(outcome)) return "open";
      if (!builder.isOutcomeAllowed(outcome, match)) return "locked";
      return builder.isLoading ? "waiting" : "open";
    },
    onTap: () => pickForBuilder(pick),
  };
}
