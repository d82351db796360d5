import { effect } from "@preact/signals";
import type { ComponentChildren } from "preact";
import { useLayoutEffect, useRef } from "preact/hooks";
import { UtilsLocale } from "#/texts";
import { classes, IconButton } from "#/ui";
import { AgencyMapModel, zoomLevels } from "./agency-map-model";
import { LeafletMap } from "./leaflet-map";
import css from "./map.module.css";

interface Props {
  /** The model has its controller by now: the camera can be moved. */
  onMapCreated?: () => unknown;
  onCameraIdle?: () => unknown;
  /** Lie over the map. */
  children?: ComponentChildren;
  /** Gives the height; without it the map fills what is left of a column. */
  class?: string;
}

/** Draws `AgencyMapModel`. A tap on a marker selects its agency, and one beside them hides the agency's panel. */
export default function AgencyMap(props: Props) {
  const model = AgencyMapModel.instance;
  const box = useRef<HTMLDivElement>(null!);
  const latest = useRef(props);
  latest.current = props;

  useLayoutEffect(() => {
    const map = new LeafletMap(box.current, model.cameraPosition, {
      move: () => model.setScreenPositions(),
      moveend: () => latest.current.onCameraIdle?.(),
      click: () => model.hideAgencyInfo(),
    });
    const stopDrawing = effect(() => {
      const pins = model.markers.value.map((agency) => ({
        position: agency,
        label: `${agency.city}, ${agency.address}`,
        onTap: () => model.selectAgency(agency),
      }));
      map.show(pins, model.playerPosition.value);
    });
    model.mapController = map;
    latest.current.onMapCreated?.();
    return () => {
      stopDrawing();
      map.dispose();
      if (model.mapController !== map) return;
      model.mapController = undefined;
      model.hideAgencyInfo();
    };
  }, [model]);

  const texts = UtilsLocale.current;
  const player = model.playerPosition.value;
  return (
    <div class={classes(css.frame, props.class)} data-testid="agencyMap">
      <div ref={box} class={css.map} />
      <div class={css.controls}>
        {player && (
          <IconButton
            icon="ui/my_location"
            label={texts.myLocation}
            onPressed={() => model.mapController?.animateCamera({ target: player, zoom: zoomLevels.district })}
          />
        )}
        <IconButton icon="ui/plus" label={texts.zoomIn} onPressed={() => model.mapController?.zoomBy(1)} />
        <IconButton icon="ui/minus" label={texts.zoomOut} onPressed={() => model.mapController?.zoomBy(-1)} />
      </div>
      {props.children}
    </div>
  );
}
