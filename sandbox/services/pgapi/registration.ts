/*
 * Validates the data of a new player and creates the account. The form can ask for verdicts on
 * single fields first, and the registration itself applies the same rules again through verdictOn,
 * since a name may have been taken in between. The account starts as "created" and becomes active
 * when the mailed key is redeemed at login.
 */
import { field, refuse, service, type World } from "../../core";
import { accountOf, requireGoodPassword, setPhone, termsOf } from "../../domain/accounts";
import { identityOf } from "../../domain/identity";
import { mailKey } from "../../domain/mailed-keys";
import { addPlayer, playersOf } from "../../domain/players";
import { portalOf } from "./access";
import { preferencesOf } from "./profile";

/**
 * Keyed by the type the client sends. Each rule names the player field to compare and the codes
 * for a malformed and a taken value; as const keeps the key names literal, so they can index a
 * player.
 */
const rules = {
  Username: { key: "userName", form: /^[0-9a-z]{5,30}$/i, malformed: "InvalidUsername", taken: "PrincipalExist" },
  Email: { key: "email", form: /^[^@\s]+@[^@\s]+\.\w{2,}$/, malformed: "InvalidEmail", taken: "EmailExist" },
  CNP: { key: "cnp", form: /^[1-8]\d{12}$/, malformed: "InvalidDocumentNumber", taken: "PlayerDuplicate" },
} as const;

function verdictOn(world: World, type: string, value: string) {
  if (!Object.hasOwn(rules, type)) return "InvalidPlayerDataType";
  const { key, form, malformed, taken } = rules[type as keyof typeof rules];
  // The form is tested first, so a malformed value is reported as such without a search through
  // the players.
  if (!form.test(value)) return malformed;
  return playersOf(world).some((player) => player[key].toLowerCase() === value.toLowerCase()) ? taken : "Success";
}

function requireAdult(world: World, dateOfBirth: string) {
  const birthday = new Date(dateOfBirth);
  if (Number.isNaN(birthday.getTime())) throw refuse("InvalidDateOfBirth");
  // setUTCFullYear moves the date and returns it in milliseconds. Someone born on 2006-05-10
  // passes from 2024-05-10 at 00:00 UTC on; a birthday on 29 February moves to 1 March when the
  // eighteenth year after has no such day.
  if (birthday.setUTCFullYear(birthday.getUTCFullYear() + 18) > world.now) throw refuse("PlayerUnderAge");
  return dateOfBirth;
}

service("pgapi", "/api/portal/v1", {
  "POST /player/validate-data": ({ world, body }) => {
    portalOf(body);
    // A bad or taken value is a normal answer here, one status per entry in the order sent, not a
    // refusal.
    return field(body, "playerDataList", "list").map((entry) => {
      const type = field(entry, "type", "string");
      return { type, status: verdictOn(world, type, field(entry, "value", "string")) };
    });
  },

  "POST /player": ({ world, body }) => {
    const given = field(body, "player", "object");
    const text = (key: string) => field(given, key, "string");
    // Turns a verdict other than "Success" into a refusal with the same code. The fields are tried
    // in the order written below, so the first bad one decides what the client sees.
    function accepted(type: keyof typeof rules, key: string) {
      const verdict = verdictOn(world, type, text(key));
      if (verdict !== "Success") throw refuse(verdict);
      return text(key);
    }

    portalOf(given);
    const person = {
      userName: accepted("Username", "userName"),
      email: accepted("Email", "eMail"),
      cnp: accepted("CNP", "documentNumber"),
      password: requireGoodPassword(text("password")),
      firstName: text("firstName"),
      lastName: text("lastName"),
    };
    const account = {
      status: "created",
      isEmailVerified: false,
      acceptedTerms: termsOf(world).version,
      dateOfBirth: requireAdult(world, text("dateOfBirth")),
      gender: text("gender"),
      locale: text("locale"),
      city: text("city"),
      street: text("street"),
      houseNumber: "",
    };
    const [phone, news] = [text("mobilePhone"), field(given, "receiveNews", "boolean")];

    // The player is added only after the values above were read and checked, so a refusal up to
    // here leaves no half-made player behind.
    const player = addPlayer(world, person.userName, { ...person, phone: "" });
    Object.assign(accountOf(world, player), account);
    setPhone(world, player, phone);
    identityOf(world, player).requests = undefined;
    // One yes or no sets the general choices and most channels, while post and im stay off.
    // Preferences not named here, such as productTypes, keep their defaults.
    Object.assign(preferencesOf(world, player), {
      receiveEmailFromOperator: news,
      receiveSMSFromOperator: news,
      receiveExclusiveOffersAndBonuses: news,
      contactPrefChannels: { email: news, sms: news, post: false, telephone: news, im: false, popupInbox: news },
    });
    mailKey(world, player, "activation");
    return { playerId: player.id };
  },
});
