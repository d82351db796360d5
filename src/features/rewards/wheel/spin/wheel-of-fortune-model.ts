import { delay, instanceOf } from "#/core";
import { hasUserDeposited } from "#/features/wallet";
import { log } from "#/platform";
import { wheelLocale } from "../look/wheel-texts";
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
import type { WheelConfig, WheelDialogs, WheelResult } from "./wheel-config";
import { WheelState } from "./wheel-state";

const claimRetryDelay = 11_000;
const waitSeconds = 10;

/** The reasons under which each result can be true. */
const reasonsFor: Record<WheelResult, EligibilityReason[]> = {
  chests: ["allGood", "hasUnclaimedReward"],
  specialBonus: ["allGood", "hasUnclaimedReward"],
  jackpot: ["allGood", "noChanceAvailable"],
  loss: ["allGood", "noChanceAvailable"],
};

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
  /** Set from a spin until its dialog. A visit that finds it set shows how the last one ended. */
  #spinInterrupted = false;
  #lastOrderNumber = -1;
  #claimRetried = false;
  #claimRetry: ReturnType<typeof setTimeout> | undefined;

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
    this.#greet(await this.checkIfHasUnclaimedReward(), config.openDepositWhenNoChance);
  }

  /** Ends the visit. A claim goes on, and the reward of an interrupted spin is kept for its dialog. */
  cleanWheelData() {
    this.#visit++;
    if (!this.#spinInterrupted) this.rewardData.value = RewardData.initial;
    this.isSpinButtonDisabled.value = false;
    this.winningSlice.value = undefined;
    this.spinDetails.value = SpinDetails.initial;
    this.spinHistory.value = undefined;
    this.prizes.value = [];
    this.#refuse("unknownError");
  }

  async isClientEligibleForSpin() {
    this.spinEligibility.value = await this.duringVisit(this.#api.isClientEligibleForSpin());
  }

  async getSpinHistory() {
    this.spinHistory.value = await this.duringVisit(this.#api.getSpinHistory());
  }

  /** Gives the position of the slice and its reward on the way, or nothing when the spin has failed. */
  async spinTheWheel() {
    const [api, visit] = [this.#api, this.#visit];
    this.#spinInterrupted = true;
    this.#lastOrderNumber = -1;
    this.winningSlice.value = undefined;
    this.rewardData.value = RewardData.initial;
    try {
      const slice = await api.spinTheWheel(this.#wheelType);
      if (slice.orderNumber < 1) throw new SyntaxError("The answer names no slice");
      if (api !== this.#api) return undefined;
      this.#lastOrderNumber = slice.orderNumber;
      this.winningSlice.value = slice;
      void this.#getSpinDetails();
      return { sliceIndex: slice.orderNumber - 1, reward: this.#getUnclaimedRewardData() };
    } catch (failure) {
      log.warn("A spin failed", failure);
      if (visit !== this.#visit) return undefined;
      this.#spinInterrupted = false;
      if (failure instanceof WheelRefusal) this.#refuse(EligibilityReason.foundIn(failure.body));
      return undefined;
    }
  }

  /** Whether a reward waits in the chests. Any other reward is claimed on the way. */
  async checkIfHasUnclaimedReward() {
    if (this.hasReason("pendingRegistration")) return false;
    await this.isClientEligibleForSpin();
    if (!this.hasReason("hasUnclaimedReward")) return false;
    await this.duringVisit(this.#getUnclaimedRewardData());
    await this.isClientEligibleForSpin();
    if (!this.result) void this.dialogs.showServerError();
    return this.result === "chests";
  }

  /** A claim that fails is sent once more. After that the reward waits on the server for the next visit. */
  async claimReward() {
    const api = this.#api;
    this.isClaiming.value = true;
    const wasAssigned = await api.claimReward();
    if (api !== this.#api) return;
    if (wasAssigned || this.#claimRetried) {
      this.#claimRetried = !wasAssigned;
      this.isClaiming.value = false;
      if (wasAssigned && !this.isSpinButtonDisabled.peek() && this.hasReason("hasUnclaimedReward"))
        this.spinEligibility.value = await api.isClientEligibleForSpin();
      return;
    }
    this.#claimRetried = true;
    this.#claimRetry = setTimeout(() => void this.claimReward(), claimRetryDelay);
  }

  async refreshWheel(): Promise<void> {
    this.isSpinButtonDisabled.value = true;
    await this.#getSpinDetails();
    const isWaiting = !this.isClaiming.peek() && (await this.checkIfHasUnclaimedReward());
    if (isWaiting && !this.isChestDialogClosed) return this.showResult("chests");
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
  async showResult(result: WheelResult | undefined): Promise<void> {
    this.#spinInterrupted = false;
    if (!result || !this.hasReason(...reasonsFor[result])) {
      void this.dialogs.showServerError();
      await this.isClientEligibleForSpin();
      this.isSpinButtonDisabled.value = false;
      return;
    }
    this.isSpinButtonDisabled.value = false;
    await this.duringVisit(this.dialogs.showResult(result));
    void this.getSpinHistory();
    if (result === "chests" && !this.isClaiming.peek()) this.isChestDialogClosed = true;
    if (result === "chests" || result === "specialBonus") await this.refreshWheel();
  }

  dispose() {
    this.#visit++;
    clearTimeout(this.#claimRetry);
  }

  #begin({ clientId, isLoggedIn, dialogs }: WheelConfig) {
    if (clientId !== this.#api.clientId) this.#spinInterrupted = false;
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
  #greet(hasChests: boolean, openDepositWhenNoChance: boolean) {
    const wasInterrupted = this.#spinInterrupted;
    this.#spinInterrupted = false;
    if (hasChests) void this.showResult("chests");
    else if (this.isServiceBusy) void this.waitForService();
    else if (wasInterrupted) {
      if (this.#lastOrderNumber === 6) void this.showResult("loss");
      if (this.#lastOrderNumber === 5) void this.showResult("jackpot");
    } else if (!this.hasChance && this.hasReason("noChanceAvailable")) {
      if (openDepositWhenNoChance) void this.dialogs.openDeposit();
      else if (!this.disableSpinForTNL) void this.dialogs.showNoMoreSpinChance();
    }
  }

  async #getSpinDetails() {
    this.spinDetails.value = await this.duringVisit(this.#api.getSpinDetails());
  }

  /** Goes on after the screen has closed, so that a jackpot is paid without another visit. */
  async #getUnclaimedRewardData() {
    const api = this.#api;
    const reward = await api.getUnclaimedRewardData();
    if (api !== this.#api) return;
    this.rewardData.value = reward;
    if (this.result && this.result !== "chests") await this.claimReward();
  }

  #refuse(reason: EligibilityReason) {
    this.spinEligibility.value = SpinEligibility.refused(reason);
  }
}
