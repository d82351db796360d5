import { delay } from "#/core";
import { PlexeonModel, PlexeonRestApiDataProvider } from "#/features/content";

/** Selects the tab that a link's fragment names, once the categories are there. */
export async function selectLinkedCategory(fragment: string) {
  if (!fragment) return;
  await PlexeonModel.instance.ensureCategories();
  PlexeonModel.instance.setPromoCategoriesTab(fragment);
}

/** A link also opens a promo that the page does not list. After a failure it asks once more: the promo may well exist. */
export async function findLinkedPromo(id: string) {
  const known = PlexeonModel.instance.getPromoById(id);
  if (known) return known;
  const api = PlexeonRestApiDataProvider.instance;
  const promos = (await api.getPromos()) ?? (await delay(1000).then(() => api.getPromos()));
  return promos?.list.find((each) => each.id === id);
}
