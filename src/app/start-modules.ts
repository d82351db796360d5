import { loadDocumentsStart } from "#/features/player/documents";
import { loadAccountStart } from "#/features/player/account";
import { loadInboxStart } from "#/features/player/inbox";
import { loadCasinoStart } from "#/features/casino";
import { loadCashierStart } from "#/features/cashier";
import { startContent } from "#/features/content";
import { loadBetslipStart } from "#/features/sports/betslip";
import { loadTicketHistoryStart } from "#/features/sports/ticket-history";
import { loadTicketsStart } from "#/features/sports/tickets";
import { startRealityCheck } from "#/features/player/safer-gambling";
import { startWallet } from "#/features/wallet";
import { startMarketing } from "#/features/marketing";
import { loadLoginStart } from "#/features/player/login";
import { loadVipStart } from "#/features/player/vip";
import { loadBonusesStart } from "#/features/rewards/bonuses";
import { loadVaticorStart } from "#/features/rewards/campaigns";
import { loadPromotionsStart } from "#/features/rewards/promotions";
import { loadOfferStart } from "#/features/sports/offer";
import { loadSlidersStart } from "#/features/sports/sportsbook";
import { offerBlockedAddresses } from "./links/blocked-addresses";
import type { LoadStart, Start } from "./start-up/run-start";

/** Run before the first paint, once the remote configuration has answered or failed. */
export const firstStarts: Start[] = [
  // Only what the first screen needs.
  startMarketing,
  startWallet,
  startRealityCheck,
  offerBlockedAddresses,
];

/** Downloaded and run once the first screen shows. By then the login or an offer may be there: what they hear replays. */
export const laterStarts: LoadStart[] = [
  // Listeners only: a screen comes by its own loader.
  () => Promise.resolve({ default: startContent }), // Its code came with the first screen.
  loadAccountStart,
  loadLoginStart,
  loadDocumentsStart,
  loadInboxStart,
  loadCasinoStart,
  ...(BRAND === "CRB" || BRAND === "TNL" ? [loadVipStart] : []),
  loadBonusesStart,
  loadPromotionsStart,
  ...(BRAND === "CRB" ? [loadVaticorStart] : []),
  loadCashierStart,
  loadOfferStart,
  loadTicketsStart,
  loadBetslipStart,
  loadTicketHistoryStart,
  loadSlidersStart,
];
