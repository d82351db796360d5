import { useLayoutEffect, useRef, useState } from "preact/hooks";
import { useSubscription } from "#/core";
import { appLifecycleSubject, Camera, type CameraFacing, isForeground, log } from "#/platform";

/** Keeps a camera running while the view is mounted and the app is in front; undefined while it starts. */
export function useCamera(side: CameraFacing, onFailure: () => void) {
  const [camera, setCamera] = useState<Camera>();
  const [isInFront, setInFront] = useState(isForeground);
  const failed = useRef(onFailure);
  failed.current = onFailure;
  useSubscription(appLifecycleSubject, () => setInFront(isForeground()));

  useLayoutEffect(() => {
    if (!isInFront) return undefined;
    let isWanted = true;
    let running: Camera | undefined;
    Camera.open(side).then(
      (opened) => (isWanted ? setCamera((running = opened)) : opened.close()),
      (error: unknown) => {
        log.warn("The camera did not start", error);
        if (isWanted) failed.current();
      },
    );
    return () => {
      isWanted = false;
      running?.close();
      setCamera(undefined);
    };
  }, [side, isInFront]);
  return camera;
}
