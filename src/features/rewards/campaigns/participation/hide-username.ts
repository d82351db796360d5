/** Of another player's name only the last three characters show. */
export const hideUsername = (name: string, isOwn: boolean) =>
  isOwn ? name : name.slice(-3).padStart(name.length, "*");
