import { type Json, parseJsonToRecords, parseJsonToString } from "#/core";

/** The fields that the platform checks before a registration, by their names on the wire. */
export const ValidationNeededField = { email: "Email", userName: "Username", personalId: "CNP" } as const;

export type ValidationNeededField = (typeof ValidationNeededField)[keyof typeof ValidationNeededField];

/** Each `message` is "Success" or an error code; it is empty when the platform could not be asked. */
export type ValidatePlayerResponse = readonly { readonly type: string; readonly message: string }[];

export const ValidatePlayerResponse = {
  fromJson: (json: Json): ValidatePlayerResponse =>
    parseJsonToRecords(json, "items", (item) => ({
      type: parseJsonToString(item, "type"),
      message: parseJsonToString(item, "status"),
    })),
};
