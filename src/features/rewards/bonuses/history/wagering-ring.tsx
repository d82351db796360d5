import type { ComponentChildren } from "preact";
import { CircularPercentIndicator } from "#/ui";

/** Full from a share of 1 on, whatever its text says. */
export function WageringRing({
  share,
  radius,
  children,
}: {
  share: number;
  radius: number;
  children: ComponentChildren;
}) {
  return (
    <CircularPercentIndicator
      percent={Math.min(1, Math.max(0, share))}
      radius={radius}
      backgroundColor="var(--ring-track)"
      progressColor="var(--accent)"
      center={children}
    />
  );
}
