import { useEffect } from "preact/hooks";
import { Brand } from "#/config";
import { useSubscription } from "#/core";
import { SnackBarBuilder } from "#/features/sports/kit";
import { LiveBetBuilderRowData, type LiveTicketBet } from "#/features/sports/tickets";
import { SportsbookLocale } from "#/texts";
import { useAnnouncement } from "#/ui";
import { LiveBetBuilderCubit } from "../builder/live-bet-builder-cubit";
import { LiveTicketCubit } from "../live/live-ticket-cubit";
import { LiveTicketRulesCubit } from "../live/live-ticket-rules-cubit";
import { showResultSheet } from "../result/result-sheet";
import { allowsPlacement, bannerText } from "./banner-text";
import { BetDetailCardWidget } from "./bet-cards";
import { SlipPayment, SlipSystems } from "./slip-controls";
import { SlipFrame } from "./slip-frame";
import { closeSlipSheet, showSlipSheet } from "./slip-layer";

function deleteAll() {
  LiveTicketCubit.instance.deleteAllBets();
  LiveBetBuilderCubit.instance.clearOutcomes();
}

function LiveBetCard({ bet }: { bet: LiveTicketBet }) {
  const slip = LiveTicketCubit.instance;
  const start = new Date(bet.matchDate);
  const banker = { isFix: slip.isBetFix(bet), onFixTap: () => slip.toggleFixBet(bet) };
  return (
    <BetDetailCardWidget
      title={bet.outcome}
      startDate={Number.isNaN(start.getTime()) ? undefined : start}
      competitors={[bet.match.replace(/ +/g, " ").trim()]}
      banker={slip.actualTicketMode === "system" ? banker : undefined}
      marketName={bet.outcome}
      outcomeName={bet.pick}
      odd={bet.mboOddValue}
      oddValueChange={slip.oddChanges.get(bet.idMatchBetOutcome)}
      betOddValueChange={slip.betOddChanges.get(bet.idMatchBetOutcome)}
      isAvailable={slip.isBetAvailable(bet)}
      onRemove={() => slip.deleteBet(bet)}
    />
  );
}

function LiveBuilderCard() {
  const [builder, title] = [LiveBetBuilderCubit.instance, SportsbookLocale.current.betBuilder];
  const { match, selectedOutcomes: rows } = builder;
  const isAvailable = builder.isLoading || builder.eventCalculation.available;
  // The banner tells it of other bets only.
  useAnnouncement(isAvailable ? "" : SportsbookLocale.current.betNotAvailable);
  return (
    <BetDetailCardWidget
      title={title}
      startDate={match.matchDateTime}
      competitors={[`${match.team1Name} - ${match.team2Name}`]}
      marketName={title}
      outcomeName=""
      odd={builder.isLoading ? undefined : builder.customBet.odd}
      oddValueChange={builder.customBet.oddValueChange}
      isAvailable={isAvailable}
      onRemove={deleteAll}
      selections={rows.map((row) => ({
        text: LiveBetBuilderRowData.toStringUI(row),
        isAvailable: row.isAvailable,
        onRemove: () => (rows.length === 1 ? deleteAll() : builder.removeSelection(row.outcomeId)),
      }))}
    />
  );
}

/** The price of a built bet is that of its parts: other parts make another bet. */
function builtOdd() {
  const { isLoading, selectedOutcomes, customBet, eventCalculation } = LiveBetBuilderCubit.instance;
  const key = selectedOutcomes.map((row) => row.outcomeId).join();
  return isLoading ? [] : [[key, eventCalculation.available ? customBet.odd : 0] as const];
}

function refuseAgency() {
  const text = SportsbookLocale.current.liveAgencyTicketDisabled(Brand.fromEnvironment().cageCode);
  SnackBarBuilder.showSnackBar(text, { type: "error" });
}

function LiveTicketBottomScreen() {
  const [slip, rules] = [LiveTicketCubit.instance, LiveTicketRulesCubit.instance];
  useEffect(() => void slip.checkUserAuthentication(), [slip]);
  useSubscription(slip.states$, ({ myTicketState: tag, bets }) => {
    if ((tag === "betRemoved" || tag === "betRemovedAll") && bets.length === 0) closeSlipSheet();
  });
  const odds = slip.isCustomBetActive
    ? builtOdd()
    : slip.bets.map((bet) => [bet.idMatchBetOutcome, slip.isBetAvailable(bet) ? bet.mboOddValue : 0] as const);
  const canPlace = () => slip.hasCurrentOdds && allowsPlacement(rules.violatedRules);

  return (
    <SlipFrame
      testId="liveSlip"
      ticketMode={slip.actualTicketMode}
      onModeChanged={(mode) => slip.switchTicketMode(mode)}
      numberOfBets={slip.numberOfBets}
      onDeleteAll={deleteAll}
      banner={bannerText(rules.violatedRules)}
      isLocked={slip.isBetSlipDisabled}
    >
      {slip.isCustomBetActive ? (
        <LiveBuilderCard />
      ) : (
        slip.bets.map((bet) => <LiveBetCard key={bet.idMatchBetOutcome} bet={bet} />)
      )}
      <SlipSystems slip={slip} />
      <SlipPayment
        slip={slip}
        odds={new Map(odds)}
        canPlace={canPlace}
        onPlaceBet={() => slip.placeBet()}
        onBetModeChanged={refuseAgency}
      />
    </SlipFrame>
  );
}

export function openLiveTicketBottomSheet() {
  LiveTicketCubit.instance.checkBalance();
  showSlipSheet(LiveTicketBottomScreen);
}

export function showLiveTicketResult() {
  const slip = LiveTicketCubit.instance;
  if (!slip.isResultDue) return;
  void showResultSheet(slip, { reopenSlip: openLiveTicketBottomSheet });
  slip.resetLiveTicketMode();
}
