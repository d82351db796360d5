/*
 * Takes an e-mail address from a mailed one-time code to a queued request to reopen an account,
 * and lets a command decide that request. The code is kept per lowercased address, confirmed by
 * the verify route and used up by the unlock route, so the calls must come in that order with the
 * same address. Requests wait in one list, appended to by the unlock route and decided from the
 * front. An approval activates the player, and either verdict is mailed to the requester.
 */
import { brands, command, days, field, gate, minutes, Reply, service, stateReport, worldState } from "../core";
import type { Call } from "../core";
import { setStatus } from "../domain/accounts";
import { sendOut } from "../domain/outbox";
import { playersOf } from "../domain/players";

interface UnlockRequest {
  readonly email: string;
  readonly cnp: string;
  readonly exclusionType: string;
  readonly changeEmail: boolean;
  readonly document: string;
  status: "pending" | "approved" | "rejected";
  decidedAt?: number;
}

const codesOf = worldState(() => new Map<string, { code: string; expiresAt: number; isVerified: boolean }>());
const requestsOf = worldState((): UnlockRequest[] => []);

const refusal = (status: number, messageCode: string) => new Reply({ status, body: { messageCode } });
const emailOf = ({ body }: Call) => field(body, "email", "string").toLowerCase();

function livingCodeOf(call: Call) {
  // A code whose expiresAt equals the current time has already expired. Expired entries are not
  // removed here; they stay until a new code replaces them.
  const sent = codesOf(call.world).get(emailOf(call));
  return sent && sent.expiresAt > call.world.now ? sent : undefined;
}

function requireCode(call: Call) {
  const sent = livingCodeOf(call);
  // Without a living code the left side is undefined, so a missing, an expired and a wrong code
  // all give INVALID_OTP, and sent is defined from here on.
  if (sent?.code !== field(call.body, "oneTimePassword", "string")) throw refusal(400, "INVALID_OTP");
  return sent;
}

gate("auto-exclusion", ({ headers }) => {
  if (!Object.hasOwn(brands, String(headers.cagecode))) throw refusal(403, "UNKNOWN_CAGE_CODE");
});

service("auto-exclusion", "/api/v1", {
  "POST /otp": (call) => {
    const { world } = call;
    const living = livingCodeOf(call);
    // A verified code does not block a new one. The entry set below then replaces it, and the new
    // code must be verified again.
    if (living && !living.isVerified) throw refusal(400, "OTP_ALREADY_SENT");
    const code = world.random.code(6, "0123456789");
    codesOf(world).set(emailOf(call), { code, expiresAt: world.now + minutes(10), isVerified: false });
    sendOut(world, "mail", { to: emailOf(call), subject: "Codul tău de validare", code });
    return { message: "OTP sent successfully" };
  },

  "POST /otp/verify": (call) => {
    // Time to find the identity document.
    Object.assign(requireCode(call), { isVerified: true, expiresAt: call.world.now + minutes(60) });
    return { message: "OTP verified" };
  },

  "POST /client/unlock": (call) => {
    const { world, body } = call;
    if (!requireCode(call).isVerified) throw refusal(400, "INVALID_OTP");
    if (field(body, "isSigned", "string") !== "true") throw refusal(400, "CONSENT_MISSING");
    const cnp = field(body, "cnp", "string");
    // Requests are stored in the order they came, so the latest one for this cnp decides. An
    // approved one blocks nothing.
    const last = requestsOf(world).findLast((request) => request.cnp === cnp);
    if (last?.status === "pending") throw refusal(409, "REQUEST_ALREADY_EXISTS");
    // A rejection on day 10 blocks until day 17; at exactly seven days the comparison is false and
    // a new request passes. The command sets decidedAt together with the status, so it exists
    // here.
    if (last?.status === "rejected" && last.decidedAt! > world.now - days(7))
      throw refusal(400, "CLIENT_RECENTLY_REJECTED");
    requestsOf(world).push({
      email: emailOf(call),
      cnp,
      exclusionType: field(body, "exclusionType", "string"),
      changeEmail: field(body, "changeEmail", "string") === "true",
      document: field(field(body, "file", "object"), "name", "string"),
      status: "pending",
    });
    // Makes the code good for one request. It comes after the push, so an exception while the
    // request is built leaves the code usable.
    codesOf(world).delete(emailOf(call));
    return { message: "Request received" };
  },
});

command(
  "decide-unlock",
  "Decides the oldest waiting request to reopen an account. After a rejection the next must wait a week.",
  { verdict: ["approved", "rejected"] },
  (world, { verdict }) => {
    const request = requestsOf(world).find(({ status }) => status === "pending");
    if (!request) throw new Error("No request is waiting");
    const players = playersOf(world);
    // The address is tried first. The cnp finds the player whose stored address differs from the
    // requested one, as when changeEmail is set.
    const player =
      players.find(({ email }) => email.toLowerCase() === request.email) ??
      players.find(({ cnp }) => cnp === request.cnp);
    // An approval without a matching player is stored as a rejection, which is why the subject
    // below is chosen from the stored status and not from the verdict.
    Object.assign(request, { status: player ? verdict : "rejected", decidedAt: world.now });
    if (player && verdict === "approved") {
      setStatus(world, player, "active");
      if (request.changeEmail) player.email = request.email;
    }
    const subject = request.status === "approved" ? "Contul tău a fost redeschis" : "Cererea ta a fost respinsă";
    sendOut(world, "mail", { to: request.email, subject });
  },
);

stateReport("unlock-requests", requestsOf);
