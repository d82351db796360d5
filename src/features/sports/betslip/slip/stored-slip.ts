import { batch, signal } from "@preact/signals";
import { Subscription, timer } from "rxjs";
import { demandObject, type Json, StateHolder } from "#/core";
import { SnackBarBuilder } from "#/features/sports/kit";
import { ConfiguredClientRules, ruleErrorMessage } from "#/features/sports/tickets";
import { log, StorageService } from "#/platform";
import { MyTicketStates, type PlacementTag } from "./my-ticket-states";
import { PickedOutcomes } from "./picked-outcomes";
import type { SlipState } from "./slip-state";
import { type DefaultBetValue, DefaultBetValues } from "./slip-values";
import { Verdicts } from "./verdicts";

interface SlipForm<State> {
  readonly initial: State;
  fromJson(json: Json): State;
  toJson(state: State): object;
  /** One key for each bet. */
  picksOf(state: State): string[];
}

const coldStartDelay = 500;

function restore<State>(key: string, form: SlipForm<State>) {
  try {
    const stored = StorageService.instance.get(key);
    return stored === undefined ? form.initial : form.fromJson(demandObject(stored));
  } catch (error) {
    log.warn(`The slip stored as ${key} is damaged`, error);
    return form.initial;
  }
}

/** What both slips do alike: they survive a restart, and a view follows every getter that it reads. */
export abstract class StoredSlip<State extends SlipState> extends StateHolder<State> {
  /** The stake was last set by a quick-stake button, so the next one adds to it. */
  isQuickStakeActive = false;
  isPlacementResultOpen = false;
  /** The stake that the last rejection suggested; 0 for none. */
  stakeFromRejection = 0;

  protected readonly picked = new PickedOutcomes();
  protected readonly isBarEnabled = signal(true);
  protected readonly verdicts = new Verdicts();
  /** Subscriptions and timers, which end with the slip. */
  protected readonly running = new Subscription();
  readonly #placementTag = signal<PlacementTag | undefined>(undefined);
  readonly #key: string;
  readonly #form: SlipForm<State>;
  #isWriteDue = false;

  protected constructor(key: string, form: SlipForm<State>) {
    super(restore(key, form));
    this.#key = key;
    this.#form = form;
    const picks = form.picksOf(this.current);
    this.picked.replace(picks);
    this.#store();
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

  abstract checkBalance(): void;

  setTicketPlacementStatusOpen() {
    this.isPlacementResultOpen = true;
  }

  /** Stake and balance may both have changed while the checks were paused. */
  setTicketPlacementStatusClosed() {
    this.isPlacementResultOpen = false;
    this.verdicts.leaveResult();
    this.checkBalance();
  }

  dispose() {
    this.verdicts.endWaiting();
    this.running.unsubscribe();
  }

  protected forgetVerdicts() {
    this.verdicts.forgetPlayer();
    this.#placementTag.value = undefined;
  }

  /** Without a tag the last one stays, unless hearing it again would open its panel again. */
  protected change(changed: Partial<State>, tag?: MyTicketStates) {
    const last = this.current.myTicketState;
    this.emit({ ...this.current, ...changed, myTicketState: tag ?? (MyTicketStates.isNews(last) ? "update" : last) });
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
    this.#store();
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
  #store() {
    if (this.#isWriteDue) return;
    this.#isWriteDue = true;
    queueMicrotask(() => {
      this.#isWriteDue = false;
      if (!this.running.closed) StorageService.instance.save(this.#key, this.#form.toJson(this.current));
    });
  }
}
