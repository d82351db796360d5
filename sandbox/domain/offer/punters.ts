// The sportsbook platform's own sessions, which it gives for the token of a game launch.
import { type Call, command, minutes, Reply, type World, worldState } from "../../core";
import { type Player, playersOf, playerState } from "../players";

const companies = ["a4f7c2e9-6d1b-4e05-b3a8-9e2c7f0d4b61", "d2c9e5a0-8b4f-4f17-9a6d-1e3b7c5f08a2"];
const liveProducts = ["e1b84c6a-0d3f-4a97-8c25-9f6e2b41d073", "3c5a9e7d-b1f0-4d27-a6d4-82c0f5b9e317"];

export const isCompany = (uuid: unknown) => companies.includes(uuid as string);
export const isLiveCpv = (uuid: unknown) => liveProducts.includes(uuid as string);

export function requireCompany(uuid: unknown) {
  if (!isCompany(uuid)) throw new Reply({ status: 403, body: { message: "Unknown company" } });
}

/** A token that rests for longer is refused, while the player's login to the app goes on. */
const longestRest = minutes(5);

type Tokens = Map<string, { player: Player; usedAt: number }>;
const tokensOf = worldState((): Record<"launch" | "access", Tokens> => ({ launch: new Map(), access: new Map() }));

function playerOf({ now }: World, tokens: Tokens, token: string) {
  const held = tokens.get(token);
  if (!held || held.usedAt + longestRest < now) return undefined;
  held.usedAt = now;
  return held.player;
}

command("expire-sportsbook", "The sportsbook refuses every token given so far; the logins stay.", {}, (world) => {
  for (const tokens of Object.values(tokensOf(world))) tokens.clear();
});

/** The player's id on the sportsbook platform. */
export const punterUuidOf = playerState((world, player) => world.randomFor(`punter ${player.id}`).uuid());

export const punterWithUuid = (world: World, uuid: unknown) =>
  playersOf(world).find((player) => punterUuidOf(world, player) === uuid);

/** The parameters of the player-account platform's answer when the sportsbook is launched as one of its games. */
export function launchSportsbook(world: World, player: Player) {
  const token = world.random.code(24);
  tokensOf(world).launch.set(token, { player, usedAt: world.now });
  return { token, id: player.id };
}

/** Takes the token as the app sends it, with "@native" behind it. */
export const playerOfLaunchToken = (world: World, token: unknown) =>
  playerOf(world, tokensOf(world).launch, /^(.+)@native$/.exec(String(token))?.[1] ?? "");

export function openPunterSession(world: World, player: Player) {
  const token = world.random.code(40);
  tokensOf(world).access.set(token, { player, usedAt: world.now });
  return token;
}

/** Takes the token with or without "Bearer " before it. */
export const playerOfAccessToken = (world: World, token = "") =>
  playerOf(world, tokensOf(world).access, token.replace(/^Bearer /, ""));

/** The player whose sportsbook access token came with the call. Without one the call is refused. */
export function punterOf({ world, headers }: Pick<Call, "world" | "headers">) {
  const player = playerOfAccessToken(world, headers.authorization);
  if (!player) throw new Reply({ status: 401, body: { code: 401, message: "Unauthorized" } });
  return player;
}
