/**
 * For a field of names and codes, which a phone would turn into words. The capital makes `autoCorrect` an attribute:
 * Safari's property is a boolean, to which "off" is true.
 */
export const uncorrected = { spellcheck: false, autoCorrect: "off" } as const;
