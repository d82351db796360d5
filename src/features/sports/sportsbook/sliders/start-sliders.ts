import { SportSliderCubit } from "./sport-slider-cubit";

/** The sliders hold the calendar's first odds, so they are loaded before it opens. */
export default function startSliders() {
  return SportSliderCubit.instance;
}
