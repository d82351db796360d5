// What the player-account platform tells a player: messages in the inbox, and pop-ups.
import { command, days, hours, minutes, stateReport, type World, worldState } from "../core";
import { actionHandled } from "./accounts";
import { type Player, playerNamed, playersOf, playerState } from "./players";

/**
 * Messages and pop-ups share this shape and one list per player; `isPopup` tells them apart.
 */
export interface Message {
  readonly id: number;
  readonly title: string;
  readonly contents: string;
  readonly createdAt: number;
  /** A pop-up is not in the inbox. It waits for one of its actions, and without any it stays. */
  readonly isPopup: boolean;
  /** A pop-up that is left out when the app asks to skip the dynamic ones. */
  readonly isDynamic: boolean;
  readonly subtype: string;
  /** `actionHandled` tells which one the player chose. */
  readonly actions: readonly { id: number; name: string; actionType: number; url?: string }[];
  /**
   * The one field that changes after writing.
   */
  isRead: boolean;
}

/**
 * Title and contents are required, and the rest falls back to the defaults in `write`. Ids are
 * left out because `write` hands them out.
 */
type Draft = Pick<Message, "title" | "contents"> &
  Partial<Omit<Message, "id" | "actions">> & { actions?: Omit<Message["actions"][number], "id">[] };

const idsOf = worldState(() => ({ last: 70_000 }));

/**
 * Gives a draft its ids and defaults. Messages and actions draw from one counter, so an action's
 * id never equals a message's: the first message with one button gets 70001 and its button 70002.
 */
function write(world: World, { actions = [], ...draft }: Draft): Message {
  const nextId = () => ++idsOf(world).last;
  const usual = { createdAt: world.now, isPopup: false, isDynamic: false, subtype: "", isRead: false };
  // The draft is spread after the defaults so that its own values win.
  return { id: nextId(), ...usual, ...draft, actions: actions.map((action) => ({ id: nextId(), ...action })) };
}

/**
 * Newest first, as `sendMessage` keeps the list; the ages count back from the world's start.
 */
const demoPast: [age: number, isRead: boolean, title: string, contents: string][] = [
  [
    minutes(12),
    false,
    "Cote mărite în această seară",
    "<p>Am mărit cotele la <b>derby-ul etapei</b>, până la primul fluier.</p><p>Mult noroc &amp; joacă responsabil!</p>",
  ],
  [hours(3), false, "Retragerea ta este în lucru", "Am primit cererea ta și te anunțăm imediat ce banii pleacă."],
  [hours(22), false, "Jocuri noi în cazino", "Opt sloturi noi te așteaptă în categoria Noutăți."],
  [days(3), true, "Joacă responsabil", "Îți poți stabili oricând limite de depunere din contul tău."],
  [days(12), true, "Contul tău a fost verificat", "Documentele au fost acceptate. De acum poți face retrageri."],
];

export const messagesOf = playerState((world, { userName }) =>
  (userName === "demo" ? demoPast : []).map(([age, isRead, title, contents]) =>
    write(world, { title, contents, isRead, createdAt: world.options.at - age }),
  ),
);

/**
 * Puts the message in front, so the list runs from the last sent to the first, whatever
 * `createdAt` a draft brings.
 */
export function sendMessage(world: World, player: Player, draft: Draft) {
  const message = write(world, draft);
  messagesOf(world, player).unshift(message);
  return message;
}

// Finds the message by the action alone, which works because action ids are not reused within a
// world. A handled pop-up stays in the list, marked as read; an unknown id changes nothing.
actionHandled.listen((world, { player, actionId }) => {
  const message = messagesOf(world, player).find(({ actions }) => actions.some(({ id }) => id === actionId));
  if (message) message.isRead = true;
});

const sample = { player: "demo", title: "Salut!", contents: "<p>Ai <b>un</b> mesaj nou.</p>" };

command("message", "Puts messages into a player's inbox.", { ...sample, count: 1 }, (world, given) => {
  const { player, count, ...draft } = given;
  // Writes a new message on each round, so copies have their own ids and can be read one by one.
  return Array.from({ length: count }, () => sendMessage(world, playerNamed(world, player), draft));
});

// Without a button there is no action id to match, so the listener above never marks such a pop-up
// as read.
command(
  "pop-up",
  "Leaves a pop-up for a player, with one button or, if that has no text, with no action.",
  { ...sample, subtype: "[display]", button: "OK" },
  (world, { player, button, ...draft }) =>
    sendMessage(world, playerNamed(world, player), {
      ...draft,
      isPopup: true,
      actions: button ? [{ name: button, actionType: 1 }] : [],
    }),
);

// Pop-ups are listed here along with the inbox.
stateReport("messages", (world) =>
  Object.fromEntries(playersOf(world).map((player) => [player.userName, messagesOf(world, player)])),
);
