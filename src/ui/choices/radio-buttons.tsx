import { useId } from "preact/hooks";
import { classes } from "../classes";
import { SvgIcon } from "../pictures/svg-icon";
import css from "./choices.module.css";

interface GroupProps {
  labels: readonly string[];
  picked?: string;
  onChanged: (label: string) => unknown;
  class?: string;
}

export function RadioButtonGroup({ labels, picked = "", onChanged, class: name }: GroupProps) {
  const group = useId();
  return (
    <div class={name} role="radiogroup">
      {labels.map((label, at) => (
        <label key={at} class={classes(css.option, label === picked && css.chosen)}>
          {label}
          <input
            type="radio"
            name={group}
            class={css.radio}
            checked={at === labels.indexOf(picked)}
            onClick={() => onChanged(label)}
          />
        </label>
      ))}
    </div>
  );
}

/** Only the mark: the card around it takes the tap and tells the state. */
export function CustomizedRadioButton({ isSelected, color }: { isSelected: boolean; color?: string }) {
  return (
    <span class={css.mark} style={{ color }}>
      {isSelected && <SvgIcon name="ui/check_circle" size={22} />}
    </span>
  );
}
