/*
 * Holds what a player allows the operator to send him, and through which channels. A record is
 * read whole, changed by copying, and written whole again, so settings that the app does not offer
 * survive a save. The flag for exclusive offers is not stored but worked out when writing.
 */
import { boolFields, type Json, parseJsonToBool, parseJsonToInt, parseJsonToRecords } from "#/core";

/**
 * Both the fields of UserConsent and what `fromJson` reads come from this list, so a name added
 * here is read, typed and sent back.
 */
const flags = [
  "receiveEmailFromOperator",
  "receiveSMSFromOperator",
  "receiveEmailFromThirdParty",
  "receiveSMSFromThirdParty",
  "blockAll",
  "doNotCall",
  "optinProfiling",
  "receiveLandBasedRetailInfo",
  "receiveLoginNotification",
] as const;
const channels = ["email", "sms", "post", "telephone", "im", "popupInbox"] as const;

/** The channels that a player can switch in the app, with the platform's name for each. */
const switchable = { email: "email", sms: "sms", phone: "telephone", popupInbox: "popupInbox" } as const;

export type UserConsentType = keyof typeof switchable;

export interface UserConsent extends Readonly<Record<(typeof flags)[number], boolean>> {
  readonly contactPrefChannels: Readonly<Record<(typeof channels)[number], boolean>>;
  readonly productTypes: readonly { productTypeId: number; receivePromoEmail: boolean }[];
}

const fromJson = (json: Json): UserConsent => ({
  ...boolFields(json, ...flags),
  contactPrefChannels: boolFields(json.contactPrefChannels, ...channels),
  productTypes: parseJsonToRecords(json, "productTypes", (product) => ({
    productTypeId: parseJsonToInt(product, "productTypeId"),
    receivePromoEmail: parseJsonToBool(product, "receivePromoEmail"),
  })),
});

export const UserConsent = {
  fromJson,
  initial: fromJson({}),
  allows: (consent: UserConsent, type: UserConsentType) => consent.contactPrefChannels[switchable[type]],
  // Leaves the given record untouched. For "phone" it is `telephone` that changes in the copy.
  withChannel: (consent: UserConsent, type: UserConsentType, value: boolean): UserConsent => ({
    ...consent,
    contactPrefChannels: { ...consent.contactPrefChannels, [switchable[type]]: value },
  }),
  // UserConsent has no field for the offers, so spreading `rest` last does not overwrite the
  // computed flag.
  toJson: ({ receiveEmailFromOperator, receiveSMSFromOperator, ...rest }: UserConsent) => ({
    receiveEmailFromOperator,
    receiveSMSFromOperator,
    receiveExclusiveOffersAndBonuses: Object.values(switchable).some((name) => rest.contactPrefChannels[name]),
    ...rest,
  }),
};
