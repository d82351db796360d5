/*
 * Issues bearer tokens that last 24 hours and finds the player behind a call. Sessions are kept
 * per world, by token. Logging out deletes the entry, whereas every other ending only sets its
 * expiry to 0, and that difference decides whether a later call is refused as
 * "PlayerTokenNotFound" or "PlayerTokenExpired".
 */
import { type Call, command, hours, refuse, type World, worldState } from "../core";
import type { Player } from "./players";

const lifetime = hours(24);
const sessionsOf = worldState(() => new Map<string, { player: Player; expiresAt: number }>());
const policyOf = worldState(() => ({ isSingle: false }));

/** Gives the token of a new session on the player-account platform. */
export function openSession(world: World, player: Player) {
  // Has to run before the new session is stored, or it would end that one too.
  if (policyOf(world).isSingle) endSessions(world, player);
  const token = `${player.id}.${world.random.code(32)}`;
  sessionsOf(world).set(token, { player, expiresAt: world.now + lifetime });
  return token;
}

export function endSessions(world: World, player: Player) {
  for (const session of sessionsOf(world).values()) if (session.player === player) session.expiresAt = 0;
}

export function playerOfToken(world: World, token: string) {
  const session = sessionsOf(world).get(token);
  return session && session.expiresAt > world.now ? session.player : undefined;
}

type Asking = Pick<Call, "world" | "headers">;

const tokenOf = ({ headers }: Asking) => /^bearer (.+)$/i.exec(headers.authorization ?? "")?.[1] ?? "";

/** The player whose bearer token came with the call. Without a living session the call is refused. */
export function playerOf(call: Asking) {
  const player = playerOfToken(call.world, tokenOf(call));
  if (player) return player;
  throw refuse(sessionsOf(call.world).has(tokenOf(call)) ? "PlayerTokenExpired" : "PlayerTokenNotFound", 401);
}

export function endSession(call: Asking) {
  // Throws for an unknown or expired token, so only a living session is deleted.
  playerOf(call);
  sessionsOf(call.world).delete(tokenOf(call));
}

// Reaches the sessions that exist at this moment; a later login opens a living one.
command("expire-sessions", "Every token is refused from now on.", {}, (world) => {
  for (const session of sessionsOf(world).values()) session.expiresAt = 0;
});

// Ends nothing by itself: older sessions go at the player's next login.
command("single-session", "From now on a login ends the player's older sessions.", {}, (world) => {
  policyOf(world).isSingle = true;
});
