/*
 * A pinned strip shows one chip for each game category, or ten skeletons while the list is
 * undefined. Guests do not get the brand's favourites and recent categories. A tapped chip opens
 * the games screen with arguments that depend on whether it is the favourites category.
 */
import { Brand } from "#/config";
import { openRoute } from "#/navigation";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { classes, PinnedHeader, RemoteImage, Skeleton, SvgIcon } from "#/ui";
import type { GameCategoryItem } from "../catalogue/game-group";
import css from "./lobby.module.css";

function CategoryChip({ category: { id, name, imageUrl } }: { category: GameCategoryItem }) {
  // Favourites are asked for by a flag and get a localized title. Other chips pass their own name
  // and their id as text.
  const open = () =>
    openRoute(
      "gamesScreenRoute",
      String(id) === Brand.fromEnvironment().favoriteGamesCategoryId
        ? { title: LumoraLocale.current.personalFavoritesTitle, isFavorites: true }
        : { title: name, categoryId: String(id), isCategory: true },
    );
  return (
    <button type="button" class={css.chip} data-testid={`categoryItem${id}Button`} onClick={() => void open()}>
      <RemoteImage
        class={css.chipIcon}
        src={/\.(svg|png)$/.test(imageUrl) ? imageUrl : ""}
        fit="contain"
        fallback={<SvgIcon name="icons/all" />}
      />
      {name}
    </button>
  );
}

/** The pinned strip of categories; they are undefined while they load. */
export function GameCategoryItemListWidget({ categories }: { categories: readonly GameCategoryItem[] | undefined }) {
  // Empty and undefined differ: an empty list removes the whole strip, while an undefined one goes
  // on to the skeletons below.
  if (categories?.length === 0) return null;
  const brand = Brand.fromEnvironment();
  const { height, radius } = brand.categoryItemParams;
  const personal = [brand.favoriteGamesCategoryId, brand.recentGamesCategoryId];
  const isGuest = UserModel.instance.visitor.value === "guest";
  // The ids are turned into text because includes compares strictly, so a numeric id would not
  // match a configured string. For undefined categories the result stays undefined, which selects
  // the skeletons.
  const shown = categories?.filter(({ id }) => !isGuest || !personal.includes(String(id)));

  return (
    <PinnedHeader height={height}>
      {(overlapsContent) => (
        <div
          class={classes(css.chips, overlapsContent && brand.is("CRB", "TNL") && css.joinsBar)}
          style={{ "--chip-radius": `${radius}px`, "--strip-height": `${height}px` }}
        >
          {shown?.map((category) => <CategoryChip key={category.id} category={category} />) ??
            Array.from({ length: 10 }, (_, at) => <Skeleton key={at} width={108} radius={radius} />)}
        </div>
      )}
    </PinnedHeader>
  );
}
