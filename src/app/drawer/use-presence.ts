import { useEffect, useState } from "preact/hooks";

/** True while something is shown, and for as long afterwards as it takes to leave. */
export function usePresence(isShown: boolean, leavingTime: number) {
  const [wasShown, setWasShown] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setWasShown(isShown), isShown ? 0 : leavingTime);
    return () => clearTimeout(timer);
  }, [isShown, leavingTime]);
  return isShown || wasShown;
}
