import { merge } from "rxjs";
import { parseJsonToString } from "#/core";
import { StorageService, uuid } from "#/platform";
import { StoredLogin } from "./stored-login";

/** The one login that all tabs share. It lasts from a player's arrival to the logout, through reloads and renewals. */
export interface DeviceLogin {
  readonly id: string;
  /** "" while it is not known. */
  readonly playerId: string;
}

const key = "device_login";
const storage = () => StorageService.instance;

export const DeviceLogin = {
  current(): DeviceLogin | undefined {
    const stored = storage().get(key);
    const id = parseJsonToString(stored, "id");
    return id ? { id, playerId: parseJsonToString(stored, "playerId") } : undefined;
  },

  isCurrent: ({ id }: DeviceLogin) => DeviceLogin.current()?.id === id,

  /** Whether the platform has answered for this login's player. */
  admits: (login: DeviceLogin, playerId: string) => !login.playerId || !playerId || login.playerId === playerId,

  /** A player who logs in once more goes on with their login. Anybody else's cannot be restored until it is stored. */
  claim(playerId: string) {
    const current = DeviceLogin.current();
    if (playerId && current?.playerId === playerId) return current;
    StoredLogin.saveLoggedOut(true);
    return DeviceLogin.save({ id: uuid(), playerId });
  },

  save(login: DeviceLogin) {
    storage().save(key, login);
    return login;
  },

  /** Gives the token that was stored. A login that has ended already leaves the next one alone. */
  async end(login: DeviceLogin) {
    if (!DeviceLogin.isCurrent(login)) return "";
    StoredLogin.saveLoggedOut(true);
    storage().remove(key);
    const token = StoredLogin.jwtToken();
    await Promise.all([StoredLogin.deleteJwtToken(), StoredLogin.deleteUnneededPassword()]);
    return token;
  },

  changedElsewhere: () => merge(storage().changedElsewhere(key), storage().changedElsewhere("logged_out")),
};
