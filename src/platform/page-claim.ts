/**
 * Whether this page may do what only one of the tabs may. It keeps what it has claimed until it ends, also by a crash;
 * then the next that asks gets it. Where the browser has no locks, everybody may.
 */
export function claimForPage(name: string) {
  return new Promise<boolean>((answer) => {
    const hold = (lock: Lock | null) => {
      answer(lock !== null);
      return lock ? new Promise<never>(() => undefined) : undefined;
    };
    try {
      navigator.locks.request(name, { ifAvailable: true }, hold).catch(() => answer(true));
    } catch {
      answer(true);
    }
  });
}
