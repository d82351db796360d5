/** What `Html` waits for. A screen that is mostly markup fetches it beside its own code. */
export const loadSanitizer = () => import("./sanitize");
