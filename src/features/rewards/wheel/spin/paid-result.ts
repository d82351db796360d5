import { isJson, type Json, parseJsonToMap, parseJsonToString } from "#/core";
import { StorageService } from "#/platform";
import { RewardData } from "../service/prizes";
import type { WheelResult } from "./wheel-config";

/** Players who share a device each have their own. */
const keyOf = (clientId: string) => `wheel_paid_result_${clientId}`;

function recordOf(clientId: string): Json | undefined {
  const record = StorageService.instance.get(keyOf(clientId));
  return isJson(record) ? record : undefined;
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
      StorageService.instance.save(keyOf(clientId), { result, reward });
  },
  unseen(clientId: string) {
    const record = recordOf(clientId);
    if (!record || record.isSeen) return undefined;
    const reward = RewardData.fromJson(parseJsonToMap(record, "reward"));
    return { result: parseJsonToString(record, "result") as WheelResult, reward };
  },
  mark(clientId: string, step: "isSeen" | "isClaimed") {
    const record = { ...recordOf(clientId), [step]: true };
    if (record.isSeen && record.isClaimed) PaidResult.forget(clientId);
    else if ("result" in record) StorageService.instance.save(keyOf(clientId), record);
  },
  forget: (clientId: string) => StorageService.instance.remove(keyOf(clientId)),
};
