/*
 * Shows the prizes as a carousel of cards with a row of dots beneath. The carousel reports its
 * page into local state, and the dot with that index is marked as current. The dots are hidden
 * from assistive technology, while the carousel itself carries the label.
 */
import { useState } from "preact/hooks";
import { PelvoraSummerPromoLocale } from "#/texts";
import { CarouselSliderWidget, classes, SvgIcon } from "#/ui";
import css from "./prize-area.module.css";

function TopPrize() {
  const texts = PelvoraSummerPromoLocale.current;
  return (
    <div class={classes(css.prize, css.top)}>
      <p>{texts.plv35topPrizeLabel}</p>
      <div class={css.places}>
        <SvgIcon name="png/Cupa_1-3_stea" size={64} />
        {texts.plv35topPrizesRange}
        <SvgIcon name="webp/Vapor_cartonas" size={96} />
      </div>
      <p>{texts.plv35topPrizeDescription}</p>
    </div>
  );
}

/**
 * The place range and the amount differ from card to card and come in as props; the closing line
 * is the same for both uses and is read here.
 */
function SharedPrize({ places, amount }: { places: string; amount: string }) {
  return (
    <div class={css.prize}>
      <div class={css.places}>
        <SvgIcon name="png/Cupa_cartonase" size={30} />
        {places}
      </div>
      <p class={css.amount}>{amount}</p>
      <p>{PelvoraSummerPromoLocale.current.plv35allPrizesText}</p>
    </div>
  );
}

export function PrizeAreaWidget() {
  const texts = PelvoraSummerPromoLocale.current;
  // An index into cards, moved by the carousel alone: the dots take no presses. It starts at 0,
  // the first card.
  const [currentPage, setCurrentPage] = useState(0);
  // Slides and dots are both built from this array, so a fourth card would bring its own dot, and
  // reordering moves both together.
  const cards = [
    <TopPrize key="top" />,
    <SharedPrize key="second" places={texts.plv35secondPrizesRange} amount={texts.plv35secondPrizeAmount} />,
    <SharedPrize key="third" places={texts.plv35thirdPPrizesRange} amount={texts.plv35thirdPrizeAmount} />,
  ];
  return (
    <div>
      <CarouselSliderWidget
        items={cards}
        itemBuilder={(card) => card}
        label={texts.plv35prizeAreaTitle}
        height={200}
        viewportFraction={1}
        endless={false}
        autoPlay={false}
        onPageChanged={setCurrentPage}
      />
      <div class={css.dots} aria-hidden>
        {cards.map((_, page) => (
          <i key={page} class={classes(page === currentPage && css.current)} />
        ))}
      </div>
    </div>
  );
}
