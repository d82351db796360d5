import { Brand } from "#/config";
import { UserModel } from "#/session";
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
  const isPlayer = UserModel.instance.visitor.value !== "guest";
  const slides = holder
    .getSlidersByType(isPlayer, "slider")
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
          <StoryThumbnailsRow stories={holder.getSlidersByType(isPlayer, "story")} />
          <ZentraSliders sliders={holder.getSlidersByType(isPlayer, "zentra")} />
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
