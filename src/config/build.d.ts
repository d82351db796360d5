/** The build's cage code. Comparing it directly lets the bundler leave other brands' code out. */
declare const BRAND: string;
