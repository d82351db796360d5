import { useRef } from "preact/hooks";
import { UtilsLocale } from "#/texts";
import { IconButton } from "../buttons/buttons";
import { classes } from "../classes";
import { useDragAway } from "../gestures/use-pull-down";
import { SvgIcon } from "../pictures/svg-icon";
import { type SnackBar, SnackBars } from "./snack-bar";
import css from "./snack-bar.module.css";

const icons = { error: "ui/error", success: "ui/check_circle_outline", warning: "ui/warning" };
const dismiss = () => SnackBars.instance.dismiss();

function SnackBarView({ bar }: { bar: SnackBar }) {
  const box = useRef<HTMLDivElement>(null);
  useDragAway(box, { threshold: 24, onPulled: dismiss });
  return (
    <div
      ref={box}
      class={classes(css.bar, css[bar.type], bar.isPlain && css.plain)}
      style={{ marginBottom: `${bar.keyboardTop ?? 20}px` }}
      data-testid="snackBar"
      data-type={bar.type}
    >
      {!bar.isPlain && <SvgIcon name={icons[bar.type]} />}
      <p>{bar.text}</p>
      {!bar.isPlain &&
        (bar.endWidget ?? (
          <IconButton
            icon="ui/close"
            size={22}
            label={UtilsLocale.current.close}
            class={css.close}
            onPressed={dismiss}
          />
        ))}
    </div>
  );
}

/** Stands once in the root view, above every layer. */
export function SnackBarHost() {
  const bar = SnackBars.instance.current.value;
  return (
    <div class={css.host} aria-live="polite">
      {bar && <SnackBarView key={bar} bar={bar} />}
    </div>
  );
}
