export { openSandbox } from "./core/server";

// Each of these files adds its routes, feeds and commands to the tables as it is loaded.
import.meta.glob(["./{domain,services,pages}/**/*.ts", "!**/*.test.ts"], { eager: true });
