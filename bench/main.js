// Measures the production build beside the floor page and prints one table. Machines differ and are noisy, so the
// pages take turns and times count as ratios within a round.
//
//   npm run bench [-- --only start|feed] [--rounds 3] [--heap-minutes 10]
import { parseArgs } from "node:util";
import { measureBusy, measureFeed, watchHeap } from "./feed.js";
import { serveApp, serveFloor } from "./pages.js";
import { median } from "./phone.js";
import { measureStart } from "./start-up.js";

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

async function startRows() {
  await measureStart(app.lobby); // The server packs each file when it is first asked for.
  const rounds = await inRounds("Start", 7, async () => ({
    floor: await measureStart(floor),
    own: await measureStart(app.lobby),
  }));
  return [
    ["First visit, until the lobby's first game tile shows", "at most 3.5 × floor", ratio(rounds, "first", "ms")],
    ["Second visit", "at most 2.5 × floor", ratio(rounds, "second", "ms")],
    ["Script sent by then (brotli)", "at most 120 kB", `${middle(rounds, "script").toFixed(0)} kB`],
  ];
}

async function feedRows() {
  const rounds = await inRounds("Feed", 3, async () => ({
    floor: await app.rest().then(() => measureFeed(floor)),
    own: await measureFeed(await app.liveList(fullOffer)),
    small: await measureBusy(await app.liveList({ live: 30, prematch: 300 })),
  }));
  return [
    [
      "Live list of 300 matches, 200 odds a second: main thread busy",
      "at most 0.4 × floor",
      ratio(rounds, "busy", "%"),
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

const wants = (part) => (options.only ?? part) === part;
const rows = [
  ["On the bench's phone", "Goal", "Measured"],
  ["---", "---", "---"],
  ...(wants("start") ? await startRows() : []),
  ...(wants("feed") ? await feedRows() : []),
  ...(options["heap-minutes"] ? [await heapRow(Number(options["heap-minutes"]))] : []),
];
const padded = (cell, column) => cell.padEnd(Math.max(...rows.map((row) => row[column].length)));
console.log(rows.map((row) => `| ${row.map(padded).join(" | ")} |`).join("\n"));
process.exit();
