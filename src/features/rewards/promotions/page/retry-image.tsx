import { useEffect, useRef, useState } from "preact/hooks";
import { useIsOnTop } from "#/navigation";
import { RemoteImage } from "#/ui";

const pause = 2000;
const attemptLimit = 30_000;
const totalLimit = 3_600_000;

/** Stands in for a picture that has failed, and asks for another try while its screen is shown. */
function Pause({ onEnd }: { onEnd: () => void }) {
  const isOnTop = useIsOnTop();
  useEffect(() => {
    const timer = isOnTop ? setTimeout(onEnd, pause) : undefined;
    return () => clearTimeout(timer);
  }, [isOnTop, onEnd]);
  return null;
}

/** Fails a download that hangs. The time counts from when the picture is seen, as it is not fetched long before. */
function limitAttempt(image: HTMLImageElement) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const giveUp = () => !image.complete && (image.src = "");
  const observer = new IntersectionObserver((sightings) => {
    if (sightings.some(({ isIntersecting }) => isIntersecting)) timer ??= setTimeout(giveUp, attemptLimit);
  });
  observer.observe(image);
  return () => {
    observer.disconnect();
    clearTimeout(timer);
  };
}

/** A picture of the content platform, which is tried again for an hour. It fills its parent. */
export function RetryImage(props: { src: string; position?: string; eager?: boolean }) {
  const [attempt, setAttempt] = useState(1);
  const [deadline] = useState(() => Date.now() + totalLimit);
  const box = useRef<HTMLSpanElement>(null);
  useEffect(() => {
    const image = box.current?.querySelector("img");
    return image ? limitAttempt(image) : undefined;
  }, [attempt, props.src]);

  const tryAgain = () => Date.now() < deadline && setAttempt(attempt + 1);
  const fallback = props.src ? <Pause onEnd={tryAgain} /> : undefined;
  return (
    <span ref={box} style={{ display: "contents" }}>
      <RemoteImage key={attempt} {...props} fallback={fallback} />
    </span>
  );
}
