/** Between attempts to bring the offer up to date. */
export const pauses = { first: 1000, longest: 30_000 };

export const retryPause = (failures: number) => Math.min(pauses.first * 2 ** failures, pauses.longest);
