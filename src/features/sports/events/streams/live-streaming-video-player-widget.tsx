import { useEffect, useLayoutEffect, useRef, useState } from "preact/hooks";
import { useSubscription } from "#/core";
import { NavigationCubit } from "#/features/sports/kit";
import { NavigatorService } from "#/navigation";
import { appLifecycleSubject, isForeground, lockOrientation, setDeviceOrientations } from "#/platform";
import { SportsbookLocale } from "#/texts";
import { IconButton, Spinner } from "#/ui";
import { StreamPlayback } from "./stream-playback";
import css from "./streams.module.css";

/** Sheets and dialogs leave the window in sight; another page does not. */
const isSportsbookShown = () =>
  NavigationCubit.instance.sportsbookTabIndex >= 0 &&
  !NavigatorService.instance.open.value.some((layer, at) => at > 0 && layer.kind === "page");

async function enterFullScreen(video: HTMLVideoElement) {
  if (document.fullscreenEnabled) await video.requestFullscreen();
  else video.webkitEnterFullscreen?.();
}

function followFullScreen() {
  if (document.fullscreenElement) lockOrientation("landscape");
  else setTimeout(setDeviceOrientations, 1000);
}

/** Plays while it can be seen, in its window or as picture-in-picture. */
export default function LiveStreamingVideoPlayerWidget({ address }: { address: string }) {
  const video = useRef<HTMLVideoElement>(null!);
  const playback = useRef<StreamPlayback>(undefined);
  const [status, setStatus] = useState<"waiting" | "playing" | "paused" | "failed">("waiting");
  const [isInPip, setInPip] = useState(false);
  const [isResumed, setResumed] = useState(isForeground);
  useSubscription(appLifecycleSubject, () => setResumed(isForeground()));
  const isSeen = (isSportsbookShown() && isResumed) || isInPip;

  useLayoutEffect(() => {
    const own = (playback.current = new StreamPlayback(video.current, address, setStatus));
    return () => own.dispose();
  }, [address]);
  useEffect(() => (isSeen ? start() : playback.current?.pause()), [address, isSeen]);

  useLayoutEffect(() => {
    const element = video.current;
    const followPip = () => setInPip(document.pictureInPictureElement === element);
    element.addEventListener("enterpictureinpicture", followPip);
    element.addEventListener("leavepictureinpicture", followPip);
    element.addEventListener("fullscreenchange", followFullScreen);
    return () => void (document.pictureInPictureElement === element && document.exitPictureInPicture());
  }, []);

  function start() {
    setStatus("waiting");
    void playback.current?.start();
  }

  const texts = SportsbookLocale.current;
  const isRunning = status === "playing" || status === "waiting";
  const ignoreRefusal = (request: Promise<unknown>) => request.catch(() => undefined);
  return (
    <>
      {/* oxlint-disable-next-line jsx-a11y/media-has-caption -- the streams come without captions */}
      <video
        ref={video}
        playsInline
        data-testid="streaming-widget-key"
        onPlaying={() => setStatus("playing")}
        // It may come after the failure that stopped the video.
        onWaiting={() => video.current.paused || setStatus("waiting")}
        onPause={() => setStatus((before) => (before === "failed" ? before : "paused"))}
        onError={() => setStatus("failed")}
      />
      {status === "waiting" && <Spinner />}
      {status === "failed" && <p role="alert">{texts.couldNotStartStreamingText}</p>}
      <div class={css.controls}>
        <IconButton
          icon={isRunning ? "ui/pause" : "ui/play"}
          size={20}
          label={isRunning ? texts.streamingPause : texts.streamingPlay}
          onPressed={() => (isRunning ? playback.current?.pause() : start())}
        />
        {document.pictureInPictureEnabled && (
          <IconButton
            icon="ui/picture_in_picture"
            size={20}
            label={texts.streamingPictureInPicture}
            onPressed={() => ignoreRefusal(video.current.requestPictureInPicture())}
          />
        )}
        {(document.fullscreenEnabled || "webkitEnterFullscreen" in HTMLVideoElement.prototype) && (
          <IconButton
            icon="ui/full_screen"
            size={20}
            label={texts.streamingFullScreen}
            onPressed={() => ignoreRefusal(enterFullScreen(video.current))}
          />
        )}
      </div>
    </>
  );
}
