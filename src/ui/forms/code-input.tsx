import { useContext } from "preact/hooks";
import { classes } from "../classes";
import css from "./code-input.module.css";
import { DescriptionId } from "./input-field";
import { digitsOnly, formatEdit, lengthLimit } from "./input-formatters";

interface Props {
  length: number;
  value: string;
  onChanged: (code: string) => unknown;
  /** What a screen reader says. */
  label: string;
  verdict?: "wrong" | "right";
  isReadOnly?: boolean;
  onTap?: () => unknown;
  /** May set `--box-line`. */
  class?: string;
}

/** A one-time code: one field drawn as boxes, so that pasting and the phone's own filling work. */
export function CodeInput({ length, value, verdict, ...props }: Props) {
  const descriptionId = useContext(DescriptionId);

  function type(input: HTMLInputElement) {
    const [added, cursor] = [input.value.length - value.length, input.selectionEnd ?? 0];
    // A whole code that is pasted among other digits takes their place.
    if (added >= length) input.value = input.value.slice(cursor - added, cursor);
    props.onChanged(formatEdit(input, value, [digitsOnly, lengthLimit(length)]));
  }

  return (
    <div class={classes(css.code, verdict && css[verdict], props.class)}>
      {Array.from({ length }, (_, at) => (
        <span key={at} class={classes(at === Math.min(value.length, length - 1) && css.next)} aria-hidden>
          {value[at]}
        </span>
      ))}
      <input
        value={value}
        inputMode="numeric"
        autocomplete="one-time-code"
        readOnly={props.isReadOnly}
        aria-label={props.label}
        aria-invalid={verdict === "wrong"}
        aria-describedby={descriptionId}
        onClick={() => props.onTap?.()}
        onInput={(event) => type(event.currentTarget)}
      />
    </div>
  );
}
