import { useEffect, useRef } from "preact/hooks";
import { Brand } from "#/config";
import { PlaceSuggestions } from "#/features/agencies";
import { LumoraLocale, UtilsLocale } from "#/texts";
import { CenteredSpinner, IconButton, InputField, NoDataPlaceholder } from "#/ui";
import { OrDivider } from "../../methods/provider-choice";
import { NewWithdrawalCasinoItemWidget } from "./agency-card";
import type { AgencyChoice } from "./agency-choice";
import css from "./agency-page.module.css";

type Props = { choice: AgencyChoice };

function AgencyStrip({ choice }: Props) {
  const strip = useRef<HTMLUListElement>(null);
  const agencies = choice.otherAgencies.value;
  const leader = agencies[0]?.shopId;
  useEffect(() => strip.current?.scrollTo({ left: 0 }), [leader]);
  if (agencies.length === 0) return <NoDataPlaceholder message={LumoraLocale.current.newWithdrawalNoData} />;
  return (
    <ul ref={strip} class={css.strip} data-testid="withdrawalAgencies">
      {agencies.map((agency) => (
        <li key={agency.shopId}>
          <NewWithdrawalCasinoItemWidget choice={choice} agency={agency} />
        </li>
      ))}
    </ul>
  );
}

export function NewWithdrawalCasinoSelectorScreen({ choice, onShowMap }: Props & { onShowMap: () => unknown }) {
  const input = useRef<HTMLInputElement>(null);
  const texts = LumoraLocale.current;
  const { cageCode } = Brand.fromEnvironment();
  const [isLoading, favourite] = [choice.isLoading.value, choice.favouriteAgency.value];

  function submit() {
    input.current?.blur();
    return choice.submitSearch();
  }

  return (
    <div class={css.selector}>
      <h2>{texts.newWithdrawalFindAnAgency(cageCode)}</h2>
      <div class={css.search}>
        <InputField
          controller={choice.searchText}
          focusNode={input}
          labelText={texts.withdrawalScreenSearchCityOrStreetText}
          keyboardType="search"
          textInputAction="search"
          autofillHints="off"
          enabled={!isLoading}
          onClear={() => choice.search()}
          onChanged={(_message, _text, submitted) => submitted && submit()}
        />
        <IconButton
          icon="ui/location"
          size={28}
          label={UtilsLocale.current.map}
          isEnabled={!isLoading}
          onPressed={onShowMap}
        />
      </div>
      <PlaceSuggestions class={css.places} onChosen={(place) => choice.choosePlace(place)} />
      {favourite && !isLoading && (
        <section data-testid="favouriteAgency">
          <h2>{texts.newWithdrawalSelectFavourite(cageCode)}</h2>
          <NewWithdrawalCasinoItemWidget choice={choice} agency={favourite} isFavouriteCard />
        </section>
      )}
      <OrDivider />
      <h2>{texts.newWithdrawalSelectOther(cageCode)}</h2>
      {isLoading ? <CenteredSpinner /> : <AgencyStrip choice={choice} />}
    </div>
  );
}
