import { ComtradeErrorMessage, showPlatformFailure, StoredLogin, UserModel } from "#/session";

/**
 * Whether this is the player's password. Any but the remembered one may have been set on another device, so the
 * platform is asked. Undefined when it did not say; a dialog has told why.
 */
export async function checkPassword(typed: string) {
  // The platform would count it as a wrong one, and soon bar the account.
  if (!typed) return false;
  const user = UserModel.instance;
  const isSamePlayer = user.watchPlayer();
  const stored = await StoredLogin.credentials();
  const known = [user.password, stored.username === user.userName.peek() ? stored.password : ""];
  if (!isSamePlayer()) return undefined;
  if (known.includes(typed)) return true;
  try {
    await user.confirmPassword(typed, { callExceptionHandler: false });
    return isSamePlayer() || undefined;
  } catch (failure) {
    if (ComtradeErrorMessage.of(failure).errorMessage === "InvalidCredentials") return false;
    void showPlatformFailure(failure);
    return undefined;
  }
}
