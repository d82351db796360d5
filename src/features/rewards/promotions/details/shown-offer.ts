import { useEffect, useState } from "preact/hooks";
import { Brand } from "#/config";
import { PlexeonModel, type PromoDetailsScreenArguments } from "#/features/content";
import { NavigatorService, openRoute } from "#/navigation";
import { openExternally, parseAddress } from "#/platform";
import { UserModel } from "#/session";
import { AppLanguageModel } from "#/texts";
import { openURL } from "#/ui";
import { PersonalOffersModel } from "../offers/personal-offers-model";

export const recordOf = (offer: PromoDetailsScreenArguments) =>
  offer.type === "promo" ? offer.promo : offer.type === "freebie" ? offer.freebie : offer.bonus;

/** Names need not be unique, and an agency's promo may have the id of another. */
function keyOf(offer: PromoDetailsScreenArguments) {
  const { name } = recordOf(offer);
  if (offer.type === "promo") return [name, offer.promo.id].join();
  return [name, offer.type === "bonus" ? offer.bonus.exterior.iCoreIDs : offer.freebie.exterior.iCoreID].join();
}

function offersLike({ type }: PromoDetailsScreenArguments): PromoDetailsScreenArguments[] {
  const [content, offers] = [PlexeonModel.instance, PersonalOffersModel.instance];
  if (type === "freebie") return offers.freebies.value.map((freebie) => ({ type, freebie }));
  if (type === "bonus") return offers.bonuses.value.map((bonus) => ({ type, bonus }));
  return [...content.promos, ...content.agencyOnlyPromos].map((promo) => ({ type, promo }));
}

/** The offer in the app's language now, if that has loaded and only one can be meant. */
export function translationOf(tapped: PromoDetailsScreenArguments) {
  const matches = offersLike(tapped).filter((offer) => keyOf(offer) === keyOf(tapped));
  return matches.length === 1 ? matches[0]! : tapped;
}

/** The offer as it was tapped. It is looked up again only for another language. */
export function useShownOffer(tapped: PromoDetailsScreenArguments) {
  const language = AppLanguageModel.instance.appLocale.value;
  const [firstLanguage] = useState(language);
  const isTranslated = language !== firstLanguage;
  useEffect(() => {
    if (isTranslated) void PlexeonModel.instance.ensureCategories();
  }, [isTranslated, language]);
  return isTranslated ? translationOf(tapped) : tapped;
}

const sections = new Map([
  ["register", "registerRoute"],
  ["login", "loginRoute"],
  ["deposit", "depositRoute"],
] as const) as ReadonlyMap<string, "registerRoute" | "loginRoute" | "depositRoute">;

function openSection(section: string) {
  const name = sections.get(section);
  if (name === "depositRoute" && UserModel.instance.visitor.peek() === "guest")
    void openRoute("loginRoute", { routeName: name });
  else if (name) void openRoute(name);
}

/** The button of a promo or a content bonus; without a text there is none. */
export function callToActionOf(offer: Exclude<PromoDetailsScreenArguments, { type: "freebie" }>) {
  const { openLink } = NavigatorService.instance;
  if (offer.type === "bonus") {
    const { buttonText, action } = offer.bonus.interior;
    const run = () => (action.section ? openSection(action.section) : action.hyperLink && openLink(action.hyperLink));
    return { text: buttonText, run };
  }
  const { button } = offer.promo.interior;
  const half = UserModel.instance.visitor.value === "guest" ? "notLoggedIn" : "loggedIn";
  const [section, link] = [button[`${half}Action`], button[`${half}HyperLink`]];
  return { text: button[`${half}Text`], run: () => (section ? openSection(section) : openLink(link)) };
}

/** As any link of a text, except the one tournament page that must not open inside the app. */
export function openDescriptionLink(address: string) {
  const url = parseAddress(address, Brand.fromEnvironment().webUrl);
  if (!url) return;
  if (url.href.includes("/casino/drops-wins")) openExternally(url.href);
  else openURL(url.href);
}
