import { isJson, type Json, parseJsonToMap, parseJsonToString } from "#/core";
import { StorageService } from "#/platform";
import { RewardData } from "../service/prizes";
import type { WheelResult } from "./wheel-config";

const key = "wheel_paid_result";

function recordOf(clientId: string): Json | undefined {
  const record = StorageService.instance.get(key);
  return isJson(record) && record.clientId === clientId ? record : undefined;
}

const isEqual = (one: RewardData, other: RewardData) => JSON.stringify(one) === JSON.stringify(other);

/**
 * What a spin has won, if the app claims it by itself. The service forgets such a reward once it is claimed, so it
 * stays here until the player has seen it: he is shown it once, however late, and also after a reload.
 */
export const PaidResult = {
  /** After a failed claim the same reward is found again, and may have been shown by then. */
  keep(clientId: string, result: WheelResult, reward: RewardData) {
    const record = recordOf(clientId);
    if (!record || (record.isSeen && !isEqual(RewardData.fromJson(parseJsonToMap(record, "reward")), reward)))
      StorageService.instance.save(key, { clientId, result, reward });
  },
  unseen(clientId: string) {
    const record = recordOf(clientId);
    if (!record || record.isSeen) return undefined;
    const reward = RewardData.fromJson(parseJsonToMap(record, "reward"));
    return { result: parseJsonToString(record, "result") as WheelResult, reward };
  },
  mark(clientId: string, step: "isSeen" | "isClaimed") {
    const record = { ...recordOf(clientId), [step]: true };
    if (record.isSeen && record.isClaimed) PaidResult.forget();
    else if ("result" in record) StorageService.instance.save(key, record);
  },
  forget: () => StorageService.instance.remove(key),
};
