import { signal } from "@preact/signals";
import type { Break } from "./take-break";

/** What the player has chosen on one tab. It ends with the screen, so no panel outlives its choice. */
export class BreakChoices {
  readonly days = signal<number | undefined>(undefined);
  readonly agreed = signal(false);
  readonly exclusionOption = signal<number | undefined>(undefined);

  readonly showsMoreOptions = signal(false);
  /** The break that waits for the password. */
  readonly confirming = signal<Break | undefined>(undefined);
  /** The platform has yet to answer, and nothing can take the break back. */
  readonly isTaking = signal(false);

  /** A step back; false when no panel was open. */
  hideOnPop() {
    if (this.isTaking.peek()) return true;
    if (this.confirming.peek()) this.confirming.value = undefined;
    else if (this.showsMoreOptions.peek()) this.showsMoreOptions.value = false;
    else return false;
    return true;
  }
}
