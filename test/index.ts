export { withSandbox } from "./with-sandbox";
export { echoFeed } from "./echo-feed";
export { logIn } from "./log-in";
