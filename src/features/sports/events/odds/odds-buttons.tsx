import { computed } from "@preact/signals";
import { useMemo } from "preact/hooks";
import { buildBetButtonGrid, Button, useWhileInSight } from "#/features/sports/kit";
import type { Outcome } from "#/features/sports/offer";
import { useWhileOnTop } from "#/navigation";
import { viewport } from "#/platform";
import { SportsbookLocale } from "#/texts";
import { Spinner, SvgIcon } from "#/ui";
import css from "./odds.module.css";

export const screenWidth = /* @__PURE__ */ computed(() => viewport.value.width);

/** One outcome as a slip or a builder offers it. The button follows whatever the two questions read. */
export interface Choice {
  readonly id: number | string;
  readonly name: string;
  readonly price: Outcome["price"];
  readonly isSelected: () => boolean;
  /** Beyond the price's own lock. */
  readonly standing?: () => "open" | "locked" | "waiting";
  readonly onTap: () => unknown;
}

/** Redraws for its own price, and for the slip only when the answer about this outcome changes. */
function OddsButton({ choice }: { choice: Choice }) {
  const answers = useMemo(
    () => ({ isSelected: computed(choice.isSelected), standing: choice.standing && computed(choice.standing) }),
    [choice],
  );
  const { odd, active, marker } = useWhileInSight(choice.price, "quote");
  const { isSelected, standing } = useWhileOnTop(() => ({
    isSelected: answers.isSelected.value,
    standing: answers.standing?.value,
  }));
  const isLocked = !active || standing === "locked";
  const isWaiting = !isLocked && standing === "waiting";
  return (
    <Button
      outcomeId={choice.id}
      locked={isLocked}
      selected={isSelected}
      oddChange={marker}
      onTap={isWaiting ? undefined : choice.onTap}
    >
      <span>{choice.name}</span>
      {isLocked ? <SvgIcon name="lock" size={22} /> : isWaiting ? <Spinner size={22} /> : <b>{odd.toFixed(2)}</b>}
    </Button>
  );
}

interface Props {
  choices: readonly Choice[];
  perRow: number;
  /** The number of further markets, shown when there are any. */
  moreCount: number;
}

export function OddsButtons({ choices, perRow, moreCount }: Props) {
  const buttons = choices.map((choice) => <OddsButton key={choice.id} choice={choice} />);
  return (
    <div class={css.odds}>
      {buttons.length <= perRow ? buttons : buildBetButtonGrid(buttons, perRow)}
      {moreCount > 0 && <span class={css.more}>+{moreCount}</span>}
    </div>
  );
}

/** In place of the buttons of one market. */
export function NoBetAvailable() {
  return <p class={css.notice}>{SportsbookLocale.current.noBetAvailableText}</p>;
}

/** In place of the buttons while betting on a match is closed. */
export function BettingClosed() {
  return (
    <p class={css.notice}>
      <SvgIcon name="lock" size={22} />
      {SportsbookLocale.current.noBetAvailableForThisMatchText}
    </p>
  );
}
