/**
 * A new brand also needs its `Brand`, its name in `scripts/brands.js`, its folder in `src/styles/brands`, its twin in
 * `sandbox/core/brands.ts`, and a place in the journeys' lists (search them for "OMBT").
 */
export const cageCodes = ["CRB", "TNL", "MRL", "PLV", "KSV", "OMBT"] as const;

export type CageCode = (typeof cageCodes)[number];

/** An unknown code builds the first brand. */
export const activeCageCode = () => cageCodes.find((code) => code === BRAND) ?? cageCodes[0];
