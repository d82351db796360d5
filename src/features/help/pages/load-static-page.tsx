import type { InformationPage } from "./plexeon-static-page";

/** The loader of the screen that shows one page of the content platform. */
export const loadStaticPage = (page: InformationPage) => async () => {
  const { PlexeonStaticPage } = await import("./plexeon-static-page");
  return { default: () => <PlexeonStaticPage page={page} /> };
};
