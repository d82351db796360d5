/*
 * Passes events and crash reports on to the outbox under two separate kinds; an event's parameters
 * have an empty object to fall back on.
 */
import { field, service } from "../core";
import { sendOut } from "../domain/outbox";

service("telemetry", "/v1", {
  "POST /events": ({ world, body }) =>
    sendOut(world, "analytics", {
      name: field(body, "name", "string"),
      parameters: field(body, "parameters", "object", {}),
    }),
  "POST /crashes": ({ world, body }) =>
    sendOut(world, "crash", {
      message: field(body, "message", "string"),
      stack: field(body, "stack", "string"),
      keys: field(body, "keys", "object"),
    }),
});
