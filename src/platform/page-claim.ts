const never = new Promise<never>(() => undefined);
const held = new Set<string>();

/**
 * Whether this page may do what only one of the tabs may. It keeps what it has claimed until that is `released`, or until
 * it ends, also by a crash; then the next that asks gets it. Meanwhile it may ask again. Where the browser has no locks,
 * everybody may.
 */
export function claimForPage(name: string, released: Promise<void> = never) {
  return new Promise<boolean>((answer) => {
    const hold = async (lock: Lock | null) => {
      answer(lock !== null);
      if (!lock) return;
      held.add(name);
      await released;
      held.delete(name);
    };
    if (held.has(name)) return answer(true);
    try {
      navigator.locks.request(name, { ifAvailable: true }, hold).catch(() => answer(true));
    } catch {
      answer(true);
    }
  });
}
