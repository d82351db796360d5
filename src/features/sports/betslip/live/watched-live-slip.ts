import { Subscription } from "rxjs";
import {
  LiveCubit,
  type LiveFullState,
  type LiveMatchBettingStatus,
  type LiveOddChanges,
  type OddValueChange,
} from "#/features/sports/offer";
import type { LiveTicketBet } from "#/features/sports/tickets";
import { oddMovement, withMember } from "../slip/slip-values";
import { EditableLiveSlip } from "./editable-live-slip";

const markerTime = 3000;

interface Quote {
  readonly odd: number;
  readonly isLocked: boolean;
}

/** What the offer says of a bet now; undefined where it does not hold the outcome. */
function quoteOf({ matchId, idMatchBetOutcome }: LiveTicketBet): Quote | undefined {
  const match = LiveCubit.instance.liveFullState.peek().getMatchById(matchId);
  const [outcome] = [...match.matchBets.values()].flatMap((bet) => bet.mbOutcomes.get(idMatchBetOutcome) ?? []);
  const isMatchOpen = match.bettingStatus && match.activeBets !== 0;
  return outcome && { odd: outcome.mboOddValue, isLocked: !outcome.mboActive || !isMatchOpen };
}

/** What the feed does to `LiveTicketCubit`. News only says where to look: odd and lock are read from the offer. */
export abstract class WatchedLiveSlip extends EditableLiveSlip {
  #markers = Subscription.EMPTY;

  constructor() {
    super();
    if (this.current.oddChanges.size) this.#clearMarkersLater();
  }

  updateData(changes: LiveOddChanges) {
    this.#take((bet) => {
      const outcome = changes.get(bet.idMatchBetOutcome)?.newOutcome;
      return outcome && (quoteOf(bet) ?? { odd: outcome.mboOddValue, isLocked: !outcome.mboActive });
    });
  }

  /** Comes with every change of any market of the match. Only a lock is urgent; odds wait for `updateData`. */
  checkMatchBettingStatusChanged({ idMatch, bettingStatus }: LiveMatchBettingStatus) {
    if (!this.current.bets.some((bet) => bet.matchId === idMatch)) return;
    this.#take((bet) => {
      if (bet.matchId !== idMatch) return undefined;
      const quote = quoteOf(bet) ?? { odd: bet.mboOddValue, isLocked: !bettingStatus };
      return quote.isLocked === this.current.lockedBets.has(bet.idMatchBetOutcome) ? undefined : quote;
    });
  }

  /** After matches or markets have come or gone as a whole. */
  checkAgainstOffer() {
    this.#take(quoteOf);
    this.checkUnavailableEvents();
  }

  /** Locks the restored bets whose match is over. */
  coldStartCheck({ matches }: LiveFullState) {
    const over = this.current.bets.filter((bet) => !matches.has(bet.matchId)).map((bet) => bet.idMatchBetOutcome);
    this.change({ coldStart: false, lockedBets: new Set([...this.current.lockedBets, ...over]) }, "update");
    this.#take(quoteOf);
    this.emitRefreshUpdate();
  }

  #take(quoteFor: (bet: LiveTicketBet) => Quote | undefined) {
    let { lockedBets } = this.current;
    const betOddChanges = new Map(this.current.betOddChanges);
    const oddChanges = new Map<string, OddValueChange>();
    const bets = this.current.bets.map((bet) => {
      const { idMatchBetOutcome: id, mboOddValue: previousValue } = bet;
      const quote = quoteFor(bet);
      if (!quote || (quote.odd === previousValue && quote.isLocked === lockedBets.has(id))) return bet;
      lockedBets = withMember(lockedBets, id, quote.isLocked);
      const oddValueChange = quote.isLocked ? "locked" : oddMovement(previousValue, quote.odd);
      betOddChanges.set(id, { oddValueChange, previousValue, newValue: quote.odd });
      oddChanges.set(id, oddValueChange);
      return { ...bet, mboOddValue: quote.odd };
    });
    if (!oddChanges.size) return;
    this.change({ bets, lockedBets, betOddChanges, oddChanges }, "update");
    this.emitRefreshUpdate();
    this.#clearMarkersLater();
  }

  #clearMarkersLater() {
    this.#markers.unsubscribe();
    this.#markers = this.after(markerTime, () => this.change({ oddChanges: new Map() }, "update"));
  }
}
