/*
 * Signs players in and out and handles forgotten, reset and changed passwords. A password or a
 * mailed activation key proves who the player is, and both ways end in logIn, which opens the
 * session. Keys carry a purpose, so the one mailed by the forgot route is redeemed as "reset" and
 * the activation one as "activation".
 */
import { field, refuse, service, type World } from "../../core";
import {
  accountOf,
  checkPassword,
  requireActive,
  requireGoodPassword,
  setStatus,
  statusOf,
  termsOf,
} from "../../domain/accounts";
import { mailKey, redeemKey } from "../../domain/mailed-keys";
import { type Player, playersOf } from "../../domain/players";
import { endSession, endSessions, openSession, playerOf } from "../../domain/sessions";
import { redeemChallenge } from "../challenges";
import { portalOf } from "./access";

const findPlayer = (world: World, key: "email" | "userName", value: string) =>
  playersOf(world).find((player) => player[key].toLowerCase() === value.toLowerCase());

/**
 * Callers must have proved who the player is, since only the account's status is checked here.
 * That check comes first so that a refusal there leaves no session open. The terms message is
 * built on the spot, and its id is the one that the message handling route in terms.ts compares
 * with: with version 2 in force, a player who accepted 1 gets the message and one who accepted 2
 * gets an empty list.
 */
function logIn(world: World, player: Player) {
  requireActive(world, player);
  const { acceptedTerms, isBonusSeeker, locale } = accountOf(world, player);
  const { version, actionId } = termsOf(world);
  const termsMessage = {
    id: actionId,
    title: "Termeni și condiții",
    messageGroup: "15",
    state: "Pending",
    actions: [{ id: actionId, name: "Accept", actionType: 1 }],
  };
  return {
    jwt: openSession(world, player),
    playerId: player.id,
    firstName: player.firstName,
    lastName: player.lastName,
    locale,
    bonusSeeker: isBonusSeeker ? "Yes" : "No",
    messages: acceptedTerms === version ? [] : [termsMessage],
  };
}

service("pgapi", "/api/portal/v1", {
  "POST /player/login": ({ world, body }) => {
    portalOf(body);
    const [username, password] = [field(body, "username", "string"), field(body, "password", "string")];
    const challenge = field(body, "cf-turnstile-response", "string", "");
    if (challenge && !redeemChallenge(world, challenge)) throw refuse("CaptchaValidationFailed");
    // Any login type other than "Email" is looked up as a user name.
    const player = findPlayer(world, field(body, "loginType", "string") === "Email" ? "email" : "userName", username);
    if (!player) throw refuse("PrincipalNotFound");
    checkPassword(world, player, password);
    return logIn(world, player);
  },

  "POST /player/login/with-activate": ({ world, body }) => {
    portalOf(body);
    const player = redeemKey(world, field(body, "secureKey", "string"), "activation");
    if (!player) throw refuse("VerifyPlayerCodeFailed");
    // Only a newly created account becomes active. One with another status keeps it, so an
    // activation key cannot lift an exclusion, and logIn then judges that status.
    if (statusOf(world, player) === "created") setStatus(world, player, "active");
    accountOf(world, player).isEmailVerified = true;
    return logIn(world, player);
  },

  "POST /player/logout": endSession,

  "POST /player/password/forgot": ({ world, body }) => {
    portalOf(body);
    const player = findPlayer(world, "email", field(body, "email", "string"));
    if (!player) throw refuse("PlayerDataNotCorrect");
    // Tested ahead of requireActive so that an account not yet activated gets this code of its
    // own.
    if (statusOf(world, player) === "created") throw refuse("CreatedUserForgotPassword");
    requireActive(world, player);
    mailKey(world, player, "reset");
  },

  "POST /player/password/reset": ({ world, body }) => {
    // The password is judged before the key is redeemed, so one that is refused here does not
    // reach redeemKey.
    const password = requireGoodPassword(field(body, "newPassword", "string"));
    const player = redeemKey(world, field(body, "secureKey", "string"), "reset");
    if (!player) throw refuse("ChangePasswordTokenNotFound");
    player.password = password;
    accountOf(world, player).wrongPasswords = [];
    // Sessions opened with the old password end here, and the player has to log in again.
    endSessions(world, player);
  },

  "POST /player/password/change": (call) => {
    const player = playerOf(call);
    if (field(call.body, "oldPassword", "string") !== player.password) throw refuse("InvalidOldCred");
    player.password = requireGoodPassword(field(call.body, "newPassword", "string"));
  },
});
