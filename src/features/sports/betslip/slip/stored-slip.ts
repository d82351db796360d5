import { batch, signal } from "@preact/signals";
import { Subject, Subscription, timer } from "rxjs";
import { StateHolder } from "#/core";
import { SnackBarBuilder } from "#/features/sports/kit";
import { ConfiguredClientRules, ruleErrorMessage } from "#/features/sports/tickets";
import { MyTicketStates, type PlacementTag } from "./my-ticket-states";
import { PickedOutcomes } from "./picked-outcomes";
import { type Checked, SentSlip } from "./sent-slip";
import { changesOf, type SlipState } from "./slip-state";
import { type SlipForm, SlipStore } from "./slip-store";
import { type DefaultBetValue, DefaultBetValues } from "./slip-values";
import { Verdicts } from "./verdicts";

const coldStartDelay = 500;

/** What both slips do alike: they survive a restart and follow other tabs. A view follows each getter it reads. */
export abstract class StoredSlip<State extends SlipState> extends StateHolder<State> {
  /** The stake was last set by a quick-stake button, so the next one adds to it. */
  isQuickStakeActive = false;
  isPlacementResultOpen = false;
  /** The stake that the last rejection suggested; 0 for none. */
  stakeFromRejection = 0;
  /** The stored slip has taken this one's place, and wants comparing with the offer. */
  readonly takenOver$ = new Subject<void>();

  protected readonly picked = new PickedOutcomes();
  protected readonly isBarEnabled = signal(true);
  protected readonly verdicts = new Verdicts();
  /** Subscriptions and timers, which end with the slip. */
  protected readonly running = new Subscription();
  readonly #placementTag = signal<PlacementTag | undefined>(undefined);
  readonly #store: SlipStore<State>;
  readonly #form: SlipForm<State>;
  readonly #sent: SentSlip;
  #isWriteDue = false;
  #isEdited = false;
  /** Its ticket is booked. The bets are held for the result alone: other tabs and a restart find the slip empty. */
  #isSpent = false;
  /** The request of a ticket that may yet be booked. Other tabs and a restart find the slip empty then, too. */
  #sentAs = "";

  protected constructor(key: string, form: SlipForm<State>) {
    const store = new SlipStore(key, form);
    super(store.read());
    this.#store = store;
    this.#form = form;
    this.#sent = new SentSlip(key, {
      check: (requestUuid) => this.checkRequest(requestUuid),
      tell: (verdict) => this.verdicts.show(verdict),
      giveBack: (slip) => {
        this.#takeOver(form.fromJson(slip));
        this.setSpent(false);
      },
    });
    this.#sent.watch();
    const picks = form.picksOf(this.current);
    this.picked.replace(picks);
    this.#save();
    this.running.add(store.changes$.subscribe(() => this.#catchUp()));
    if (picks.length) {
      this.after(coldStartDelay, () => this.emit({ ...this.current, coldStart: true, myTicketState: "update" }));
    }
  }

  /** The latest tag of a placement, which edits and offer changes do not overwrite; none after a logout. */
  get placementTag() {
    return this.#placementTag.value;
  }

  /** An open panel follows the placement by itself. */
  get isResultDue() {
    return !this.isPlacementResultOpen && this.#placementTag.peek() !== undefined;
  }

  get isBottomWidgetEnabled() {
    return this.isBarEnabled.value;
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

  abstract get isBetSlipDisabled(): boolean;

  abstract checkBalance(): void;

  setTicketPlacementStatusOpen() {
    this.isPlacementResultOpen = true;
  }

  /** Stake and balance may both have changed while the checks were paused. */
  setTicketPlacementStatusClosed() {
    this.isPlacementResultOpen = false;
    this.verdicts.leaveResult();
    if (this.#sentAs && !this.verdicts.isWaiting) this.setSent("");
    // After whatever the panel's button does to the slip.
    this.#save();
    this.checkBalance();
  }

  dispose() {
    this.verdicts.endWaiting();
    this.running.unsubscribe();
    this.#sent.dispose();
  }

  /** Works out rules and figures for the stored slip. */
  protected abstract checkTakenOver(): void;

  /** Undefined when the platform knows no such request. Throws when it cannot be asked. */
  protected abstract checkRequest(requestUuid: string): Promise<Checked | undefined>;

  protected forgetVerdicts() {
    if (this.#sentAs) this.setSent("");
    this.verdicts.forgetPlayer();
    this.#placementTag.value = undefined;
  }

  /** A ticket that was given up at a logout says so, but not to whoever logs in next. */
  protected forgetFailure() {
    if (this.#placementTag.peek() === "createTicketError") this.forgetVerdicts();
  }

  /** Without a tag the last one stays, unless hearing it again would open its panel again. */
  protected change(changed: Partial<State>, tag?: MyTicketStates) {
    const last = this.current.myTicketState;
    this.emit({ ...this.current, ...changed, myTicketState: tag ?? (MyTicketStates.isNews(last) ? "update" : last) });
  }

  /** A change by the player, which the other tabs follow. */
  protected edit(changed: Partial<State>, tag?: MyTicketStates) {
    this.setSpent(false);
    this.change(changed, tag);
  }

  protected setSpent(isSpent: boolean) {
    this.#isSpent = isSpent;
    this.setSent(isSpent ? "" : this.#sentAs);
  }

  /** From the post until the ticket is booked or refused, or its result is closed; "" ends it. */
  protected setSent(requestUuid: string) {
    this.#sentAs = requestUuid;
    this.#isEdited = true;
    this.#save();
  }

  /** Nothing was booked, be it after the ticket was shown as placed: the bets are the device's slip again. */
  protected release() {
    if (!this.#isSpent && !this.#sentAs) return;
    this.#isSpent = false;
    this.setSent("");
  }

  /** Is heard even when it repeats the last state, as the same refusal does. */
  protected announce(tag: MyTicketStates, changed?: Partial<State>) {
    batch(() => {
      if (MyTicketStates.isPlacement(tag)) this.#placementTag.value = tag;
      this.emitAlways({ ...this.current, ...changed, myTicketState: tag });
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
      if (this.#isEdited && !this.#store.isBehind) {
        if (this.#sentAs) this.#sent.keep(this.#sentAs, this.#form.toJson(this.current));
        else this.#sent.drop();
      }
      this.#store.write(this.#isSpent || this.#sentAs ? this.#form.initial : this.current, this.#isEdited);
      this.#isEdited = false;
      this.#catchUp();
    });
  }

  /** A placement, a result and a re-offer keep the bets that they are about until they are over. */
  #catchUp() {
    if (this.isBetSlipDisabled || this.isPlacementResultOpen || this.verdicts.isInFront) return;
    if (!this.#isSpent && !this.#store.isBehind) return;
    this.#takeOver(this.#store.read());
    this.#sent.watch();
  }

  #takeOver(stored: State) {
    const hasBets = this.#form.picksOf(stored).length > 0;
    this.#isSpent = this.#isEdited = this.isQuickStakeActive = false;
    this.#sentAs = "";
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
