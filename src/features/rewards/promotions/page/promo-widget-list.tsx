/*
 * Draws a list of promos as cards, with an optional header, and a placeholder when there are none.
 * A tap on a card opens the details screen and hands it the whole promo, so nothing is looked up
 * again by id. The header is exported for use outside the list too.
 */
import type { PlexeonPromo } from "#/features/content";
import { openRoute } from "#/navigation";
import { isLandscape, isPhone, parseAddress } from "#/platform";
import { LumoraLocale } from "#/texts";
import { NoDataPlaceholder, SvgIcon } from "#/ui";
import { PlexeonCountDownWidget, PlexeonLabelWidget } from "./badges";
import css from "./cards.module.css";
import { RetryImage } from "./retry-image";

export function SectionHeader({ iconName, title }: { iconName: string; title: string }) {
  return (
    <h2 class={css.header}>
      <SvgIcon name={iconName} />
      <span class={css.title}>{title}</span>
    </h2>
  );
}

/**
 * An image address that does not parse gives a plain gradient, so the card keeps its height and
 * its badges. The countdown appears only if the promo asks for it.
 */
function PromoWidget({ promo }: { promo: PlexeonPromo }) {
  const { exterior, interior } = promo;
  // Larger screens in landscape take the interior's image; phones, however they are held, and
  // portrait screens take the exterior's.
  const image = !isPhone() && isLandscape() ? interior.image : exterior.image;
  return (
    <button
      type="button"
      class={css.card}
      data-testid="promoCard"
      onClick={() => void openRoute("promoDetailsScreenRoute", { type: "promo", promo })}
    >
      <span class={css.picture} style={{ height: isPhone() ? "150px" : "300px" }}>
        {parseAddress(image) ? <RetryImage src={image} /> : <span class={css.gradient} />}
        {promo.showExpiryDate && <PlexeonCountDownWidget endDate={exterior.endDate} />}
        <PlexeonLabelWidget labels={exterior.labels} />
      </span>
      <span class={css.caption}>
        <span class={css.title}>{exterior.title}</span>
        <span class={css.arrow}>
          <SvgIcon name="ui/chevron_right" size={14} />
        </span>
      </span>
    </button>
  );
}

interface Props {
  /** The header shows only with both an icon and a title. */
  iconName?: string;
  title?: string;
  /**
   * Shown in the order given; nothing is sorted or filtered here.
   */
  promos: readonly PlexeonPromo[];
}

/**
 * A promo's key is its id, or its position when the id is empty or 0, so that promos without an id
 * do not share a key.
 */
export function PromoWidgetList({ iconName, title, promos }: Props) {
  return (
    <section class={css.list}>
      {iconName && title && <SectionHeader iconName={iconName} title={title} />}
      {promos.length === 0 && <NoDataPlaceholder message={LumoraLocale.current.noPromoFoundInCategoryText} />}
      {promos.map((promo, at) => (
        <PromoWidget key={promo.id || at} promo={promo} />
      ))}
    </section>
  );
}
