export { main } from "./main";

export const loadGallery = import.meta.env.DEV ? () => import("./gallery/start-gallery") : undefined;
