import { PlexeonModel, PlexeonRestApiDataProvider } from "#/features/content";

/** Selects the tab that a link's fragment names, once the categories are there. */
export async function selectLinkedCategory(fragment: string) {
  if (!fragment) return;
  await PlexeonModel.instance.ensureCategories();
  PlexeonModel.instance.setPromoCategoriesTab(fragment);
}

/** A link also opens a promo that the page does not list. */
export const findLinkedPromo = async (id: string) =>
  PlexeonModel.instance.getPromoById(id) ??
  (await PlexeonRestApiDataProvider.instance.getPromos())?.list.find((each) => each.id === id);
