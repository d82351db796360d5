import { signal } from "@preact/signals";
import { BaseModel, instanceOf } from "#/core";
import { currentPlayer, UserModel } from "#/session";
import { LimitsRestApiDataProvider } from "./limits-rest-api-data-provider";
import { PlayerLimit, type PlayerLimitStatus, type PlayerLimitTime } from "./player-limit";

/** The player's limits as the platform last reported them. A change does not reload them: its caller does. */
export class LimitsModel extends BaseModel {
  static get instance() {
    return instanceOf(this);
  }

  readonly #limits = signal<readonly PlayerLimit[]>([]);

  constructor() {
    super();
    UserModel.instance.sessionEnded.subscribe(() => (this.#limits.value = []));
  }

  /** A failure shows its dialog and leaves no limits; the platform still enforces them. */
  getLimits({ isSilent = false } = {}) {
    const load = async () => {
      const login = currentPlayer();
      const limits = await LimitsRestApiDataProvider.instance.getLimits();
      if (login === currentPlayer()) this.#limits.value = limits;
    };
    return isSilent ? load() : this.whileBusy(load);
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
    return LimitsRestApiDataProvider.instance.addLimit(limit);
  }

  /** Cancels a pending change. */
  deleteUserLimit(id: number) {
    return LimitsRestApiDataProvider.instance.deleteLimit(id);
  }
}
