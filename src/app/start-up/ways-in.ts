import { askAheadForLobby, GameGroupType, loadLotteryPage, loadPlayGameScreen } from "#/features/casino";
import { askAheadForCategories, askAheadForNotice, askAheadForPromos, askAheadForSliders } from "#/features/content";
import { loadPromoDetailsScreen, loadPromotionsPage } from "#/features/rewards/promotions";
import { loadWheelOfFortuneScreen } from "#/features/rewards/wheel";
import { loadEventDetailsScreen, loadMatchDetailsScreen } from "#/features/sports/events";
import { askAheadForPrematch, loadOfferStart, WorkerSockets } from "#/features/sports/offer";
import { loadSlidersStart, loadSportsbookMainScreen } from "#/features/sports/sportsbook";
import { loadTicketHistoryStart, loadTicketScreen } from "#/features/sports/ticket-history";
import { loadView } from "#/navigation";
import { loadSanitizer } from "#/ui";
import { DeepLink } from "../links/deep-link";
import { type LoadStart, runStart } from "./run-start";

/** Downloads code, asks for what is public or starts to listen, and opens nothing: the link is followed later, after every check. */
type Need = () => unknown;

/** The notice goes first: an answer that came while the games are being drawn would push them down. */
const lobby = (type: GameGroupType) => [askAheadForNotice, () => askAheadForLobby(type)];
const prematch = [askAheadForPrematch, () => loadOfferStart().then((offer) => offer.openPrematchOffer())];
const live = [() => WorkerSockets.instance, () => loadOfferStart().then((offer) => offer.openLiveOffer())];
const start = (load: LoadStart) => () => load().then(runStart);
const view = (load: Parameters<typeof loadView>[0]) => () => loadView(load);
const sportsbook = view(loadSportsbookMainScreen);
const sliders = [askAheadForSliders, start(loadSlidersStart)];

/**
 * What each way into the app needs first, by its path without the language. The first row that fits counts.
 * A link that opens a named route needs no row for that screen's code: see `downloadLinkedScreen`.
 */
const waysIn: [path: RegExp, ...needs: Need[]][] = [
  [/^casino$/, ...lobby(GameGroupType.casino)],
  [/^casino-live$/, ...lobby(GameGroupType.liveCasino)],
  [/^casino\/(joaca|play)$/, loadPlayGameScreen],
  [/^(pariuri-sportive|sport-bets)\b/, ...prematch, ...sliders, sportsbook],
  [/^(pariu-sportiv|sport-bet)\b/, ...prematch, sportsbook, view(loadEventDetailsScreen)],
  [/^(pariuri-live|live-bets)\b/, ...live, sportsbook],
  [/^(meci-live|live-match)\b/, ...live, sportsbook, view(loadMatchDetailsScreen)],
  [/^(bilete?|tickets?)\b/, start(loadOfferStart), start(loadTicketHistoryStart), view(loadTicketScreen)],
  [/^(loterii|lottery)\b/, view(loadLotteryPage)],
  [/^promo$/, askAheadForCategories, askAheadForPromos, view(loadPromotionsPage)],
  [/^promo\//, askAheadForPromos, loadPromoDetailsScreen, loadSanitizer],
  // Only the configuration tells whether there is a wheel.
  [/^(roata|luckyWheelAppRoute)\b/, ...(BRAND === "KSV" || BRAND === "OMBT" ? [] : [loadWheelOfFortuneScreen])],
];

const homePath = BRAND === "PLV" ? "pariuri-sportive" : "casino";

export function needsOf(url: URL) {
  const path = url.pathname === "/" ? homePath : new DeepLink(url).segments.join("/") || "casino";
  const [, ...needs] = waysIn.find(([pattern]) => pattern.test(path)) ?? [];
  return needs;
}
