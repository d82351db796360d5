import { Brand, settings } from "#/config";
import { openExternally } from "#/platform";
import { LumoraLocale } from "#/texts";
import { Spinner, SvgIcon, TextButton } from "#/ui";
import { formatMetres } from "../list/agency";
import { AgencyOpeningHours } from "../list/agency-opening-hours";
import { AgencyMapModel } from "./agency-map-model";
import css from "./map.module.css";

/** Hangs under the marker of the selected agency. */
export function AgencyPanel() {
  const model = AgencyMapModel.instance;
  if (!model.isAgencyInfoVisible.value) return null;
  const [agency, metres, { x, y }] = [model.selectedAgency.value, model.routeDistance.value, model.infoPosition.value];

  return (
    <section
      class={css.panel}
      style={{ translate: `${x}px ${y}px` }}
      aria-label={agency.city}
      data-testid="agencyPanel"
    >
      <header>
        <h2 class="cut">{agency.city}</h2>
        {metres !== 0 && <SvgIcon name="ui/map_marker" size={16} />}
        {metres < 0 && <Spinner size={16} />}
        {metres > 0 && <span>{formatMetres(metres)}</span>}
      </header>
      <p>{agency.address}</p>
      <AgencyOpeningHours agency={agency} />
      <TextButton onPressed={() => openExternally(`${settings.directionsLink}${agency.latitude},${agency.longitude}`)}>
        {LumoraLocale.current.agencyMapNavigateToAgencyButtonText(Brand.fromEnvironment().cageCode)}
      </TextButton>
    </section>
  );
}
