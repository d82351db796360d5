/*
 * Draws the closed slip as a bar at the foot of a page, with the number of bets, the odds, the
 * stake and the possible win, and opens the full slip on a tap. The prematch and the live bar
 * share one component that differs by the cubit it reads, the sheet it opens and the bonus line
 * that prematch adds. Figures flow from the cubit's signals through useAfterPaint, one frame
 * behind a tap, while the tags of the cubit's state stream decide whether the bar is put away.
 */
import { useSignal } from "@preact/signals";
import type { ComponentChildren } from "preact";
import type { Observable } from "rxjs";
import { Brand } from "#/config";
import { formatPlainDouble, useSubscription } from "#/core";
import { SportsbookLocale } from "#/texts";
import { SvgIcon } from "#/ui";
import { LiveTicketCubit } from "../live/live-ticket-cubit";
import { TicketCubit } from "../prematch/ticket-cubit";
import type { TicketState } from "../prematch/ticket-state";
import { selectionsToNextBonus } from "../sheet/bonus-cards";
import { openLiveTicketBottomSheet } from "../sheet/live-ticket-bottom-screen";
import { openTicketBottomSheet } from "../sheet/ticket-bottom-screen";
import type { SlipState } from "../slip/slip-state";
import css from "./bars.module.css";
import { BetBuilderBottomSheetWidget } from "./bet-builder-bottom-sheet-widget";
import { Slide } from "./slide";
import { useAfterPaint } from "./use-after-paint";

const NumberOfTicketsIconWidget = ({ count }: { count: number }) => (
  <span class={css.count}>
    <SvgIcon name="note" />
    <b data-testid="slipCount">{count}</b>
  </span>
);

const MainInformationColumnWidget = ({ label, value, suffix }: { label: string; value: string; suffix?: string }) => (
  <span class={css.column}>
    <small>{label} </small>
    <span class={css.amount}>
      <b class="strong">{value}</b>
      {suffix && ` ${suffix}`}
    </span>
  </span>
);

/** A page asks the bar to make room while its list is scrolled down; the next bet brings it back. */
function useIsPutAway(states$: Observable<SlipState>) {
  // A signal and not plain state: useAfterPaint reads it inside its effect, so a change reaches
  // the bar together with the figures and without a render of its own.
  const isPutAway = useSignal(false);
  // Tags other than these three leave the bar where it is, so a mere change of odds does not bring
  // it back while the player scrolls.
  useSubscription(states$, ({ myTicketState: tag }) => {
    if (tag === "hideBottomWidget") isPutAway.value = true;
    if (tag === "betAdded" || tag === "showBottomWidget") isPutAway.value = false;
  });
  return isPutAway;
}

interface BarProps {
  slip: TicketCubit | LiveTicketCubit;
  onTap: () => void;
  testId: string;
  children?: ComponentChildren;
}

function SlipBar({ slip, onTap, testId, children }: BarProps) {
  const texts = SportsbookLocale.current;
  const isPutAway = useIsPutAway(slip.states$);
  // Everything is read in one go, so that the count, odds, stake and win on screen belong to the
  // same moment. The fresh object on each read is harmless, as useAfterPaint compares by content.
  // An empty slip has no bar, whatever the other two conditions say.
  const { isIn, count, quota, stake, win } = useAfterPaint(() => ({
    isIn: slip.isBottomWidgetEnabled && slip.numberOfBets > 0 && !isPutAway.value,
    count: slip.numberOfBets,
    quota: slip.totalQuota,
    stake: slip.realMoney,
    win: slip.potentialWinValue,
  }));
  const currency = texts.currencySportsBook;
  // Slide keeps its children mounted, so the bar still has its content while it sinks. The bonus
  // line sits inside the button, which makes a tap on it open the slip too.
  return (
    <Slide isIn={isIn}>
      <button type="button" class={css.bar} data-testid={testId} onClick={onTap}>
        <span class="hidden-text">{texts.slipLabel}</span>
        <span class={css.figures}>
          <NumberOfTicketsIconWidget count={count} />
          <MainInformationColumnWidget label={texts.quotaTextCapitalLetters} value={quota} />
          <MainInformationColumnWidget label={texts.betTextCapitalLetters} value={stake} suffix={currency} />
          <MainInformationColumnWidget
            label={texts.potentialWinCapitalLetters}
            value={win}
            suffix={win === "-" ? "" : currency}
          />
        </span>
        {children}
      </button>
    </Slide>
  );
}

/**
 * Has three forms. With no bonus yet, it shows progress, such as 3/5 and the 10% to be won. With
 * 5% active and two selections missing for 10%, it shows 5%, +2 and 10%. With nothing more to
 * gain, it shows the active percentage alone.
 */
function BonusText({ state }: { state: TicketState }) {
  const { accumulatorBonusText: name, extraBonusInfo3, extraBonusInfo4 } = SportsbookLocale.current;
  const [applied, next, missing] = [
    state.activeBonusValue,
    state.bonusPercent.toFixed(0),
    selectionsToNextBonus(state),
  ];
  // Must come first: the forms below both open with the active percentage, which would read 0%
  // here.
  if (applied === 0) {
    return (
      <span>
        <b>{`${state.bonusValidBetsCount}/${state.maxBetCount}`}</b> {extraBonusInfo3} <b>{`${next}% ${name}`}</b>
      </span>
    );
  }
  if (missing < 1) return <b>{`${formatPlainDouble(applied)}% ${name}`}</b>;
  return <b>{`${applied.toFixed(0)}% ${name} +${missing} ${extraBonusInfo4} ${next}%`}</b>;
}

function TicketBottomSheetWidget() {
  const slip = TicketCubit.instance;
  // Taken as a pair, so the bonus line cannot combine the state of one frame with the readiness of
  // another.
  const [state, hasFigures] = useAfterPaint(() => [slip.state.value, slip.hasFigures] as const);
  return (
    <SlipBar slip={slip} onTap={openTicketBottomSheet} testId="prematchSlipBar">
      {hasFigures && state.showBonusWidget && (
        <span class={css.bonus}>
          <BonusText state={state} />
          <SvgIcon name="gift" size={16} color="var(--accent)" />
        </span>
      )}
    </SlipBar>
  );
}

const LiveTicketBottomSheetWidget = () => (
  <SlipBar slip={LiveTicketCubit.instance} onTap={openLiveTicketBottomSheet} testId="liveSlipBar" />
);

/** The closed slip, which opens on a tap, and the prematch bet builder: over the foot of the positioned parent. */
export function SlipBars({ slip }: { slip: "prematch" | "live" }) {
  // The builder's bar joins the prematch slip for two brands and is not mounted beside the live
  // one. Both bars share this place, and each decides by itself whether it is in view.
  return (
    <div class={css.place}>
      {slip === "live" ? <LiveTicketBottomSheetWidget /> : <TicketBottomSheetWidget />}
      {slip === "prematch" && Brand.fromEnvironment().is("CRB", "TNL") && <BetBuilderBottomSheetWidget />}
    </div>
  );
}
