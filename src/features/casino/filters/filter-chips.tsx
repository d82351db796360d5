/*
 * Shows the filters in force as removable chips, and nothing when none narrows the games. Names
 * and selection come from the shared `SearchOptionState`; a tap applies the shorter list there,
 * then calls `onRemoved`.
 */
import { LumoraLocale } from "#/texts";
import { classes, SvgIcon } from "#/ui";
import css from "./filters.module.css";
import { SearchOptionState, SelectedOptionsData } from "./search-option-state";

/** The applied themes and providers; a tap takes one off. */
export function FilterChips({ onRemoved, testId }: { onRemoved: () => unknown; testId?: string }) {
  const state = SearchOptionState.instance;
  const selected = state.selectedOptions.value;
  if (!SelectedOptionsData.narrows(selected)) return null;

  function chipOf(option: "theme" | "provider", id: string) {
    // An id whose name is not among the choices is shown as it is.
    const name = state.choices.value[option].get(id) ?? id;
    function remove() {
      // `toSpliced` copies, so the list held in the state is not altered: taking "4" from ["4",
      // "9"] applies ["9"].
      state.applySearchOption(option, selected[option].toSpliced(selected[option].indexOf(id), 1));
      onRemoved();
    }
    return (
      <button
        key={option + id}
        type="button"
        class={classes(css.chip, "tap")}
        aria-label={LumoraLocale.current.searchScreenRemoveLabel(name)}
        onClick={remove}
      >
        {name}
        <SvgIcon name="close" size={16} />
      </button>
    );
  }

  return (
    <div class={css.chips} data-testid={testId}>
      {selected.theme.map((id) => chipOf("theme", id))}
      {selected.provider.map((id) => chipOf("provider", id))}
    </div>
  );
}
