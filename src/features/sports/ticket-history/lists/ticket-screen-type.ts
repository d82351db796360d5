import { Brand } from "#/config";
import { SportsbookLocale } from "#/texts";

const values = ["active", "finalized", "prepared", "retail"] as const;

/** The pages of the ticket screen. */
export type TicketScreenType = (typeof values)[number];

/** Prepared and retail tickets belong to the brands with shops. */
export const hasShopTickets = () => Brand.fromEnvironment().is("CRB", "TNL");

export const TicketScreenType = {
  values,
  shown: () => values.slice(0, hasShopTickets() ? undefined : 2),

  title(this: void, type: TicketScreenType) {
    const texts = SportsbookLocale.current;
    return {
      active: texts.ticketScreenTabBarActiveTitle,
      finalized: texts.ticketScreenTabBarFinalizedTitle,
      prepared: texts.ticketScreenTabBarPreparedTitle,
      retail: texts.ticketScreenTabBarRetailTitle(Brand.fromEnvironment().cageCode),
    }[type];
  },
};
