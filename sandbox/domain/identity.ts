// The documents that the back office asks of a player, and its verdicts.
import { command, minutes, stateReport, type World, worldState } from "../core";
import { type Player, playerNamed, playersOf, playerState, samplePlayer } from "./players";

/**
 * The one type that `isVerified` looks at.
 */
export const identityCard = "NATIONAL_IDENTITY_CARD";
export const documentTypes = [identityCard, "PROOF_OF_ADDRESS", "SELFIE", "BANK_STATEMENT", "BANK_CARD", "OTHER"];

const statuses = ["VALID", "INVALID", "REQUESTED", "PENDING", "EXPIRED", "MANUAL_REVIEW"] as const;

/**
 * The same object is changed through its whole life, by an upload, the timer and the command, so a
 * caller that holds it sees each verdict.
 */
interface DocumentRequest {
  readonly id: number;
  readonly type: string;
  status: (typeof statuses)[number];
  reason?: string;
  otherReason?: string;
  detail?: string;
  fileName?: string;
}

type NewRequest = Omit<DocumentRequest, "id">;

samplePlayer("refused", "whose identity card was refused, and whose other documents are in every state");

/**
 * By user name. A player who is not listed starts with a valid identity card, while `novice` and
 * `refused` start unverified.
 */
const pasts: Record<string, NewRequest[]> = {
  demo: [
    { type: identityCard, status: "VALID" },
    { type: "BANK_CARD", status: "VALID" },
  ],
  novice: [
    { type: identityCard, status: "REQUESTED" },
    { type: "PROOF_OF_ADDRESS", status: "REQUESTED" },
  ],
  refused: [
    { type: identityCard, status: "INVALID", reason: "UNCLEAR_DOCUMENT" },
    { type: "PROOF_OF_ADDRESS", status: "EXPIRED" },
    { type: "SELFIE", status: "MANUAL_REVIEW" },
    { type: "BANK_CARD", status: "VALID" },
    { type: "BANK_STATEMENT", status: "REQUESTED", detail: "Extrasul contului din care s-a făcut ultima depunere." },
  ],
};

/**
 * One counter for all players of a world, raised before it is used: the first request is 5001.
 */
const idsOf = worldState(() => ({ last: 5000 }));
const numbered = (world: World, request: NewRequest): DocumentRequest => ({ id: ++idsOf(world).last, ...request });

/** A player who has just signed up has no `requests` until the app has introduced them. */
export const identityOf = playerState((world, { userName }): { requests?: DocumentRequest[] } => ({
  requests: (pasts[userName] ?? [{ type: identityCard, status: "VALID" }]).map((each) => numbered(world, each)),
}));

/**
 * One valid identity card is enough, whatever the other documents' states. A player without
 * `requests` counts as unverified.
 */
export const isVerified = (world: World, player: Player) =>
  identityOf(world, player).requests?.some(({ type, status }) => type === identityCard && status === "VALID") ?? false;

/** The player's request for that kind of document, made if there is none. */
export function requestFor(world: World, player: Player, type: string) {
  // A forgotten player gets a new list here, which is stored and not just returned, so the request
  // pushed next is kept.
  const requests = (identityOf(world, player).requests ??= []);
  // Adds a type only when the list lacks it, so asking twice gives the same request and the `find`
  // below cannot fail.
  if (!requests.some((each) => each.type === type)) requests.push(numbered(world, { type, status: "REQUESTED" }));
  return requests.find((each) => each.type === type)!;
}

/** Left alone, the back office accepts a document after two minutes. In a calm world it waits for its command. */
export function submitDocument(world: World, request: DocumentRequest, fileName: string) {
  // Clears the reasons of an earlier refusal, which would otherwise stay beside the new file.
  // `detail` is left as it was.
  Object.assign(request, { status: "PENDING", reason: undefined, otherReason: undefined, fileName });
  if (world.options.calm) return;
  world.clock.after(minutes(2), () => {
    // The command may have ruled in the meantime: a document refused after one minute is no longer
    // pending and stays refused.
    if (request.status === "PENDING") request.status = "VALID";
  });
}

// Makes the request first if the player has none of that type, then overwrites its status and both
// reasons. The file name stays.
command(
  "document",
  "Asks a player for a document, or gives the verdict on it. A reason is, for instance, UNCLEAR_DOCUMENT or OTHER.",
  { player: "novice", type: documentTypes, status: statuses, reason: "", otherReason: "" },
  (world, { player, type, status, reason, otherReason }) =>
    Object.assign(requestFor(world, playerNamed(world, player), type), { status, reason, otherReason }),
);

command("forget-identity", "The identity service no longer knows a player.", { player: "novice" }, (world, given) => {
  // Undefined rather than an empty list, as for a player not yet introduced. The next `requestFor`
  // starts a list with that one document, so the earlier ones do not come back.
  identityOf(world, playerNamed(world, given.player)).requests = undefined;
});

stateReport("documents", (world) =>
  Object.fromEntries(playersOf(world).map((player) => [player.userName, identityOf(world, player).requests])),
);
