import { PlexeonModel, PlexeonRestApiDataProvider } from "#/features/content";
import { NavigatorService, openRoute } from "#/navigation";

/** Selects the tab that a link's fragment names, once the categories are there. */
export async function selectLinkedCategory(fragment: string) {
  if (!fragment) return;
  await PlexeonModel.instance.ensureCategories();
  PlexeonModel.instance.setPromoCategoriesTab(fragment);
}

/** A link also opens a promo that the page does not list. One that is gone leads to the promotions page. */
export async function openLinkedPromo(id: string) {
  const promo =
    PlexeonModel.instance.getPromoById(id) ??
    (await PlexeonRestApiDataProvider.instance.getPromos()).list.find((each) => each.id === id);
  if (promo) void openRoute("promoDetailsScreenRoute", { type: "promo", promo });
  else NavigatorService.instance.selectPage("promotions");
}
