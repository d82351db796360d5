import { Brand } from "#/config";
import type { PromoDetailsScreenArguments } from "#/features/content";
import { NavigatorService, openRoute } from "#/navigation";
import { openExternally, parseAddress } from "#/platform";
import { UserModel } from "#/session";
import { openURL } from "#/ui";

export const recordOf = (offer: PromoDetailsScreenArguments) =>
  offer.type === "promo" ? offer.promo : offer.type === "freebie" ? offer.freebie : offer.bonus;

const sections = new Map([
  ["register", "registerRoute"],
  ["login", "loginRoute"],
  ["deposit", "depositRoute"],
] as const) as ReadonlyMap<string, "registerRoute" | "loginRoute" | "depositRoute">;

async function openSection(section: string) {
  const name = sections.get(section);
  if (name === "depositRoute" && !(await UserModel.instance.whenKnown()))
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
