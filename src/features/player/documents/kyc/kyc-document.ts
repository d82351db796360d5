import { type Json, parseJsonToInt, parseJsonToString } from "#/core";

/** Each kind of document with its name on the wire. */
export const KycDocumentType = {
  nationalIdentityCard: "NATIONAL_IDENTITY_CARD",
  selfie: "SELFIE",
  proofOfAddress: "PROOF_OF_ADDRESS",
  bankStatement: "BANK_STATEMENT",
  bankCard: "BANK_CARD",
  other: "OTHER",
  unknown: "UNKNOWN",
} as const;

export type KycDocumentType = keyof typeof KycDocumentType;

/** Each status of the service with the one that the player is shown. */
const statuses = {
  requested: "required",
  pending: "pending",
  valid: "accepted",
  invalid: "declined",
  expired: "expired",
  manualReview: "pending",
  unknown: "declined",
} as const;

type KycDocumentStatus = keyof typeof statuses;
export type KycInternalDocumentStatus = (typeof statuses)[KycDocumentStatus];

const reasons = [
  "expiredDocument",
  "unclearDocument",
  "incomplete",
  "unacceptedFormat",
  "unclearImage",
  "smallResolution",
  "addressNotMatching",
  "oldDocument",
  "missingLast4Digits",
  "missingName",
  "missingExpiryDate",
  "missingCvv",
  "other",
  "unknown",
] as const;

export type KycDocumentStatusReason = (typeof reasons)[number];

/** A request of the back office for one document. */
export interface KycDocument {
  readonly id: number;
  readonly requestDetail: string;
  readonly documentType: KycDocumentType;
  readonly internalStatus: KycInternalDocumentStatus;
  readonly statusReason: KycDocumentStatusReason;
  readonly otherReason: string;
}

declare global {
  interface RouteArguments {
    /** Without a document, an identity card that nobody has asked for is uploaded. */
    documentUploadRoute: { document?: KycDocument };
  }
}

/** "MANUAL_REVIEW" is `manualReview`. */
const memberOf = <Name extends string>(names: readonly Name[], text: string) =>
  names.find((name) => name.toUpperCase() === text.replaceAll("_", "")) ?? "unknown";

function fromJson(json: Json): KycDocument {
  const typeName = parseJsonToString(json.documentType, "name");
  const types = Object.keys(KycDocumentType) as KycDocumentType[];
  const status = memberOf(Object.keys(statuses) as KycDocumentStatus[], parseJsonToString(json, "status"));
  return {
    id: parseJsonToInt(json, "id"),
    requestDetail: parseJsonToString(json, "requestDetail"),
    documentType: types.find((type) => KycDocumentType[type] === typeName) ?? "unknown",
    internalStatus: statuses[status],
    statusReason: memberOf(reasons, parseJsonToString(json, "statusReason")),
    otherReason: parseJsonToString(json, "otherReason"),
  };
}

export const KycDocument = {
  fromJson,
  initial: (): KycDocument => ({ ...fromJson({}), documentType: "nationalIdentityCard", internalStatus: "required" }),
  /** Only the identity card decides, and one that is still being checked does not count yet. */
  needsValidation: ({ documentType, internalStatus }: KycDocument) =>
    documentType === "nationalIdentityCard" && ["required", "declined", "pending"].includes(internalStatus),
};
