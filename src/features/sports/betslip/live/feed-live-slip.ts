/*
 * Connects the live offer, the live bet builder and the live slip. Offer events lead to checks of
 * the slip, odds changes arrive in bundles, and builder updates become the price and the blocking
 * rules of the custom bet. In return, the slip and the builder decide which matches the offer
 * follows, and a takeover of the slip empties the builder. All of it ends with the one
 * subscription that is returned.
 */
import { auditTime, buffer, filter, map, merge, share, startWith, Subscription } from "rxjs";
import { LiveCubit, type LiveState } from "#/features/sports/offer";
import { CheckLiveTicketResponse } from "#/features/sports/tickets";
import { log } from "#/platform";
import { LiveBetBuilderCubit } from "../builder/live-bet-builder-cubit";
import { LiveTicketCubit } from "./live-ticket-cubit";
import { LiveTicketRulesCubit } from "./live-ticket-rules-cubit";

const handOverWait = 1000;

function forward(state: LiveState, slip: LiveTicketCubit, builder: LiveBetBuilderCubit) {
  switch (state.kind) {
    case "LiveMatchBettingStatusChangeState":
      return slip.checkMatchBettingStatusChanged(state.bettingStatus);
    case "LiveMetaLoadedState":
    case "LiveMatchAddedState":
    case "LiveMatchUpdatedState":
    case "LiveMatchRemovedState":
    case "LiveNewBetAddedState":
      // The builder goes first, so that its rules already fit the new offer when the slip is
      // checked.
      if (slip.isCustomBetActive) takeBuilder(builder, slip);
      return slip.checkAgainstOffer();
  }
}

/** The slip hears of odds once a second, as one map of the changes that concern it. */
function handOverOdds(offer: LiveCubit, slip: LiveTicketCubit) {
  const changes = offer.states$.pipe(
    filter((state) => state.kind === "LiveBetChangedOddsState"),
    map(({ oddChanges }) => oddChanges),
    share(),
  );
  // The first change starts the wait and the end of the wait closes the bundle: changes at 0, 300
  // and 900 ms arrive together at 1000 ms. `share` lets the bundle and its timer use one source.
  return changes.pipe(buffer(changes.pipe(auditTime(handOverWait)))).subscribe((burst) => {
    const onSlip = slip.current.bets.flatMap(({ idMatchBetOutcome: id }) => {
      // Searches from the end, so the newest change of an outcome wins when several fall into one
      // bundle. Outcomes without a change are left out.
      const latest = burst.findLast((each) => each.has(id))?.get(id);
      return latest ? [[id, latest] as const] : [];
    });
    slip.updateData(new Map(onSlip));
  });
}

/** Unasked, the feed sends only the first markets of a match; a bet on any other would go stale or missing. */
function followMatchesOnSlip(offer: LiveCubit, slip: LiveTicketCubit, builder: LiveBetBuilderCubit) {
  // From match id to the function that stops following the match.
  const followed = new Map<string, () => void>();
  return merge(slip.states$, builder.states$)
    .pipe(startWith(undefined))
    .subscribe(() => {
      // An empty builder has the id "" and is filtered out here, as are bets without a match id.
      const wanted = [...slip.current.bets.map((bet) => bet.matchId), builder.idMatch].filter(Boolean);
      // The entry is deleted before `leave` is called, so a run started from within it would not
      // leave the match twice.
      for (const [idMatch, leave] of followed) if (!wanted.includes(idMatch) && followed.delete(idMatch)) leave();
      for (const idMatch of wanted) if (!followed.has(idMatch)) followed.set(idMatch, offer.followMatch(idMatch));
    });
}

function takeBuilder(builder: LiveBetBuilderCubit, slip: LiveTicketCubit) {
  const rules = LiveTicketRulesCubit.instance;
  // Must come before the rows are read, because it renews the `isAvailable` marks that the rules
  // below depend on.
  builder.emitOutcomesAvailability();
  const rows = builder.selectedOutcomes;
  slip.setCustomBetOddValue(rows.length, builder.eventCalculation.odd);
  // Each rule is set to true or false on every run, so it clears itself once the cause or the
  // custom bet is gone. One row is too few, two are enough.
  rules.setRule("betBuilderTooFewSelections", slip.isCustomBetActive && rows.length < 2);
  rules.setRule("betBuilderSelectionUnavailable", slip.isCustomBetActive && rows.some((row) => !row.isAvailable));
  rules.setRule("betBuilderError", slip.isCustomBetActive && builder.hasCalculationError);
}

/** Keeps the live slip in step with the feed and the live builder, whichever page is in front. */
export function feedLiveSlip() {
  const [offer, slip, builder] = [LiveCubit.instance, LiveTicketCubit.instance, LiveBetBuilderCubit.instance];
  const feeding = new Subscription();
  // The last entry needs a slip in cold start and a loaded offer. Loading is only peeked at, so
  // the check is tried again with the next state of the offer or the slip.
  for (const subscription of [
    offer.states$.subscribe((state) => forward(state, slip, builder)),
    handOverOdds(offer, slip),
    followMatchesOnSlip(offer, slip, builder),
    builder.states$.subscribe(({ kind }) => kind === "LiveBetBuilderUpdate" && takeBuilder(builder, slip)),
    slip.takenOver$.subscribe(() => builder.clearOutcomes()),
    offer.ticketUpdates.subscribe((body) => {
      try {
        slip.ticketPlacementFromSocket(CheckLiveTicketResponse.fromJson(body));
      } catch (error) {
        log.warn("A ticket update was left out", error);
      }
    }),
    merge(offer.states$, slip.states$)
      .pipe(
        startWith(undefined),
        filter(() => slip.current.coldStart && !offer.isLoading.peek()),
      )
      .subscribe(() => slip.coldStartCheck(offer.liveFullState.peek())),
  ]) {
    feeding.add(subscription);
  }
  return feeding;
}
