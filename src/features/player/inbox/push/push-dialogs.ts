/*
 * Opens the two push dialogs: one shows a message that came and can lead to its link, the other
 * tells where notifications are allowed.
 */
import { NavigatorService } from "#/navigation";
import type { PushMessage } from "#/platform";
import { LumoraLocale, UtilsLocale } from "#/texts";
import { showCustomDialog } from "#/ui";

export function showNotificationMessageBox({ title, body, url, cta }: PushMessage) {
  return showCustomDialog("pushButtonKey", body, "success", {
    title,
    animation: "23_documents_hand_success",
    continueButtonText: url ? cta || LumoraLocale.current.pushNotificationCTAButtonText : "OK",
    // Without a link the button reads "OK" and opens nothing. An empty `cta` gives way to the
    // default text.
    onContinue: () => url && NavigatorService.instance.openLink(url),
  });
}

/** A page cannot open the browser's settings: it can only say where they are. */
export const showNotificationSettingsHelp = () =>
  showCustomDialog("pushSettingsDialogButtonKey", UtilsLocale.current.allowNotificationsInSettings, "error", {
    showTitle: false,
    animation: "15_megaphone",
  });
