import { lazyView } from "#/navigation";
import { UtilsLocale } from "#/texts";
import { showBottomSheet } from "#/ui";

const SearchScreenRoot = /* @__PURE__ */ lazyView(() => import("./search-screen-root"));

/** The app bar calls this, so it reads none of the sportsbook's own texts: they would join the first download. */
export const openSearchModalBottomSheet = () => showBottomSheet(UtilsLocale.current.search, SearchScreenRoot);
