import { useState } from "preact/hooks";
import type { PlexeonPromo } from "#/features/content";
import { PromoWidgetList } from "#/features/rewards/promotions";
import { LumoraLocale } from "#/texts";
import { SvgIcon, TextButton } from "#/ui";
import css from "./agency-screen.module.css";

const shownAtFirst = 4;

export function ExpandablePromoList({ title, promos }: { title: string; promos: readonly PlexeonPromo[] }) {
  const [isExpanded, setExpanded] = useState(false);
  const texts = LumoraLocale.current;
  if (promos.length === 0) return null;
  return (
    <section class={css.promos} aria-label={title}>
      <PromoWidgetList
        iconName="icons/promotii.ico"
        title={title}
        promos={isExpanded ? promos : promos.slice(0, shownAtFirst)}
      />
      {promos.length > shownAtFirst && (
        <TextButton class={css.more} onPressed={() => setExpanded(!isExpanded)}>
          {isExpanded ? texts.agencyScreenShowLessText : texts.agencyScreenShowMoreText(promos.length)}
          <SvgIcon name={isExpanded ? "up" : "down"} size={20} />
        </TextButton>
      )}
    </section>
  );
}
