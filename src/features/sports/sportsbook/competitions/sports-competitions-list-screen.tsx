import { useEffect, useRef } from "preact/hooks";
import { Brand } from "#/config";
import { ListViewTitleHeaderWidget, OpenableListViewItemWidget } from "#/features/sports/kit";
import { type MetaCategory, SportsCubit } from "#/features/sports/offer";
import { SportsbookLocale } from "#/texts";
import { Flag } from "#/ui";
import { PrematchScroller } from "../lists/offer-lists";
import { SportsScreenCubit } from "../prematch/sports-screen-cubit";
import { TopOffersWidget } from "../top-offers/top-offers-widget";
import css from "./competitions.module.css";
import { openTournament } from "./tournament-detail-screen";

/** The selected sport's countries and regions, each opening to its tournaments. */
export function SportsCompetitionsListScreen() {
  const { id, categories } = SportsCubit.instance.selectedSport.value;
  const { cageCode } = Brand.fromEnvironment();
  return (
    <PrematchScroller class={css.list} testId="sportsCompetitions" backToTop={SportsScreenCubit.instance.tabReselected}>
      <TopOffersWidget sportId={id} />
      <ListViewTitleHeaderWidget title={SportsbookLocale.current.competitionsListHeaderAllCompetitions(cageCode)} />
      <div>
        {categories.map((category) => (
          <CategoryItem key={category.id} sportId={id} category={category} />
        ))}
      </div>
    </PrematchScroller>
  );
}

function CategoryItem({ sportId, category }: { sportId: number; category: MetaCategory }) {
  const screen = SportsScreenCubit.instance;
  const link = screen.linkedCategory.value;
  const box = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (link?.id === category.id) box.current?.scrollIntoView({ block: "nearest" });
  }, [link, category.id]);

  return (
    <div ref={box}>
      <OpenableListViewItemWidget
        key={link}
        title={category.name}
        icon={<Flag code={category.isoCode} />}
        tournaments={category.tournaments}
        initiallyOpen={screen.isSportCompetitionOpened(category.id)}
        onOpenChanged={(isOpen) => screen.updateOpenedMetaCategoriesSportCompetitions(category.id, isOpen)}
        onChildTap={(ids) => openTournament({ sportId, ...ids })}
      />
    </div>
  );
}
