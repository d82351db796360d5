import type { Signal } from "@preact/signals";
import { Brand } from "#/config";
import { delay, instanceOf, latestWins, untilAnswered } from "#/core";
import { BalanceModel, hasUserDeposited } from "#/features/wallet";
import { log } from "#/platform";
import { wheelLocale } from "../look/wheel-texts";
import { chanceNews } from "../service/chance-news";
import { spinLaterPressed } from "../service/day-flags";
import { RewardData } from "../service/prizes";
import { EligibilityReason, SpinEligibility } from "../service/spin-eligibility";
import { SpinDetails } from "../service/spins";
import {
  WheelOfFortuneHttpRequestHandler,
  WheelRefusal,
  WheelType,
} from "../service/wheel-of-fortune-http-request-handler";
import { WheelPlayer } from "../service/wheel-player";
import { PaidResult } from "./paid-result";
import type { WheelConfig, WheelDialogs, WheelResult } from "./wheel-config";
import { WheelState } from "./wheel-state";

const claimRetryDelay = 11_000;
const waitSeconds = 10;
/** The service gives these only when no reward waits. */
const withoutReward = new Set<EligibilityReason>(["allGood", "noChanceAvailable", "spunToday"]);

/** An answer that did not come changes nothing. Tells whether it has come. */
function keepKnown<T>(state: Signal<T>, answer: T | undefined) {
  if (answer !== undefined) state.value = answer;
  return answer !== undefined;
}

export class WheelOfFortuneModel extends WheelState {
  static get instance() {
    return instanceOf(this);
  }

  dialogs!: WheelDialogs;
  /** The player has left the chests: they do not open again by themselves. */
  isChestDialogClosed = false;

  #api = new WheelOfFortuneHttpRequestHandler("", "");
  #visit = 0;
  #wheelType: WheelType = WheelType.defaultWheel;
  #claimRetried = false;
  #claimRetry: ReturnType<typeof setTimeout> | undefined;
  /** A look that began before a spin must not bring its chance back. */
  readonly #newestDetails = latestWins();
  readonly #news = chanceNews().subscribe(() => void this.lookAgain());

  /** Passes an answer on only while the screen that asked is open: otherwise, whatever awaits it ends there. */
  duringVisit<T>(call: Promise<T>) {
    const visit = this.#visit;
    return new Promise<T>((go, fail) => void call.then((answer) => visit === this.#visit && go(answer), fail));
  }

  async initLuckyWheel(config: WheelConfig) {
    this.#begin(config);
    this.currentDesign.value = await this.duringVisit(this.#api.getCurrentDesign());
    if (config.isLoggedIn) {
      if (!(await this.duringVisit(hasUserDeposited()))) this.#wheelType = WheelType.vipWheel;
      const status = await this.duringVisit(this.#api.getClientDetails());
      if (status === 412) {
        this.#refuse("pendingRegistration");
        void this.dialogs.showRegisterInProgress();
      }
      if (status !== 200) return;
    }
    this.prizes.value = await this.duringVisit(this.#api.getCurrentWheel(this.#wheelType));
    if (!config.isLoggedIn) return;

    await this.isClientEligibleForSpin();
    const bar = WheelPlayer.barredBy(config);
    if (bar) return this.#refuse(bar);
    this.wasSpinLaterPressed.value = spinLaterPressed.renew();
    void this.getSpinHistory();
    await this.#getSpinDetails();
    this.#greet(await this.checkIfHasUnclaimedReward(), config);
  }

  /** Ends the visit. A claim goes on. */
  cleanWheelData() {
    this.#visit++;
    this.rewardData.value = RewardData.initial;
    this.isSpinButtonDisabled.value = false;
    this.winningSlice.value = undefined;
    this.spinDetails.value = SpinDetails.initial;
    this.spinHistory.value = undefined;
    this.prizes.value = [];
    this.#refuse("unknownError");
  }

  /**
   * Asks quietly what the player may do now, unless something is under way or his own account bars him. False when the
   * service did not tell.
   */
  async lookAgain() {
    if (!this.isLoggedIn.peek() || !this.prizes.peek().length || this.isPending || !this.isEligible) return true;
    const hasCome = await Promise.all([this.#getSpinDetails(), this.isClientEligibleForSpin()]);
    return !hasCome.includes(false);
  }

  async isClientEligibleForSpin() {
    return keepKnown(this.spinEligibility, await this.duringVisit(this.#askEligibility()));
  }

  async getSpinHistory() {
    const visit = this.#visit;
    const ask = () => this.#api.getSpinHistory();
    keepKnown(this.spinHistory, await this.duringVisit(untilAnswered(ask, () => visit === this.#visit)));
  }

  /** Gives the position of the slice and its reward on the way, or nothing when the spin has failed. */
  async spinTheWheel() {
    const [api, visit] = [this.#api, this.#visit];
    this.winningSlice.value = undefined;
    this.rewardData.value = RewardData.initial;
    try {
      const slice = await api.spinTheWheel(this.#wheelType);
      if (slice.orderNumber < 1) throw new SyntaxError("The answer names no slice");
      PaidResult.forget(api.clientId);
      if (api !== this.#api) return undefined;
      this.winningSlice.value = slice;
      const chances = this.spinDetails.peek();
      this.spinDetails.value = { ...chances, numberOfAvailableSpins: chances.numberOfAvailableSpins - 1 };
      void this.#getSpinDetails();
      return { sliceIndex: slice.orderNumber - 1, reward: this.#getUnclaimedRewardData() };
    } catch (failure) {
      log.warn("A spin failed", failure);
      const reason = failure instanceof WheelRefusal ? EligibilityReason.foundIn(failure.body) : undefined;
      if (reason !== "hasUnclaimedReward") PaidResult.forget(api.clientId);
      if (visit !== this.#visit) return undefined;
      if (reason) this.#refuse(reason);
      void this.#getSpinDetails();
      return undefined;
    }
  }

  /** The result that the player is still to be shown, if any. All but the chests are claimed on the way. */
  async checkIfHasUnclaimedReward(): Promise<WheelResult | undefined> {
    if (this.hasReason("pendingRegistration")) return undefined;
    await this.isClientEligibleForSpin();
    if (this.hasReason("hasUnclaimedReward")) {
      await this.duringVisit(this.#getUnclaimedRewardData());
      await this.isClientEligibleForSpin();
      if (!this.result) void this.dialogs.showServerError();
      if (this.result === "chests") return "chests";
    }
    const paid = PaidResult.unseen(this.#api.clientId);
    if (paid) this.rewardData.value = paid.reward;
    return paid?.result;
  }

  /** A claim that fails is sent once more. After that the reward waits on the server for the next visit. */
  async claimReward() {
    const api = this.#api;
    this.isClaiming.value = true;
    const wasAssigned = await api.claimReward();
    // Also after a failure: it may have been only the answer that was lost.
    BalanceModel.instance.moneyMoved("reward");
    if (wasAssigned) PaidResult.mark(api.clientId, "isClaimed");
    if (api !== this.#api) return;
    if (wasAssigned || this.#claimRetried) {
      this.#claimRetried = !wasAssigned;
      this.isClaiming.value = false;
      if (!wasAssigned) await this.#askEligibility();
      if (wasAssigned && !this.isSpinButtonDisabled.peek() && this.hasReason("hasUnclaimedReward"))
        keepKnown(this.spinEligibility, await this.#askEligibility());
      return;
    }
    this.#claimRetried = true;
    this.#claimRetry = setTimeout(() => void this.claimReward(), claimRetryDelay);
  }

  async refreshWheel(): Promise<void> {
    this.isSpinButtonDisabled.value = true;
    await this.#getSpinDetails();
    const result = this.isClaiming.peek() ? undefined : await this.checkIfHasUnclaimedReward();
    if (result && !(result === "chests" && this.isChestDialogClosed)) return this.showResult(result);
    if (this.isServiceBusy) return this.waitForService();
    this.isSpinButtonDisabled.value = false;
  }

  /** Lets the service finish what it is busy with, and then asks again. */
  async waitForService() {
    this.isSpinButtonDisabled.value = true;
    for (let left = waitSeconds; left >= 0; left--) {
      this.spinWaitSeconds.value = left;
      await this.duringVisit(delay(1000));
    }
    await this.refreshWheel();
  }

  /** Ends when the dialog has closed, however that happened, and the player may spin again. */
  async showResult(result: WheelResult): Promise<void> {
    this.isSpinButtonDisabled.value = false;
    if (result !== "chests") PaidResult.mark(this.#api.clientId, "isSeen");
    await this.duringVisit(this.dialogs.showResult(result));
    void this.getSpinHistory();
    if (result === "chests" && !this.isClaiming.peek()) this.isChestDialogClosed = true;
    if (result === "chests" || result === "specialBonus") await this.refreshWheel();
  }

  dispose() {
    this.#news.unsubscribe();
    this.#visit++;
    clearTimeout(this.#claimRetry);
  }

  #begin({ clientId, isLoggedIn, dialogs }: WheelConfig) {
    this.cleanWheelData();
    clearTimeout(this.#claimRetry);
    this.dialogs = dialogs;
    this.#api = new WheelOfFortuneHttpRequestHandler(wheelLocale().name, clientId);
    this.#wheelType = WheelType.defaultWheel;
    this.#claimRetried = false;
    this.isLoggedIn.value = isLoggedIn;
    this.isClaiming.value = false;
  }

  /** The one dialog, if any, that a visit begins with. */
  #greet(result: WheelResult | undefined, { openDepositWhenNoChance, isAfterDeposit }: WheelConfig) {
    if (result) void this.showResult(result);
    else if (this.isServiceBusy) void this.waitForService();
    else if (!this.hasChance && this.hasReason("noChanceAvailable") && !isAfterDeposit) {
      // At Corbello only cash earns a chance, which the dialog says.
      if (openDepositWhenNoChance && !Brand.fromEnvironment().is("CRB")) void this.dialogs.openDeposit();
      else if (!this.disableSpinForTNL) void this.dialogs.showNoMoreSpinChance();
    }
  }

  /** Once nothing waits any more, a claim whose answer was lost has been paid. */
  async #askEligibility() {
    const api = this.#api;
    const eligibility = await api.isClientEligibleForSpin();
    if (eligibility && withoutReward.has(eligibility.reason)) PaidResult.mark(api.clientId, "isClaimed");
    return eligibility;
  }

  async #getSpinDetails() {
    let hasCome = true;
    const [visit, call] = [this.#visit, this.#api.getSpinDetails()];
    const take = (details?: SpinDetails) => {
      if (visit === this.#visit) hasCome = keepKnown(this.spinDetails, details);
    };
    await this.duringVisit(this.#newestDetails(call, take));
    return hasCome;
  }

  /** Goes on after the screen has closed, so that a jackpot is paid without another visit. */
  async #getUnclaimedRewardData() {
    const api = this.#api;
    const reward = await api.getUnclaimedRewardData();
    if (api !== this.#api) return;
    this.rewardData.value = reward ?? RewardData.initial;
    if (!this.result || this.result === "chests") return;
    PaidResult.keep(api.clientId, this.result, this.rewardData.peek());
    await this.claimReward();
  }

  #refuse(reason: EligibilityReason) {
    this.spinEligibility.value = SpinEligibility.refused(reason);
  }
}
