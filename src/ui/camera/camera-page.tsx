import { useLayoutEffect, useRef, useState } from "preact/hooks";
import { delay } from "#/core";
import type { Closable } from "#/navigation";
import {
  type Camera,
  type CameraFacing,
  captureFrame,
  lockOrientation,
  log,
  setDeviceOrientations,
  watchDeviceTurn,
} from "#/platform";
import { UtilsLocale } from "#/texts";
import { IconButton } from "../buttons/buttons";
import { buildSnackBar } from "../snack-bars/snack-bar";
import { CenteredSpinner } from "../waiting/spinner";
import css from "./camera-page.module.css";
import { firstZoom, type FlashMode, nextFlashMode, nextZoom, uprightTurn } from "./camera-rules";
import { useCamera } from "./use-camera";

const flashIcons = { off: "ui/flash_off", always: "ui/flash_on", torch: "ui/torch" };
/** The flash is the torch, lit for as long as the exposure needs to follow. */
const flashLead = 400;

/** Closes with the picture, turned upright, or with nothing. */
export default function CameraPage({ close }: Closable<File>) {
  const [side, setSide] = useState<CameraFacing>("back");
  const camera = useCamera(side, () => {
    close();
    buildSnackBar(UtilsLocale.current.cameraUnavailable, "error");
  });
  useLayoutEffect(() => {
    lockOrientation("portrait-primary");
    return setDeviceOrientations;
  }, []);

  return (
    <div class={css.page} data-theme="dark" data-testid="cameraPage">
      {camera ? (
        <Viewfinder
          key={camera}
          camera={camera}
          onPicture={close}
          onSwitch={() => setSide(side === "back" ? "front" : "back")}
        />
      ) : (
        <CenteredSpinner />
      )}
      <IconButton icon="close" label={UtilsLocale.current.close} class={css.close} onPressed={() => close()} />
    </div>
  );
}

interface Props {
  camera: Camera;
  onPicture: (file: File) => void;
  onSwitch: () => void;
}

function Viewfinder({ camera, onPicture, onSwitch }: Props) {
  const video = useRef<HTMLVideoElement>(null!);
  const [zoom, setZoom] = useState(firstZoom(camera.maxZoom));
  const [flashMode, setFlashMode] = useState<FlashMode>("off");
  const [quarterTurns, setQuarterTurns] = useState(0);
  const [canShoot, setCanShoot] = useState(false);
  const texts = UtilsLocale.current;

  useLayoutEffect(() => {
    video.current.srcObject = camera.stream;
    return watchDeviceTurn(setQuarterTurns);
  }, [camera]);
  useLayoutEffect(() => void camera.adjust({ zoom }), [camera, zoom]);
  useLayoutEffect(() => void camera.adjust({ torch: flashMode === "torch" }), [camera, flashMode]);

  async function shoot() {
    setCanShoot(false);
    try {
      if (flashMode === "always") await camera.adjust({ torch: true }).then(() => delay(flashLead));
      onPicture(await captureFrame(video.current, uprightTurn(quarterTurns, camera.facing)));
    } catch (error) {
      log.warn("No picture was taken", error);
      await camera.adjust({ torch: flashMode === "torch" });
      setCanShoot(true);
    }
  }

  return (
    <>
      <video
        ref={video}
        class={css.preview}
        data-facing={camera.facing}
        autoplay
        muted
        playsinline
        onPlaying={() => setCanShoot(true)}
      />
      <div class={css.controls} style={{ "--turn": `${quarterTurns * 90}deg` }}>
        {camera.maxZoom > 1 && (
          <button type="button" class={css.zoom} onClick={() => setZoom(nextZoom(zoom, camera.maxZoom))}>
            {zoom.toFixed(1)}x
          </button>
        )}
        <IconButton
          icon={flashIcons[flashMode]}
          label={texts.cameraFlash}
          class={css.control}
          isEnabled={camera.hasTorch}
          onPressed={() => setFlashMode(nextFlashMode[flashMode])}
        />
        <button
          type="button"
          class={css.shutter}
          aria-label={texts.cameraShutter}
          disabled={!canShoot}
          onClick={shoot}
        />
        <IconButton icon="ui/camera_switch" label={texts.cameraSwitch} class={css.control} onPressed={onSwitch} />
      </div>
    </>
  );
}
