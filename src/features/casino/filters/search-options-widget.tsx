/*
 * Renders a button for each search option, at most one open list of choices below them, and the
 * chips. The selection lives in the shared SearchOptionState; only the open menu and a counter of
 * removals are kept here. A change reaches the shared state first and is then reported through
 * onOptionsChanged.
 */
import { useState } from "preact/hooks";
import { FilterChips } from "./filter-chips";
import css from "./filters.module.css";
import { SearchOptionChoices, SearchOptionMenu } from "./search-option-menu";
import { type SearchOption, searchOptions, SearchOptionState } from "./search-option-state";

const testIds = {
  sort: ["SortingItem", "SortingRadioButtonGroup"],
  theme: ["ThemeItem", "ThemeCheckBoxGroup"],
  provider: ["ProviderItem", "ProviderCheckBoxGroup"],
} as const;

/** The search's three menus. Every choice applies at once. */
export function SearchOptionsWidget({ onOptionsChanged }: { onOptionsChanged: () => unknown }) {
  const state = SearchOptionState.instance;
  // Undefined means that no menu is open, which is also where a second press on the open one
  // leads.
  const [open, setOpen] = useState<SearchOption>();
  // The check boxes keep their own ticks, so they start afresh when a chip takes one away.
  const [removals, setRemovals] = useState(0);

  return (
    <div data-testid="searchScreenSearchOptionsWidget">
      <div class={css.menus}>
        {searchOptions.map((option) => (
          <SearchOptionMenu
            key={option}
            option={option}
            isOpen={open === option}
            testId={`searchScreenSearchOptionMenu${testIds[option][0]}`}
            onPressed={() => setOpen(open === option ? undefined : option)}
          />
        ))}
      </div>
      {open && (
        <div key={open} class={css.dropdown} data-testid="searchScreenSearchOptionsDropdownContainer">
          <div data-testid={`searchScreenSearchOptionMenu${testIds[open][1]}`}>
            <SearchOptionChoices
              key={removals}
              option={open}
              values={state.selectedOptions.value[open]}
              onChanged={(values) => {
                state.applySearchOption(open, values);
                // Comes after the write, so that a caller who reads selectedOptions now finds the
                // new values.
                onOptionsChanged();
              }}
            />
          </div>
        </div>
      )}
      <FilterChips
        onRemoved={() => {
          // The count is the key of SearchOptionChoices: going from 0 to 1 mounts it anew with the
          // current values.
          setRemovals(removals + 1);
          onOptionsChanged();
        }}
      />
    </div>
  );
}
