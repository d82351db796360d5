import { classes } from "#/ui";
import css from "./custom-button.module.css";

interface Props {
  label: string;
  onPressed: () => unknown;
  enabled?: boolean;
  /** Instead of the brand's usual look. */
  look?: "quiet" | "raised";
  testId?: string;
}

/** Needs the wheel's theme around it. */
export const CustomButton = ({ label, onPressed, enabled = true, look, testId }: Props) => (
  <button
    type="button"
    class={classes(css.button, css[look ?? "usual"])}
    aria-disabled={!enabled}
    data-testid={testId}
    onClick={() => enabled && onPressed()}
  >
    {label}
  </button>
);
