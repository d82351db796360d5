import { RemoteConfig } from "#/config";
import { formatDate, isAtLeastXDaysInPast, parseDateTime } from "#/core";
import { SecureStorageService, uuid } from "#/platform";
import { CloudflareTurnstileService } from "./cloudflare-turnstile-service";

const keyName = "turnstilePrivateKey";
const timeName = "turnstilePrivateKeyTimeStampKey";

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
  return {
    ...proof,
    /** After an accepted login: the key's six days begin anew. */
    remember() {
      write(keyName, userName, proof.fields.privateKey ?? "");
      write(timeName, userName, formatDate(new Date(), "yyyy-MM-dd HH:mm:ss.SSS"));
    },
  };
}
