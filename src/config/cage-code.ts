export const cageCodes = ["CRB", "TNL", "MRL", "PLV", "KSV", "OMBT"] as const;

export type CageCode = (typeof cageCodes)[number];

/** An unknown code builds the first brand. */
export const activeCageCode = () => cageCodes.find((code) => code === BRAND) ?? cageCodes[0];
