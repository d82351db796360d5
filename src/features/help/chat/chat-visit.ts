import type { VipLevel } from "#/features/player/vip";
import { StorageService } from "#/platform";
import type { UserProfile } from "#/session";
import { forgettingCommands, openingCommands } from "./chat-page";

/** The id of the player whom the chat window was last told about; "" for a guest, absent when that is not sure. */
const visitorKey = "chat_visitor";

/** One opening of the chat window, which keeps its last visitor on the device and hears of no logout while closed. */
export class ChatVisit {
  #visitor?: string;
  /** Until a new conversation starts, the end that the window reports is that of the last visitor's. */
  isEndOfOther = false;

  begin(profile: UserProfile, level: VipLevel) {
    this.#visitor = profile.playerId;
    if (StorageService.instance.getString(visitorKey) === this.#visitor) return openingCommands(profile, level);
    StorageService.instance.remove(visitorKey);
    this.isEndOfOther = true;
    return [...forgettingCommands(), ...openingCommands(profile, level)];
  }

  /** Only a window that has opened has surely heard the commands. */
  opened() {
    StorageService.instance.save(visitorKey, this.#visitor);
  }
}
