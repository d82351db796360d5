import { useLayoutEffect, useRef, useState } from "preact/hooks";
import { Brand } from "#/config";
import { CircularPercentIndicator, classes } from "#/ui";
import { CircularText } from "../disc/circular-text";
import { FortuneWheel } from "../disc/fortune-wheel";
import { elasticIn, elasticOut, play, pointsOf } from "../disc/motion";
import { picturesOf } from "../look/wheel-pictures";
import { descriptionOf, nameOf, wheelTexts } from "../look/wheel-texts";
import { hasRingedWheel, themeClass, themeOf } from "../look/wheel-theme";
import { SpinDetails } from "../service/spins";
import css from "./floating-button.module.css";
import type { WheelOffer } from "./wheel-of-fortune-button-model";

const infoDelay = 1800;

/** Springs in, pulses once, stays and springs out. The phases share the time by their weights. */
function pulse(displayTime: number): Keyframe[] {
  const total = displayTime + 3800;
  const at = (weight: number, scale: number) => ({ offset: weight / total, transform: `scale(${scale})` });
  return [
    ...pointsOf(elasticOut, 40).map(([time, value]) => at(1800 * time, value)),
    at(2300, 1),
    at(2500, 1.2),
    at(2700, 1),
    ...pointsOf(elasticIn, 30).map(([time, value]) => at(total - 1000 * (1 - time), 1 - value)),
  ];
}

export function buttonWidgetInfoTexts({ buttonType, spinDetails }: WheelOffer) {
  const texts = wheelTexts();
  const chances = spinDetails.numberOfAvailableSpins;
  const word = chances === 1 ? texts.luckyWheelButtonWidgetChanceSingular : texts.luckyWheelButtonWidgetChancesPlural;
  return {
    eligible: [texts.luckyWheelButtonWidgetEligibleText(chances, word)],
    eligibleNoChances: [
      texts.luckyWheelButtonWidgetEligibleNoChanceText1(spinDetails.depositNeededForNewSpinChance.toFixed(2)),
      texts.luckyWheelButtonWidgetEligibleNoChanceText2,
    ],
    notEligible7Days: [
      texts.luckyWheelButtonWidgetNotEligible7DaysText1,
      texts.luckyWheelButtonWidgetNotEligible7DaysText2,
    ],
  }[buttonType];
}

function MiniFace({ offer: { prizes, currentDesign, buttonType }, size }: { offer: WheelOffer; size: number }) {
  const isGrey = buttonType !== "eligible";
  const { wheelWidget, wheelWidgetGrayscale } = picturesOf(currentDesign);
  const colorOf = (slice: number) => {
    if (Brand.fromEnvironment().is("MRL")) return "var(--slice-text)";
    if (slice === 5) return "var(--slice-loss-detail)";
    return isGrey ? "black" : "var(--slice-mini-text)";
  };
  const placed = (text: string, at: number) => ({ text: text.toUpperCase(), startAngle: at * 60 - 90, space: 4.2 });
  const names = prizes.map(nameOf).map(placed);
  const descriptions = prizes.map(descriptionOf).map(placed);
  return (
    <>
      <img
        src={isGrey ? wheelWidgetGrayscale : wheelWidget}
        alt=""
        class={css.picture}
        style={{ rotate: currentDesign === "newDesign" ? "-30deg" : undefined }}
      />
      <CircularText
        radius={size / 2 - size / 10}
        textItems={names.map((item, at) => ({ ...item, color: colorOf(at), size: size / 24, weight: 800 }))}
      />
      {hasRingedWheel() && (
        <CircularText
          radius={size / 2 - size / 6}
          textItems={descriptions.map((item) => ({ ...item, color: "black", size: size / 30, weight: 400 }))}
        />
      )}
    </>
  );
}

interface Props {
  offer: WheelOffer;
  size: number;
  displayTime: number;
  /** Once touched, it keeps still. */
  isTouched: boolean;
}

/** One appearance of the small wheel. */
export function PulseAnimatedWidget({ offer, size, displayTime, isTouched }: Props) {
  const box = useRef<HTMLDivElement>(null!);
  const [showInfo, setShowInfo] = useState(false);
  const canSpin = offer.buttonType === "eligible";

  useLayoutEffect(
    () => (isTouched ? undefined : play(box.current, pulse(displayTime), { duration: displayTime, fill: "forwards" })),
    [isTouched, displayTime],
  );
  useLayoutEffect(() => {
    const timer = setTimeout(() => setShowInfo(true), infoDelay);
    return () => clearTimeout(timer);
  }, []);

  return (
    <div ref={box} class={classes(themeClass, css.pulse)} {...themeOf(offer.currentDesign)}>
      <FortuneWheel
        size={size}
        sliceCount={6}
        selected={canSpin ? 4 : 0}
        phase={canSpin ? "spin" : "rest"}
        rotationCount={20}
        duration={2000}
        curve={elasticOut}
        rotatingChild={<MiniFace offer={offer} size={size} />}
        indicator={
          <img
            src={picturesOf(offer.currentDesign).indicator}
            alt=""
            class={classes(css.pointer, !canSpin && css.grey)}
          />
        }
      />
      {showInfo && offer.buttonType === "eligibleNoChances" && (
        <CircularPercentIndicator
          percent={SpinDetails.depositedShare(offer.spinDetails)}
          radius={size * 0.55}
          arcType="half"
          arcBackgroundColor="var(--wheel-quiet)"
          animation
        />
      )}
      {showInfo && (
        <span class={css.info} style={{ width: `${size + 10}px` }}>
          {buttonWidgetInfoTexts(offer).map((line) => (
            <span key={line}>{line}</span>
          ))}
        </span>
      )}
    </div>
  );
}
