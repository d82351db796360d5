/*
 * Runs a monthly raffle with a blue and a magenta draw. Tickets are worked out afresh from the
 * ledger's casino stakes whenever asked for, with gifts added. Winners are not stored either: the
 * draw's type and date seed the names, so the same draw gives the same list, and only a main
 * winner set by command is remembered. When a world opens, the raffle's settings are written to a
 * flag as JSON.
 */
import { command, onOpen, type World, worldState } from "../../core";
import { flagsOf } from "../flags";
import { type Player, playerNamed } from "../players";
import { casinoStakes, participantsOf, rivalNames, sum } from "./participants";

export const drawTypes = ["BLUE_DRAW", "MAGENTA_DRAW"] as const;
type DrawType = (typeof drawTypes)[number];

const leiForTicket = { blue: 250, magenta: 1000 };

/**
 * Date.UTC carries months beyond the year's ends, so -4 in January leads to September of the year
 * before.
 */
function monthStart(now: number, months: number) {
  const date = new Date(now);
  return Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + months);
}

/** A draw is held on the last evening of each month. */
const drawOfMonth = (now: number, months: number) => new Date(monthStart(now, months + 1) - 7 * 3_600_000);

/** The last four months' and this month's. */
export const drawDates = ({ now }: World) => [-4, -3, -2, -1, 0].map((months) => drawOfMonth(now, months));

/** Stakes from 5 lei on count for magenta tickets, smaller ones from 1 leu on for blue ones. */
export function ticketsOfMonth(world: World, player: Player, colour: "blue" | "magenta") {
  const participant = participantsOf(world).raffle.get(player);
  if (!participant) return 0;
  // Stakes from before this month or before subscribing do not count; gifts, however, carry over
  // from month to month.
  const stakes = casinoStakes(world, player, Math.max(participant.since, monthStart(world.now, 0)));
  const counted = stakes.filter((lei) => (colour === "magenta" ? lei >= 5 : lei >= 1 && lei < 5));
  // Only full amounts earn a ticket: 600 lei in small stakes make 2 blue ones, and the remaining
  // 100 lei none.
  return participant.gifts[colour] + Math.floor(sum(counted) / leiForTicket[colour]);
}

const chosenOf = worldState(() => new Map<string, string>());
/**
 * The command and winnersOf must build the same key, or the chosen player would not be found.
 */
const keyOf = (drawType: DrawType, date: Date) => `${drawType} ${date.toISOString()}`;

export function winnersOf(world: World, drawType: DrawType, date: Date) {
  // A draw still to come has no winners; one held at this very moment does.
  if (date.getTime() > world.now) return [];
  const key = keyOf(drawType, date);
  // Months count from 0, so 6 is July.
  const mainPrize = drawType === "BLUE_DRAW" ? "HOLIDAY" : date.getUTCMonth() === 6 ? "JETSKI" : "BIKE";
  return rivalNames(key, 12).map((name, at) =>
    at === 0
      ? { username: chosenOf(world).get(key) ?? name, prizeType: mainPrize, prizeAmount: "" }
      : { username: name, prizeType: "MONEY", prizeAmount: at < 4 ? "1000" : "250 Lei" },
  );
}

command(
  "raffle-winner",
  "Gives a player the main prize of the raffle's last draw.",
  { player: "demo", draw: drawTypes },
  (world, { player, draw }) => {
    // There is always one, since drawDates begins four months back.
    const last = drawDates(world).findLast((date) => date.getTime() <= world.now)!;
    chosenOf(world).set(keyOf(draw, last), playerNamed(world, player).userName);
  },
);

onOpen((world) => {
  flagsOf(world).tombola_config = JSON.stringify({
    firstPrizeRo: "CAN-AM RYKER",
    firstPrizeEn: "CAN-AM RYKER",
    firstCategoryValue: "10.000€",
    firstCategoryCasinoSpending: String(leiForTicket.magenta),
    firstCategoryCashValue: "500",
    firstCategoryPrizeCount: "1",
    secondPrizeRo: "Vacanță în Londra",
    secondPrizeEn: "Trip to London",
    secondPrizeSimpleRo: "VACANȚĂ LONDRA",
    secondPrizeSimpleEn: "LONDON TRIP",
    secondCategoryValue: "3.000€",
    secondCategoryCasinoSpending: String(leiForTicket.blue),
    secondCategoryCashValue: "100",
    secondCategoryPrizeCount: "1",
    imageUrl: "",
    nextExtractionDate: drawOfMonth(world.now, 0),
  });
});
