import { instanceOf } from "#/core";
import { NavigatorService, route } from "#/navigation";
import { isLargeScreen } from "#/platform";
import { playerSignal } from "#/session";

export class ChatModel {
  static get instance() {
    return instanceOf(this);
  }

  /** Set by the chat, and cleared when the menu opens it again. */
  readonly hasUnreadChatMessages = playerSignal(false);

  updateUnreadMessages(value: boolean) {
    this.hasUnreadChatMessages.value = value;
  }
}

/** Opens the support chat as a sheet of full height, and ends when that has closed. */
export const showChatDialog = () =>
  NavigatorService.instance.push({
    ...route("chatRoute"),
    kind: "sheet",
    label: "Chat",
    scrim: isLargeScreen() ? "rgb(0 0 0 / 50%)" : "transparent",
  });
