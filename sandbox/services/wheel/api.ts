/*
 * Answers the app's calls about a prize wheel, from its slices and a client's chances to the spin,
 * the waiting reward and past prizes. A key in the headers picks the brand and an id in the query
 * picks the player; the wheel's domain code then reads or changes that player's standing. A spin's
 * reward is looked up and claimed by later calls. Refusals are thrown as replies, so a route goes
 * on only once its brand or player is known.
 */
import { type BrandCode, type Call, days, field, gate, Reply, service } from "../../core";
import { gameByExternalId } from "../../domain/casino/games";
import { toLei } from "../../domain/ledger";
import { playersOf } from "../../domain/players";
import { type Card, type SliceKey, sliceKeys, slicesOf } from "../../domain/wheel/prizes";
import {
  chancesOf,
  claim,
  costOfChance,
  reasonFor,
  spin,
  standingOf,
  unclaimedSpinOf,
  wheelOf,
} from "../../domain/wheel/wheel";

/**
 * The key type is unknown so that a missing header can be looked up as it is and finds no brand.
 */
const keys = new Map<unknown, BrandCode>([
  ["Kd83mQz-7TfWp2LxV9ab-Hn4Rc6YsE1uj-G5oZt0BwM", "CRB"],
  ["71c5e0a4-3b9d-4f26-8a17-d4e9b2c6f053", "TNL"],
  ["5b1e9c47a0d3f8261c7e4b95d0a8f3e62b7c19d4e0a5f83c6b2d917", "MRL"],
  ["c28f4d17-6e0a-4b93-9d5c-1a7e3f8b60d2", "PLV"],
]);

const failure = (statusCode: number, message: string) =>
  new Reply({ status: statusCode, body: { statusCode, message } });

/** Each brand has a back end of its own, known by its key. */
function brandOf({ headers }: Call) {
  const brand = keys.get(headers["x-api-key"]);
  if (!brand) throw failure(401, "Unauthorized");
  return brand;
}

gate("roata", brandOf);

/**
 * Routes name the parameter in two ways, but both carry the player's own id, compared as text.
 */
function clientOf({ world, query }: Call, key: "externalClientId" | "clientIdentifier") {
  const player = playersOf(world).find(({ id }) => String(id) === field(query, key, "string"));
  if (!player) throw failure(404, "Client not found");
  return player;
}

/**
 * The source in the query has to agree with the brand that the key stands for, or the call ends
 * with a 400.
 */
function sliceOnWire(call: Call, key: SliceKey) {
  const brand = brandOf(call);
  if (call.query.source !== brand) throw failure(400, "Unknown source");
  const { name } = slicesOf(brand, field(call.query, "wheelType", "string") === "default")[key];
  // These two write a prize in two lines.
  const lines = (text: string) => (["CRB", "TNL"].includes(brand) && key !== "loss" ? text.split(" ") : [text]);
  // A split text gives its first word as the name and its second as the description; a third would
  // not be passed on. A text left whole gets an empty description.
  const [[nameRo, descriptionRo = ""], [nameEn, descriptionEn = ""]] = [lines(name[0]), lines(name[1])];
  // The place in sliceKeys sets both numbers, so the first key has the order number 1 and the id
  // 41. A new order of the keys renumbers the slices.
  const orderNumber = sliceKeys.indexOf(key) + 1;
  return { id: 40 + orderNumber, orderNumber, nameRo, nameEn, descriptionRo, descriptionEn };
}

/**
 * A card without a game sends an empty game id, and a game that is not found leaves the name
 * empty.
 */
const cardOnWire = ({ name: [nameRo, nameEn], value, category, gameId = "" }: Card) => ({
  nameRo,
  nameEn,
  descriptionRo: `Ai câștigat ${nameRo}.`,
  descriptionEn: `You have won ${nameEn}.`,
  externalGameId: gameId,
  gameName: gameByExternalId(gameId)?.name ?? "",
  prizeCardValue: String(value),
  prizeCardCategoryNameEn: category,
});

service("roata", "/api/v1", {
  "GET /setting/current-design": ({ world }) => ({ currentDesign: wheelOf(world).design }),

  "GET /wheels/active": (call) => ({ id: 1, isActive: true, prizes: sliceKeys.map((key) => sliceOnWire(call, key)) }),

  "GET /wheels/check-spin-availability": (call) => {
    const reason = reasonFor(call.world, clientOf(call, "externalClientId"), brandOf(call));
    // A client whose reward still waits counts as eligible here, though the spin route accepts
    // ALL_GOOD alone. The reason lets the app tell the two apart.
    return { isClientEligibleForSpin: reason === "ALL_GOOD" || reason === "HAS_UNCLAIMED_REWARD", reason };
  },

  "POST /wheels/spin": (call) => {
    const player = clientOf(call, "externalClientId");
    const reason = reasonFor(call.world, player, brandOf(call));
    if (reason !== "ALL_GOOD") throw failure(409, reason);
    // The slices are built before the spin, so that a wrong source is refused while nothing has
    // been spun yet.
    const slices = new Map(sliceKeys.map((key) => [key, sliceOnWire(call, key)]));
    return slices.get(spin(call.world, player, brandOf(call)));
  },

  "GET /wheels/unclaimed-reward": (call) => {
    // The spin holds the card that was won and the others beside it; with no spin waiting, the
    // answer is a 404.
    const waiting = unclaimedSpinOf(call.world, clientOf(call, "externalClientId"));
    if (!waiting) throw failure(404, "No unclaimed reward");
    return { winningPrizeCard: cardOnWire(waiting.won), nonWinningPrizeCards: waiting.others.map(cardOnWire) };
  },

  "PATCH /wheels/claim-reward": (call) => ({ wasBonusAssigned: claim(call.world, clientOf(call, "externalClientId")) }),

  "GET /clients/external-client-data": (call) => {
    const player = clientOf(call, "clientIdentifier");
    if (reasonFor(call.world, player, brandOf(call)) === "PENDING_REGISTRATION")
      throw failure(412, "PENDING_REGISTRATION");
    return { externalClientId: String(player.id), userName: player.userName };
  },

  "GET /clients/chance-and-deposit": (call) => {
    // What is still to be deposited is the cost of a chance less the progress towards it,
    // subtracted in the ledger's own unit and only then turned into lei.
    const player = clientOf(call, "clientIdentifier");
    return {
      numberOfAvailableSpins: chancesOf(call.world, player, brandOf(call)),
      depositNeededForNewSpinChance: toLei(costOfChance - standingOf(call.world, player).progress),
      totalDepositCostOfNewSpinChance: toLei(costOfChance),
    };
  },

  "GET /clients/spins-of-last-x-days": (call) => {
    // The window is counted back from the world's clock, not the machine's, and a spin right on
    // its edge is included.
    const since = call.world.now - days(Number(field(call.query, "numberOfDaysQueried", "string")));
    const { spins } = standingOf(call.world, clientOf(call, "clientIdentifier"));
    // A spin counts once its reward is claimed. A client with none but unclaimed or older spins
    // gets the 404 below, not an empty list.
    const data = spins
      .filter(({ at, isClaimed }) => isClaimed && at >= since)
      .map(({ at, won }) => ({ dateTimeOfSpin: new Date(at), rewardNameRo: won.name[0], rewardNameEn: won.name[1] }));
    if (!data.length) throw failure(404, "No spins");
    return { data };
  },
});
