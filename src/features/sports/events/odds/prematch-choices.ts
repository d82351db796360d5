import { announceCount, PrematchBetBuilderCubit, showOverrideBetsDialog, TicketCubit } from "#/features/sports/betslip";
import type { Event, Market, Outcome } from "#/features/sports/offer";
import { sportOf } from "../sport-of";
import type { Choice } from "./odds-buttons";

/** Puts an outcome on the prematch slip or takes it off. A custom bet of the event gives way only after a question. */
export function pickOutcome(outcome: Outcome, market: Market, event: Event) {
  const slip = TicketCubit.instance;
  function add() {
    slip.addBet(event, market, outcome, sportOf(event));
    void announceCount(slip.numberOfBets);
  }
  if (slip.isEventPresentOnBetslip(event, { isCustomBet: true })) void showOverrideBetsDialog(add);
  else add();
}

export const slipChoice = (outcome: Outcome, market: Market, event: Event): Choice => ({
  id: outcome.id,
  name: outcome.name,
  price: outcome.price,
  isSelected: () => TicketCubit.instance.isOutcomeSelected(outcome.id, event.id),
  standing: () => (market.active ? "open" : "locked"),
  onTap: () => pickOutcome(outcome, market, event),
});

export function builderChoice(outcome: Outcome, market: Market, event: Event): Choice {
  const builder = PrematchBetBuilderCubit.instance;
  return {
    id: outcome.id,
    name: outcome.name,
    price: outcome.price,
    isSelected: () => builder.isOutcomeOnBetBuilder(outcome),
    standing() {
      if (builder.isOutcomeOnBetBuilder(outcome)) return "open";
      if (!builder.isOutcomeAllowed(outcome)) return "locked";
      return builder.isLoading ? "waiting" : "open";
    },
    onTap: () => builder.addOrRemoveOutcome(outcome, market, event, sportOf(event)),
  };
}
