import { createContext } from "preact";

/** False inside a tab or a page that is kept behind another. Its rows then rest, and the feeds draw nothing there. */
export const IsShown = createContext(true);
