import { useRef } from "preact/hooks";
import { formatSportDate } from "#/features/sports/kit";
import { lazyView, useLayer } from "#/navigation";
import { UtilsLocale } from "#/texts";
import { classes, Html, IconButton, loadCustomStoryView, SvgIcon, useTapBeside } from "#/ui";
import { CallToAction, firstMarketOf, SliderPicture, teamsOf } from "../sliders/slider-parts";
import type { SportSlider } from "../sliders/sport-slider-cubit";
import css from "./stories.module.css";
import { StoryBetButtonsWidget } from "./story-bet-buttons-widget";
import { storyIconOf } from "./story-icon";

const CustomStoryView = lazyView(loadCustomStoryView);

export default function StoryViewer({ stories, isByKey }: { stories: readonly SportSlider[]; isByKey: boolean }) {
  const box = useRef<HTMLDivElement>(null);
  useTapBeside(box, true);
  return (
    <div ref={box} class={classes("sportsbook", css.viewer)}>
      <CustomStoryView
        isByKey={isByKey}
        stories={stories.map((story) => (
          <SportStoryDetailsItem key={story.slider.id} {...story} />
        ))}
      />
    </div>
  );
}

function SportStoryDetailsItem(story: SportSlider) {
  const { slider, event } = story;
  const { close } = useLayer();
  return (
    <article class={css.story} style={{ color: slider.textColor }}>
      <SliderPicture slider={slider} />
      <header>
        <SvgIcon name={storyIconOf(story)} size={18} />
        <h2>{slider.title}</h2>
        <IconButton icon="ui/close" label={UtilsLocale.current.close} onPressed={() => close()} />
      </header>
      {event.isNotInitial ? (
        <>
          <h3>{teamsOf(event).join(" - ")}</h3>
          <p>{formatSportDate(event.startsAt).replaceAll(",", " |")}</p>
          <StoryBetButtonsWidget market={firstMarketOf(event)} event={event} />
        </>
      ) : (
        <>
          <h3>{slider.title.toUpperCase()}</h3>
          <Html class={css.description} html={slider.description} />
          <CallToAction class={css.action} slider={slider} beforeTap={() => close()} />
        </>
      )}
    </article>
  );
}
