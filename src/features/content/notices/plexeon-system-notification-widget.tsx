import { useRef, useState } from "preact/hooks";
import { AppLanguageModel, UtilsLocale } from "#/texts";
import { classes, IconButton, SvgIcon } from "#/ui";
import { PlexeonNotificationsModel } from "./plexeon-notifications-model";
import { PlexeonNotificationPages } from "./plexeon-notifications-response";
import css from "./plexeon-system-notification-widget.module.css";

const dismissingShare = 0.4;
const slop = 10;

/** The operator's banner on one page. It takes no room where there is none to show. */
export function PlexeonSystemNotificationWidget({ page }: { page: PlexeonNotificationPages }) {
  return PlexeonNotificationsModel.instance.isNotificationNeeded(page) ? <Banner key={page} page={page} /> : null;
}

function Banner({ page }: { page: PlexeonNotificationPages }) {
  const model = PlexeonNotificationsModel.instance;
  const { textRo, textEn, textColor, backgroundColor } = model.notification.value;
  const dismiss = () => model.dismissPage(page);
  const { shift, isSwipedAway, handlers } = useSwipeAway();

  return (
    <div
      class={classes(css.banner, isSwipedAway && css.closing)}
      data-testid={`dismiss${PlexeonNotificationPages[page]}`}
      onAnimationEnd={dismiss}
      {...handlers}
    >
      <div class={css.ground}>
        <SvgIcon name="icons/delete" size={50} class={css.bin} />
        <div
          class={classes(css.strip, shift === 0 && css.settling)}
          style={{ color: textColor, backgroundColor, translate: isSwipedAway ? "-100%" : `${shift}px` }}
        >
          <output>{AppLanguageModel.instance.appLocale.value.name === "ro" ? textRo : textEn}</output>
          <IconButton icon="ui/close" label={UtilsLocale.current.close} onPressed={dismiss} />
        </div>
      </div>
    </div>
  );
}

/** Follows a finger to the left. */
function useSwipeAway() {
  const [shift, setShift] = useState(0);
  const [isSwipedAway, setSwipedAway] = useState(false);
  const start = useRef<number>(undefined);
  const shiftOf = ({ clientX }: PointerEvent) => Math.min(0, clientX - (start.current ?? clientX));

  function reset() {
    start.current = undefined;
    setShift(0);
  }
  const handlers = {
    onPointerDown: (event: PointerEvent) => (start.current = event.clientX),
    onPointerMove(event: PointerEvent) {
      if (shift === 0 && shiftOf(event) > -slop) return;
      (event.currentTarget as Element).setPointerCapture(event.pointerId);
      setShift(shiftOf(event));
    },
    onPointerUp(event: PointerEvent) {
      if (-shiftOf(event) > (event.currentTarget as Element).clientWidth * dismissingShare) setSwipedAway(true);
      reset();
    },
    onPointerCancel: reset,
    onPointerLeave: reset,
  };
  return { shift, isSwipedAway, handlers };
}
