import { stateReport, type World, worldState } from "../core";

/** Something that would have left the building: a text message, a mail, an analytics event, a support ticket. */
type Sent = { kind: string; at: number } & Record<string, unknown>;

const outboxOf = worldState((): Sent[] => []);

export function sendOut(world: World, kind: string, content: Record<string, unknown>) {
  outboxOf(world).push({ ...content, kind, at: world.now });
}

stateReport("outbox", outboxOf);
