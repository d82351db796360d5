import type { NotificationItem } from "#/session";
import { LumoraLocale } from "#/texts";
import { SvgIcon, SwipeToDelete } from "#/ui";
import css from "./inbox.module.css";
import { timeLabel } from "./time-label";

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
          {message.contents}
        </span>
        <span class={css.picture}>
          <SvgIcon name="ui/loudspeaker" size={44} />
        </span>
      </button>
    </SwipeToDelete>
  );
}
