const never = new Promise<never>(() => undefined);

/**
 * Whether this page may do what only one of the tabs may. It keeps what it has claimed until that is `released`, or until
 * it ends, also by a crash; then the next that asks gets it. Where the browser has no locks, everybody may.
 */
export function claimForPage(name: string, released: Promise<void> = never) {
  return new Promise<boolean>((answer) => {
    const hold = (lock: Lock | null) => {
      answer(lock !== null);
      return lock ? released : undefined;
    };
    try {
      navigator.locks.request(name, { ifAvailable: true }, hold).catch(() => answer(true));
    } catch {
      answer(true);
    }
  });
}
