import { byBrand } from "#/config";

/** In pixels, under the last item of a list: the bottom bar of these brands floats over the page. */
export const newDesignPaddingForListViews = byBrand({ CRB: 64, TNL: 64, other: 0 });
