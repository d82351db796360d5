/*
 * Draws the caption, the bar and the two amounts in lei that stand for the deposits made towards a
 * further spin chance. Texts and widths follow from the given details; the only state says whether
 * the deposited amount fits inside the filled part, which can be told only after layout, from the
 * rendered widths.
 */
import { useLayoutEffect, useRef, useState } from "preact/hooks";
import { Brand } from "#/config";
import { doublePrettified } from "#/core";
import { viewport } from "#/platform";
import { RichTextSpanBuilder } from "#/ui";
import { amountForNextChance, wheelTexts } from "../look/wheel-texts";
import { SpinDetails } from "../service/spins";
import css from "./wheel-screen.module.css";

const lei = (amount: number) => `${doublePrettified(amount)} lei`;

/** How far the player's deposits have come towards the next chance. */
export function SpinChanceProgressBar({ details }: { details: SpinDetails }) {
  const texts = wheelTexts();
  const share = SpinDetails.depositedShare(details);
  const deposited = lei(details.depositedTowardsNewSpinChance);
  const screenWidth = viewport.value.width;
  const label = useRef<HTMLSpanElement>(null!);
  const [fitsInside, setFitsInside] = useState(false);
  const caption = texts.luckyWheelWinSpinChanceByDepositText(
    Brand.fromEnvironment().cageCode,
    amountForNextChance(details),
  );
  // A phrase is made bold only where the caption really has it, as the wording differs with
  // language and brand.
  const boldParts = ["CASH", texts.luckyWheelWinSpinChanceByDepositExtraChanceBold].filter((part) =>
    caption.includes(part),
  );
  // A share above 0 but under 5% gets a fixed 12px, so that a small deposit can still be seen: 2
  // of 100 lei gives 12px, 30 of 100 gives 30%, and nothing deposited gives 0%.
  const fill = share > 0 && share < 0.05 ? "12px" : `${share * 100}%`;

  // Runs before the browser paints, so the label does not jump. The amount and the screen width
  // are dependencies because either changes the widths measured here.
  useLayoutEffect(() => {
    // The label needs its own width and 10px more: in a track of 300px a share of 0.5 fills 150px,
    // which holds a label of up to 140px.
    setFitsInside(share * label.current.parentElement!.offsetWidth >= label.current.offsetWidth + 10);
  }, [share, deposited, screenWidth]);

  return (
    <section class={css.progress} data-testid="spinChanceProgressBar">
      <RichTextSpanBuilder
        text={caption}
        class={css.caption}
        items={boldParts.map((text) => ({ text, class: css.bold }))}
      />
      <div class={css.track} style={{ "--fill": fill }} data-inside={fitsInside}>
        <span class={css.fill} />
        <span ref={label} class={css.deposited}>
          {deposited}
        </span>
        <span class={css.total}>{lei(details.totalDepositCostOfNewSpinChance)}</span>
      </div>
    </section>
  );
}
