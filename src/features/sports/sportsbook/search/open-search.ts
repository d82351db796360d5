import { lazyView } from "#/navigation";
import { SportsbookLocale } from "#/texts";
import { showBottomSheet } from "#/ui";

const SearchScreenRoot = /* @__PURE__ */ lazyView(() => import("./search-screen-root"));

export const openSearchModalBottomSheet = () => showBottomSheet(SportsbookLocale.current.searchText, SearchScreenRoot);
