/*
 * Draws the offer that the model currently shows as a draggable button, and nothing when there is
 * none. Mounting starts the model and unmounting stops it. Touches and presses go back to the
 * model, while a new position is saved apart from it.
 */
import { useLayoutEffect, useState } from "preact/hooks";
import { isLandscape } from "#/platform";
import { DraggableFloatingActionButton } from "#/ui";
import { wheelTexts } from "../look/wheel-texts";
import { buttonPosition, buttonSize, saveButtonPosition } from "./button-position";
import { buttonWidgetInfoTexts, PulseAnimatedWidget } from "./pulse-animated-widget";
import { WheelOfFortuneButtonModel, type WheelOffer } from "./wheel-of-fortune-button-model";

function Appearance({ offer }: { offer: WheelOffer }) {
  const [model, size] = [WheelOfFortuneButtonModel.instance, buttonSize()];
  const [isTouched, setTouched] = useState(false);
  // Stops the timer that would hide the button; it starts afresh, with the full display time, when
  // the pointer capture is lost.
  function hold() {
    setTouched(true);
    model.hold();
  }
  return (
    <div onPointerDown={hold} onLostPointerCapture={() => model.release()}>
      <DraggableFloatingActionButton
        key={isLandscape()}
        label={`${wheelTexts().luckyWheelTitleText}: ${buttonWidgetInfoTexts(offer).join(" ")}`}
        buttonSize={{ width: size, height: size }}
        initialOffset={buttonPosition()}
        testId="wheelOfFortuneButton"
        onPressed={() => model.press()}
        onPositionChanged={saveButtonPosition}
      >
        <PulseAnimatedWidget offer={offer} size={size} displayTime={model.displayTime} isTouched={isTouched} />
      </DraggableFloatingActionButton>
    </div>
  );
}

/** Stands over every screen, and shows itself now and then where it may. */
export default function WheelOfFortuneButton() {
  const model = WheelOfFortuneButtonModel.instance;
  useLayoutEffect(() => {
    model.init();
    return () => model.dispose();
  }, [model]);
  // Reading the signal here makes the component render again when the offer appears or goes.
  const offer = model.shownOffer.value;
  return offer ? <Appearance offer={offer} /> : null;
}
