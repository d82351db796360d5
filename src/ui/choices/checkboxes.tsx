import { useId, useState } from "preact/hooks";
import { classes } from "../classes";
import { RichTextSpanBuilder, type RichTextSpanItem } from "../text/rich-text";
import css from "./choices.module.css";

interface CheckProps {
  value: boolean;
  onChanged: (value: boolean) => unknown;
  testId?: string;
}

/** Shows `value` and nothing else: a change that the owner refuses leaves no tick behind. */
function Checkbox({ value, onChanged, testId, ...rest }: CheckProps & { id?: string; class?: string; label?: string }) {
  return (
    <input
      type="checkbox"
      id={rest.id}
      class={classes(css.checkbox, rest.class)}
      checked={value}
      aria-label={rest.label}
      data-testid={testId}
      onChange={(event) => {
        event.currentTarget.checked = value;
        onChanged(!value);
      }}
    />
  );
}

/** A bare box. It needs a `label` unless it stands inside a label element. */
export function CustomCheckbox(props: CheckProps & { label?: string }) {
  return <Checkbox {...props} class={css.bare} />;
}

interface CheckFieldProps extends CheckProps {
  label: string;
  linkItems?: readonly RichTextSpanItem[];
  /** A tap on the label does nothing. */
  checkboxOnly?: boolean;
}

/** Only a label with links is rich text, which is drawn a tenth smaller than plain text. */
export function CheckFieldBuilder({ label, linkItems, checkboxOnly, ...box }: CheckFieldProps) {
  const id = useId();
  return (
    <div class={css.checkField}>
      <Checkbox {...box} id={id} label={label} />
      <label htmlFor={checkboxOnly ? undefined : id} aria-label={label}>
        {linkItems ? <RichTextSpanBuilder text={label} items={linkItems} /> : label}
      </label>
    </div>
  );
}

interface OptionsProps<Key> {
  /** Labels by key, in the order shown. */
  options: ReadonlyMap<Key, string>;
  /** The keys that are checked at the start; a new `key` starts the list afresh. */
  selected: readonly Key[];
  onChanged: (selected: Key[]) => unknown;
  class?: string;
}

export function CheckableOptionsWidget<Key>({ options, onChanged, ...props }: OptionsProps<Key>) {
  const [selected, setSelected] = useState(props.selected);
  function toggle(key: Key, isChecked: boolean) {
    const next = isChecked ? [...selected, key] : selected.filter((it) => it !== key);
    setSelected(next);
    onChanged(next);
  }
  return (
    <div class={props.class}>
      {[...options].map(([key, label]) => (
        <label key={key} class={classes(css.option, selected.includes(key) && css.chosen)}>
          {label}
          <Checkbox value={selected.includes(key)} onChanged={(isChecked) => toggle(key, isChecked)} />
        </label>
      ))}
    </div>
  );
}
