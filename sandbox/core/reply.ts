import type { ServerResponse } from "node:http";
import { garble } from "./garble";
import type { World } from "./world";

/** An answer other than "200 with this JSON": a service returns it, or throws it from deeper down. */
export class Reply {
  status = 200;
  /** A text or buffer goes out as it is, anything else as JSON. */
  body: unknown = {};
  headers: Record<string, string> = {};
  /** Takes the response over, for an answer that stays open. */
  stream?: (response: ServerResponse) => void;

  constructor(some: Partial<Reply>) {
    Object.assign(this, some);
  }
}

/** A refusal in the words of the player-account platform. */
export const refuse = (errorMessage: string, status = 400) =>
  new Reply({ status, body: { errorMessage, statusId: 0 } });

interface Kinds {
  string: string;
  number: number;
  boolean: boolean;
  list: unknown[];
  object: Record<string, unknown>;
}

/** A field of what the app sent. Without it, or with one of another kind, the call is refused, unless it has a `usual` value. */
export function field<Kind extends keyof Kinds>(body: unknown, key: string, kind: Kind, usual?: Kinds[Kind]) {
  const value = (body as Record<string, unknown> | null | undefined)?.[key] ?? usual;
  if ((Array.isArray(value) ? "list" : typeof value) === kind) return value as Kinds[Kind];
  throw new Reply({ status: 400, body: { errorMessage: "MissingMandatoryField", statusId: 0, field: key } });
}

/** Everything that leaves the sandbox passes here, so one kind of rule can fail, change, delay or swallow it. */
export async function answer(world: World, address: string, make: () => unknown): Promise<Reply | "silent" | "cut"> {
  const rule = world.rules.find(({ match }) => address.includes(match));
  if (rule && --rule.times <= 0) world.rules.splice(world.rules.indexOf(rule), 1);
  let made: unknown;
  try {
    const isReplaced = rule && (rule.status !== undefined || rule.body !== undefined);
    made = isReplaced
      ? new Reply({ status: rule.status ?? 200, body: rule.body === undefined ? {} : rule.body })
      : await make();
  } catch (error) {
    if (!(error instanceof Reply)) console.error(address, error);
    made = error instanceof Reply ? error : new Reply({ status: 500, body: { message: String(error) } });
  }
  const { delay, silent, cut, garbled } = rule ?? {};
  if (delay) await new Promise<void>((done) => world.clock.after(delay, done));
  if (silent || cut) return cut ? "cut" : "silent";
  const reply = made instanceof Reply ? made : new Reply({ body: made ?? {} });
  if (garbled) reply.body = garble(reply.body, world.random);
  return reply;
}
