import { BetButtonsWidget } from "#/features/sports/events";
import { formatSportDate } from "#/features/sports/kit";
import { Html } from "#/ui";
import { CallToAction, firstMarketOf, SliderPicture, teamsOf } from "./slider-parts";
import css from "./sliders.module.css";
import type { SportSlider } from "./sport-slider-cubit";

export function SportSliderItem({ slider, event }: SportSlider) {
  const [home, away] = teamsOf(event);
  return (
    <article class={css.slide} style={{ color: slider.textColor }}>
      <SliderPicture slider={slider} />
      {event.isNotInitial ? (
        <>
          <p class={css.teams}>
            <span class="cut">{home}</span>
            <span class="cut">{away}</span>
          </p>
          <p class={css.time}>{formatSportDate(event.startsAt)}</p>
          <div class={css.bets}>
            <BetButtonsWidget market={firstMarketOf(event)} event={event} limitToThreeOutcomes />
          </div>
        </>
      ) : (
        <>
          <Html class={css.description} html={slider.description} />
          <CallToAction slider={slider} />
        </>
      )}
    </article>
  );
}
