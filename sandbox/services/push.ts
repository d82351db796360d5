// Push messages, as server-sent events to each device's token.
import { command, eventStream, field, service, worldState } from "../core";

const devices = eventStream("push/v1/messages");
/**
 * As a set, it lists a device once, however often that device opens its stream again under the
 * same token.
 */
const tokensOf = worldState(() => new Set<string>());

service("push", "/v1", {
  "GET /messages": ({ world, query }) => {
    const token = field(query, "token", "string");
    tokensOf(world).add(token);
    return devices.open(world, token);
  },
});

command(
  "push",
  "Sends a push message to the device with this token, or else to every device that has push messages on.",
  { title: "Oferta zilei", body: "Rotiri gratuite până la miezul nopții.", url: "", cta: "", token: "" },
  (world, { title, body, url, cta, token }) => {
    // The defaults are empty strings; as undefined they give the message no empty address or
    // label.
    const data = { url: url || undefined, cta: cta || undefined };
    const message = { messageId: world.random.uuid(), notification: { title, body }, data };
    // A given token is used without a look in the set. An empty one is falsy, so the message goes
    // to the tokens noted so far.
    for (const each of token ? [token] : tokensOf(world)) devices.send(world, message, each);
    return message;
  },
);
