import { Brand, RemoteConfig } from "#/config";
import { GameGroupType, openLinkedGame, VirtualGamesModel } from "#/features/casino";
import { loadVaticorStart } from "#/features/rewards/campaigns";
import { findLinkedPromo, selectLinkedCategory } from "#/features/rewards/promotions";
import { type MainScreenPage, NavigatorService } from "#/navigation";
import { log } from "#/platform";
import { UserModel } from "#/session";
import { AppLocale } from "#/texts";
import { behindSpinner } from "./behind-spinner";
import type { DeepLink } from "./deep-link";
import { type LinkTarget, toScreen } from "./link-target";

export const productLinks = (link: DeepLink) => sportLinks(link) ?? casinoLinks(link) ?? rewardLinks(link);

function sportLinks(link: DeepLink): LinkTarget | undefined {
  const handOver = (selectedPage: MainScreenPage) => ({
    selectedPage,
    onOpen: () => NavigatorService.instance.sportDeepLinkNavigationSubject.next(link.url),
  });
  if (link.startsWith("pariuri-sportive", "sport-bets", "pariu-sportiv", "sport-bet")) return handOver("sport");
  if (link.startsWith("pariuri-live", "live-bets", "meci-live", "live-match")) return handOver("liveSport");
  if (link.startsWith("bilet", "ticket", "bilete", "tickets")) return handOver("tickets");
  return undefined;
}

function casinoLinks(link: DeepLink): LinkTarget | undefined {
  if (link.startsWith("virtuale", "virtual")) {
    const onOpen = () => void VirtualGamesModel.instance.getVirtualGames();
    return toScreen("virtualsRoute", { selectedGameId: link.last }, { onOpen });
  }
  if (link.startsWith("loterii", "lottery")) return { selectedPage: "lottery" };
  if (!link.startsWith("casino", "casino-live")) return undefined;

  const selectedPage = link.startsWith("casino") ? "casino" : "liveCasino";
  if (link.segments.length === 1) return { selectedPage };
  if (link.segments.length > 2) return undefined;

  // Any other parameter tells where the link stood, not where it leads.
  const [slug, externalGameId, providers] = ["game", "externalGameId", "providers"].map((key) => link.query(key));
  if ((slug ?? externalGameId ?? providers) === undefined) {
    const language = link.isEnglish ? AppLocale.en : AppLocale.ro;
    const deeplinkCategoryOptions = { category: link.last, language, groupType: GameGroupType[selectedPage] };
    return toScreen("gamesScreenRoute", { deeplinkCategoryOptions });
  }
  if (selectedPage !== "casino") return undefined;
  if (link.endsWith("joaca", "play") && (slug ?? externalGameId) !== undefined)
    return { requiresLogin: true, onOpen: () => behindSpinner(openLinkedGame({ slug, externalGameId })) };
  return toScreen("gamesScreenRoute", { providers: providers?.replaceAll("+", " ") ?? "" });
}

/** A promo that is gone leads to the promotions page. */
async function promoTarget(id: string): Promise<LinkTarget> {
  const promo = await findLinkedPromo(id);
  return promo ? toScreen("promoDetailsScreenRoute", { type: "promo", promo }) : { selectedPage: "promotions" };
}

export const isVipOpen = () => !UserModel.instance.isBonusAbuser.peek();
export const isSummerPromoOpen = () => RemoteConfig.instance.isPelvoraPromoEnabled;

function rewardLinks(link: DeepLink): LinkTarget | undefined {
  const brand = Brand.fromEnvironment();
  const remote = RemoteConfig.instance;

  if (link.startsWith("promo") && link.segments.length === 1)
    return { selectedPage: "promotions", onOpen: () => selectLinkedCategory(link.url.hash.slice(1)) };
  if (link.startsWith("promo") && link.segments.length === 2) return { lookUp: () => promoTarget(link.last) };

  if (link.startsWith("promo-castiga") && brand.is("TNL")) return toScreen("tombolaRoute");
  if (link.segments[0]?.startsWith("bonusaffreg") || link.segments.join("/") === "bonus") {
    return toScreen(brand.is("TNL") ? "tindralBonusRoute" : "affiliateLandingPage");
  }
  if (link.startsWith("vip") && brand.isVipEnabled) {
    return toScreen("vipRoute", {}, { requiresLogin: true, canOpen: isVipOpen });
  }
  if (link.startsWith("roata") && brand.isLuckyWheelEnabled) return toScreen("luckyWheelRoute");
  if (BRAND === "CRB" && link.startsWith("vaticor")) {
    const onOpen = () => void loadVaticorStart().then(({ default: checkActiveRound }) => checkActiveRound(), log.warn);
    return toScreen("vaticorRoute", {}, { requiresLogin: true, canOpen: () => remote.isVaticorEnabled, onOpen });
  }
  if (link.startsWith("anniversary-adventure") || (link.startsWith("aventura-aniversara") && brand.is("PLV"))) {
    return toScreen("pelvoraSummerPromoRoute", {}, { requiresLogin: true, canOpen: isSummerPromoOpen });
  }
  return undefined;
}
