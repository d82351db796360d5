/*
 * Shows the inbox as a spinner, a list, an error or an empty page, depending on the screen's own
 * load and the shared model. Swiping a message hides it at once through the model's `setAside`,
 * and the end of the snack bar decides whether it is deleted or restored. Returning to the
 * foreground reloads the list, and a minute timer rerenders it.
 */
import { useLayoutEffect, useMemo, useReducer, useRef } from "preact/hooks";
import { interval, skip } from "rxjs";
import { useLoad, useSubscription } from "#/core";
import { appLifecycleSubject } from "#/platform";
import { type NotificationItem, UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import {
  buildSnackBar,
  CenteredSpinner,
  ErrorState,
  LumoraAppBar,
  OutlinedButton,
  showCustomDialog,
  SnackBars,
  SvgIcon,
  TextButton,
} from "#/ui";
import css from "./inbox.module.css";
import { NotificationItemCard } from "./notification-item-card";
import { NotificationModel } from "./notification-model";

/**
 * Created once, so that each render hands over the same observable. Its timer starts only on
 * subscription.
 */
const everyMinute = interval(60_000);

/** A swiped message is deleted when its offer to undo has gone, or the screen has. */
function useSwipeDeletion() {
  const openOffers = useRef(0);
  // Leaving the screen closes the open offer, which runs its `onDismiss` and so deletes the
  // message. With no offer open, a snack bar of some other origin is left alone.
  useLayoutEffect(() => () => (openOffers.current > 0 ? SnackBars.instance.dismiss() : undefined), []);

  return (message: NotificationItem) => {
    const texts = LumoraLocale.current;
    const aside = NotificationModel.instance.setAside(message);
    let isUndone = false;
    const undo = () => {
      // Set before the dismissal, because `onDismiss` reads it to choose between restoring and
      // deleting.
      isUndone = true;
      SnackBars.instance.dismiss();
    };
    openOffers.current++;
    buildSnackBar(texts.notificationItemDeletedSuccessfullyText, "success", {
      endWidget: (
        <TextButton class={css.undo} onPressed={undo}>
          {texts.notificationItemDeletedSuccessfullyBackButtonText.toUpperCase()}
        </TextButton>
      ),
      onDismiss() {
        openOffers.current--;
        return isUndone ? aside.restore() : aside.delete();
      },
    });
  };
}

function confirmDeleteAll() {
  const texts = LumoraLocale.current;
  return showCustomDialog(
    "deleteAllNotificationsDialogButtonKey",
    texts.notificationDeleteAllPopupMessage,
    "confirmation",
    {
      animation: "12_trashcan_alt",
      continueButtonText: texts.notificationDeleteAllPopupContinue,
      cancelButtonText: texts.notificationDeleteAllPopupCancel,
      // A swiped message whose offer is still open is hidden from the list that `deleteAll` walks
      // through, so its own snack bar still decides about it.
      onContinue: () => NotificationModel.instance.deleteAll(),
    },
  );
}

export default function NotificationScreen() {
  const model = NotificationModel.instance;
  const [{ status }, reload] = useLoad(() => model.getNotificationList(), UserModel.instance.visitor.value);
  // Kept across renders: a new pipe would begin its `skip(1)` again and could swallow a real
  // change.
  const lifecycleChanges = useMemo(() => appLifecycleSubject.pipe(skip(1)), []);
  // Held by the screen and not by `Messages`, which unmounts when the last message is swiped away
  // or the spinner shows. There, the cleanup would end the offer to undo too early.
  const onDismissed = useSwipeDeletion();
  useSubscription(lifecycleChanges, (state) => {
    if (state === "resumed" && !model.isBusy.peek()) void model.refresh();
  });

  function content() {
    if (status === "loading" || model.isBusy.value) return <CenteredSpinner />;
    // Tested before the failure, so messages loaded earlier stay visible when a reload fails.
    if (model.notificationList.value.length > 0) return <Messages onDismissed={onDismissed} />;
    // A later load may have made up for the screen's own.
    return status === "failed" && !model.isListKnown.value ? <ErrorState onRetry={reload} /> : <NoMessages />;
  }
  return (
    <LumoraAppBar screenName="notificationScreen" title={LumoraLocale.current.notificationScreenTitle}>
      {content()}
    </LumoraAppBar>
  );
}

function Messages({ onDismissed }: { onDismissed: (message: NotificationItem) => void }) {
  const [texts, model] = [LumoraLocale.current, NotificationModel.instance];
  // The number itself is not read. Raising it only forces a render, so that texts worked out from
  // the clock move on.
  const [, moveTimeLabelsOn] = useReducer<number, unknown>((minutes) => minutes + 1, 0);
  useSubscription(everyMinute, moveTimeLabelsOn);
  return (
    <div class={css.inbox}>
      <div class={css.header}>
        <div>
          <h2>{texts.notificationScreenTitle}</h2>
          <p>{texts.notificationScreenSubtitle}</p>
        </div>
        <OutlinedButton size="medium" class={css.deleteAll} onPressed={confirmDeleteAll}>
          {texts.notificationScreenDeleteAllButton}
        </OutlinedButton>
      </div>
      <ul class={css.list}>
        {model.notificationList.value.map((message, at) => (
          <li key={message.id} data-testid={`NotificationItemCard${at}`}>
            <NotificationItemCard
              message={message}
              onTap={() => model.setReadNotification(message)}
              onDismissed={() => onDismissed(message)}
            />
          </li>
        ))}
      </ul>
    </div>
  );
}

function NoMessages() {
  const texts = LumoraLocale.current;
  return (
    <div class={css.empty}>
      <SvgIcon name="graphics/all_notifications_read_placeholder" size={120} />
      <h2>{texts.notificationScreenEmptyTitle}</h2>
      <p>{texts.notificationScreenEmptySubTitle}</p>
    </div>
  );
}
