import type { Markup } from "./markup";
import type { World } from "./world";

type Value = string | number | boolean;
/** A list is a choice, whose first member is the default. */
type Fields = Record<string, Value | readonly string[]>;
type Given<Defaults extends Fields> = {
  [Name in keyof Defaults]: Defaults[Name] extends readonly (infer Choice)[]
    ? Choice
    : Defaults[Name] extends string
      ? string
      : Defaults[Name] extends number
        ? number
        : boolean;
};

export interface Command {
  about: string;
  fields: Fields;
  run: (world: World, body: Record<string, unknown>) => unknown;
}

export const commands = new Map<string, Command>();
export const reports = new Map<string, (world: World) => unknown>();
export const notes: ((world: World) => Markup)[] = [];

/** A call `POST /control/<name>`, and its form on the control page. `fields` names the arguments with their defaults. */
export function command<const Defaults extends Fields>(
  name: string,
  about: string,
  fields: Defaults,
  run: (world: World, given: Given<Defaults>) => unknown,
) {
  if (commands.has(name)) throw new Error(`There are two commands "${name}"`);
  const defaults = Object.fromEntries(Object.entries(fields).map(([key, usual]) => [key, [usual].flat()[0]]));
  commands.set(name, { about, fields, run: (world, body) => run(world, { ...defaults, ...body } as Given<Defaults>) });
}

/** Something to read at `GET /control/<name>`. All reports together are `GET /control/state`. */
export const stateReport = (name: string, read: (world: World) => unknown) => void reports.set(name, read);

/** A section at the top of the control page. */
export const controlNote = (write: (world: World) => Markup) => void notes.push(write);
