import { batch, signal } from "@preact/signals";
import type { Brand } from "#/config";
import { BaseModel, instanceOf, latestWins } from "#/core";
import { type Coordinates, getPosition, type PositionFailure } from "#/platform";
import { Agency } from "../list/agency";
import { AgencyListModel } from "../list/agency-list-model";
import { calculateDistances } from "../location/calculate-distances";
import { DirectionsDataProvider } from "../location/directions-data-provider";
import { showLocationOffDialog } from "../location/nearby-agencies";
import type { CameraPosition, MapController } from "./map-controller";

export type LocationState = "locationAvailable" | PositionFailure;

export const zoomLevels = { town: 12, district: 14.2, street: 18 };

/** The map of agencies, on the map screen and in the cash withdrawal. */
export class AgencyMapModel extends BaseModel {
  static get instance() {
    return instanceOf(this);
  }

  /** Where a new map opens. */
  cameraPosition: CameraPosition = { target: { latitude: 0, longitude: 0 }, zoom: 0 };
  /** The player and the nearest agency, or all agencies while nobody knows where he is. */
  bounds: readonly Coordinates[] | undefined;
  /** Set while a map is on screen. */
  mapController: MapController | undefined;

  readonly playerPosition = signal<Coordinates | undefined>(undefined);
  readonly markers = signal<readonly Agency[]>([]);
  readonly selectedAgency = signal(Agency.initial);
  /** Of the selected agency, in pixels on the map. */
  readonly infoPosition = signal({ x: 0, y: 0 });
  readonly isAgencyInfoVisible = signal(false);
  /** By road, in metres; -1 while it is asked for, 0 when it cannot be had. */
  readonly routeDistance = signal(-1);

  readonly #newestLoad = latestWins();
  /** Stands for the tap whose camera move and route are awaited. */
  #selection: object | undefined;

  /**
   * Builds the markers and the camera from the agencies of `brands`, or without them from those already loaded.
   * After "serviceNotEnabled" the player has been told, and the caller closes its screen.
   */
  initialiseAgenciesMapData(brands?: readonly Brand[]): Promise<LocationState> {
    const list = AgencyListModel.instance;
    return this.whileBusy(async () => {
      const load = Promise.all([
        getPosition("best"),
        brands ? list.getAgencyListForWithdrawal(brands) : list.agencies.peek(),
      ]);
      await this.#newestLoad(load, ([position, agencies]) => this.#place(position, agencies));
      const [position] = await load;
      if (position === "serviceNotEnabled") await showLocationOffDialog();
      return typeof position === "object" ? "locationAvailable" : position;
    });
  }

  /** A tap on a marker. The panel shows once the camera has arrived. */
  async selectAgency(agency: Agency) {
    const [selection, player] = [(this.#selection = {}), this.playerPosition.peek()];
    batch(() => {
      this.routeDistance.value = -1;
      this.isAgencyInfoVisible.value = false;
      this.selectedAgency.value = agency;
    });
    const route = player ? DirectionsDataProvider.instance.getRouteDistanceBetween(player, agency) : 0;

    await this.mapController?.animateCamera({ target: agency, zoom: zoomLevels.district });
    if (selection !== this.#selection) return;
    this.setScreenPositions();
    this.isAgencyInfoVisible.value = true;

    const metres = await route;
    if (selection === this.#selection) this.routeDistance.value = metres;
  }

  hideAgencyInfo() {
    this.#selection = undefined;
    this.isAgencyInfoVisible.value = false;
    this.routeDistance.value = -1;
    this.mapController?.zoomBy(-0.2);
  }

  setScreenPositions() {
    if (this.mapController) this.infoPosition.value = this.mapController.screenPositionOf(this.selectedAgency.peek());
  }

  moveCameraToBounds() {
    if (this.bounds?.length) this.mapController?.fit(this.bounds, 100);
  }

  moveCameraToCasino(target: Coordinates) {
    this.mapController?.moveCamera({ target, zoom: zoomLevels.street });
  }

  #place(position: Coordinates | PositionFailure, agencies: readonly Agency[]) {
    const player = typeof position === "object" ? position : undefined;
    const nearest = player && calculateDistances(agencies, player)[0];
    if (player) this.cameraPosition = { target: nearest ?? player, zoom: zoomLevels.town };
    this.bounds = player && nearest ? [player, nearest] : agencies;
    batch(() => {
      this.playerPosition.value = player;
      this.markers.value = agencies;
      this.selectedAgency.value = Agency.initial;
    });
  }
}
