import { type Event, SportsCubit } from "#/features/sports/offer";

/** The event's own sport; the selected one stands in only when the offer does not know it. */
export function sportOf({ sportId }: Event) {
  const { meta, selectedSport } = SportsCubit.instance;
  return meta.value.sports.get(sportId) ?? selectedSport.value;
}
