import { useState } from "preact/hooks";
import { SportsbookLocale } from "#/texts";
import { classes, SvgIcon } from "#/ui";
import { TicketCubit } from "../prematch/ticket-cubit";
import type { TicketState } from "../prematch/ticket-state";
import css from "./bonus-cards.module.css";
import cards from "./cards.module.css";

/** The last step of the ladder reaches from 26 to 30 selections, and is reported by its upper end. */
export const selectionsToNextBonus = ({ maxBetCount, bonusValidBetsCount }: TicketState) =>
  maxBetCount === 30 && bonusValidBetsCount === 25 ? 1 : maxBetCount - bonusValidBetsCount;

function ProgressBarWidget({ current, total }: { current: number; total: number }) {
  if (total <= 0) return null;
  return (
    <div class={css.steps} aria-hidden>
      {Array.from({ length: total }, (_, step) => (
        <i key={step} class={step < current ? css.done : undefined} />
      ))}
      <span class={css.gift}>
        <SvgIcon name="gift" size={16} />
      </span>
    </div>
  );
}

function BonusProgress({ state }: { state: TicketState }) {
  const texts = SportsbookLocale.current;
  const missing = selectionsToNextBonus(state);
  return (
    <>
      {state.activeBonusValue > 0 && (
        <p class={classes("strong", css.text)}>
          <span class={css.percent}>{state.activeBonusValue.toFixed(0)}%</span>
          {texts.appliedBonusHeader}
        </p>
      )}
      {missing !== 0 && (
        <p class={css.text}>
          {texts.extraBonusInfo1} <b>{missing}</b> {texts.extraBonusInfo2} <b>{state.minOddValue.toFixed(2)}</b>{" "}
          {texts.extraBonusInfo3} <b>{`${state.bonusPercent.toFixed(0)}%  ${texts.accumulatorBonusText}!`}</b>
        </p>
      )}
      {state.showProgressBar && <ProgressBarWidget current={state.bonusValidBetsCount} total={state.maxBetCount} />}
    </>
  );
}

export function BetAccumulatedBonusWidget() {
  const [texts, slip] = [SportsbookLocale.current, TicketCubit.instance];
  const state = slip.state.value;
  const isNotEligible = state.bonusValidBetsCount === 0 && slip.numberOfBets > 1 && state.bonusWinValue === 0;
  if (!slip.hasFigures || (!isNotEligible && !state.showBonusWidget)) return null;
  return (
    <section class={cards.card} data-testid="accumulatorBonus">
      <h2 class={classes(cards.heading, css.title)}>{texts.accumulatorBonusText}</h2>
      {isNotEligible ? (
        <p class={css.text}>
          {texts.notEligibleForBonusText + state.minimumOddForBonus.toFixed(2) + texts.notEligibleForBonusClosing}
        </p>
      ) : (
        <BonusProgress state={state} />
      )}
    </section>
  );
}

export function ChanceBonusWidget() {
  const texts = SportsbookLocale.current;
  const [isOpen, setOpen] = useState(false);
  return (
    <section class={classes(cards.card, css.chance)}>
      <button type="button" class={css.title} aria-expanded={isOpen} onClick={() => setOpen(!isOpen)}>
        {texts.chanceBonusTitle}
        <SvgIcon name="info" size={20} />
      </button>
      {isOpen && (
        <>
          <p class={css.text}>{texts.chanceBonusText1}</p>
          <p class={css.text}>{texts.chanceBonusText2}</p>
          <p class={classes("strong", css.text)}>{texts.chanceBonusText3}</p>
          <ul>
            {[texts.chanceBonusText4, texts.chanceBonusText5, texts.chanceBonusText6].map((condition) => (
              <li key={condition}>{`•  ${condition}`}</li>
            ))}
          </ul>
          <p class={css.text}>{texts.chanceBonusText7}</p>
          <p class={css.apart}>{texts.chanceBonusText8}</p>
          <p class={css.apart}>{texts.chanceBonusText9}</p>
        </>
      )}
    </section>
  );
}
