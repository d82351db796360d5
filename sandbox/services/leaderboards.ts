/*
 * Serves casino leaderboards over HTTP and pushes changes over a socket. Both ways use standings
 * to find the player's row and its neighbours, and channelOf to agree on the channel name. A new
 * link gets its boards at once, and later each move in a ranking sends that board to the open
 * links. On loading, the code also registers a page of rules for each board.
 */
import { type Call, feed, field, type Link, linksOf, Reply, service } from "../core";
import {
  isRunning,
  type Leaderboard,
  leaderboards,
  leaderboardsOf,
  periodOf,
  rankingMoved,
  rankingOf,
} from "../domain/casino/leaderboards";
import { staticPage } from "./content/static-pages";

/**
 * First rank, last rank and prize; the rows join without gaps from 1 to 50.
 */
const prizes = [
  [1, 1, "5.000 lei"],
  [2, 2, "3.000 lei"],
  [3, 3, "2.000 lei"],
  [4, 10, "500 lei"],
  [11, 25, "200 lei bonus"],
  [26, 50, "140 lei bonus"],
] as const;

const channelOf = ({ id }: Leaderboard) => `ranking-${id}`;

function boardOf({ params }: Call<"id">) {
  const board = leaderboards.find(({ id }) => String(id) === params.id);
  if (!board) throw new Reply({ status: 404, body: { message: "Leaderboard not found" } });
  return board;
}

/**
 * Names are compared without regard to case. Neighbours lie within two ranks: rank 10 gives 8 to
 * 12, and rank 1 gives 1 to 3. Without a row of one's own the list of neighbours is empty.
 */
function standings({ world, query }: Pick<Call, "world" | "query">, board: Leaderboard) {
  const rows = rankingOf(world, board);
  const own = rows.find(({ username }) => username.toLowerCase() === query.username?.toLowerCase());
  return { rows, own, near: rows.filter(({ rank }) => own && Math.abs(rank - own.rank) <= 2) };
}

service("leaderboards", "/api/v1/leaderboard", {
  "GET ": ({ world, query, headers }) => {
    // Read for its check alone; the list below does not depend on the name.
    field(query, "username", "string");
    const language = headers["accept-language"] === "en" ? 1 : 0;
    const data = leaderboardsOf(field(query, "externalGameId", "string")).map((board, order) => ({
      id: board.id,
      name: board.name,
      title: board.title[language],
      description: board.description[language],
      start_date: periodOf(world, board).start,
      end_date: new Date(periodOf(world, board).end).toISOString(),
      order,
      socketChannelName: channelOf(board),
      prizeDistributionId: board.hasPrizes ? 1 : null,
    }));
    return { data, total: data.length };
  },

  /** The first twenty, and those around the player. */
  "GET /:id/ranking": (call) => {
    // A player at rank 30 gets ranks 1 to 20 and 28 to 32. One pass over the rows keeps their
    // order and avoids duplicates where the two ranges overlap.
    const { rows, near } = standings(call, boardOf(call));
    return {
      data: rows.filter((row) => row.rank <= 20 || near.includes(row)).map((row) => ({ id: row.rank, ...row })),
    };
  },

  "GET /:id/prizeDistribution": (call) => ({
    data: boardOf(call).hasPrizes
      ? prizes.map(([minPosition, maxPosition, prize]) => ({ minPosition, maxPosition, prize }))
      : [],
  }),
});

function push(link: Link, board: Leaderboard) {
  // Skips boards that are not running and those that do not belong to the game the link was opened
  // for.
  if (!isRunning(link.world, board) || !leaderboardsOf(link.caller.query.externalGameId).includes(board)) return;
  const { own, near } = standings(link.caller, board);
  // The neighbours are the same row objects as in the ranking, so comparing references marks the
  // player. A caller without a rank is sent an empty list.
  link.send(
    channelOf(board),
    near.map((row) => ({ ...row, isUser: row === own })),
  );
}

const socket = feed("leaderboards", "/socket.io", (link) => leaderboards.forEach((board) => push(link, board)));
// The rows are worked out anew for each link, since neighbours depend on who is connected.
rankingMoved.listen((world, board) => linksOf(world, socket).forEach((link) => push(link, board)));

for (const { name, title } of leaderboards) {
  // Romanian comes first and English second, the same order as in the titles. The {brand} has no
  // dollar sign, so it stays in the text as it stands.
  staticPage(name, [
    `<h3>Regulament: ${title[0]}</h3><ol><li>Participă orice jucător {brand} cu un cont activ.</li><li>Fiecare leu jucat în jocurile participante aduce 10 puncte.</li><li>Jocurile demo nu aduc puncte.</li><li>Clasamentul rămâne definitiv la încheierea cursei.</li></ol>`,
    `<h3>Rules: ${title[1]}</h3><ol><li>Any {brand} player with an active account takes part.</li><li>Each leu staked in the race's games earns 10 points.</li><li>Demo play earns none.</li><li>The ranking is final when the race ends.</li></ol>`,
  ]);
}
