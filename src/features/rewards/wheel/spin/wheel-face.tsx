import { useState } from "preact/hooks";
import { byBrand } from "#/config";
import { classes, Spinner } from "#/ui";
import { CircularText, type TextItem } from "../disc/circular-text";
import { descriptionOf, nameOf } from "../look/wheel-texts";
import { hasRingedWheel } from "../look/wheel-theme";
import type { LuckyWheelSlice } from "../service/prizes";
import css from "./wheel-of-fortune.module.css";

interface Props {
  picture: string;
  prizes: readonly LuckyWheelSlice[];
  size: number;
  /** Before a result, picture and names stand half a slice aside. */
  spinResultShown: boolean;
  isGreyed: boolean;
}

/** In degrees. Each brand's picture is drawn at an angle of its own. */
const getWheelAngle = (spinResultShown: boolean) =>
  byBrand({ CRB: [0, -30], TNL: [30, 0], MRL: [-30, 0], PLV: [-60, -30], other: [0, 0] })[Number(spinResultShown)];

type Style = Omit<TextItem, "text" | "startAngle">;

function nameStyle(isLoss: boolean, isLarge: boolean): Style {
  const usual = { color: "var(--slice-text)", size: isLarge ? 20 : 14, weight: 700, space: 4.2 };
  if (!hasRingedWheel()) return byBrand({ MRL: { ...usual, size: usual.size - 2 }, other: usual });
  if (isLoss) return { ...usual, color: "var(--slice-loss-text)" };
  return { ...usual, size: isLarge ? 32 : 24, weight: 900, space: 7 };
}

const descriptionStyle = (isLoss: boolean, isLarge: boolean): Style => ({
  color: isLoss ? "var(--slice-loss-detail)" : "var(--slice-text)",
  size: isLarge ? 18 : 14,
  weight: 700,
  space: 4.8,
});

/** What turns: the operator's picture, with the prizes written on it. */
export function WheelFace({ picture, prizes, size, spinResultShown, isGreyed }: Props) {
  const [state, setState] = useState<"loading" | "ready" | "failed">("loading");
  const isRinged = hasRingedWheel();
  const items = (textOf: typeof nameOf, styleOf: typeof nameStyle) =>
    prizes.map((prize, at) => ({
      ...styleOf(prize.prizeType === "nonWinner", size >= 402),
      text: textOf(prize).toUpperCase(),
      startAngle: (at * 360) / prizes.length - (spinResultShown ? 90 : 60),
    }));

  return (
    <div class={classes(css.face, isRinged && css.ringed, isGreyed && css.greyed)}>
      {state === "failed" ? (
        <div class={css.plainDisc} style={{ rotate: spinResultShown ? "30deg" : "0deg" }} />
      ) : (
        <img
          src={picture}
          alt=""
          style={{ rotate: `${getWheelAngle(spinResultShown)}deg` }}
          onLoad={() => setState("ready")}
          onError={() => setState("failed")}
        />
      )}
      {state === "loading" ? (
        <Spinner />
      ) : (
        <>
          <CircularText radius={size / 2 - size / (isRinged ? 20 : 10)} textItems={items(nameOf, nameStyle)} />
          {isRinged && <CircularText radius={size / 2 - size / 7} textItems={items(descriptionOf, descriptionStyle)} />}
        </>
      )}
    </div>
  );
}
