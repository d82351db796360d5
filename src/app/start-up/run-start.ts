export type Start = () => unknown;
export type LoadStart = () => Promise<{ default: Start }>;

const started = new WeakSet<Start>();

/** Once only: a way in may have run it ahead of its turn. */
export function runStart({ default: start }: { default: Start }) {
  if (started.has(start)) return;
  started.add(start);
  return start();
}
