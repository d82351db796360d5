import { batch, signal } from "@preact/signals";
import { Subject, Subscription, timer } from "rxjs";
import { type Json, StateHolder } from "#/core";
import { SnackBarBuilder } from "#/features/sports/kit";
import { BalanceCubit, ConfiguredClientRules, ruleErrorMessage } from "#/features/sports/tickets";
import { isForeground, log } from "#/platform";
import { UserModel } from "#/session";
import { SportsbookLocale } from "#/texts";
import { showSendAnotherDialog } from "../sheet/slip-dialogs";
import { MyTicketStates } from "./my-ticket-states";
import { PickedOutcomes } from "./picked-outcomes";
import type { Verdict } from "./placement";
import { type SentTicket, SentTickets } from "./sent-tickets";
import { changesOf, type SlipState } from "./slip-state";
import { type SlipForm, SlipStore } from "./slip-store";
import { type DefaultBetValue, DefaultBetValues } from "./slip-values";
import { progressTags, type TicketProgress } from "./ticket-progress";
import { Verdicts } from "./verdicts";

const coldStartDelay = 500;

/**
 * Whose the bets are: the device's, or those of a ticket that may yet be booked, or has been. A ticket's bets are held for
 * its result alone: other tabs and a restart find the slip empty.
 */
type Hold = "here" | "sent" | "booked";

/** The player takes it for placed already. Of one that he has replaced he needs to know only that it was booked as well. */
const isOldNews = (ticket: SentTicket | undefined, { outcome }: Verdict) =>
  outcome === "accepted" ? ticket?.isToldPlaced === true : ticket?.isReplaced === true;

/**
 * What both slips do alike: they survive a restart, follow other tabs, post their tickets and hear what becomes of them. A
 * view follows each getter it reads.
 */
export abstract class StoredSlip<State extends SlipState> extends StateHolder<State> {
  isPlacementResultOpen = false;
  /** The stake that the last rejection suggested; 0 for none. */
  stakeFromRejection = 0;
  /** The stored slip has taken this one's place, and wants comparing with the offer. */
  readonly takenOver$ = new Subject<void>();

  protected readonly picked = new PickedOutcomes();
  protected readonly isBarEnabled = signal(true);
  protected readonly verdicts = new Verdicts();
  protected readonly sent: SentTickets;
  /** Subscriptions and timers, which end with the slip. */
  protected readonly running = new Subscription();
  readonly #progress = signal<TicketProgress | undefined>(undefined);
  readonly #isQuickStakeActive = signal(false);
  readonly #store: SlipStore<State>;
  readonly #form: SlipForm<State>;
  #isWriteDue = false;
  #isEdited = false;
  #hold: Hold = "here";

  protected constructor(key: string, form: SlipForm<State>) {
    const store = new SlipStore(key, form);
    super(store.read());
    this.#store = store;
    this.#form = form;
    this.sent = new SentTickets(key, {
      isAwaited: (requestUuid) => this.isAwaited(requestUuid),
      check: (requestUuid) => this.checkRequest(requestUuid),
      hear: (requestUuid, verdict = this.#notCreated()) => {
        if (verdict.outcome !== "pending") BalanceCubit.instance.updateBalance();
        this.hear(requestUuid, verdict);
      },
    });
    const picks = form.picksOf(this.current);
    this.picked.replace(picks);
    this.#save();
    this.running.add(store.changes$.subscribe(() => this.#catchUp()));
    if (picks.length) {
      this.after(coldStartDelay, () => this.emit({ ...this.current, coldStart: true, myTicketState: "update" }));
    }
  }

  /**
   * What has become of the last ticket, if there is anything to tell. It stays when its panel has closed, and edits and
   * offer changes leave it alone.
   */
  get progress() {
    return this.#progress.value;
  }

  /** The platform has yet to answer what the player did. */
  get isBetSlipDisabled() {
    return this.progress?.mode === "loading" || this.progress?.mode === "declining";
  }

  /** For the tags that open a panel: an open one follows the placement by itself. */
  get isResultDue() {
    return !this.isPlacementResultOpen && this.#progress.peek() !== undefined;
  }

  /** The result is of a ticket that was sent before the last press. */
  get isResultOfEarlier() {
    return this.verdicts.inFront?.isOfEarlier ?? false;
  }

  get isBottomWidgetEnabled() {
    return this.isBarEnabled.value;
  }

  /** The stake was last set by a quick-stake button, so the next one adds to it. */
  get isQuickStakeActive() {
    return this.#isQuickStakeActive.value;
  }

  set isQuickStakeActive(isActive) {
    this.#isQuickStakeActive.value = isActive;
  }

  get actualTicketMode() {
    return this.state.value.actualTicketMode;
  }

  get numberOfFixBets() {
    return this.state.value.numberOfFixBets;
  }

  get numberOfCombinations() {
    return this.state.value.numberOfCombinations;
  }

  get oddChanges() {
    return this.state.value.oddChanges;
  }

  get betOddChanges() {
    return this.state.value.betOddChanges;
  }

  get totalQuota() {
    return this.state.value.oddsMax.toFixed(2);
  }

  get potentialWinValue() {
    return this.state.value.winningAmountMax.toFixed(2);
  }

  get potentialMinimumWin() {
    return this.state.value.winningAmountMin.toFixed(2);
  }

  abstract get numberOfBets(): number;

  /** One key for each pick of the bets that would be placed now. */
  protected get picks() {
    return this.#form.picksOf(this.current);
  }

  abstract checkBalance(): void;

  abstract placeBet(): Promise<void>;

  setTicketPlacementStatusOpen() {
    this.isPlacementResultOpen = true;
  }

  /** Stake and balance may both have changed while the checks were paused. */
  setTicketPlacementStatusClosed() {
    this.isPlacementResultOpen = false;
    this.leaveResult();
    // After whatever the panel's button does to the slip.
    this.#save();
    this.checkBalance();
  }

  dispose() {
    this.verdicts.endWaiting();
    this.running.unsubscribe();
    this.sent.dispose();
  }

  /** Works out rules and figures for the stored slip. */
  protected abstract checkTakenOver(): void;

  /** Takes a ticket's bets off the slip, and leaves those that the player has picked since. */
  protected abstract drop(picks: readonly string[]): void;

  /** Undefined when the platform knows no such request. Throws when it cannot be asked. */
  protected abstract checkRequest(requestUuid: string): Promise<Verdict | undefined>;

  /** This tab is about to tell the player of it. */
  protected isAwaited(requestUuid: string) {
    return this.verdicts.isAwaited(requestUuid);
  }

  /** Certainly not booked. */
  protected abstract failNotCreated(failure?: unknown): void;

  /** Nothing was booked, so the bets are the device's slip again. */
  protected fail(errorMessage: string) {
    this.hold("here");
    this.announce({ mode: "error", errorMessage });
  }

  /** The player has moved on from the last result. If it was no booking, the bets are the device's slip again. */
  protected leaveResult() {
    if (this.verdicts.isWaiting) return;
    if (this.#hold === "sent") this.hold("here");
    this.#letOthersTell();
    this.verdicts.leaveResult();
  }

  /** At a logout. A ticket that only its player could check is given up. */
  protected forgetPlayer() {
    const { progress } = this;
    this.#forgetVerdicts();
    if (progress?.mode === "loading" && progress.betMode === "online") this.#failUnknown();
  }

  /** A ticket that was given up at a logout says so, but not to whoever logs in next. */
  protected forgetFailure() {
    if (this.progress?.mode === "error") this.#forgetVerdicts();
  }

  /** Without a tag the last one stays, unless hearing it again would open its panel again. */
  protected change(changed: Partial<State>, tag?: MyTicketStates) {
    const last = this.current.myTicketState;
    this.emit({ ...this.current, ...changed, myTicketState: tag ?? (MyTicketStates.isNews(last) ? "update" : last) });
  }

  /** A change by the player, which the other tabs follow. */
  protected edit(changed: Partial<State>, tag?: MyTicketStates) {
    if (!this.verdicts.isWaiting) this.hold("here");
    this.#isEdited = true;
    this.#save();
    this.change(changed, tag);
  }

  /** Bets that were not sent stay the device's: those of an agency code, or those beside a late re-offer's. */
  protected hold(next: Hold) {
    if (this.#hold === next || (next === "booked" && this.#hold === "here")) return;
    this.#hold = next;
    if (next === "here" && this.verdicts.inFront) {
      this.sent.update(this.verdicts.inFront.requestUuid, { slip: undefined });
    }
    this.#isEdited = true;
    this.#save();
  }

  /**
   * Posts a ticket, once: the slip, unless `picks` names other bets. From here on it is remembered until its last word has
   * been told, whatever happens to this tab. If these bets were sent before and may be booked, it asks for that ticket
   * instead.
   */
  protected post(newUuid: string, body: object, stake: number, picks?: readonly string[]) {
    // Two presses may have come this far if anything was awaited after the first check.
    if (this.isBetSlipDisabled) return undefined;
    const slip = picks ? undefined : { ...this.#form.toJson(this.current) };
    const earlier = slip && this.#sentBefore;
    const requestUuid = earlier?.requestUuid ?? newUuid;
    void this.sent.claim(requestUuid);
    if (earlier) this.sent.update(requestUuid, { slip });
    else this.sent.add({ requestUuid, picks: picks ?? this.picks, stake, slip, isAmongOthers: !slip });
    if (slip) this.hold("sent");
    const placement = this.verdicts.begin(requestUuid);
    this.announce({ mode: "loading", betMode: "online" });
    const steps = {
      check: (id: string) => this.checkRequest(id),
      onTaken: (ticketUuid: string) => this.sent.update(requestUuid, { ticketUuid }),
      onChecked: (verdict: Verdict) => this.hear(requestUuid, verdict),
      onNotCreated: (failure?: unknown) => this.hear(requestUuid, this.#notCreated(failure)),
      onUnknown: () => this.#failUnknown(),
    };
    if (!earlier) return placement.post(body, steps);
    const onUnknown = () => this.#offerAnother(requestUuid);
    // While its bets are held, it may have been posted a moment ago, and a check may come too early.
    const onNotCreated = earlier.slip ? onUnknown : steps.onNotCreated;
    return placement.checkAgain(earlier.ticketUuid, { ...steps, onNotCreated, onUnknown });
  }

  /** Any word on an online ticket, by whichever road it comes. The last one is told once. */
  protected hear(requestUuid: string, verdict: Verdict) {
    const [ticket, isAwaited] = [this.sent.find(requestUuid), this.verdicts.isAwaited(requestUuid)];
    const isLast = verdict.outcome !== "pending";
    if (!isAwaited && !(ticket && isLast)) return;
    const isInFront = this.verdicts.isInFront(requestUuid);
    if (isInFront && !isOldNews(ticket, verdict)) verdict.show();
    if (ticket && !isLast) this.sent.note(ticket.requestUuid, { isKnownOpen: true });
    if (!ticket || !isLast) return;
    if (isInFront) this.sent.strike(ticket.requestUuid);
    else void this.#hearLate(ticket.requestUuid, verdict);
  }

  /** Is heard even when it repeats the last state, as the same refusal does. With none, an open panel closes. */
  protected announce(progress: TicketProgress | undefined) {
    if (progress?.mode !== "loading") this.verdicts.endWaiting();
    batch(() => {
      this.#progress.value = progress;
      this.emitAlways({ ...this.current, myTicketState: progress ? progressTags[progress.mode] : "initial" });
    });
  }

  protected override emitAlways(next: State) {
    batch(() => {
      super.emitAlways(next);
      this.picked.replace(this.#form.picksOf(next));
    });
    this.#save();
  }

  protected after(ms: number, work: () => void) {
    const wait = timer(ms).subscribe(work);
    this.running.add(wait);
    return wait;
  }

  /** Tells the player when there is none. */
  protected hasRoomAfter(betCount: number) {
    const { violated } = ConfiguredClientRules.instance.checkBetCount(betCount, this.current.actualTicketMode);
    if (violated.length) SnackBarBuilder.showSnackBar(ruleErrorMessage("maxBetCount"), { type: "error" });
    return !violated.length;
  }

  protected takeQuickStake(value: DefaultBetValue, stake: number) {
    const base = this.isQuickStakeActive ? stake : 0;
    this.isQuickStakeActive = true;
    return base + DefaultBetValues[value];
  }

  /** One tap emits several states; only the last is worth writing. */
  #save() {
    if (this.#isWriteDue) return;
    this.#isWriteDue = true;
    queueMicrotask(() => {
      this.#isWriteDue = false;
      if (this.running.closed) return;
      this.#store.write(this.#hold === "here" ? this.current : this.#form.initial, this.#isEdited);
      this.#isEdited = false;
      this.#catchUp();
    });
  }

  /** A placement, a result and a re-offer keep the bets that they are about until they are over. */
  #catchUp() {
    if (this.isBetSlipDisabled || this.isPlacementResultOpen || this.verdicts.inFront) return;
    if (this.#hold === "here" && !this.#store.isBehind) return;
    this.#takeOver(this.#store.read());
  }

  /** Booked or not: nobody could tell. */
  #failUnknown() {
    BalanceCubit.instance.updateBalance();
    this.announce({ mode: "error", errorMessage: SportsbookLocale.current.ticketCouldNotCheckByUUID });
  }

  #forgetVerdicts() {
    if (this.#hold === "sent") this.hold("here");
    this.#letOthersTell();
    this.verdicts.forgetPlayer();
    this.announce(undefined);
  }

  #letOthersTell() {
    if (this.verdicts.inFront) this.sent.release(this.verdicts.inFront.requestUuid);
  }

  /** The last word on a ticket that no panel of this tab is about. */
  async #hearLate(requestUuid: string, verdict: Verdict) {
    // In the background a snack bar would pass unseen: the tab in front asks for itself, or this one on its return.
    if (!isForeground() || !(await this.sent.claim(requestUuid))) return;
    const ticket = this.sent.find(requestUuid);
    if (!ticket) return;
    this.sent.strike(requestUuid);
    if (isOldNews(ticket, verdict)) return;
    this.verdicts.tell(verdict);
    const isRefused = verdict.outcome === "rejected" || verdict.outcome === "notCreated";
    if (isRefused && ticket.slip && !this.numberOfBets) this.#giveBack(ticket.slip);
    // Its bets came back to the slip and would be placed again, unless the player has made another ticket of them.
    if (verdict.outcome === "accepted" && !ticket.slip && this.#isOnSlip(ticket)) this.drop(ticket.picks);
  }

  #notCreated(failure?: unknown): Verdict {
    return { outcome: "notCreated", serial: "", show: () => this.failNotCreated(failure) };
  }

  /** Its bets are on the slip, and no others but for those that were there when it was sent. */
  #isOnSlip({ picks, isAmongOthers }: SentTicket) {
    const held = this.picks;
    const isUntouched = isAmongOthers || held.length === picks.length;
    return this.#hold === "here" && picks.length > 0 && isUntouched && picks.every((it) => held.includes(it));
  }

  /** The ticket of these very bets, if the player does not know what became of it. */
  get #sentBefore() {
    return this.sent.owed.find((it) => !it.isAmongOthers && !it.isKnownOpen && !it.isReplaced && this.#isOnSlip(it));
  }

  /** Nobody can tell whether the ticket is booked, perhaps for long. The player can look it up, and decides. */
  #offerAnother(requestUuid: string) {
    this.announce(undefined);
    this.setTicketPlacementStatusClosed();
    const isSamePlayer = UserModel.instance.watchPlayer();
    void showSendAnotherDialog(() => {
      // Meanwhile the ticket may have proved booked, which takes its bets off the slip.
      if (!isSamePlayer() || !this.numberOfBets) return undefined;
      this.sent.update(requestUuid, { isReplaced: true });
      return this.placeBet();
    });
  }

  #giveBack(slip: Json) {
    try {
      this.#takeOver(this.#form.fromJson(slip));
      this.#isEdited = true;
    } catch (error) {
      log.warn("The bets of a refused ticket are damaged", error);
    }
  }

  #takeOver(stored: State) {
    const hasBets = this.#form.picksOf(stored).length > 0;
    this.#hold = "here";
    this.#isEdited = this.isQuickStakeActive = false;
    this.stakeFromRejection = 0;
    this.emitAlways({
      ...stored,
      ...changesOf(stored, []),
      isUserAuthenticated: this.current.isUserAuthenticated,
      coldStart: hasBets,
      myTicketState: hasBets ? "betAdded" : "betRemoved",
    });
    this.checkTakenOver();
    this.takenOver$.next();
  }
}
