/*
 * Makes up the casino's top lists and reports its jackpots. The top lists are drawn from a random
 * source keyed by list type and period, so repeated calls within one hour or day agree without
 * anything being stored. Jackpot amounts come from the domain module for the current world, and
 * each jackpot is linked to a slot by its place in the list.
 */
import { type Call, hours, minutes, Reply, service } from "../../core";
import { games } from "../../domain/casino/games";
import { jackpotsOf, megaJackpotOf } from "../../domain/casino/jackpots";
import { checkPortal, gameJson } from "./wire";

const slots = games.filter(({ kind }) => kind === "slot");
const jackpotGames = slots.filter(({ hasJackpot }) => hasJackpot);
const winners = ["Ana M.", "Ionuț P.", "Elena D.", "Radu S.", "Maria V.", "Cristi B.", "Ioana T.", "Vlad N."];

/** A list holds for its hour or its day. */
function topList(call: Call, type: string) {
  const period = hours(type.endsWith("1H") ? 1 : 24);
  // The division gives one number for the whole period, and the key changes when it rises. The
  // draws below share this source, so their order matters: an extra draw would alter what follows.
  const random = call.world.randomFor(`${type} ${Math.floor(call.world.now / period)}`);
  const ten = random.shuffled(slots).slice(0, 10);
  // With 97 and -0.2, a draw of 0.5 gives the third game 97 - 0.2 × 2.5, sent as "96.50". Spins
  // fall by 7000 a place, from 90000 to 27000 for the tenth.
  const ranked = (first: number, step: number) =>
    ten.map((game, at) => ({
      game: gameJson(call, game),
      rtp_value: (first + step * (at + random.next())).toFixed(2),
      spin_amount: 90_000 - at * 7000,
    }));

  if (type === "TOP_GAMES_PLAYED_1D") return ranked(97, -0.2);
  if (/^TOP_HOT_1[HD]$/.test(type)) return ranked(190, -8);
  if (/^TOP_COLD_1[HD]$/.test(type)) return ranked(42, 4);
  // Other names end here with a 400, the empty one of a call without a type included. Both
  // winnings lists have the same shape but different draws, as the type is in the key.
  if (!/^TOP_PLAYER_WINNINGS(_MULTIPLIER)?_1D$/.test(type))
    throw new Reply({ status: 400, body: { message: "Unknown list" } });
  return ten.map((game) => {
    // The win is the multiplier times a picked stake: 200 at 2.5 gives 500.
    const multiplier = random.int(120, 4800);
    return {
      game: gameJson(call, game),
      win_value: multiplier * random.pick([0.5, 1, 2, 2.5, 5]),
      win_multiplier: multiplier,
      playerName: random.pick(winners),
      time: new Date(call.world.now - minutes(random.int(2, 900))).toISOString(),
      brand: call.brand.id,
    };
  });
}

service("gamecms", "/api/v1", {
  "GET /top10": (call) => {
    checkPortal(call);
    return { data: topList(call, call.query.type ?? "") };
  },

  "GET /jackpot/all": (call) => {
    checkPortal(call);
    // There must be at least as many jackpot slots as jackpots, since the order picks the slot for
    // the link. Levels run downwards: the first amount becomes level4 and the fourth level1, with
    // 0 for a missing one.
    const list = jackpotsOf(call.world).map(({ provider, levels }, order) => ({
      id: order + 1,
      title: provider,
      status: "active",
      url: `/casino/joaca?game=${jackpotGames[order]!.slug}`,
      brand: call.brand.code,
      order,
      animation: "medium",
      provider,
      data: Object.fromEntries([4, 3, 2, 1].map((level, at) => [`level${level}`, levels[at] ?? 0])),
    }));
    return { list };
  },

  "GET /jackpot/megajackpot": (call) => {
    checkPortal(call);
    return { value: megaJackpotOf(call.world) };
  },
});
