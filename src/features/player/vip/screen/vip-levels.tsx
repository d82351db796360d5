import { useLayoutEffect, useRef, useState } from "preact/hooks";
import { classes, SvgIcon, Tabs } from "#/ui";
import { VipMedal } from "../pictures/vip-medal";
import { ladder, VipLevel } from "../vip-level";
import { VipModel } from "../vip-model";
import { VipMedalTextWidget } from "./vip-medal-text-widget";
import css from "./vip-screen.module.css";

/** The levels as tabs over their benefits, which can also be swiped. It opens on the player's own level. */
export function VipLevels({ current }: { current: VipLevel }) {
  const levels = current === "vip4" ? [current] : ladder;
  const ownIndex = Math.max(0, levels.indexOf(current));
  const [selected, setSelected] = useState(ownIndex);
  const pager = useRef<HTMLDivElement>(null!);
  const turnTo = (index: number) => pager.current.scrollTo({ left: index * pager.current.clientWidth });
  useLayoutEffect(() => turnTo(ownIndex), [ownIndex]);

  return (
    <>
      <Tabs
        class={classes(css.card, css.tabs)}
        labels={levels.map((level) => (
          <VipMedalTextWidget key={level} level={level} />
        ))}
        selectedIndex={selected}
        onSelected={turnTo}
      />
      <div
        ref={pager}
        class={classes(css.card, css.pager)}
        onScroll={({ currentTarget }) => setSelected(Math.round(currentTarget.scrollLeft / currentTarget.clientWidth))}
      >
        {levels.map((level, at) => (
          <section key={level} role="tabpanel" aria-hidden={at !== selected} tabIndex={at === selected ? 0 : undefined}>
            <VipBenefitsListWidget level={level} isReached={VipLevel.isReached(level, current)} />
          </section>
        ))}
      </div>
    </>
  );
}

function VipBenefitsListWidget({ level, isReached }: { level: VipLevel; isReached: boolean }) {
  const { title, footer, benefits } = VipModel.instance.vipConfig.value.categories[level];
  if (benefits.length === 0) return null;
  return (
    <div class={css.benefits} data-reached={isReached}>
      <header>
        <div>
          <h3>{title}</h3>
          {isReached && <p>{footer}</p>}
        </div>
        <VipMedal level={level} size={90} />
      </header>
      <ul>
        {benefits.map(({ name, description }, at) => (
          <li key={at}>
            <SvgIcon name={isReached ? "vip_related/ok" : "vip_related/decline"} class={css.mark} />
            <div class={css.benefit}>
              <b>{name}</b>
              <p>{description}</p>
            </div>
          </li>
        ))}
      </ul>
    </div>
  );
}
