import { Brand } from "#/config";
import { Skeleton } from "#/ui";
import { storiesHeight, StoryThumbnailsRow } from "../stories/story-thumbnails-row";
import { SliderCarouselWidget } from "./slider-carousel-widget";
import css from "./sliders.module.css";
import { SportSliderCubit } from "./sport-slider-cubit";
import { SportSliderItem } from "./sport-slider-item";
import { ZentraSliders } from "./zentra-sliders";

const Awaited = ({ height = 150 }) => <Skeleton class={css.awaited} height={height} radius="var(--radius-s)" />;

/** The top of the calendar: sliders, stories and boosted odds. */
export function SportSliderWidget() {
  const holder = SportSliderCubit.instance;
  const slides = holder
    .getSlidersByType("slider")
    .filter(({ event }) => event.isNotInitial || Brand.fromEnvironment().is("PLV"));
  return (
    <div class={css.parts} data-testid="sportSlider" aria-busy={!holder.sliders.value}>
      {holder.hasTop ? (
        <SliderCarouselWidget name="sportSliders" items={slides} card={(slide) => <SportSliderItem {...slide} />} />
      ) : (
        <Awaited />
      )}
      {holder.sliders.value ? (
        <>
          <StoryThumbnailsRow stories={holder.getSlidersByType("story")} />
          <ZentraSliders sliders={holder.getSlidersByType("zentra")} />
        </>
      ) : (
        <>
          <Awaited height={storiesHeight()} />
          <Awaited />
        </>
      )}
    </div>
  );
}
