export { echoFeed } from "./echo-feed";
export { logIn } from "./log-in";
export { writeInOtherTab } from "./other-tab";
export { withSandbox } from "./with-sandbox";
