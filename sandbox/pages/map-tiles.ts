// A drawn map of Romania: the border and the roads from afar, street blocks, parks and a river from near.
import { pages, Random, Reply, svg } from "../core";
import { block, cornerOf, metresBetween, type Point, type Town, towns } from "../domain/agencies/towns";

const size = 256;
const colours = {
  abroad: "#e4e2dc",
  land: "#e3edd6",
  town: "#e9e3d9",
  house: "#d8cfc0",
  park: "#bfe0ae",
  water: "#a8d4ee",
  road: "#f6cf7a",
};

/**
 * parseFloat stops at the comma and so reads the latitude from the whole pair; the longitude is
 * what follows the comma.
 */
const outline = (pairs: string): Point[] =>
  pairs.split(" ").map((pair) => ({ lat: Number.parseFloat(pair), lng: Number(pair.split(",")[1]) }));
/**
 * Land and sea share these points, so that their edges meet exactly. Both outlines run through
 * them from north to south.
 */
const coast = "45.2,29.7 44.8,29.6 44.7,29 44.3,28.7 43.74,28.58";
const border = outline(
  `46.1,20.3 46.3,21.1 47,21.65 47.75,22.4 48.05,23.15 47.95,24.4 47.72,24.9 47.98,26.15 48.26,26.7 47.6,27.45 46.9,28.1 46.4,28.25 45.47,28.2 45.25,28.75 45.44,29.35 ${coast} 44,27.9 44.13,27.1 43.98,26.1 43.63,25.4 43.8,23.4 43.85,22.9 44.25,22.68 44.7,22.45 44.48,22.1 44.8,21.4 45.2,21.45 45.5,20.8`,
);
const sea = outline(`${coast} 42.5,27.6 41.2,29 41.2,38 46.5,38 46.6,31`);

/** From each town to its three nearest. */
const roads = towns.flatMap((from) =>
  towns
    .toSorted((a, b) => metresBetween(from, a) - metresBetween(from, b))
    .slice(1, 4)
    .map((to) => [from, to]),
);

/**
 * One square of the map. At a given zoom the world is 2 ** zoom tiles wide and as many high, with
 * x counted eastwards and y southwards.
 */
class Tile {
  constructor(
    readonly zoom: number,
    readonly x: number,
    readonly y: number,
  ) {}

  /** Web Mercator, in this tile's pixels. */
  place({ lat, lng }: Point) {
    // North runs from 1 at the map's top edge to -1 at its bottom. At zoom 1, the point 0, 0 falls
    // on the corner where four tiles meet: (256, 256) in tile 0, 0 and (0, 0) in tile 1, 1. Points
    // outside the tile get coordinates below 0 or above 256, which lets shapes run across its
    // edges.
    const north = Math.asinh(Math.tan((lat * Math.PI) / 180)) / Math.PI;
    const tiles = 2 ** this.zoom;
    return { x: ((lng / 360 + 0.5) * tiles - this.x) * size, y: (((1 - north) / 2) * tiles - this.y) * size };
  }

  path(points: readonly Point[]) {
    return `M${points
      .map((point) => this.place(point))
      .map(({ x, y }) => `${x.toFixed(1)} ${y.toFixed(1)}`)
      .join("L")}`;
  }

  get blockWidth() {
    return (block.lng / 360) * 2 ** this.zoom * size;
  }

  /** Whether anything within so many pixels of a point can show. */
  sees(point: Point, reach: number) {
    const { x, y } = this.place(point);
    // Measured from the tile's centre along the farther axis. With a reach of 90, a point at x =
    // -50 still counts, since 178 is less than 218.
    return Math.max(Math.abs(x - size / 2), Math.abs(y - size / 2)) < size / 2 + reach;
  }
}

const plots = 8;

/** A block's lanes and houses, without which a shop's own street would be four blank corners. */
function houses(tile: Tile, town: Town, north: number, east: number, random: Random) {
  const at = (up: number, across: number) => cornerOf(town, north + up / plots, east + across / plots);
  const lanes = [2, 4, 6].map(
    (step) => tile.path([at(step, 0), at(step, plots)]) + tile.path([at(0, 4), at(plots, 4)]),
  );
  const outlines = Array.from({ length: plots ** 2 }, (_, plot) => {
    // Plot 11 lies in row 1, column 3, so its house starts at 1.24 and 3.2. It ends at 1.78 and
    // 3.86 at the most, which keeps it inside its own plot.
    const [south, west] = [Math.floor(plot / plots) + 0.24, (plot % plots) + 0.2];
    const [top, right] = [south + random.int(32, 54) / 100, west + random.int(40, 66) / 100];
    return random.chance(0.85)
      ? `${tile.path([at(south, west), at(top, west), at(top, right), at(south, right)])}Z`
      : "";
  });
  return `<path d="${outlines.join("")}" fill="${colours.house}" stroke="none"/><path d="${lanes.join("")}" stroke-width="${tile.blockWidth * 0.02}"/>`;
}

function streetBlocks(tile: Tile, town: Town) {
  // Each step names a block's south-west corner, so the steps end one short of town.blocks.
  const steps = Array.from({ length: town.blocks * 2 }, (_, at) => at - town.blocks);
  const blocks = steps.flatMap((north) =>
    steps.map((east) => {
      if (!tile.sees(cornerOf(town, north, east), tile.blockWidth * 1.2)) return "";
      // The seed names the block and not the tile, so that neighbouring tiles draw a block they
      // share alike on both sides of the seam. The draws below must keep their order at every zoom
      // for the same reason.
      const random = new Random(`${town.name} ${north} ${east}`);
      // The random margin frays the town's edge. In a town of 10 blocks, one at distance 9.5 stays
      // only if the draw is 0.
      if (Math.hypot(north, east) > town.blocks - random.int(0, 2)) return "";
      const corners = [
        cornerOf(town, north, east),
        cornerOf(town, north + 1, east),
        cornerOf(town, north + 1, east + 1),
        cornerOf(town, north, east + 1),
      ];
      const isPark = random.chance(0.09);
      const ground = `<path d="${tile.path(corners)}Z" fill="${isPark ? colours.park : colours.town}"/>`;
      return isPark || tile.zoom < 16 ? ground : ground + houses(tile, town, north, east, random);
    }),
  );
  // From near, streets keep a width in which the houses beside them still show.
  const streetScale = Math.min(tile.blockWidth, 260);
  const line = (points: Point[], colour: string, width: number) =>
    `<path d="${tile.path(points)}" fill="none" stroke="${colour}" stroke-width="${streetScale * width}" stroke-linejoin="round" stroke-linecap="round"/>`;
  // Half steps give the curve twice as many points, which softens its bends.
  const river = steps
    .flatMap((east) => [east, east + 0.5])
    .map((east) => cornerOf(town, 2.5 + east / 3 + 2 * Math.sin(east / 3), east));
  const avenues = steps
    .filter((step) => step % 6 === 0)
    .map((step) => {
      // Half the chord of the town's circle at this step: with 10 blocks and step 6 it is 8, so
      // the avenue ends at the town's edge.
      const end = Math.sqrt(town.blocks ** 2 - step ** 2);
      return (
        line([cornerOf(town, step, -end), cornerOf(town, step, end)], colours.road, 0.13) +
        line([cornerOf(town, -end, step), cornerOf(town, end, step)], colours.road, 0.13)
      );
    });
  // Avenues come after the river, so that they cross it like bridges.
  return `<g stroke="#fff" stroke-width="${streetScale * 0.1}">${blocks.join("")}</g>${line(river, colours.water, 0.4)}${avenues.join("")}`;
}

function drawTown(tile: Tile, town: Town) {
  const radius = town.blocks * tile.blockWidth;
  // The extra 4 covers the smallest disc, of radius 3, with its outline, so one on a seam is drawn
  // by both tiles.
  if (!tile.sees(town, radius * 1.5 + 4)) return "";
  if (tile.zoom >= 12) return streetBlocks(tile, town);
  const { x, y } = tile.place(town);
  return `<circle cx="${x}" cy="${y}" r="${Math.max(3, radius)}" fill="${colours.town}" stroke="#b9b0a0"/>`;
}

function nameTown(tile: Tile, town: Town) {
  // The reach lets a name that crosses a seam be drawn in both tiles, each showing its part.
  if (tile.zoom < 6 || tile.zoom > 15 || !tile.sees(town, 90)) return "";
  const { x, y } = tile.place(town);
  return `<text x="${x}" y="${y + 16}" font-size="${tile.zoom + 4}">${town.name}</text>`;
}

const drawTile = (
  tile: Tile,
) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size} ${size}" width="${size}" height="${size}">
  <rect width="${size}" height="${size}" fill="${colours.abroad}"/>
  <path d="${tile.path(sea)}Z" fill="${colours.water}"/>
  <path d="${tile.path(border)}Z" fill="${colours.land}" stroke="#a9a2b8"/>
  <path d="${roads.map((road) => tile.path(road)).join("")}" stroke="${colours.road}" stroke-width="${Math.max(1, tile.zoom - 7)}"/>
  ${towns.map((town) => drawTown(tile, town)).join("")}
  <g font-family="sans-serif" font-weight="700" text-anchor="middle" fill="#4a4f5a" stroke="#fff" stroke-width="3" paint-order="stroke">${towns.map((town) => nameTown(tile, town)).join("")}</g>
</svg>`;

pages("/map", {
  "GET /:zoom/:x/:file": ({ params }) => {
    // parseInt drops the file's ending: "11.svg" gives 11.
    const tile = new Tile(Number(params.zoom), Number(params.x), Number.parseInt(params.file));
    // One part that is no number turns the whole sum into NaN, so a single check covers all three.
    return Number.isInteger(tile.zoom + tile.x + tile.y) ? svg(drawTile(tile)) : new Reply({ status: 404 });
  },
});
