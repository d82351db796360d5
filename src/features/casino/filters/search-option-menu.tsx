/*
 * Supplies the two parts of a filter option: a header button and the choices beneath it. Neither
 * holds state of its own; the parent says what is open and chosen, and hears of taps through
 * callbacks.
 */
import { LumoraLocale } from "#/texts";
import { CheckableOptionsWidget, classes, RadioButtonGroup, SvgIcon } from "#/ui";
import css from "./filters.module.css";
import { type SearchOption, SearchOptionState, sortOptions } from "./search-option-state";

/**
 * The titles are keys into the current texts, looked up at render. `as const` keeps them literal,
 * so they can index the texts.
 */
const menus = {
  sort: { icon: "icons/sort", title: "searchScreenSearchOptionSortingTitleText" },
  theme: { icon: "icons/tematic", title: "searchScreenSearchOptionThemeTitleText" },
  provider: { icon: "icons/options", title: "searchScreenSearchOptionProviderTitleText" },
} as const;

interface MenuProps {
  option: SearchOption;
  isOpen: boolean;
  onPressed: () => void;
  /** How many are chosen, shown after the title. */
  count?: number;
  isFilterScreen?: boolean;
  testId?: string;
}

/** The header that opens and closes the choices of one option. */
export function SearchOptionMenu({ option, isOpen, onPressed, count = 0, isFilterScreen, testId }: MenuProps) {
  // With a count of 2 the title ends in "(2)"; with 0 it stands alone.
  const { icon, title } = menus[option];
  return (
    <button
      type="button"
      class={classes(css.menu, isFilterScreen && css.section)}
      aria-expanded={isOpen}
      data-testid={testId}
      onClick={onPressed}
    >
      <SvgIcon name={icon} size={isFilterScreen ? 25 : 14} />
      <span class="cut" data-testid="searchScreenSearchOptionMenuTitleText">
        {LumoraLocale.current[title] + (count > 0 ? ` (${count})` : "")}
      </span>
      <SvgIcon name="forward" size={12} class={css.arrow} />
    </button>
  );
}

interface ChoicesProps {
  option: SearchOption;
  values: readonly string[];
  onChanged: (values: string[]) => void;
}

/**
 * Sorting is a single pick, so only the first value is read and the new order goes back as a list
 * of one. Both kinds of choice thus report in the same form.
 */
export function SearchOptionChoices({ option, values, onChanged }: ChoicesProps) {
  if (option === "sort")
    return <RadioButtonGroup labels={sortOptions} picked={values[0]} onChanged={(order) => onChanged([order])} />;
  const options = SearchOptionState.instance.choices.value[option];
  return <CheckableOptionsWidget options={options} selected={values} onChanged={onChanged} />;
}
