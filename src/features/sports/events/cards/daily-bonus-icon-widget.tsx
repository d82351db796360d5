import { type DailyBonusTypes, dailyBonusTypesOf, type Event, type Market, SportsCubit } from "#/features/sports/offer";
import { SvgIcon } from "#/ui";
import css from "./cards.module.css";

const marks: Record<DailyBonusTypes, { icon: string; label: string }> = {
  veltoCota: { icon: "widget_icons/velto_cote_dark", label: "VC" },
  plus4: { icon: "widget_icons/plus_4", label: "+4" },
  veltoAvantaj: { icon: "widget_icons/velto_avantaj", label: "+2" },
};

const getEventBonuses = (event: Event) => [
  ...[...event.markets.values()].flatMap(({ name }) => dailyBonusTypesOf(name)),
  ...[...SportsCubit.instance.dailyBonusIdsByType.value].filter(([, ids]) => ids.has(event.id)).map(([type]) => type),
];

/** The daily-bonus marks of one market or, without one, of the whole event. */
export function DailyBonusIconWidget({ event, market }: { event: Event; market?: Market }) {
  return [...new Set(market ? dailyBonusTypesOf(market.name) : getEventBonuses(event))].map((type) => (
    <span key={type} class={css.bonus}>
      <SvgIcon name={marks[type].icon} size={18} />
      {marks[type].label}
    </span>
  ));
}
