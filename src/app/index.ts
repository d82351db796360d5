export { main } from "./main";
export { isStyled } from "./start-up/app-styles";
export { FirstRequests } from "./start-up/first-requests";

/**
 * Vite fills in DEV at build time, so production builds can drop the import.
 */
export const loadGallery = import.meta.env.DEV ? () => import("./gallery/start-gallery") : undefined;
