import * as L from "leaflet";
import "leaflet/dist/leaflet.css";
import { settings } from "#/config";
import type { Coordinates } from "#/platform";
import css from "./map.module.css";
import { type CameraPosition, type MapController, onTheGlobe } from "./map-controller";

export interface Pin {
  position: Coordinates;
  label: string;
  onTap: () => unknown;
}

const pinIcon = L.divIcon({
  className: css.pin,
  iconSize: [44, 44],
  iconAnchor: [22, 44],
  html: `<svg viewBox="0 0 44 44" aria-hidden="true"><path d="M22 43C16 34 9 28 9 19a13 13 0 0 1 26 0c0 9-7 15-13 24Z"/><circle cx="22" cy="19" r="4.5"/></svg>`,
});
const playerIcon = L.divIcon({ className: css.player, iconSize: [18, 18] });

function latLngOf(point: Coordinates) {
  const { latitude, longitude } = onTheGlobe(point);
  return L.latLng(latitude, longitude);
}

const mayAnimate = () => !matchMedia("(prefers-reduced-motion: reduce)").matches;

/** The only place that knows the map library. */
export class LeafletMap implements MapController {
  readonly #map: L.Map;
  readonly #pins: L.LayerGroup;
  readonly #resizes: ResizeObserver;

  constructor(box: HTMLElement, start: CameraPosition, on: Record<"move" | "moveend" | "click", () => unknown>) {
    // The library's zoom transition ends by a timer, which fails on a map that has been removed meanwhile.
    const options = { zoomSnap: 0, minZoom: 2, zoomControl: false, zoomAnimation: false, fadeAnimation: false };
    this.#map = L.map(box, { ...options, center: latLngOf(start.target), zoom: start.zoom }).on(on);
    this.#map.attributionControl.setPrefix(false);
    L.tileLayer(settings.mapTiles, { maxZoom: 19, attribution: settings.mapAttribution, className: css.tiles }).addTo(
      this.#map,
    );
    this.#pins = L.layerGroup().addTo(this.#map);
    this.#resizes = new ResizeObserver(() => this.#map.invalidateSize());
    this.#resizes.observe(box);
  }

  show(pins: readonly Pin[], player: Coordinates | undefined) {
    this.#pins.clearLayers();
    if (player) L.marker(latLngOf(player), { icon: playerIcon, interactive: false, keyboard: false }).addTo(this.#pins);
    for (const { position, label, onTap } of pins) {
      L.marker(latLngOf(position), { icon: pinIcon, title: label })
        .on("click", onTap)
        .on("keypress", ({ originalEvent }) => originalEvent.key === "Enter" && onTap())
        .addTo(this.#pins);
    }
  }

  moveCamera({ target, zoom }: CameraPosition) {
    this.#map.setView(latLngOf(target), zoom, { animate: false });
  }

  animateCamera({ target, zoom }: CameraPosition) {
    return new Promise<void>((arrived) => {
      this.#map.stop().once("moveend", () => arrived());
      this.#map.flyTo(latLngOf(target), zoom, { animate: mayAnimate(), duration: 0.8 });
    });
  }

  zoomBy(step: number) {
    this.#map.flyTo(this.#map.getCenter(), this.#map.getZoom() + step, { animate: mayAnimate(), duration: 0.2 });
  }

  fit(points: readonly Coordinates[], padding: number) {
    this.#map.fitBounds(L.latLngBounds(points.map(latLngOf)), { padding: [padding, padding], animate: false });
  }

  screenPositionOf(point: Coordinates) {
    return this.#map.latLngToContainerPoint(latLngOf(point));
  }

  dispose() {
    this.#resizes.disconnect();
    this.#map.off("move moveend click").remove();
  }
}
