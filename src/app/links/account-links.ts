/*
 * Turns links about a player's account into targets: which screen to open, for whom, and what to
 * do beforehand. accountLinks goes by the first path segment and leaves cashier paths to a table;
 * undefined means that no rule here applies. Building a target has no effect yet, since
 * activation, verification and the password token wait in onOpen for the caller. For a
 * verification, verifyEmail checks the stored code, sendCode makes the request, and a dialog tells
 * the outcome.
 */
import { Brand } from "#/config";
import { isRefusal } from "#/core";
import { activateUser } from "#/features/player/registration";
import { StorageService } from "#/platform";
import { ExclusionType, withPlatformReason, UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { showCustomDialog } from "#/ui";
import type { DeepLink } from "./deep-link";
import { isGuest, type LinkTarget, toScreen } from "./link-target";

const forGuests = { canOpen: isGuest };
const forPlayers = { requiresLogin: true };

export function accountLinks(link: DeepLink): LinkTarget | undefined {
  const activationCode = link.query("activationCode");
  const passwordToken = link.query("passwordToken");
  // Read before any path is checked; just the unlock link uses it, and a type that comes out as
  // undefined makes that link match nothing.
  const exclusionType = ExclusionType.fromString(link.query("type") ?? "");

  if (link.startsWith("conectare", "login")) return toScreen("loginRoute", {}, forGuests);
  if (link.startsWith("inregistrare", "register")) return toScreen("registerRoute", {}, forGuests);

  if (link.startsWith("activare-cont") && activationCode !== undefined) {
    return { onOpen: () => activateUser(activationCode) };
  }
  // There is no screen here: the outcome is told in a dialog. An empty code still matches, and
  // verifyEmail then does nothing.
  if (link.startsWith("verificare-email") && activationCode !== undefined) {
    return { ...forGuests, onOpen: () => verifyEmail(activationCode) };
  }
  if (link.startsWith("recuperare-parola") && passwordToken !== undefined) {
    // The token goes into the user model rather than into the route's arguments, so it has to be
    // stored before the reset screen opens.
    const onOpen = () => (UserModel.instance.passwordToken = passwordToken);
    return toScreen("resetPasswordRoute", {}, { ...forGuests, onOpen });
  }

  if (link.startsWith("dezabonare", "unsubscribe")) return toScreen("unsubscribeRoute", {}, forPlayers);
  if (link.startsWith("deblocare-cont", "unlock-account") && exclusionType !== ExclusionType.undefined) {
    return toScreen("reopenAccountAppRoute", { exclusionType }, forGuests);
  }
  // Whole segments are compared, so "cash" doesn't catch "cashier" and the order of these two
  // lines is free.
  if (link.startsWith("cash")) return toScreen("cashDepositBonusRoute", {}, forPlayers);
  if (link.startsWith("notifications")) return toScreen("notificationRoute", {}, forPlayers);
  return link.startsWith("casier", "cashier") ? cashierLinks(link) : undefined;
}

/**
 * These lists hold the Romanian and the English name of one segment, and either may be combined
 * with either name of the last segment.
 */
const funds = ["fonduri", "funds"];
const bonuses = ["bonusuri", "bonuses"];
const history = ["istoric", "history"];
const saferGambling = ["joc-responsabil", "responsible-gaming"];
const settings = ["setari", "settings"];

/** The second segment, if it matters; the last; and the screen. */
const cashierPages: [string[] | undefined, string[], LinkTarget][] = [
  [undefined, ["contul-meu", "my-account"], toScreen("personalInfoRoute")],
  [undefined, ["documentele-mele", "my-documents"], toScreen("myDocumentsRoute")],
  [funds, ["depunere", "deposit"], toScreen("depositRoute")],
  [funds, ["retragere", "withdrawal"], toScreen("withdrawalRoute")],
  [funds, ["retrageri-in-asteptare", "pending-withdrawals"], toScreen("pendingWithdrawalsRoute")],
  [undefined, ["detalii-sold", "balance"], toScreen("balanceDetailsRoute")],
  [bonuses, ["adaugare-bonus", "add-bonus"], toScreen("bonusHistoryRoute", { tab: 0 })],
  [bonuses, ["bonusuri-active", "active-bonuses"], toScreen("bonusHistoryRoute", { tab: 1 })],
  [bonuses, ["bonusuri-finalizate", "finalized-bonuses"], toScreen("bonusHistoryRoute", { tab: 2 })],
  [history, ["istoric-depuneri", "deposit-history"], toScreen("transactionHistoryInfoRoute", { tab: 0 })],
  [history, ["istoric-retrageri", "withdrawal-history"], toScreen("transactionHistoryInfoRoute", { tab: 1 })],
  [history, ["istoric-jocuri", "game-history"], toScreen("transactionHistoryInfoRoute", { tab: 2 })],
  [saferGambling, ["limite", "limits"], toScreen("limitsRoute", { tab: 0 })],
  [saferGambling, ["ia-o-pauza", "take-a-break"], toScreen("limitsRoute", { tab: 1 })],
  [saferGambling, ["inchidere-cont", "close-account"], toScreen("limitsRoute", { tab: 2 })],
  [settings, ["changePassword"], toScreen("settingsRoute", { tab: 0 })],
  [settings, ["acorduri-marketing", "marketing-agreements"], toScreen("settingsRoute", { tab: 1 })],
];

function cashierLinks(link: DeepLink) {
  // For /casier/fonduri/depunere the last segment and the second both fit the deposit row.
  // /casier/depunere fits none, because its second segment is "depunere". A row without a second
  // segment skips that check through "?? true".
  const page = cashierPages.find(
    ([second, last]) => link.endsWith(...last) && (second?.includes(link.segments[1] ?? "") ?? true),
  );
  // Spreads into a new object, so the table's entry stays as it is while the login is added.
  return page && { ...page[2], ...forPlayers };
}

/** A link works once: if an answer was lost, the next refusal says that the address is verified already. */
async function sendCode(code: string, mayBeVerified = false): Promise<void> {
  const user = UserModel.instance;
  // verifyEmail takes no argument, so the code has to be in the user model before the call.
  user.emailVerificationCode = code;
  try {
    await user.verifyEmail();
  } catch (failure) {
    // A failure that is no refusal leaves open whether the code was accepted, so it is sent once
    // more. The flag ends this after the second try.
    if (!mayBeVerified && !isRefusal(failure)) return sendCode(code, true);
    // A refusal on the second try counts as success and falls through. A refusal on the first try
    // and any other failure on the second reach the caller.
    if (!mayBeVerified || !isRefusal(failure)) throw failure;
  }
}

/** Of the last address that was verified on this device: whoever taps its link again hears the same. */
const usedCodeKey = "used_verification_code";

/**
 * Handles its own failures by showing them, so a code that is refused doesn't reject. The promise
 * settles after the dialog has been awaited.
 */
async function verifyEmail(code: string) {
  if (!code) return;
  const [texts, storage] = [LumoraLocale.current, StorageService.instance];
  try {
    // A code that succeeded here before goes straight to the success dialog without a request.
    if (code !== storage.getString(usedCodeKey)) await sendCode(code);
    // Reached only without a failure, so a refused code is never remembered. One key holds one
    // code: a later address replaces the earlier one.
    storage.save(usedCodeKey, code);
  } catch (failure) {
    const message = withPlatformReason(failure, texts.emailVerificationFailedMessage);
    const title = texts.emailVerificationFailedTitle;
    await showCustomDialog("verifyEmailFailedDialogButtonKey", message, "error", { title });
    return;
  }
  const title = texts.emailVerificationSuccessTitle(Brand.fromEnvironment().displayName);
  await showCustomDialog("verifyEmailSuccessDialogButtonKey", texts.emailVerificationSuccessMessage, "success", {
    title,
  });
}
