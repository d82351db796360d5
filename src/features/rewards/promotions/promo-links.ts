import { delay } from "#/core";
import { isOver, PlexeonModel, type PlexeonPromo, PlexeonRestApiDataProvider } from "#/features/content";

/** Selects the tab that a link's fragment names, once the categories are there. */
export async function selectLinkedCategory(fragment: string) {
  if (!fragment) return;
  await PlexeonModel.instance.ensureCategories();
  PlexeonModel.instance.setPromoCategoriesTab(fragment);
}

/**
 * A link also opens a promo that the page does not list, but none that is over or switched off. After a failure it asks
 * once more: the promo may well exist.
 */
export async function findLinkedPromo(id: string) {
  const isOpen = (promo: PlexeonPromo) => promo.id === id && promo.enable && !isOver(promo.exterior);
  const known = PlexeonModel.instance.promos.find(isOpen);
  if (known) return known;
  const api = PlexeonRestApiDataProvider.instance;
  const promos = (await api.getPromos()) ?? (await delay(1000).then(() => api.getPromos()));
  return promos?.list.find(isOpen);
}
