import { useEffect, useState } from "preact/hooks";
import { useIsOnTop } from "#/navigation";
import { RemoteImage } from "#/ui";

const pause = 2000;
const attempts = 1800;

/** Stands in for a picture that has failed, and asks for another try while its screen is shown. */
function Pause({ onEnd }: { onEnd: () => void }) {
  const isOnTop = useIsOnTop();
  useEffect(() => {
    const timer = isOnTop ? setTimeout(onEnd, pause) : undefined;
    return () => clearTimeout(timer);
  }, [isOnTop, onEnd]);
  return null;
}

/** A picture of the content platform, which is tried again for an hour. It fills its parent. */
export function RetryImage(props: { src: string; position?: string; eager?: boolean }) {
  const [attempt, setAttempt] = useState(1);
  const fallback = props.src && attempt < attempts ? <Pause onEnd={() => setAttempt(attempt + 1)} /> : undefined;
  return <RemoteImage key={attempt} {...props} fallback={fallback} />;
}
