/*
 * Reads the platform's messages and their actions from JSON, and tells which of them concern a
 * bonus. A list goes through NotificationsResponse, which hands each record to NotificationItem,
 * which in turn reads the actions. Status and subtype are normalised on the way, so later code
 * compares fixed names instead of the wire's texts.
 */
import { type Json, parseJsonToDateTime, parseJsonToInt, parseJsonToRecords, parseJsonToString } from "#/core";

/**
 * The keys are the names used in the app and the values are the wire's texts. NotificationStatus
 * is derived from the keys, so a new status needs an entry here and nowhere else in this module.
 */
const wireStatuses = {
  read: "Read",
  unread: "Unread",
  pending: "Pending",
  expired: "Expired",
  inactive: "Inactive",
  onetime: "OneTime",
  deleted: "Deleted",
  none: "",
} as const;

export type NotificationStatus = keyof typeof wireStatuses;

/**
 * The comparison is exact: "Read" gives "read", but "READ" gives "none", and such a message then
 * counts as not read.
 */
const statusOf = (text: string) =>
  (Object.keys(wireStatuses) as NotificationStatus[]).find((name) => wireStatuses[name] === text) ?? "none";

export interface ActionResponse {
  readonly id: number;
  readonly name: string;
  readonly actionType: number;
  readonly url: string;
}

const readAction = (json: Json): ActionResponse => ({
  id: parseJsonToInt(json, "id"),
  name: parseJsonToString(json, "name"),
  actionType: parseJsonToInt(json, "actionType"),
  url: parseJsonToString(json, "url"),
});

/** A message of the platform: in the inbox, as a pop-up, or attached to another answer. */
export interface NotificationItem {
  readonly id: number;
  readonly actions: readonly ActionResponse[];
  readonly title: string;
  readonly contents: string;
  readonly messageType: string;
  readonly messageSubtype: string;
  readonly messageGroup: string;
  readonly createdDate: Date;
  readonly status: NotificationStatus;
  readonly isRead: boolean;
}

/**
 * Compared whole and with case, so the spelling must stay as it is. "display" is the short form
 * that `fromJson` puts in place of a longer subtype.
 */
const bonusSubtypes = [
  "BonusIsActivated",
  "BonusIsAwarded",
  "BonusManuallyDeclined",
  "BonusSuccesfullyRedeemed",
  "display",
  "AutomaticUpgradeOfPlayerVIPlevel",
];

export const NotificationItem = {
  fromJson(json: Json): NotificationItem {
    const subtype = parseJsonToString(json, "messageSubtype");
    const status = statusOf(parseJsonToString(json, "state"));
    return {
      id: parseJsonToInt(json, "id"),
      actions: parseJsonToRecords(json, "actions", readAction),
      title: parseJsonToString(json, "title"),
      contents: parseJsonToString(json, "contents"),
      messageType: parseJsonToString(json, "messageType"),
      messageSubtype: subtype.toLowerCase().includes("[display]") ? "display" : subtype,
      messageGroup: parseJsonToString(json, "messageGroup"),
      createdDate: parseJsonToDateTime(json, "createdDate"),
      status,
      isRead: status === "read",
    };
  },
  // Expects a subtype that `fromJson` has normalised: a raw "Promo [Display] 1" matches nothing
  // here, while its short form does.
  messageSubtypeIsBonusRelated: (subtype: string) => bonusSubtypes.includes(subtype) || subtype.includes("T&C_"),
};

export interface NotificationsResponse {
  readonly messages: readonly NotificationItem[];
}

export const NotificationsResponse = {
  fromJson: (json: Json): NotificationsResponse => ({
    messages: parseJsonToRecords(json, "messages", NotificationItem.fromJson),
  }),
};
