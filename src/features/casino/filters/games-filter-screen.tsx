/*
 * Lets the player edit sorting, themes and providers before putting them in force. Opening the
 * screen prepares the pending options in the shared state, each choice is written there, and Apply
 * moves them over and closes. Cancel only closes, and the leftover edits go when the next visit
 * starts.
 */
import { useState } from "preact/hooks";
import type { ScreenProps } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { CustomElevationButton, LumoraAppBar, OutlinedButton } from "#/ui";
import css from "./filters.module.css";
import { SearchOptionChoices, SearchOptionMenu } from "./search-option-menu";
import { searchOptions, SearchOptionState } from "./search-option-state";

function beginVisit() {
  const state = SearchOptionState.instance;
  state.initSearchOptionModel();
  // Not awaited, so the screen can show before the options are complete.
  void state.completeFilteringOptions();
  return state;
}

/** Edits a copy of the applied filters, which every visit takes anew; only Apply puts it in force. */
export default function GamesFilterScreen({ close }: ScreenProps<"gamesFilterRoute">) {
  const texts = LumoraLocale.current;
  // Passed as an initialiser, `beginVisit` runs once per mount. Called on every render, it would
  // throw away the choices made so far.
  const [state] = useState(beginVisit);
  // Turns true at the first choice and stays so, even if the player then picks the old values
  // again.
  const [hasChanges, setHasChanges] = useState(false);
  const [pending, open] = [state.pendingOptions.value, state.dropdownVisibility.value];

  function apply() {
    state.updateSearchOptionFromSelectedData();
    close();
  }
  const buttons = (
    <div class={css.buttons}>
      <OutlinedButton onPressed={() => close()}>{texts.gamesFilterScreenCancelButtonText}</OutlinedButton>
      <CustomElevationButton testId="gamesFilterApplyButton" isEnabled={hasChanges} onPressed={apply}>
        {texts.gamesFilterScreenApplyButtonText}
      </CustomElevationButton>
    </div>
  );

  // Sorting always passes a count of 0, since it is a single pick and a number after its title
  // would say nothing.
  return (
    <LumoraAppBar screenName="gamesFilter" title={texts.gamesFilterScreenAppBarTitleText} footer={buttons} isNarrow>
      {searchOptions.map((option) => (
        <section key={option} class={css.group}>
          <SearchOptionMenu
            option={option}
            isFilterScreen
            isOpen={open[option]}
            count={option === "sort" ? 0 : pending[option].length}
            onPressed={() => state.toggleSearchOptionDropdown(option)}
          />
          {open[option] && (
            <div class={css.panel}>
              <SearchOptionChoices
                option={option}
                values={pending[option]}
                onChanged={(values) => {
                  setHasChanges(true);
                  state.selectSearchOption(option, values);
                }}
              />
            </div>
          )}
        </section>
      ))}
    </LumoraAppBar>
  );
}
