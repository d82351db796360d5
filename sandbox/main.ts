import { openSandbox } from "./index";

const sandbox = openSandbox();
Object.assign(globalThis, { sandbox });

// In development any change loads the whole sandbox anew.
import.meta.hot?.on("vite:beforeFullReload", () => sandbox.close());
