// The service worker. It is built apart from the app and shares no code with it.
// Each of its duties is a file that adds its own listeners and is started here.
import { keepAppFiles } from "./app-files";
import { receivePushMessages } from "./push-messages";

declare const self: ServiceWorkerGlobalScope;

keepAppFiles(self);
receivePushMessages(self);
