import { htmlToText } from "#/features/content";
import type { NotificationItem } from "#/session";
import { LumoraLocale } from "#/texts";
import { SvgIcon, SwipeToDelete } from "#/ui";
import css from "./inbox.module.css";
import { timeLabel } from "./time-label";

/** Tags at which a line ends, with those right behind them. */
const lineEnds = /(?:<\/?(?:br|p|div|ul|ol|li|h\d)\b[^<>]*>\s*)+/i;

/** The platform writes HTML. A card is one button, so it holds no more than the text. */
function textOf({ contents }: NotificationItem) {
  const lines = contents.split(lineEnds).map((line) => line.trimEnd());
  return htmlToText(lines.join("\n")).trim();
}

interface Props {
  message: NotificationItem;
  onTap: () => unknown;
  onDismissed: () => unknown;
}

export function NotificationItemCard({ message, onTap, onDismissed }: Props) {
  return (
    <SwipeToDelete onDelete={onDismissed}>
      <button
        type="button"
        class={css.card}
        data-testid={`ItemCardDismissible${message.id}`}
        aria-keyshortcuts="Delete"
        onClick={() => onTap()}
        onKeyDown={({ key }) => key === "Delete" && onDismissed()}
      >
        <span class={css.bar}>
          <SvgIcon name="icons/notification" size={18} />
          <time dateTime={message.createdDate.toISOString()}>{timeLabel(message.createdDate)}</time>
          {!message.isRead && (
            <span class={css.unread}>
              <span class="hidden-text">{LumoraLocale.current.notificationUnreadLabel}</span>
            </span>
          )}
        </span>
        <span class={css.text}>
          <b>{message.title}</b>
          {textOf(message)}
        </span>
        <span class={css.picture}>
          <SvgIcon name="ui/loudspeaker" size={44} />
        </span>
      </button>
    </SwipeToDelete>
  );
}
