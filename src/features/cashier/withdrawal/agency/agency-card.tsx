import { Brand } from "#/config";
import { Agency } from "#/features/agencies";
import { useLayer } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { classes, OutlinedButton, showCustomDialog, SvgIcon } from "#/ui";
import css from "./agency-card.module.css";
import type { AgencyChoice } from "./agency-choice";

function AgencyFacts({ agency, isSelected = false }: { agency: Agency; isSelected?: boolean }) {
  return (
    <>
      <span class={css.head}>
        <b class="cut">{Agency.cityName(agency)}</b>
        {agency.distance > 0 && (
          <>
            <SvgIcon name="common/icons/location_pin" size={14} />
            {Agency.formattedDistance(agency)}
          </>
        )}
        {isSelected && <SvgIcon name="check-circle" size={20} class={css.check} />}
      </span>
      <span class={css.address}>{agency.address}</span>
      <span class={css.hours}>
        <b class={classes(css.pill, Agency.isOpen(agency) && css.open)}>{Agency.agencyOpeningHours(agency)}</b>
        {!Agency.isNonStop(agency) &&
          `${LumoraLocale.current.newWithdrawalAgencyProgram}: ${Agency.casinoProgram(agency)}`}
      </span>
    </>
  );
}

export const SelectedAgencyCard = ({ agency }: { agency: Agency }) => (
  <p class={css.card} data-theme="light" data-testid="selectedAgency">
    <AgencyFacts agency={agency} />
  </p>
);

function CloseButton() {
  const { close } = useLayer();
  return (
    <OutlinedButton isRound class={css.close} testId="cancelSetFavouriteAgency" onPressed={() => close()}>
      {LumoraLocale.current.newWithdrawalFavouriteCancel}
    </OutlinedButton>
  );
}

function showFavouriteDialog() {
  const texts = LumoraLocale.current;
  return showCustomDialog("setFavouriteAgencyButton", texts.newWithdrawalFavouriteDescription, "confirmation", {
    title: texts.newWithdrawalFavouriteTitle(Brand.fromEnvironment().cageCode),
    customAnimation: <SvgIcon name="common/icons/heart" size={80} />,
    continueButtonText: texts.newWithdrawalFavouriteSet,
    customButton: <CloseButton />,
    hideCancelButtonSelfExclusion: true,
  });
}

interface Props {
  choice: AgencyChoice;
  agency: Agency;
  isFavouriteCard?: boolean;
}

export function NewWithdrawalCasinoItemWidget({ choice, agency, isFavouriteCard = false }: Props) {
  const isSelected = choice.selectedAgency.value?.shopId === agency.shopId;

  async function toggleFavourite() {
    if (isFavouriteCard) choice.setFavouriteAgency(undefined);
    else if (await showFavouriteDialog()) choice.setFavouriteAgency(agency);
  }

  return (
    <div class={css.item} data-theme="light">
      <button type="button" class={css.card} aria-pressed={isSelected} onClick={() => choice.setSelectedAgency(agency)}>
        <AgencyFacts agency={agency} isSelected={isSelected} />
      </button>
      <button
        type="button"
        class={css.heart}
        aria-label={LumoraLocale.current.newWithdrawalFavouriteTitle(Brand.fromEnvironment().cageCode)}
        aria-pressed={isFavouriteCard}
        onClick={() => void toggleFavourite()}
      >
        <SvgIcon name={`common/icons/favourite_heart${isFavouriteCard ? "_full" : ""}`} size={28} />
      </button>
    </div>
  );
}
