import { useSubscription } from "#/core";
import { BetBuilderRowData, type TicketBet } from "#/features/sports/tickets";
import { TicketCubit } from "../prematch/ticket-cubit";
import { allBets, betKey } from "../prematch/ticket-state";
import { showResultSheet } from "../result/result-sheet";
import { allowsPlacement, bannerText } from "./banner-text";
import { BetDetailCardWidget, BetListDetailCardWidget } from "./bet-cards";
import { BetAccumulatedBonusWidget, ChanceBonusWidget } from "./bonus-cards";
import { SlipPayment, SlipSystems } from "./slip-controls";
import { SlipFrame } from "./slip-frame";
import { closeSlipSheet, showSlipSheet } from "./slip-layer";

function EventCards({ bets }: { bets: readonly TicketBet[] }) {
  const slip = TicketCubit.instance;
  const [first, isSystem] = [bets[0]!, slip.actualTicketMode === "system"];
  const event = { title: first.headerItems.join(" • "), startDate: first.startAt, competitors: first.competitors };
  const banker = ({ isFix }: TicketBet, onFixTap: () => void) => (isSystem ? { isFix, onFixTap } : undefined);
  const line = (bet: TicketBet) => ({
    marketName: bet.marketName,
    outcomeName: bet.betOutcomeName,
    odd: bet.odd,
    isAvailable: slip.isBetAvailable(bet),
  });
  const marks = ({ eventMarketOutcomeId }: TicketBet) => ({
    oddValueChange: slip.oddChanges.get(String(eventMarketOutcomeId)),
    betOddValueChange: slip.betOddChanges.get(String(eventMarketOutcomeId)),
  });

  // In a system, bets that combine freely are bankers each by itself.
  if (bets.length === 1 || (isSystem && bets.some((bet) => !bet.isWays))) {
    return bets.map((bet) => (
      <BetDetailCardWidget
        key={bet.eventMarketOutcomeId}
        {...event}
        {...line(bet)}
        {...(bets.length === 1 && marks(bet))}
        onRemove={() => slip.deleteBet(bet)}
        banker={banker(bet, () => slip.toggleFixBet(bet))}
        selections={
          bet.isCustomBet ? bet.selections.map((row) => ({ text: BetBuilderRowData.toStringUI(row) })) : undefined
        }
      />
    ));
  }
  return (
    <BetListDetailCardWidget
      {...event}
      banker={banker(first, () => slip.toggleFixBetForEvent(first.eventId))}
      bets={bets.map((bet) => ({
        id: bet.eventMarketOutcomeId,
        ...line(bet),
        ...marks(bet),
        onRemove: () => slip.deleteBetByOutcomeId(bet.eventMarketOutcomeId, bet.eventId),
      }))}
    />
  );
}

function TicketBottomScreen() {
  const slip = TicketCubit.instance;
  const state = slip.state.value;
  useSubscription(slip.states$, ({ myTicketState: tag, ticketBets }) => {
    if (tag === "betRemoved" && ticketBets.size === 0) closeSlipSheet();
  });
  const odds = allBets(state.ticketBets).map((bet) => [betKey(bet), slip.isBetAvailable(bet) ? bet.odd : 0] as const);
  function canPlace() {
    const { violatedRules, backendValidationErrors } = slip.state.value;
    return !slip.lacksBuiltOdd && backendValidationErrors.length === 0 && allowsPlacement(violatedRules);
  }

  return (
    <SlipFrame
      testId="prematchSlip"
      ticketMode={slip.actualTicketMode}
      onModeChanged={(mode) => slip.switchTicketMode(mode)}
      numberOfBets={slip.numberOfBets}
      onDeleteAll={() => slip.deleteAllBets()}
      banner={bannerText(state.violatedRules, slip.priceRemarks)}
      isLocked={slip.isBetSlipDisabled}
    >
      {[...slip.betsGroupedByEventId].map(([eventId, bets]) => (
        <EventCards key={eventId} bets={bets} />
      ))}
      <SlipSystems slip={slip} />
      {slip.showChanceBonus && <ChanceBonusWidget />}
      <BetAccumulatedBonusWidget />
      <SlipPayment
        slip={slip}
        odds={new Map(odds)}
        canPlace={canPlace}
        onPlaceBet={() => slip.placeBet()}
        taxAmount={slip.taxAmount}
        bonusWinValue={state.showBonusWidget ? slip.bonusWinValue : ""}
        onBetModeChanged={(mode) => slip.switchBetMode(mode)}
      />
    </SlipFrame>
  );
}

export function openTicketBottomSheet() {
  TicketCubit.instance.checkBalance();
  showSlipSheet(TicketBottomScreen);
}

export function showTicketResult() {
  const slip = TicketCubit.instance;
  // A re-offer's panel is open already, and shows what came of it.
  if (slip.isResultDue) void showResultSheet(slip, { reopenSlip: openTicketBottomSheet });
  slip.resetTicketMode();
}
