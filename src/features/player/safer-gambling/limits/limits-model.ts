import { instanceOf, isRefusal, latestWins, succeeds } from "#/core";
import { currentPlayer, playerSignal } from "#/session";
import { LimitsRestApiDataProvider } from "./limits-rest-api-data-provider";
import { PlayerLimit, type PlayerLimitStatus, type PlayerLimitTime } from "./player-limit";

/**
 * The player's limits as the platform last reported them. A change does not reload them: its caller does. A failure is
 * thrown; a lost answer is looked up among the limits, and gives false if they cannot be had either.
 */
export class LimitsModel {
  static get instance() {
    return instanceOf(this);
  }

  readonly #limits = playerSignal<readonly PlayerLimit[]>([]);
  readonly #newest = latestWins(currentPlayer);

  /** Silent. A failure is thrown and leaves the limits as they were; the platform enforces them in any case. */
  getLimits() {
    return this.#newest(LimitsRestApiDataProvider.instance.getLimits(), (limits) => (this.#limits.value = limits));
  }

  /** The period's deposit limit, or `PlayerLimit.notFound`. */
  getLimitData(time: PlayerLimitTime, status: PlayerLimitStatus) {
    if (status !== "active" && status !== "pending") return PlayerLimit.initial;
    const matches = (limit: PlayerLimit) =>
      limit.limitType === "deposit" && limit.time === time && limit.limitStatus === status;
    return this.#limits.value.find(matches) ?? PlayerLimit.notFound;
  }

  /** An amount of 0 removes the limit. */
  saveUserLimits(time: PlayerLimitTime, amountValue: number) {
    const limit: PlayerLimit = { ...PlayerLimit.initial, limitType: "deposit", time, amountValue };
    const isSaved = () => {
      const [active, pending] = [this.getLimitData(time, "active"), this.getLimitData(time, "pending")];
      if (amountValue === 0) return (pending.id === -1 ? active : pending).amountValue === 0;
      return [active, pending].some((each) => each.amountValue === amountValue);
    };
    return this.#outcomeOf(LimitsRestApiDataProvider.instance.addLimit(limit), isSaved);
  }

  /** Cancels a pending change. */
  deleteUserLimit(id: number) {
    return this.#outcomeOf(
      LimitsRestApiDataProvider.instance.deleteLimit(id),
      () => !this.#limits.peek().some((limit) => limit.id === id),
    );
  }

  async #outcomeOf(change: Promise<void>, isMade: () => boolean) {
    try {
      await change;
    } catch (failure) {
      if (isRefusal(failure)) throw failure;
      if (!(await succeeds(this.getLimits()))) return false;
      if (!isMade()) throw failure;
    }
    return true;
  }
}
