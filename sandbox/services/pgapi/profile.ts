/*
 * Reads and changes a signed-in player's details, contact preferences and account status, and
 * verifies phone numbers and email addresses. Phone verification takes two calls that share
 * per-player state: the first sends a code and notes the number, the second compares both.
 * Registration also writes to the preferences kept here.
 */
import { type Call, days, field, refuse, service } from "../../core";
import { accountOf, fullPhoneOf, setPhone, setStatus } from "../../domain/accounts";
import { redeemKey } from "../../domain/mailed-keys";
import { sendOut } from "../../domain/outbox";
import { playersOf, playerState } from "../../domain/players";
import { playerOf } from "../../domain/sessions";
import { portalOf } from "./access";

const smsCode = "1234";
const codesPerDay = 5;
/**
 * sentAt holds the times of recent codes for the daily limit. awaitedFrom is the number the last
 * code went to, blank when none is awaited.
 */
const smsOf = playerState(() => ({ sentAt: [] as number[], awaitedFrom: "" }));

/**
 * These defaults hold until the player or the registration form overrides them. They sit in a
 * factory function, so players do not share the nested objects.
 */
export const preferencesOf = playerState((): Record<string, unknown> => ({
  receiveEmailFromOperator: true,
  receiveSMSFromOperator: true,
  receiveExclusiveOffersAndBonuses: true,
  optinProfiling: true,
  contactPrefChannels: { email: true, sms: true, post: false, telephone: false, im: false, popupInbox: true },
  productTypes: [
    { productTypeName: "Casino", productTypeId: 1, receivePromoEmail: true },
    { productTypeName: "Sportsbook", productTypeId: 2, receivePromoEmail: true },
  ],
}));

/**
 * Locks the account until the time sent, which must lie ahead.
 */
function lock(call: Call, status: "selfExcluded" | "timedOut") {
  const player = playerOf(call);
  const until = Date.parse(field(call.body, "excludedUntil", "string"));
  // Written as a negated comparison so that an unreadable date, which parses to NaN, is refused
  // along with past ones.
  if (!(until > call.world.now)) throw refuse("InvalidDate");
  setStatus(call.world, player, status, until);
}

/**
 * Both steps of phone verification begin here, so they agree on the player, the full number and
 * the code state.
 */
function phoneOwner(call: Call) {
  const player = playerOf(call);
  if (call.query.ContactInfoSubTypeId !== "2") throw refuse("MissingMandatoryField");
  return { player, phone: fullPhoneOf(call.world, player), sms: smsOf(call.world, player) };
}

service("pgapi", "/api/portal/v1", {
  "GET /player/player-extended": (call) => {
    const player = playerOf(call);
    // Fields are picked by name, which keeps the password out of the answer.
    const { id, firstName, lastName, userName, email, cnp } = player;
    const account = accountOf(call.world, player);
    const { dateOfBirth, gender, street, houseNumber, city, locale, customParameters } = account;
    return {
      player: {
        id,
        userName,
        firstName,
        lastName,
        dateOfBirth,
        gender,
        eMail: email,
        mobilePhone: fullPhoneOf(call.world, player),
        street,
        houseNumber,
        city,
        countryCode: "RO",
        currencyCode: "RON",
        locale,
        customParameters,
      },
      properties: {
        MobilePhoneVerified: account.isPhoneVerified ? "True" : "False",
        CNP: cnp,
        AcceptedTC: account.acceptedTerms.toFixed(1),
      },
    };
  },

  // Whatever is sent replaces what was there, blanks included.
  "PUT /player": (call) => {
    const player = playerOf(call);
    const sent = field(call.body, "player", "object");
    const text = (key: string) => field(sent, key, "string");
    portalOf(sent);
    // The id in the body must be that of the session's player; it cannot be used to choose another
    // one.
    if (text("id") !== String(player.id)) throw refuse("PlayerDataNotCorrect");
    if (!["ro-RO", "en-US"].includes(text("locale"))) throw refuse("InvalidLocale");
    const person = { firstName: text("firstName"), lastName: text("lastName"), email: text("eMail") };
    // All the fields are read before the first write, so an error while reading one leaves the
    // player unchanged.
    const details = Object.fromEntries(
      ["dateOfBirth", "gender", "city", "street", "locale"].map((key) => [key, text(key)]),
    );
    setPhone(call.world, player, text("mobilePhone"));
    Object.assign(player, person);
    Object.assign(accountOf(call.world, player), details, { houseNumber: "" });
  },

  "POST /player/custom-parameters": (call) => {
    const { customParameters } = accountOf(call.world, playerOf(call));
    // Merges into the stored object: parameters that were not sent keep their values.
    Object.assign(customParameters, field(call.body, "customParameters", "object"));
  },

  "GET /player/contact-preferences": (call) => preferencesOf(call.world, playerOf(call)),

  "PUT /player/contact-preferences": (call) => {
    const preferences = preferencesOf(call.world, playerOf(call));
    // These two reads only check that the fields have the right type; the values are stored by the
    // merge below.
    field(call.body, "contactPrefChannels", "object");
    field(call.body, "productTypes", "list");
    // The merge is one level deep. A preference left out of the body stays, but
    // contactPrefChannels is replaced as a whole, so a channel missing from it is lost.
    Object.assign(preferences, call.body);
  },

  "POST /player/contact-info-verification": (call) => {
    const { world } = call;
    const { player, phone, sms } = phoneOwner(call);
    // A number counts as taken once another player has verified it. Two players may hold the same
    // number while neither has.
    const isTaken = playersOf(world).some(
      (other) => other !== player && fullPhoneOf(world, other) === phone && accountOf(world, other).isPhoneVerified,
    );
    if (isTaken) throw refuse("MobileNumberAlreadyVerifiedByAnotherPlayer");
    // The limit runs over a sliding day, not a calendar one. After five codes sent at 10:00, a
    // sixth is refused until 10:00 the next day, when the old times drop out.
    sms.sentAt = sms.sentAt.filter((at) => world.now - at < days(1));
    if (sms.sentAt.length >= codesPerDay) throw refuse("CreateMobilePhoneVerificationCodeLimitReached");
    sms.sentAt.push(world.now);
    // Ties the code to this number. If the player changes the phone before confirming, the code no
    // longer counts.
    sms.awaitedFrom = phone;
    sendOut(world, "sms", { to: phone, code: smsCode, text: `Codul tău de verificare este ${smsCode}` });
  },

  "PUT /player/contact-info-verification": (call) => {
    const { player, phone, sms } = phoneOwner(call);
    if (sms.awaitedFrom !== phone || call.query.VerificationCode !== smsCode) throw refuse("VerifyPlayerCodeFailed");
    // Clearing the state makes the code usable once and also gives back the full daily allowance.
    Object.assign(sms, { sentAt: [], awaitedFrom: "" });
    accountOf(call.world, player).isPhoneVerified = true;
  },

  "PUT /player/email-verification": ({ world, query }) => {
    const player = redeemKey(world, field(query, "secureKey", "string"), "verification");
    if (!player) throw refuse("VerifyPlayerCodeFailed");
    accountOf(world, player).isEmailVerified = true;
  },

  "POST /player/self-exclude": (call) => lock(call, "selfExcluded"),
  "PUT /player/time-out": (call) => lock(call, "timedOut"),
  "POST /player/close": (call) => setStatus(call.world, playerOf(call), "closedByPlayer"),
});
