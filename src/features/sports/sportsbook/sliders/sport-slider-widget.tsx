import { Brand } from "#/config";
import { AuthenticationCubit } from "#/features/sports/offer";
import { Skeleton } from "#/ui";
import { StoryThumbnailsRow } from "../stories/story-thumbnails-row";
import { SliderCarouselWidget } from "./slider-carousel-widget";
import css from "./sliders.module.css";
import { SportSliderCubit } from "./sport-slider-cubit";
import { SportSliderItem } from "./sport-slider-item";
import { ZentraSliders } from "./zentra-sliders";

/** The top of the calendar: sliders, stories and boosted odds. */
export function SportSliderWidget() {
  const holder = SportSliderCubit.instance;
  const isLoggedIn = AuthenticationCubit.instance.isUserAuthenticated;
  if (!holder.sliders.value) {
    return (
      <div class={css.waiting} data-testid="sportSlider" aria-busy>
        <Skeleton radius="var(--radius-s)" />
        <Skeleton radius="var(--radius-s)" />
        <Skeleton radius="var(--radius-s)" />
      </div>
    );
  }

  const slides = holder
    .getSlidersByType(isLoggedIn, "slider")
    .filter(({ event }) => event.isNotInitial || Brand.fromEnvironment().is("PLV"));
  return (
    <div data-testid="sportSlider">
      <SliderCarouselWidget name="sportSliders" items={slides} card={(slide) => <SportSliderItem {...slide} />} />
      <StoryThumbnailsRow stories={holder.getSlidersByType(isLoggedIn, "story")} />
      <ZentraSliders sliders={holder.getSlidersByType(isLoggedIn, "zentra")} />
    </div>
  );
}
