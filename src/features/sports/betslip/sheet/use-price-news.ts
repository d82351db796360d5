import { useEffect, useRef, useState } from "preact/hooks";
import { useIsOnTop } from "#/navigation";
import { SportsbookLocale } from "#/texts";
import { announce } from "#/ui";

/** From one price to the next: a live odd never rests, and each would cut off the last. */
const pause = 5000;

/** By bet; 0 while it is closed. */
export type OfferedOdds = ReadonlyMap<string, number>;

/**
 * Tells who does not see it what the offer has done to the open slip, as a press places the ticket at the new price. That
 * a bet has closed is in the banner, and what the player changes he knows.
 */
export function usePriceNews(odds: OfferedOdds, { price, isSettled }: { price: string; isSettled: boolean }) {
  const isOnTop = useIsOnTop();
  const [isResting, setResting] = useState(false);
  const known = useRef(new Map(odds)).current;

  useEffect(() => {
    for (const [id, odd] of odds) if (!odd || !known.has(id)) known.set(id, odd);
    const moved = [...odds].filter(([id, odd]) => known.get(id) !== odd);
    const isOpen = [...odds.values()].every(Boolean);
    if (!moved.length || !isOpen || !isSettled || !isOnTop || isResting) return;
    const { betsOpenAgain, oddsHaveChanged } = SportsbookLocale.current;
    announce(`${moved.some(([id]) => !known.get(id)) ? betsOpenAgain : oddsHaveChanged} ${price}`);
    for (const [id, odd] of moved) known.set(id, odd);
    setResting(true);
  }, [odds, price, isSettled, isOnTop, isResting, known]);
  useEffect(() => {
    if (!isResting) return undefined;
    const timer = setTimeout(() => setResting(false), pause);
    return () => clearTimeout(timer);
  }, [isResting]);
}
