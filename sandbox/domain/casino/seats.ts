// A launch gives the player a seat at a game. Its token is in the game's address, and rounds are played against it.
import { type Call, command, controlNote, html, refuse, stateReport, type World, worldState } from "../../core";
import { requireActive } from "../accounts";
import { gameLauncher } from "../game-launch";
import { balanceOf, book, toBani } from "../ledger";
import type { Player } from "../players";
import { type Game, gameByExternalId, games } from "./games";
import { notePlayed } from "./habits";

export interface Seat {
  /** The lottery is not in the catalogue. */
  readonly game: Game | undefined;
  /** None in a demo. */
  readonly player: Player | undefined;
  playMoney: number;
  /** A product then asks for a login, although the app has one. */
  hasExpired?: boolean;
}

export const lotteryName = "Loto 6/49";

const lastSlotOf = (studio: Game["studio"]["key"]) =>
  games.findLast((game) => game.kind === "slot" && game.studio.key === studio)!;
const restrictedGame = lastSlotOf("wazdan");
/** It reports full progress, but never that it has loaded. */
export const stallingGame = lastSlotOf("amusnet");

const seatsOf = worldState(() => new Map<string, Seat>());

export function seatOf({ world, params }: Call<"token">) {
  const seat = seatsOf(world).get(params.token);
  if (!seat) throw refuse("GameSessionNotFound", 404);
  return seat;
}

/** In bani, of cash and bonus money together. */
export const fundsOf = (world: World, { player, playMoney }: Seat) =>
  player ? balanceOf(world, player) + balanceOf(world, player, "casinoBonus") : playMoney;

/** In bani. Cash is staked first; what is won with any bonus money is bonus money. */
export function playRound(world: World, seat: Seat, stake: number, win: number) {
  if (!Number.isInteger(stake) || stake <= 0) throw refuse("InvalidAmount");
  if (stake > fundsOf(world, seat)) throw refuse("InsufficientFunds");
  const { player, game } = seat;
  if (!player) return void (seat.playMoney += win - stake);

  requireActive(world, player);
  const round = {
    product: "casino",
    reference: game?.externalId ?? lotteryName,
    label: game?.name ?? lotteryName,
  } as const;
  const cash = Math.min(stake, balanceOf(world, player));
  if (cash > 0) book(world, player, { ...round, kind: "stake", bani: -cash });
  if (cash < stake) book(world, player, { ...round, kind: "stake", account: "casinoBonus", bani: cash - stake });
  if (win > 0)
    book(world, player, { ...round, kind: "win", account: cash < stake ? "casinoBonus" : "money", bani: win });
}

const luckOf = worldState((world) => ({ random: world.randomFor("game rounds"), next: "chance" }));

/** Draws an outcome; again and again, if the control page has chosen how this round ends. */
export function drawOutcome<Outcome>(
  world: World,
  draw: (random: World["random"]) => Outcome,
  wins: (outcome: Outcome) => boolean,
) {
  const luck = luckOf(world);
  let outcome = draw(luck.random);
  while (luck.next !== "chance" && wins(outcome) !== (luck.next === "win")) outcome = draw(luck.random);
  luck.next = "chance";
  return outcome;
}

gameLauncher(({ world, origins, body }, gameId, player) => {
  const game = gameByExternalId(gameId);
  if (!game && gameId !== "lottery") return undefined;
  if (game === restrictedGame) throw refuse("GameRestricted", 403);
  if (player && game) notePlayed(world, player, gameId);

  const token = world.random.code(20);
  seatsOf(world).set(token, { game, player, playMoney: toBani(5000) });
  const isProduct = !game || game.kind === "virtual";
  // A demo's launch names no language.
  const lang = isProduct || (body as { language?: unknown }).language === "en-US" ? "en" : "ro";
  const lobby = encodeURIComponent(`${origins.app}/close`);
  const page = `${isProduct ? "products" : "games"}/${token}`;
  return {
    location: `${origins.otherForeign}/launch/${page}?client=mobile&lang=${lang}&key=${token}%26lobbyUrl%3d${lobby}`,
  };
});

command("next-round", "Chooses how the next round of any game ends.", { outcome: ["win", "loss"] }, (world, given) => {
  luckOf(world).next = given.outcome;
});

command("expire-products", "Ends the sessions of the open virtual games and the lottery.", {}, (world) => {
  for (const seat of seatsOf(world).values()) seat.hasExpired = true;
});

stateReport("odd-games", () => ({ restricted: restrictedGame.slug, stalling: stallingGame.slug }));

controlNote(
  () => html`<p>The game “${restrictedGame.name}” is restricted, and “${stallingGame.name}” stalls as it loads.</p>`,
);
