import { command, days, news, refuse, stateReport, type World } from "../core";
import { type Player, playerNamed, playersOf, playerState } from "./players";

/** Bonus money can only be staked on its own product. */
export const bonusAccounts = ["casinoBonus", "sportBonus"] as const;

/** One movement on one of a player's accounts. */
export interface Entry {
  readonly id: number;
  readonly at: number;
  readonly account: "money" | (typeof bonusAccounts)[number];
  readonly kind: "deposit" | "withdrawal" | "stake" | "win" | "refund" | "bonus" | "correction";
  /** In bani; negative when money leaves the account. */
  readonly bani: number;
  /** Of stakes, wins and refunds. */
  readonly product?: "sport" | "casino";
  /** The ticket's code, the game's id or the payment's id. */
  readonly reference?: string;
  /** The name of the game, payment method or bonus. */
  readonly label?: string;
}

type Booking = Omit<Entry, "id" | "at" | "account"> & Partial<Pick<Entry, "account">>;
type PastBooking = Booking & { at: number };

export const toBani = (lei: number) => Math.round(lei * 100);
export const toLei = (bani: number) => bani / 100;

/** Told after every booking, but not of the sample players' past. */
export const booked = news<{ player: Player; entry: Entry }>();

const pasts: ((world: World, player: Player) => PastBooking[])[] = [];

/** Lets a topic add what a sample player did before the world began. */
export const ledgerPast = (bookings: (typeof pasts)[number]) => void pasts.push(bookings);

/** A player's movements, oldest first. Every service books here, so that balance and history always agree. */
export const ledgerOf = playerState((world, player): Entry[] => {
  const past = pasts.flatMap((bookings) => bookings(world, player)).sort((a, b) => a.at - b.at);
  if (player.userName === "demo") {
    // The first deposit is whatever leaves 1 000 lei after the rest of the past.
    const rest = past.reduce((sum, { account, bani }) => sum + (account && account !== "money" ? 0 : bani), 0);
    past.unshift({ at: world.options.at - days(90), kind: "deposit", bani: toBani(1000) - rest, label: "Card" });
  }
  return past.map((booking, at) => ({ account: "money", ...booking, id: player.id * 100_000 + at }));
});

/** In bani. */
export const balanceOf = (world: World, player: Player, account: Entry["account"] = "money") =>
  ledgerOf(world, player).reduce((sum, entry) => sum + (entry.account === account ? entry.bani : 0), 0);

/** In bani, on all products. */
export const bonusMoneyOf = (world: World, player: Player) =>
  bonusAccounts.reduce((sum, account) => sum + balanceOf(world, player, account), 0);

/** Refuses a booking that would overdraw the account. */
export function book(world: World, player: Player, booking: Booking) {
  const ledger = ledgerOf(world, player);
  const entry: Entry = { account: "money", ...booking, id: player.id * 100_000 + ledger.length, at: world.now };
  if (!Number.isInteger(entry.bani)) throw new Error(`${entry.bani} is no amount in bani`);
  if (balanceOf(world, player, entry.account) + entry.bani < 0) throw refuse("InsufficientFunds");
  ledger.push(entry);
  booked.tell(world, { player, entry });
  return entry;
}

command("balance", "Sets a player's money, in lei.", { player: "demo", lei: 1000 }, (world, given) => {
  const player = playerNamed(world, given.player);
  book(world, player, { kind: "correction", bani: toBani(given.lei) - balanceOf(world, player) });
});

stateReport("ledger", (world) =>
  Object.fromEntries(
    playersOf(world).map((player) => [
      player.userName,
      { money: balanceOf(world, player), bonus: bonusMoneyOf(world, player), entries: ledgerOf(world, player) },
    ]),
  ),
);
