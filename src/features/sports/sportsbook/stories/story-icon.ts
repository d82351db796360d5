import type { SportSlider } from "../sliders/sport-slider-cubit";

export function storyIconOf({ slider, event }: SportSlider) {
  if (event.isNotInitial) return "widget_icons/stories_velto_cote";
  return /vaticor/i.test(slider.title) ? "widget_icons/stories_vaticor" : "widget_icons/stories_roata";
}
