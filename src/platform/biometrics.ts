import { StorageService } from "./storage/storage-service";

/** A browser does not tell a lock-out from a cancelled prompt: both are "cancelled". */
export type BiometricAuthResponse = "ok" | "failed" | "cancelled" | "notEnrolled" | "disabledInSystem";

const credentialKey = "biometric_credential";
const timeout = 60_000;
const userVerification = "required";
const challenge = () => crypto.getRandomValues(new Uint8Array(32));

/** The authenticator's own word that it has verified the person, and not merely seen a touch. */
const isVerified = (authenticatorData: ArrayBuffer) => (new Uint8Array(authenticatorData)[32]! & 0b100) !== 0;

async function createCredential(name: string) {
  const credential = (await navigator.credentials.create({
    publicKey: {
      challenge: challenge(),
      rp: { name },
      user: { id: new TextEncoder().encode(name), name, displayName: name },
      pubKeyCredParams: [-7, -257].map((alg) => ({ type: "public-key", alg })),
      authenticatorSelection: { authenticatorAttachment: "platform", residentKey: "discouraged", userVerification },
      timeout,
    },
  })) as PublicKeyCredential;
  StorageService.instance.save(credentialKey, [...new Uint8Array(credential.rawId)]);
  return isVerified((credential.response as AuthenticatorAttestationResponse).getAuthenticatorData());
}

async function askCredential(id: number[]) {
  const credential = (await navigator.credentials.get({
    publicKey: {
      challenge: challenge(),
      allowCredentials: [{ type: "public-key", id: new Uint8Array(id), transports: ["internal"] }],
      userVerification,
      timeout,
    },
  })) as PublicKeyCredential;
  return isVerified((credential.response as AuthenticatorAssertionResponse).authenticatorData);
}

/** The device's own check of its owner, through WebAuthn. It is a local gate: no server sees the credential. */
export const biometrics = {
  isSupported: () => "PublicKeyCredential" in globalThis,

  isEnrolled: async () =>
    biometrics.isSupported() && PublicKeyCredential.isUserVerifyingPlatformAuthenticatorAvailable().catch(() => false),

  /** Never fails. The first prompt makes a credential called `name`, and so does one with `anew`. */
  async prompt(name: string, { anew = false } = {}): Promise<BiometricAuthResponse> {
    if (!biometrics.isSupported()) return "failed";
    if (!(await biometrics.isEnrolled())) return "notEnrolled";
    const id = anew ? undefined : StorageService.instance.get(credentialKey);
    try {
      return (await (Array.isArray(id) ? askCredential(id as number[]) : createCredential(name))) ? "ok" : "failed";
    } catch (error) {
      if (!(error instanceof DOMException)) return "failed";
      return error.name === "NotAllowedError" || error.name === "AbortError" ? "cancelled" : "disabledInSystem";
    }
  },
};
