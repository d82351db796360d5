import { SecureStorageService, StorageService } from "#/platform";

export interface UserCredentials {
  readonly username: string;
  readonly password: string;
}

const [tokenKey, usernameKey, passwordKey] = ["jwtToken", "automaticLoginUsername", "automaticLoginPassword"];
const secrets = () => SecureStorageService.instance;
const allStored = async (...changes: Promise<boolean>[]) => (await Promise.all(changes)).every(Boolean);

/** What the device remembers of the last player. A change answers whether it has reached the disk. */
export const StoredLogin = {
  jwtToken: () => secrets().read(tokenKey),
  saveJwtToken: (token: string) => secrets().write(tokenKey, token),
  deleteJwtToken: () => secrets().delete(tokenKey),

  /** Each part is "" when absent. */
  async credentials(): Promise<UserCredentials> {
    const [username, password] = await Promise.all([secrets().read(usernameKey), secrets().read(passwordKey)]);
    return { username, password };
  },
  /** Both or neither, so that one player's name never stands with another's password. */
  async saveCredentials({ username, password }: UserCredentials) {
    if (username && password)
      await Promise.all([secrets().write(usernameKey, username), secrets().write(passwordKey, password)]);
  },
  deletePassword: () => secrets().delete(passwordKey),
  /** Another try with it, as by a fingerprint, would only bring the account nearer to being barred. */
  async deleteRefusedPassword(password: string) {
    if ((await StoredLogin.credentials()).password === password) await StoredLogin.deletePassword();
  },
  /** The user name outlives a logout; the password only for the biometric login. */
  async deleteUnneededPassword() {
    if (!StorageService.instance.getBoolean("biometric_login")) await StoredLogin.deletePassword();
  },
  deleteCredentials: () => allStored(secrets().delete(usernameKey), secrets().delete(passwordKey)),
  /** Leaves no password but that of the player who has just typed these. */
  async handOverTo({ username, password }: UserCredentials) {
    const stored = await StoredLogin.credentials();
    if (stored.username.toLowerCase() === username.toLowerCase()) return secrets().write(passwordKey, password);
    if (!username.includes("@")) return StoredLogin.deleteCredentials();
    // Only the user name is stored, so after a login by e-mail address the password, or else the profile, has to tell.
    if (!stored.password) return secrets().delete(passwordKey);
    return stored.password === password || StoredLogin.deleteCredentials();
  },

  /** Whether the secrets can bring a login back: not after a logout, nor after a login that could not be stored. */
  wasLoggedIn: () => StorageService.instance.getBoolean("logged_out") === false,
  saveLoggedOut: (value: boolean) => StorageService.instance.save("logged_out", value),

  isBonusAbuser: (userName: string) => StorageService.instance.getBoolean(`${userName}isBonusAbuser`) ?? false,
  saveIsBonusAbuser: (userName: string, value: boolean) =>
    StorageService.instance.save(`${userName}isBonusAbuser`, value),
};
