import { Brand } from "#/config";
import { NavigatorService, openRoute } from "#/navigation";
import { openExternally, parseAddress } from "#/platform";
import { UserModel } from "#/session";
import { PlexeonModel } from "../plexeon-model";
import type { PlexeonSlider } from "./plexeon-slider";
import { ownButton } from "./slider-button";

/** Or one on the way, whom the screens for players await. */
const isPlayer = () => UserModel.instance.visitor.peek() !== "guest";

/** Follows a slider's button. A player whose own button has no text gets the guests' one. */
export async function onSliderCTAButtonTap(slider: PlexeonSlider) {
  const type = [ownButton(slider), slider.notLoggedInButton].find((button) => button.text !== "")?.type;
  if (!type) return;
  const link = type.hyperlink || type.englishHyperLink;
  if (type.promo) await redirectByPromo(type.promo, slider);
  else if (link) redirectByLink(link);
  else redirectByAction(type.section || "promotion");
}

async function redirectByPromo(id: string, slider: PlexeonSlider) {
  const isStillWanted = NavigatorService.instance.watchTap();
  await PlexeonModel.instance.ensureCategories();
  const promo = PlexeonModel.instance.getPromoById(id);
  if (!promo || !isStillWanted()) return;

  const { button } = promo.interior;
  const own = ownButton(slider).type;
  const [link, action] = isPlayer()
    ? [button.loggedInHyperLink || button.loggedInEnglishHyperlink, button.loggedInAction]
    : [button.notLoggedInHyperLink || button.notLoggedInEnglishHyperlink, button.notLoggedInAction];
  const showsPromo = link ? isPlayer() && own.promo !== "" : own.hyperlink === "";

  if (showsPromo) void openRoute("promoDetailsScreenRoute", { type: "promo", promo });
  else if (link) openInApp(link);
  else redirectByAction(action);
}

function redirectByLink(link: string) {
  if (link.startsWith("https") && !link.includes(Brand.fromEnvironment().domain)) openExternally(link);
  else openInApp(link);
}

function openInApp(link: string) {
  if (parseAddress(link, Brand.fromEnvironment().webUrl)) NavigatorService.instance.openLink(link);
}

function redirectByAction(action: string) {
  if (action === "login") void openRoute("loginRoute");
  else if (action === "deposit") void openRoute(isPlayer() ? "depositRoute" : "loginRoute");
  else if (action === "register") void openRoute("registerRoute");
  else if (action === "promotion") void openRoute("promoScreenRoute");
}
