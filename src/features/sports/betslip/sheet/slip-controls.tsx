import type { BetPlacementMode } from "#/features/sports/tickets";
import type { LiveTicketCubit } from "../live/live-ticket-cubit";
import type { TicketCubit } from "../prematch/ticket-cubit";
import { BetSummaryWidget } from "./bet-summary-widget";
import { BetCombinationWidget, BetPlacementModeSelectorWidget } from "./choices";
import { BetValueSelectorWidget } from "./stake-card";
import type { OfferedOdds } from "./use-price-news";

type Slip = TicketCubit | LiveTicketCubit;

export function SlipSystems({ slip }: { slip: Slip }) {
  if (slip.actualTicketMode !== "system") return null;
  return (
    <BetCombinationWidget
      combinations={slip.state.value.combinations}
      numberOfFixBets={slip.numberOfFixBets}
      isSelected={(index) => slip.isCombinationSelected(index)}
      onSelect={(index) => slip.updateSelectedBetCombination(index)}
    />
  );
}

interface Props {
  slip: Slip;
  odds: OfferedOdds;
  /** Asked again at the press: a stake typed a moment before arrives only with that very tap. */
  canPlace: () => boolean;
  onPlaceBet: () => unknown;
  taxAmount?: string;
  bonusWinValue?: string;
  onBetModeChanged: (mode: BetPlacementMode) => unknown;
}

/** The stake, the summary with the place button, and where the ticket is paid. */
export function SlipPayment({ slip, canPlace, onPlaceBet, onBetModeChanged, ...amounts }: Props) {
  const betMode = slip.state.value.actualBetMode;
  return (
    <>
      <BetValueSelectorWidget
        realMoney={slip.realMoney}
        isCorrect={slip.isCustomBetValueCorrect}
        isAccumulating={slip.isQuickStakeActive}
        onQuickStake={(value) => slip.setUserDefaultBet(value)}
        onTyped={(stake, how) => slip.setCustomBetValue(stake, how)}
      />
      <BetSummaryWidget
        {...amounts}
        betMode={betMode}
        ticketMode={slip.actualTicketMode}
        totalQuota={slip.totalQuota}
        isSettled={slip.isSettled}
        numberOfCombinations={slip.numberOfCombinations}
        realMoney={slip.realMoney}
        potentialWinValue={slip.potentialWinValue}
        potentialMinimumWin={slip.potentialMinimumWin}
        isPlaceBetEnabled={canPlace()}
        isLoading={slip.isBetSlipDisabled}
        onPlaceBet={() => canPlace() && onPlaceBet()}
      />
      <BetPlacementModeSelectorWidget betMode={betMode} onChanged={onBetModeChanged} />
    </>
  );
}
