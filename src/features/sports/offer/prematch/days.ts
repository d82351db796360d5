/** How far ahead the prematch offer reaches. */
export const offerDays = 60;

export const daysFromNow = (days: number) => new Date(Date.now() + days * 86_400_000);
