import { Brand } from "#/config";
import { PlexeonModel, type PromoDetailsScreenArguments } from "#/features/content";
import { NavigatorService, openRoute } from "#/navigation";
import { openExternally, parseAddress } from "#/platform";
import { UserModel } from "#/session";
import { openURL } from "#/ui";
import { PersonalOffersModel } from "../offers/personal-offers-model";

export const recordOf = (offer: PromoDetailsScreenArguments) =>
  offer.type === "promo" ? offer.promo : offer.type === "freebie" ? offer.freebie : offer.bonus;

/** An offer that is open as it reads in the app's language now, as soon as that has loaded. */
export function currentOffer(offer: PromoDetailsScreenArguments): PromoDetailsScreenArguments {
  const offers = PersonalOffersModel.instance;
  if (offer.type === "promo")
    return { type: "promo", promo: PlexeonModel.instance.getPromoById(offer.promo.id) ?? offer.promo };
  if (offer.type === "freebie") return { type: "freebie", freebie: offers.current(offer.freebie) };
  const bonus = offers.bonuses.value.find(({ name }) => name === offer.bonus.name);
  return { type: "bonus", bonus: bonus ?? offer.bonus };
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
