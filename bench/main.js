// Measures the production build beside the floor page and prints one table. Machines differ and are noisy, so the
// pages take turns and times count as ratios within a round.
//
//   npm run bench [-- --only start|feed] [--rounds 3] [--heap-minutes 10]
//
// `--only` also takes single ways in, such as `calendar,live`: see `ways`.
import { parseArgs } from "node:util";
import { measureBusy, measureFeed, watchHeap } from "./feed.js";
import { serveApp, serveFloor } from "./pages.js";
import { cpuSlowdown, median } from "./phone.js";
import { measureFirstVisit, measureReturn, measureTwoVisits } from "./start-up.js";

const text = { type: "string" };
const { values: options } = parseArgs({ options: { only: text, rounds: text, "heap-minutes": text } });
const fullOffer = { live: 300, prematch: 3000 };
const [app, floor] = await Promise.all([serveApp(process.env.PORT ?? "5193"), serveFloor()]);

async function inRounds(name, usual, measure) {
  const rounds = [];
  while (rounds.length < Number(options.rounds ?? usual)) {
    console.error(`${name}, round ${rounds.length + 1}`);
    rounds.push(await measure());
  }
  return rounds;
}

const middle = (rounds, key) => median(rounds.map(({ own }) => own[key]));

/** "2.10 × (530 against 252 ms)", each the median of the rounds. */
function ratio(rounds, key, unit, base = "floor") {
  const times = median(rounds.map((round) => round.own[key] / round[base][key]));
  const theirs = median(rounds.map((round) => round[base][key]));
  return `${times.toFixed(2)} × (${middle(rounds, key).toFixed(0)} against ${theirs.toFixed(0)} ${unit})`;
}

/** Each way in: how it is measured, and its rows. A row is its figure, its text and its goal in times the floor. */
const ways = {
  lobby: [
    () => measureTwoVisits(app.lobby),
    ["first", "First visit, until the lobby's first game tile shows", 3.5],
    ["second", "Second visit", 2.5],
    ["script", "Script sent by then (brotli)"],
    ["tap", 'A tap on "Sport" in a lobby at rest, until the first odd', 1.5],
  ],
  pelvora: [() => measureFirstVisit(app.sportAtHome), ["first", "Pelvora at `/`, until the first odd shows", 5]],
  calendar: [
    () => measureTwoVisits(app.calendar),
    ["first", "Marleth at `/pariuri-sportive`, the same", 5],
    ["second", "Its second visit", 4],
  ],
  live: [
    () => measureTwoVisits(app.live),
    ["first", "`/pariuri-live`, the same", 5],
    ["second", "Its second visit", 4],
  ],
  promotions: [
    () => measureTwoVisits(app.promotions),
    ["first", "`/promo`, until the first promotion shows", 3.5],
    ["second", "Its second visit", 3],
  ],
  login: [() => measureFirstVisit(app.login), ["first", "`/loginAppRoute`, until its button shows", 3.5]],
  player: [
    () => measureReturn(app.player),
    ["second", "A remembered player's second visit, until the balance shows", 4],
  ],
};

async function startRows(chosen) {
  if (!chosen.length) return [];
  await app.packFiles();
  const rounds = await inRounds("Start", 5, async () => {
    const base = await measureTwoVisits(floor);
    const round = { floor: { ...base, tap: base.first } };
    for (const name of chosen) round[name] = await ways[name][0]();
    return round;
  });
  return chosen.flatMap((name) => {
    const own = rounds.map((round) => ({ floor: round.floor, own: round[name] }));
    return ways[name]
      .slice(1)
      .map(([key, text, goal]) =>
        key === "script"
          ? [text, "at most 120 kB", `${middle(own, key).toFixed(0)} kB`]
          : [text, `at most ${goal} × floor`, ratio(own, key, "ms")],
      );
  });
}

async function feedRows() {
  const rounds = await inRounds("Feed", 3, async () => ({
    floor: await app.rest().then(() => measureFeed(floor)),
    own: await measureFeed(await app.liveList(fullOffer)),
    small: await measureBusy(await app.liveList({ live: 30, prematch: 300 })),
  }));
  const worker = middle(rounds, "worker");
  return [
    [
      "Live list of 300 matches, 200 odds a second: main thread busy",
      "at most 0.4 × floor",
      ratio(rounds, "busy", "%"),
    ],
    [
      "The same: the feeds' worker busy, which is not slowed down",
      "none",
      `${worker.toFixed(1)} % (${(worker * cpuSlowdown).toFixed(0)} % at the phone's speed)`,
    ],
    ["The same: tap to paint", "at most 1.5 × floor", ratio(rounds, "tap", "ms")],
    ["The same, with 3,000 prematch events: heap", "at most 40 MB", `${middle(rounds, "heap").toFixed(1)} MB`],
    [
      "Ten times the offer (against 30 matches and 300 events)",
      "at most 2 × as busy",
      ratio(rounds, "busy", "%", "small"),
    ],
  ];
}

async function heapRow(minutes) {
  const heaps = await watchHeap(await app.liveList(fullOffer), minutes);
  return ["That heap, minute by minute", "level", `${heaps.map((heap) => heap.toFixed(1)).join(", ")} MB`];
}

const wants = (part) => options.only?.split(",").includes(part) ?? true;
const rows = [
  ["On the bench's phone", "Goal", "Measured"],
  ["---", "---", "---"],
  ...(await startRows(Object.keys(ways).filter((name) => wants("start") || wants(name)))),
  ...(wants("feed") ? await feedRows() : []),
  ...(options["heap-minutes"] ? [await heapRow(Number(options["heap-minutes"]))] : []),
];
const padded = (cell, column) => cell.padEnd(Math.max(...rows.map((row) => row[column].length)));
console.log(rows.map((row) => `| ${row.map(padded).join(" | ")} |`).join("\n"));
process.exit();
