import { RemoteConfig } from "#/config";
import { formatDate, isAtLeastXDaysInPast, parseDateTime } from "#/core";
import { SecureStorageService, StorageService, uuid } from "#/platform";
import { CloudflareTurnstileService } from "./cloudflare-turnstile-service";

const keyName = "turnstilePrivateKey";
const timeName = "turnstilePrivateKeyTimeStampKey";
const excusesKey = "login_excuses";
/** In a row. More tries with a password that may be wrong could bar the account. */
const mostExcuses = 2;

// Both values are kept under the user name, and with the user name appended.
function write(name: string, userName: string, value: string) {
  void SecureStorageService.instance.write(name + userName, value + userName);
}

async function read(name: string, userName: string) {
  const value = await SecureStorageService.instance.read(name + userName);
  return value.endsWith(userName) ? value.slice(0, value.length - userName.length) : value;
}

/** The key of this user name's last login on this device, if that was at most six days ago. */
async function getTurnstilePrivateKey(userName: string) {
  const savedAt = parseDateTime(await read(timeName, userName));
  if (savedAt && !isAtLeastXDaysInPast(savedAt)) return read(keyName, userName);
  for (const name of [keyName, timeName]) void SecureStorageService.instance.delete(name + userName);
  return "";
}

interface Proof {
  readonly fields: { "cf-turnstile-response"?: string; privateKey?: string };
  /** It rests on a challenge of this moment, which may have failed. */
  readonly isOnTrial: boolean;
}

async function proofFor(userName: string): Promise<Proof> {
  if (!RemoteConfig.instance.useTurnstile) return { fields: {}, isOnTrial: false };
  const privateKey = await getTurnstilePrivateKey(userName);
  if (privateKey) return { fields: { privateKey }, isOnTrial: false };
  const token = await CloudflareTurnstileService.instance.token();
  return { fields: { ...(token && { "cf-turnstile-response": token }), privateKey: uuid() }, isOnTrial: true };
}

/** What shows the platform that a person logs in: a solved challenge, or the key that went with an earlier one. */
export async function proofOfPerson(userName: string) {
  const proof = await proofFor(userName);
  const storage = StorageService.instance;
  return {
    fields: proof.fields,
    /** Whether the challenge, and not the password, is taken to be the cause of a refusal that gives no reason. */
    excusesRefusal() {
      const excuses = storage.getNumber(excusesKey) ?? 0;
      if (!proof.isOnTrial || excuses >= mostExcuses) return false;
      storage.save(excusesKey, excuses + 1);
      return true;
    },
    /** After an accepted login: the key's six days begin anew. */
    remember() {
      storage.remove(excusesKey);
      write(keyName, userName, proof.fields.privateKey ?? "");
      write(timeName, userName, formatDate(new Date(), "yyyy-MM-dd HH:mm:ss.SSS"));
    },
  };
}
