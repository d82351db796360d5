import { Chip, ChipRow, classes } from "#/ui";
import css from "./chip-list-widget.module.css";

interface Props {
  labels: readonly string[];
  selectedIndex: number;
  onSelected: (index: number) => unknown;
  /** The taller, borderless chips of the calendar's day bar. */
  isDayBar?: boolean;
  class?: string;
}

export function ChipListWidget({ labels, selectedIndex, onSelected, isDayBar, class: name }: Props) {
  return (
    <ChipRow class={classes(isDayBar ? css.days : css.filters, name)} selectedIndex={selectedIndex}>
      {labels.map((label, at) => (
        <Chip key={at} isSelected={at === selectedIndex} onPressed={() => onSelected(at)}>
          {label}
        </Chip>
      ))}
    </ChipRow>
  );
}
