/*
 * Issues keys that let a player confirm something by mail, and takes them back. `mailKey` stores a
 * key with its purpose and expiry and sends the link; `redeemKey` looks it up in the same map and
 * removes it.
 */
import { command, hours, type World, worldState } from "../core";
import { sendOut } from "./outbox";
import { type Player, playerNamed } from "./players";

const purposes = {
  activation: { subject: "Activează-ți contul", link: "/activare-cont?activationCode=" },
  reset: { subject: "Resetează-ți parola", link: "/recuperare-parola?passwordToken=" },
  verification: { subject: "Confirmă adresa de e-mail", link: "/verificare-email?activationCode=" },
};

type Purpose = keyof typeof purposes;

const keysOf = worldState(() => new Map<string, { purpose: Purpose; player: Player; expiresAt: number }>());

/** Mails a link that works once, for a day. Its key is the same in every world: "reset-demo". */
export function mailKey(world: World, player: Player, purpose: Purpose) {
  const { subject, link } = purposes[purpose];
  // Mailing the same purpose again gives the same key, so the new entry replaces the old one and
  // the 24 hours start over.
  const key = `${purpose}-${player.userName}`;
  keysOf(world).set(key, { purpose, player, expiresAt: world.now + hours(24) });
  // The map holds the plain key and only the link holds the encoded one, so `redeemKey` needs it
  // decoded.
  const mail = { to: player.email, subject, key, link: link + encodeURIComponent(key) };
  sendOut(world, "mail", mail);
  return mail;
}

/** Uses a key up, and gives its player if it was good. */
export function redeemKey(world: World, key: string, purpose: Purpose) {
  const found = keysOf(world).get(key);
  // A key tried for another purpose stays usable for its own.
  if (found?.purpose !== purpose) return undefined;
  // Removed before the expiry is checked, so a late key is used up too.
  keysOf(world).delete(key);
  return found.expiresAt > world.now ? found.player : undefined;
}

command(
  "mail-link",
  "Mails a player a link of the account platform, and shows it.",
  { player: "unconfirmed", purpose: ["activation", "reset", "verification"] },
  (world, { player, purpose }) => mailKey(world, playerNamed(world, player), purpose),
);
