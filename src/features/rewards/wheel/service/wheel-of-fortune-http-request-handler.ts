/*
 * Sends the wheel's requests for one player and turns the answers into typed records. Public
 * methods build a query and hand it to #send, which adds the headers, limits the time, checks the
 * status and parses the body. What becomes of a failure is decided afterwards: orNothing logs it
 * and gives undefined, for which some methods put a default, getClientDetails makes a number of
 * it, and spinTheWheel lets it through.
 */
import { Brand, settings } from "#/config";
import { askTwice, isJson, type Json, parseJsonToBool, parseJsonToRecords, parseJsonToString } from "#/core";
import { callService, log } from "#/platform";
import { LuckyWheelSlice, RewardData } from "./prizes";
import { SpinEligibility } from "./spin-eligibility";
import { SpinDetails, SpinHistory } from "./spins";

/** The second is for players who have never deposited. */
export const WheelType = { defaultWheel: "default", vipWheel: "non_depositor" } as const;
export type WheelType = (typeof WheelType)[keyof typeof WheelType];

export type CurrentDesign = "defaultDesign" | "halloween" | "easter" | "newDesign";

/**
 * A name that is not listed here, like a failed request, ends as defaultDesign in
 * getCurrentDesign.
 */
const designs = new Map<string, CurrentDesign>([
  ["HALLOWEEN", "halloween"],
  ["EASTER", "easter"],
  ["NEW", "newDesign"],
]);

/** An answer whose status is no success. */
export class WheelRefusal extends Error {
  /**
   * Status and body are both kept: a 404 or 412 is told by the one, and the other can be searched
   * for a reason.
   */
  constructor(
    readonly status: number,
    readonly body: string,
  ) {
    super(`The wheel's service answered ${status}`);
  }
}

const patience = 30_000;
const isRetail = "0";

/**
 * Callers pass the promise with its parsing already chained, so an error while reading the answer
 * is logged and swallowed here too.
 */
function orNothing<T>(call: Promise<T>) {
  return call.catch((failure: unknown) => {
    log.warn("A call to the wheel's service failed", failure);
    return undefined;
  });
}

/** Where there is nothing of the kind, the service has "not found" it. */
function noneIfMissing(failure: unknown): never[] {
  if (failure instanceof WheelRefusal && failure.status === 404) return [];
  // Other failures travel on, so that a history which could not be fetched is not taken for an
  // empty one.
  throw failure;
}

/** The wheel's own back end, for one player. Only the spin throws: any other failure is undefined, for "not known". */
export class WheelOfFortuneHttpRequestHandler {
  constructor(
    readonly acceptLanguage: string,
    readonly clientId: string,
  ) {}

  isClientEligibleForSpin() {
    const call = this.#send("GET", "wheels/check-spin-availability", { externalClientId: this.clientId, isRetail });
    return orNothing(call.then(SpinEligibility.fromJson));
  }

  getSpinDetails() {
    const call = this.#send("GET", "clients/chance-and-deposit", { clientIdentifier: this.clientId });
    return orNothing(call.then(SpinDetails.fromJson));
  }

  /**
   * A failed request and a wheel without prizes look the same to the caller: both give an empty
   * list.
   */
  async getCurrentWheel(wheelType: WheelType) {
    const source = Brand.fromEnvironment().cageCode;
    const query = { source, isRetailPlatform: isRetail, externalClientId: this.clientId, wheelType };
    const json = await orNothing(this.#send("GET", "wheels/active", query));
    return parseJsonToRecords(json ?? {}, "prizes", LuckyWheelSlice.fromJson);
  }

  async getCurrentDesign() {
    const json = await orNothing(this.#send("GET", "setting/current-design", { isRetail }));
    return designs.get(parseJsonToString(json ?? {}, "currentDesign")) ?? "defaultDesign";
  }

  /**
   * The rejection is left to the caller, for whom a refusal and a lost answer differ: in the
   * second case the spin may have counted all the same.
   */
  async spinTheWheel(wheelType: WheelType) {
    const query = { externalClientId: this.clientId, source: Brand.fromEnvironment().cageCode, isRetail, wheelType };
    return LuckyWheelSlice.fromJson(await this.#send("POST", "wheels/spin", query));
  }

  getUnclaimedRewardData() {
    const call = this.#send("GET", "wheels/unclaimed-reward", { externalClientId: this.clientId, isRetail });
    return orNothing(call.then(RewardData.fromJson));
  }

  async claimReward() {
    const call = this.#send("PATCH", "wheels/claim-reward", { externalClientId: this.clientId, isRetail });
    // After a failure the flag is read from an empty object, so the caller gets the parser's
    // default and no exception.
    return parseJsonToBool((await orNothing(call)) ?? {}, "wasBonusAssigned");
  }

  getSpinHistory() {
    // The two days match the 48h in the heading of the history list, so the two have to change
    // together.
    const page = { numberOfDaysQueried: "2", ascendingOrder: "1", take: "200", skip: "0" };
    const query = { clientIdentifier: this.clientId, isRetail, ...page };
    const call = this.#send("GET", "clients/spins-of-last-x-days", query);
    const spins = call.then((json) => parseJsonToRecords(json, "data", SpinHistory.fromJson));
    // The order matters: noneIfMissing has to see the refusal before orNothing swallows it. A 404
    // thus gives an empty list, while a 500 or a timeout gives undefined.
    return orNothing(spins.catch(noneIfMissing));
  }

  /** A status code: 412 while the player's registration is pending, and -1 without an answer. */
  getClientDetails() {
    // Does not reject. An answer without a whole number as its statusCode counts as 200, and a
    // refusal gives its HTTP status.
    return this.#send("GET", "clients/external-client-data", { clientIdentifier: this.clientId, isRetail }).then(
      ({ statusCode }) => (Number.isInteger(statusCode) ? Number(statusCode) : 200),
      (failure: unknown) => (failure instanceof WheelRefusal ? failure.status : -1),
    );
  }

  async #send(method: string, path: string, query: Record<string, string>): Promise<Json> {
    // Thrown before anything is sent, so for a brand without a wheel the methods end in their
    // usual fallbacks, such as undefined for the eligibility and -1 for the client's details.
    if (!settings.roataHost) throw new Error("This brand has no wheel");
    const address = `https://${settings.roataHost}/api/v1/${path}?${new URLSearchParams(query).toString()}`;
    const headers = { "x-api-key": settings.roataApiKey, "Accept-Language": this.acceptLanguage };
    const abort = new AbortController();
    // One timer and one signal serve the whole call, so the 30 seconds cover both tries of a GET
    // together and not each of them.
    const timer = setTimeout(() => abort.abort(), patience);
    // The body is read inside the try, so a connection that breaks halfway through it fails the
    // try as a whole.
    const send = async () => {
      const response = await callService(address, { method, headers, signal: abort.signal });
      return { response, body: await response.text() };
    };
    try {
      // Only reading is repeated. A spin or a claim whose answer was lost may already have
      // counted, and sending it again could spend a second chance.
      const { response, body } = await (method === "GET" ? askTwice(send, abort.signal) : send());
      // Comes before the parsing, so a refusal whose body is not JSON still keeps its status and
      // text.
      if (!response.ok) throw new WheelRefusal(response.status, body);
      const json: unknown = JSON.parse(body);
      if (!isJson(json)) throw new SyntaxError("The answer is no object");
      return json;
    } finally {
      // Needed after a failure as well, or the timer would live on for the rest of the 30 seconds.
      clearTimeout(timer);
    }
  }
}
