import { useEffect, useRef, useState } from "preact/hooks";
import { Brand } from "#/config";
import { LumoraLocale } from "#/texts";
import { CarouselSliderWidget, CenteredSpinner, InputField, OutlinedButton, panelTheme, SvgIcon } from "#/ui";
import { Agency } from "../list/agency";
import { AgencyOpeningHours } from "../list/agency-opening-hours";
import { PlaceSuggestions } from "../location/place-suggestions";
import { AgencySelectorModel } from "./agency-selector-model";
import css from "./agency-selector.module.css";

interface Props {
  agencies: readonly Agency[];
  onOpenAgency: (agency: Agency) => unknown;
}

/** Finds an agency by a text, by a suggested place or by the player's position. */
export function AgencySelector({ agencies, onOpenAgency }: Props) {
  const [model] = useState(() => new AgencySelectorModel(agencies));
  useEffect(() => () => model.dispose(), [model]);
  const input = useRef<HTMLInputElement>(null);
  const texts = LumoraLocale.current;
  const brand = Brand.fromEnvironment();
  const shown = model.shownAgencies.value;

  return (
    <div class={css.selector} onTouchMove={({ target }) => target === input.current || input.current?.blur()}>
      {/* What the typing finds stands under the field, where the keyboard would cover it. */}
      <div class={css.form} onInput={({ currentTarget }) => currentTarget.scrollIntoView({ block: "start" })}>
        <p>
          {brand.is("PLV") ? texts.agencyScreenSelectorTextPelvora : texts.agencySelectorSearchAgency(brand.cageCode)}
        </p>
        <OutlinedButton size="medium" class={css.locate} onPressed={() => model.locateNearbyAgencies()}>
          <SvgIcon name={brand.is("PLV") ? "ui/my_location" : "ui/map_marker"} size={18} />
          {texts.withdrawalScreenLocateAgencyText(brand.cageCode)}
        </OutlinedButton>
        <p>
          <SvgIcon name="info" size={16} />
          {texts.agencyScreenPermissionInfo}
        </p>
        <InputField
          controller={model.searchText}
          focusNode={input}
          labelText={texts.withdrawalScreenSearchCityOrStreetText}
          textInputAction="search"
          onChanged={(_message, _text, submitted) => submitted && input.current?.blur()}
          testId="agencySearchField"
        />
        <PlaceSuggestions
          class={css.suggestions}
          onChosen={(place) => {
            input.current?.blur();
            void model.chooseSuggestion(place);
          }}
        />
      </div>
      <div class={css.results}>
        {model.isLoading.value && <CenteredSpinner />}
        {!model.isLoading.value && shown.length > 0 && (
          <CarouselSliderWidget
            key={model.answers.value}
            items={shown}
            itemBuilder={(agency) => <AgencyCard agency={agency} onTap={() => onOpenAgency(agency)} />}
            height="auto"
            viewportFraction={0.8}
            align="start"
            endless={false}
            autoPlay={false}
            testId="featuredListWidgetCarouselKey"
          />
        )}
        {!model.isLoading.value && shown.length === 0 && <p>{texts.newWithdrawalNoData}</p>}
      </div>
    </div>
  );
}

function AgencyCard({ agency, onTap }: { agency: Agency; onTap: () => unknown }) {
  return (
    <button type="button" class={css.card} data-theme={panelTheme} data-shop={agency.shopId} onClick={onTap}>
      <span class={css.heading}>
        <strong class="cut">{agency.city}</strong>
        {agency.distance > 0 && (
          <>
            <SvgIcon name="ui/map_marker" size={16} />
            {Agency.formattedDistance(agency)}
          </>
        )}
      </span>
      <span class={css.address}>{agency.address}</span>
      <AgencyOpeningHours agency={agency} />
    </button>
  );
}
