/** The tab whose turn it is may have been frozen. */
const longestWait = 10_000;

/** Lets the tabs take turns at a piece of work. Where the browser has no locks, or the wait is too long, it just runs. */
export async function oneTabAtATime<T>(name: string, work: () => Promise<T>) {
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), longestWait);
  let done: Promise<T> | undefined;
  try {
    await navigator.locks.request(name, { signal: patience.signal }, () => (done = work()));
  } catch {
    // A failure of the work itself is passed on below.
  }
  clearTimeout(timer);
  return done ?? work();
}
