import { feed } from "../sandbox/core";

/** Adds a feed that sends each "say" back as "said", and gives its address. */
export function echoFeed() {
  feed("echo", "/socket.io", (link) => link.on("say", (data) => link.send("said", data)));
  return "wss://echo.lumora.example";
}
