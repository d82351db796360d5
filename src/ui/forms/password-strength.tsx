import type { ComponentChildren } from "preact";
import { useId, useRef } from "preact/hooks";
import { LumoraLocale } from "#/texts";
import { SvgIcon } from "../pictures/svg-icon";
import { estimateStrength, filledBars } from "./estimate-strength";
import { DescriptionId } from "./input-field";
import css from "./password-strength.module.css";

const verdicts = ["none", "weak", "medium", "medium", "medium", "strong"];

interface Props {
  password: string;
  /** Stands until the password first changes. */
  initialText?: string;
  /** The password's field, if it has no message of its own: what is asked for describes it. */
  children?: ComponentChildren;
}

export function PasswordStrength({ password, initialText, children }: Props) {
  const id = useId();
  const untouched = useRef<string | undefined>(password);
  if (password !== untouched.current) untouched.current = undefined;
  const filled = filledBars(estimateStrength(password));
  const texts = LumoraLocale.current;
  const message =
    filled === 5
      ? texts.registerScreenPasswordStrengthOKText
      : texts.registerScreenPasswordStrengthMinimumRequirementsText;
  return (
    <>
      <DescriptionId.Provider value={id}>{children}</DescriptionId.Provider>
      <div class={css.meter} data-strength={verdicts[filled]}>
        <div class={css.bars}>
          {[1, 2, 3, 4, 5].map((bar) => (
            <span key={bar} class={bar <= filled ? css.filled : undefined} />
          ))}
        </div>
        <p id={id} class={css.message} aria-live="polite">
          <SvgIcon name="ui/info" size={16} />
          <span>{untouched.current === undefined ? message : (initialText ?? message)}</span>
        </p>
      </div>
    </>
  );
}
