/*
 * Serves the current flag values and tells open streams the name, but not the new value, of a flag
 * that changes.
 */
import { eventStream, service } from "../core";
import { flagChanged, flagsOf } from "../domain/flags";

const updates = eventStream("remote-config/v1/updates");

service("remote-config", "/v1", {
  "GET /config": ({ world }) => ({ values: flagsOf(world) }),
  "GET /updates": ({ world }) => updates.open(world),
});

flagChanged.listen((world, name) => updates.send(world, { updatedKeys: [name] }));
