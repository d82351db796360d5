import { lazyView, NavigatorService } from "#/navigation";
import { isLandscape, isPhone } from "#/platform";
import { SportsbookLocale } from "#/texts";
import { CarouselSliderWidget, SvgIcon } from "#/ui";
import { SliderPicture, teamsOf } from "../sliders/slider-parts";
import type { SportSlider } from "../sliders/sport-slider-cubit";
import css from "./stories.module.css";
import { storyIconOf } from "./story-icon";

const StoryViewer = lazyView(() => import("./story-viewer"));

/** Plays the stories from the tapped one on, and then those before it. */
function openStories(stories: readonly SportSlider[], first: number, isByKey: boolean) {
  const inTurn = [...stories.slice(first), ...stories.slice(0, first)];
  const label = inTurn[0]!.slider.title;
  void NavigatorService.instance.push({
    kind: "dialog",
    label,
    View: () => <StoryViewer stories={inTurn} isByKey={isByKey} />,
  });
}

export const storiesHeight = () => (isPhone() ? 150 : 210);

export function StoryThumbnailsRow({ stories }: { stories: readonly SportSlider[] }) {
  if (!stories.length) return null;
  const perScreen = isPhone() ? 4 : isLandscape() ? 8 : 6;
  const thumbnail = (story: SportSlider, at: number) => (
    <SportStoryThumbnailItem
      key={story.slider.id}
      story={story}
      onTap={({ detail: taps }) => openStories(stories, at, taps === 0)}
    />
  );

  if (stories.length < perScreen) {
    return (
      <div
        class={css.few}
        style={{ height: `${storiesHeight()}px`, "--per-screen": perScreen }}
        data-testid="sportStories"
      >
        {stories.map(thumbnail)}
      </div>
    );
  }
  return (
    <CarouselSliderWidget
      class={css.row}
      testId="sportStories"
      storageKey="sportStoriesCarouselKey"
      align="start"
      height={storiesHeight()}
      viewportFraction={1 / perScreen}
      items={stories}
      itemBuilder={thumbnail}
    />
  );
}

function linesOf({ slider, event }: SportSlider) {
  const { wheelText, luckyText } = SportsbookLocale.current;
  const teams = event.isNotInitial ? teamsOf(event) : [];
  if (/roata|wheel/i.test(slider.title)) return [...teams, wheelText, luckyText];
  return event.isNotInitial ? teams : [slider.title];
}

function SportStoryThumbnailItem({ story, onTap }: { story: SportSlider; onTap: (event: MouseEvent) => void }) {
  return (
    <button type="button" class={css.thumbnail} style={{ color: story.slider.textColor }} onClick={onTap}>
      <SliderPicture slider={story.slider} />
      <SvgIcon name={storyIconOf(story)} size={14} />
      {linesOf(story).map((line, at) => (
        <span key={at}>{line}</span>
      ))}
    </button>
  );
}
