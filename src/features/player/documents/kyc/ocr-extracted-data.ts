import { isDefaultDate, type Json, parseJsonToDateTime, parseJsonToString } from "#/core";

/** What the KYC service has read on an identity card. */
export interface OcrExtractedData {
  readonly firstName: string;
  readonly lastName: string;
  /** The town. */
  readonly addressLine1: string;
  /** The street. */
  readonly addressLine2: string;
  readonly personalNumber: string;
  readonly expireDate: Date | undefined;
}

export const OcrExtractedData = {
  fromJson: (json: Json): OcrExtractedData => ({
    firstName: parseJsonToString(json, "firstName"),
    lastName: parseJsonToString(json, "lastName"),
    addressLine1: parseJsonToString(json, "addressLine1"),
    addressLine2: parseJsonToString(json, "addressLine2"),
    personalNumber: parseJsonToString(json, "personalNumber"),
    expireDate: ["dateOfExpiry", "expiryDate"]
      .map((key) => parseJsonToDateTime(json, key))
      .find((date) => !isDefaultDate(date)),
  }),
};
