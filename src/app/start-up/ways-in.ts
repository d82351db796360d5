import { FirstLobby, GameGroupType, loadLotteryPage, loadPlayGameScreen } from "#/features/casino";
import { loadPromoDetailsScreen, loadPromotionsPage } from "#/features/rewards/promotions";
import { loadEventDetailsScreen, loadMatchDetailsScreen } from "#/features/sports/events";
import { loadOfferStart, WorkerSockets } from "#/features/sports/offer";
import { loadSlidersStart, loadSportsbookMainScreen } from "#/features/sports/sportsbook";
import { loadTicketScreen } from "#/features/sports/ticket-history";
import { DeepLink } from "../links/deep-link";

/** Downloads code or asks for what is public, and opens nothing: the link is followed later, after every check. */
type Need = () => unknown;

const lobby = (type: GameGroupType) => () => FirstLobby.instance.ask(type);
const feedWorker = () => WorkerSockets.instance;
const prematch = [feedWorker, () => loadOfferStart().then((offer) => offer.openPrematchOffer())];
const live = [feedWorker, () => loadOfferStart().then((offer) => offer.openLiveOffer())];
const sliders = () => loadSlidersStart().then((start) => start.default());

/**
 * What each way into the app needs first, by its path without the language. The first row that fits counts.
 * A link that opens a named route needs no row for that screen's code: see `downloadLinkedScreen`.
 */
const waysIn: [path: RegExp, ...needs: Need[]][] = [
  [/^casino$/, lobby(GameGroupType.casino)],
  [/^casino-live$/, lobby(GameGroupType.liveCasino)],
  [/^casino\/(joaca|play)$/, loadPlayGameScreen],
  [/^(pariuri-sportive|sport-bets)\b/, ...prematch, sliders, loadSportsbookMainScreen],
  [/^(pariu-sportiv|sport-bet)\b/, ...prematch, loadSportsbookMainScreen, loadEventDetailsScreen],
  [/^(pariuri-live|live-bets)\b/, ...live, loadSportsbookMainScreen],
  [/^(meci-live|live-match)\b/, ...live, loadSportsbookMainScreen, loadMatchDetailsScreen],
  [/^(bilete?|tickets?)\b/, loadSportsbookMainScreen, loadTicketScreen],
  [/^(loterii|lottery)\b/, loadLotteryPage],
  [/^promo$/, loadPromotionsPage],
  [/^promo\//, loadPromoDetailsScreen],
];

const homePath = BRAND === "PLV" ? "pariuri-sportive" : "casino";

export function needsOf(url: URL) {
  const path = url.pathname === "/" ? homePath : new DeepLink(url).segments.join("/") || "casino";
  const [, ...needs] = waysIn.find(([pattern]) => pattern.test(path)) ?? [];
  return needs;
}
