import { log } from "#/platform";
import { loadSanitizer } from "#/ui";
import type { InformationPage } from "./plexeon-static-page";

/** The loader of the screen that shows one page of the content platform. */
export const loadStaticPage = (page: InformationPage) => async () => {
  loadSanitizer().catch(log.warn);
  const { PlexeonStaticPage } = await import("./plexeon-static-page");
  return { default: () => <PlexeonStaticPage page={page} /> };
};
