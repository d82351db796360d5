import { useState } from "preact/hooks";
import { Brand, byBrand } from "#/config";
import { isPhone, viewport } from "#/platform";
import { classes } from "#/ui";
import { FortuneWheel } from "../disc/fortune-wheel";
import { easeOut } from "../disc/motion";
import { CustomButton } from "../look/custom-button";
import { emptyIfMissing, picturesOf, wheelPicture } from "../look/wheel-pictures";
import { descriptionOf, nameOf, wheelTexts } from "../look/wheel-texts";
import { hasRingedWheel } from "../look/wheel-theme";
import { ShakeIndicator } from "./shake-indicator";
import { SpinControl, spinDuration } from "./spin-control";
import { WheelFace } from "./wheel-face";
import { WheelOfFortuneModel } from "./wheel-of-fortune-model";
import css from "./wheel-of-fortune.module.css";

/** By the shorter side, since a browser's tab cannot be held upright. */
function wheelSize() {
  const { width, height } = viewport.value;
  // In a wide window, logo, wheel and button must fit above one another.
  const side = Math.min(width, width > height && !isPhone() ? height * 0.72 : height);
  const divider = isPhone() ? byBrand({ MRL: 4, other: 10 }) : byBrand({ MRL: 2, other: 3 });
  return side - side / divider;
}

/** The wheel and its button. */
export function WheelOfFortune({ openLogin }: { openLogin: () => unknown }) {
  const [model, brand, size] = [WheelOfFortuneModel.instance, Brand.fromEnvironment(), wheelSize()];
  const [control] = useState(() => new SpinControl());
  const [prizes, wonSlice, phase] = [model.prizes.value, control.wonSlice.value, control.phase.value];
  const pictures = picturesOf(model.currentDesign.value);
  const direction = control.rotationDirection.value;
  const isGreyed = !model.enableSpin;
  const lines = hasRingedWheel() ? [nameOf, descriptionOf] : [nameOf];
  const takesDrags = !model.isPending && (model.enableSpin || !model.isLoggedIn.value);
  const still = (src: string) => <img src={src} alt="" class={classes(isGreyed && css.greyed)} {...emptyIfMissing} />;

  function onDragEnd(distance: number, wasFlung: boolean) {
    control.rotationDirection.value = distance < 0 ? -1 : 1;
    if (wasFlung) void control.spin();
  }

  return (
    <div class={css.block} style={{ "--size": `${size}px` }}>
      {brand.is("MRL") && <img src={wheelPicture("trunk")} alt="" class={classes(css.stand, isGreyed && css.greyed)} />}
      <figure class={css.figure}>
        <FortuneWheel
          size={size}
          sliceCount={prizes.length}
          selected={wonSlice ?? prizes.findIndex(({ prizeType }) => prizeType === "nonWinner")}
          phase={phase}
          rotationCount={12 * direction}
          duration={spinDuration}
          curve={easeOut}
          onDragEnd={takesDrags ? onDragEnd : undefined}
          staticBackground={hasRingedWheel() && still(wheelPicture("roata_static_background"))}
          staticForeground={brand.is("PLV") && still(wheelPicture("roata_foreground"))}
          rotatingChild={
            <WheelFace
              picture={pictures.wheel}
              prizes={prizes}
              size={size}
              spinResultShown={wonSlice !== undefined}
              isGreyed={isGreyed}
            />
          }
          indicator={
            <ShakeIndicator src={pictures.indicator} phase={phase} direction={direction} isGreyed={isGreyed} />
          }
        />
        <figcaption class="hidden-text">
          {prizes.map((prize) => lines.flatMap((textOf) => textOf(prize) || []).join(" ")).join(", ")}
        </figcaption>
      </figure>
      <CustomButton
        label={wheelTexts().luckyWheelSpinTheWheelButtonText(brand.cageCode)}
        enabled={model.isSpinEnabled}
        testId="luckyWheelSpinButton"
        onPressed={() => (model.isLoggedIn.peek() ? control.spin() : openLogin())}
      />
    </div>
  );
}
