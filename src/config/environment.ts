/**
 * Tells which environment the build is for by an exact match of VITE_ENVIRONMENT; an absent or
 * unknown value counts as production.
 */
const values = { prod: "PROD", stage: "STAGE", rc: "RC", dev: "DEV" } as const;

export type Environment = (typeof values)[keyof typeof values];

export const Environment = {
  ...values,
  get currentEnvironment(): Environment {
    return Object.values(values).find((value) => value === import.meta.env.VITE_ENVIRONMENT) ?? values.prod;
  },
  get isProd(): boolean {
    return this.currentEnvironment === values.prod;
  },
};
