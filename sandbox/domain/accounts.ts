/*
 * Keeps what an account holds beyond the player's identity, and guards logins and actions by it.
 * Each account starts from common defaults, overlaid with the sample entry for its user name, if
 * there is one. Status is to be read through `statusOf`, because a time-out ends only when someone
 * asks, and written through `setStatus`, which also ends sessions. The checks throw a reply
 * instead of returning a verdict, so callers simply go on when nothing is thrown. The commands at
 * the end change this same state from outside.
 */
import { command, days, minutes, news, refuse, Reply, stateReport, type World, worldState } from "../core";
import { type Player, playerNamed, playersOf, playerState, samplePlayer } from "./players";
import { endSessions } from "./sessions";

/**
 * These numbers go out as `statusId` in a refusal. A name added here also joins the `Status` type
 * and the choices of the "account-status" command.
 */
export const statusIds = {
  created: 3,
  active: 4,
  selfExcluded: 5,
  suspended: 6,
  closedByCompany: 7,
  closedByPlayer: 8,
  timedOut: 10,
} as const;

export type Status = keyof typeof statusIds;

/** What the player-account platform knows of a player beyond who they are. */
export interface Account {
  /**
   * May still say "timedOut" after the time has passed, until `statusOf` is called.
   */
  status: Status;
  /** When a time-out ends by itself. A self-exclusion ends on request only. */
  lockedUntil?: number;
  /**
   * World times of recent failures, oldest first; `checkPassword` drops the old ones.
   */
  wrongPasswords: number[];
  isBonusSeeker: boolean;
  acceptedTerms: number;
  locale: string;
  gender: string;
  dateOfBirth: string;
  street: string;
  houseNumber: string;
  city: string;
  /** Stands before `Player.phone`. */
  phonePrefix: string;
  isPhoneVerified: boolean;
  isEmailVerified: boolean;
  customParameters: Record<string, unknown>;
}

/**
 * Both the version that a world starts with and the one that accounts have accepted, so the sample
 * with 6 is one version behind.
 */
const firstTerms = 7;

/** The terms in force, and the action of the login's message that accepts them. */
export const termsOf = worldState(() => ({ version: firstTerms, actionId: 812 }));

/**
 * Keyed by user name. The second part overrides the defaults in `accountOf`; the end of the
 * time-out of "paused" is set there, as it depends on the world.
 */
const samples: Record<string, [about: string, Partial<Account>]> = {
  unconfirmed: ["registered, but the e-mail address is not confirmed", { status: "created", isEmailVerified: false }],
  excluded: ["self-excluded: may ask to lift it", { status: "selfExcluded" }],
  suspended: ["suspended by the operator", { status: "suspended" }],
  banned: ["closed by the operator: may ask to reopen", { status: "closedByCompany" }],
  closed: ["closed by the player: may ask to reopen", { status: "closedByPlayer" }],
  paused: ["on a time-out of three days", { status: "timedOut" }],
  abuser: ["marked as a bonus abuser", { isBonusSeeker: true }],
  newterms: ["has yet to accept the newest terms", { acceptedTerms: 6 }],
  english: ["whose language is English", { locale: "en-US" }],
};

for (const [userName, [about]] of Object.entries(samples)) samplePlayer(userName, about);

/**
 * The time-out counts from the beginning of the world, not from the first look at the account. The
 * sample's fields come last so that they win.
 */
export const accountOf = playerState((world, { userName }): Account => ({
  status: "active",
  lockedUntil: userName === "paused" ? world.options.at + days(3) : undefined,
  wrongPasswords: [],
  isBonusSeeker: false,
  acceptedTerms: firstTerms,
  locale: "ro-RO",
  gender: "Male",
  dateOfBirth: "1990-05-15",
  street: "Strada Teilor",
  houseNumber: "12",
  city: "București",
  phonePrefix: "+40",
  isPhoneVerified: userName !== "novice",
  isEmailVerified: true,
  customParameters: {},
  ...samples[userName]?.[1],
}));

export const fullPhoneOf = (world: World, player: Player) => accountOf(world, player).phonePrefix + player.phone;

/** Takes a number as the app sends it. Another number than before is unverified. */
export function setPhone(world: World, player: Player, number: string) {
  // Sending the same number again keeps its verification.
  if (number === fullPhoneOf(world, player)) return;
  // "+40712345678" splits into "+40" and "712345678"; "0712345678" has no such prefix and stays
  // whole, so joining the parts gives back what was sent.
  const [, phonePrefix = "", phone = ""] = /^(\+40|)(.*)$/.exec(number) ?? [];
  Object.assign(accountOf(world, player), { phonePrefix, isPhoneVerified: false });
  player.phone = phone;
}

export function statusOf(world: World, player: Player) {
  const account = accountOf(world, player);
  // A time-out without an end never ends by itself, as Infinity is never reached.
  if (account.status === "timedOut" && world.now >= (account.lockedUntil ?? Infinity)) account.status = "active";
  return account.status;
}

/** Any status but "active" ends the player's sessions. */
export function setStatus(world: World, player: Player, status: Status, lockedUntil?: number) {
  // `lockedUntil` is written even when undefined, which clears the end of an earlier time-out.
  Object.assign(accountOf(world, player), { status, lockedUntil });
  if (status !== "active") endSessions(world, player);
}

/**
 * Goes through `statusOf`, so a time-out that has just run out no longer refuses.
 */
export function requireActive(world: World, player: Player) {
  const status = statusOf(world, player);
  if (status === "active") return;
  const errorMessage = status === "timedOut" ? "PlayerTimedOut" : "PlayerAccountError";
  throw new Reply({ status: 403, body: { errorMessage, statusId: statusIds[status] } });
}

/** Five wrong passwords within a quarter of an hour bar even the right one. */
export function checkPassword(world: World, player: Player, password: string) {
  const account = accountOf(world, player);
  account.wrongPasswords = account.wrongPasswords.filter((at) => at > world.now - minutes(15));
  // A barred try is not recorded, so trying on does not prolong the bar. After failures at minutes
  // 0, 1, 2, 3 and 4, a try at minute 10 is refused; at minute 15 the first has dropped out and
  // the password is checked again.
  if (account.wrongPasswords.length >= 5) throw refuse("FailedLoginAttempt");
  // The right password clears the list; a wrong one is recorded before the refusal is thrown.
  account.wrongPasswords = password === player.password ? [] : [...account.wrongPasswords, world.now];
  if (password !== player.password) throw refuse("InvalidCredentials");
}

export function requireGoodPassword(password: string) {
  // At least six characters, only from this set, with a digit among them: "abc123" passes,
  // "abcdef" and "abc 123" do not.
  if (!/^(?=.*\d)[0-9a-zA-Z!@#$%]{6,}$/.test(password)) throw refuse("InvalidPassword");
  return password;
}

/** The player has confirmed an action of a message. The terms' own action is not told. */
export const actionHandled = news<{ player: Player; actionId: number }>();

// Gives no end, so a time-out set this way lasts until the status is changed again.
command(
  "account-status",
  "Sets the status of a player's account.",
  { player: "demo", status: ["active", ...Object.keys(statusIds).filter((name) => name !== "active")] },
  (world, given) => setStatus(world, playerNamed(world, given.player), given.status as Status),
);

command(
  "password",
  "Changes a player's password, as from another device.",
  { player: "demo", password: "Other1234!" },
  (world, given) => void (playerNamed(world, given.player).password = given.password),
);

command(
  "account-language",
  "Sets the language of a player's account, which the app takes on at the login.",
  { player: "demo", locale: ["ro-RO", "en-US"] },
  (world, given) => void (accountOf(world, playerNamed(world, given.player)).locale = given.locale),
);

command("new-terms", "Publishes new terms, which every player must accept at the next login.", {}, (world) => {
  // Accounts keep the version they accepted: after 7 becomes 8, those at 7 are behind. The
  // action's id moves along, from 812 to 813.
  const terms = termsOf(world);
  Object.assign(terms, { version: terms.version + 1, actionId: terms.actionId + 1 });
});

stateReport("accounts", (world) =>
  Object.fromEntries(
    playersOf(world).map((player) => [
      player.userName,
      {
        id: player.id,
        email: player.email,
        phone: fullPhoneOf(world, player),
        cnp: player.cnp,
        ...accountOf(world, player),
      },
    ]),
  ),
);
