import { NavigatorService, useLayer } from "#/navigation";
import type { NotificationItem } from "#/session";
import { LumoraLocale } from "#/texts";
import { Html, showCustomDialog } from "#/ui";

const animation = "15_megaphone";

/** The events that have texts of our own; any other message brings its own. */
const events = {
  BonusIsActivated: "Activated",
  BonusIsAwarded: "Awarded",
  BonusManuallyDeclined: "Declined",
  BonusSuccesfullyRedeemed: "Redeemed",
} as const;

function Announcement({ html }: { html: string }) {
  const { close } = useLayer();
  function follow(link: string) {
    close();
    NavigatorService.instance.openLink(link);
  }
  return <Html html={html} onLinkTap={follow} />;
}

export const showAnnouncement = ({ title, contents }: NotificationItem) =>
  showCustomDialog("handleSimplePopupsDialogButtonKey", "", "custom", {
    animation,
    title,
    showTitle: title !== "",
    showMessage: false,
    showContinueButton: false,
    canPopWithBack: false,
    customContent: <Announcement html={contents} />,
  });

/** Answers the action that the player chose, if they chose one. */
export async function showBonusMessage({ messageSubtype, title, contents, actions }: NotificationItem) {
  const texts = LumoraLocale.current;
  const event = Object.entries(events).find(([subtype]) => subtype === messageSubtype)?.[1];
  const isChoice = actions.length > 1;
  const isAccepted = await showCustomDialog(
    "handleBonusPopupsDialogButtonKey",
    event ? texts[`depositBonus${event}DialogDescription`] : "",
    isChoice ? "confirmation" : "custom",
    {
      animation,
      title: event ? texts[`depositBonus${event}DialogTitle`] : title,
      showMessage: event !== undefined,
      customContent: !event && <Html html={contents} />,
      continueButtonText: isChoice
        ? texts.depositBonusClaimDialogButtonText
        : texts.depositBonusConfirmDialogButtonText,
      cancelButtonText: texts.depositBonusDeclineDialogButtonText,
      hideCloseButton: true,
    },
  );
  return isAccepted === undefined ? undefined : actions[isAccepted ? 0 : 1];
}
