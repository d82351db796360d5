import { SecureStorageService, StorageService } from "#/platform";

export interface UserCredentials {
  readonly username: string;
  readonly password: string;
}

const [tokenKey, usernameKey, passwordKey] = ["jwtToken", "automaticLoginUsername", "automaticLoginPassword"];
const secrets = () => SecureStorageService.instance;

/** What the device remembers of the last player. It outlives a logout, because the biometric login needs it. */
export const StoredLogin = {
  jwtToken: () => secrets().read(tokenKey),
  saveJwtToken: (token: string) => secrets().write(tokenKey, token),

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
  savePassword: (password: string) => secrets().write(passwordKey, password),
  async deleteCredentials() {
    await Promise.all([secrets().delete(usernameKey), secrets().delete(passwordKey)]);
  },
  /** Only the user name is stored, so after a login by e-mail address the password has to tell whose they are. */
  async deleteCredentialsOfOthers({ username, password }: UserCredentials) {
    const stored = await StoredLogin.credentials();
    const areOwn = username.includes("@")
      ? stored.password === password
      : stored.username.toLowerCase() === username.toLowerCase();
    if (!areOwn) await StoredLogin.deleteCredentials();
  },

  /** False on a fresh installation and after a logout. */
  wasLoggedIn: () => StorageService.instance.getBoolean("logged_out") === false,
  saveLoggedOut: (value: boolean) => StorageService.instance.save("logged_out", value),

  isBonusAbuser: (userName: string) => StorageService.instance.getBoolean(`${userName}isBonusAbuser`) ?? false,
  saveIsBonusAbuser: (userName: string, value: boolean) =>
    StorageService.instance.save(`${userName}isBonusAbuser`, value),
};
