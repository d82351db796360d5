import { Subject } from "rxjs";

/**
 * Tells when an outside page may have added to the browser's history: it has gone to another page, or has been
 * removed, or is simply still running, as nothing tells of the frames within it.
 */
export const frameActivity = new Subject<"navigated" | "running" | "removed">();
