// The service that checks identities: requests for documents, uploads, and the reading of identity cards.
import { type Call, command, days, field, Reply, service, type Upload, type World, worldState } from "../core";
import { accountOf } from "../domain/accounts";
import { documentTypes, identityCard, identityOf, requestFor, submitDocument } from "../domain/identity";
import { type Player, playerNamed, playersOf } from "../domain/players";

/**
 * The status is repeated in the body, so a caller can read it there as well.
 */
const failure = (status: number, message: string) => new Reply({ status, body: { status, message } });

function playerWithId(world: World, id: string) {
  const player = playersOf(world).find((each) => String(each.id) === id);
  if (!player) throw failure(404, "Player not found");
  return player;
}

/**
 * A player without a list of requests gets the same 404 as an unknown one. An empty list is still
 * a list and passes.
 */
function requestsOf(world: World, player: Player) {
  const { requests } = identityOf(world, player);
  if (!requests) throw failure(404, "Player not found");
  return requests;
}

/**
 * The type is judged by the first bytes, not by the name or a declared type. The JPEG pattern
 * covers three of the four bytes, so the fourth may vary. A file too short to hold a signature is
 * refused.
 */
function fileOf(body: unknown) {
  const file = field(body, "file", "object") as unknown as Upload;
  const signature = file.bytes().subarray(0, 4).toString("hex");
  // PNG, JPEG, PDF
  if (!/^(89504e47|ffd8ff|25504446)/.test(signature)) throw failure(415, "Unsupported file");
  return file;
}

const personalData =
  "firstName lastName email dateOfBirth phoneNumber street town country postcode cageCode cnp username".split(" ");

/**
 * The values of the personal fields are read for the check alone and then dropped. The player must
 * already exist under externalPlayerId; what comes back is the request for an identity card.
 */
function register({ world, body }: Call) {
  for (const key of personalData) field(body, key, "string");
  return requestFor(world, playerWithId(world, field(body, "externalPlayerId", "string")), identityCard);
}

/**
 * The card that is read when neither the file name nor the command points to a player.
 */
const newcomer = {
  firstName: "Ioana",
  lastName: "Dumitrescu",
  addressLine1: "Cluj-Napoca",
  addressLine2: "Strada Memorandumului 8",
  personalNumber: "2950307400019",
};

/**
 * Set by the identity-card command and read by the OCR call. At first pictures are readable and no
 * holder is chosen.
 */
const readerOf = worldState((): { holder?: Player; cnp?: string; isReadable: boolean } => ({ isReadable: true }));

function cardOf(world: World, holder: Player | undefined) {
  if (!holder) return newcomer;
  const { city, street, houseNumber } = accountOf(world, holder);
  const { firstName, lastName, cnp } = holder;
  return { firstName, lastName, addressLine1: city, addressLine2: `${street} ${houseNumber}`, personalNumber: cnp };
}

service("kyc", "/api/v2", {
  "GET /player/:id/playerDocuments": ({ world, params }) => ({
    list: requestsOf(world, playerWithId(world, params.id)).map((request) => ({
      id: request.id,
      requestDetail: request.detail ?? null,
      documentType: { name: request.type },
      status: request.status,
      statusReason: request.reason ?? null,
      otherReason: request.otherReason ?? null,
      requested: true,
    })),
  }),

  "POST /document/:id/kycDocuments": ({ world, params, body }) => {
    const player = playerWithId(world, params.id);
    // The file is checked here, so an unsupported one gets its 415 before the type or the request
    // is looked at.
    const [id, type, file] = [field(body, "documentId", "string"), field(body, "documentType", "string"), fileOf(body)];
    if (!documentTypes.includes(type)) throw failure(400, "Unknown document type");
    // This lookup also runs for the id "-1", so a player without a list of requests is refused
    // before a new request is made.
    const asked = requestsOf(world, player).find((each) => String(each.id) === id);
    // The id "-1" means that nothing was asked for and a request is made now. Otherwise the type
    // must match the request found; an unknown id leaves undefined, which fails the same
    // comparison.
    const request = id === "-1" ? requestFor(world, player, type) : asked;
    if (request?.type !== type) throw failure(400, "No such request");
    submitDocument(world, request, file.name);
  },

  "POST /player": (call) => void register(call),

  "POST /player/playerRegistration": (call) => {
    // The file comes first, so that an unsupported one ends the call before register makes a
    // request.
    const file = fileOf(call.body);
    submitDocument(call.world, register(call), file.name);
  },

  "POST /document/ocr": ({ world, body }) => {
    // Drops the last extension, so "blurred.png" becomes "blurred" and any other name can be
    // compared with user names.
    const name = fileOf(body).name.replace(/\.\w+$/, "");
    const { holder, cnp, isReadable } = readerOf(world);
    if (!isReadable || name === "blurred") throw failure(422, "No identity card was found in the picture");
    // A file named after a player wins over the holder set by the command; with neither, cardOf
    // falls back to the newcomer.
    const card = cardOf(world, playersOf(world).find(({ userName }) => userName === name) ?? holder);
    // Counted from the starting options of the world and not from its current time, then cut to
    // the day.
    const dateOfExpiry = new Date(world.options.at + days(1500)).toISOString().slice(0, 10);
    // The later personalNumber replaces the one from the card. The test is for an empty value,
    // because the command stores "" when no code is given.
    return { documentType: identityCard, ...card, personalNumber: cnp || card.personalNumber, dateOfExpiry };
  },
});

// Each run sets all three fields anew. Leaving out the player clears the holder, which brings the
// newcomer back.
command(
  "identity-card",
  'Chooses whose card is read from any picture: a player\'s, or else a newcomer\'s. The file "excluded.png" is always that player\'s card, and "blurred.png" cannot be read.',
  { player: "", cnp: "", readable: true },
  (world, { player, cnp, readable }) =>
    void Object.assign(readerOf(world), {
      holder: player ? playerNamed(world, player) : undefined,
      cnp,
      isReadable: readable,
    }),
);
