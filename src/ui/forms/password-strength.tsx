import { useRef } from "preact/hooks";
import { LumoraLocale } from "#/texts";
import { SvgIcon } from "../pictures/svg-icon";
import { estimateStrength, filledBars } from "./estimate-strength";
import css from "./password-strength.module.css";

const verdicts = ["none", "weak", "medium", "medium", "medium", "strong"];

/** `initialText` stands until the password first changes. */
export function PasswordStrength({ password, initialText }: { password: string; initialText?: string }) {
  const untouched = useRef<string | undefined>(password);
  if (password !== untouched.current) untouched.current = undefined;
  const filled = filledBars(estimateStrength(password));
  const texts = LumoraLocale.current;
  const message =
    filled === 5
      ? texts.registerScreenPasswordStrengthOKText
      : texts.registerScreenPasswordStrengthMinimumRequirementsText;
  return (
    <div class={css.meter} data-strength={verdicts[filled]}>
      <div class={css.bars}>
        {[1, 2, 3, 4, 5].map((bar) => (
          <span key={bar} class={bar <= filled ? css.filled : undefined} />
        ))}
      </div>
      <p class={css.message} aria-live="polite">
        <SvgIcon name="ui/info" size={16} />
        <span>{untouched.current === undefined ? message : (initialText ?? message)}</span>
      </p>
    </div>
  );
}
