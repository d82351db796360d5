import { useLoad } from "#/core";
import { Agency, AgencyMapModel, loadAgencyMap } from "#/features/agencies";
import { PlexeonSystemNotificationWidget } from "#/features/content";
import { lazyView } from "#/navigation";
import { CenteredSpinner } from "#/ui";
import { SelectedAgencyCard } from "./agency-card";
import type { AgencyChoice } from "./agency-choice";
import css from "./agency-page.module.css";

const AgencyMap = lazyView(loadAgencyMap);

/** Opens on the selected agency, or else on the nearest. A tapped marker is selected once the camera rests on it. */
export function AgencyMapView({ choice }: { choice: AgencyChoice }) {
  const map = AgencyMapModel.instance;
  const [{ status }] = useLoad(() => map.initialiseAgenciesMapData());

  function start() {
    // Also for a player whose position is not known.
    map.markers.value = choice.allAgencies.peek();
    const agency = choice.selectedAgency.peek() ?? choice.allAgencies.peek()[0];
    if (!agency) return;
    choice.setSelectedAgency(agency);
    map.selectedAgency.value = agency;
    map.moveCameraToCasino(agency);
  }

  function takeTappedAgency() {
    const agency = map.selectedAgency.peek();
    if (Agency.isInitialized(agency)) choice.setSelectedAgency(agency);
  }

  const selected = choice.selectedAgency.value;
  return (
    <div class={css.mapView}>
      <div class={css.map}>
        {status === "loading" ? (
          <CenteredSpinner />
        ) : (
          <AgencyMap onMapCreated={start} onCameraIdle={takeTappedAgency}>
            <PlexeonSystemNotificationWidget page="agencies" />
          </AgencyMap>
        )}
      </div>
      {selected && <SelectedAgencyCard agency={selected} />}
    </div>
  );
}
