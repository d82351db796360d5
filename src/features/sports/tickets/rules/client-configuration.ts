/*
 * Describes how the platform's client configuration is read; its `rules` are what `applyRule`
 * turns into ticket limits.
 */
import { parseJsonToString, parseJsonToStringList } from "#/core";
import { flags, many, one, type Read, recordOf, texts, under } from "../wire/record-of";

/** One rule of ticket validation. `ticketType` is "1" for single, "2" for system and "3" for combination tickets. */
const ClientConfigurationRules = recordOf({
  ...texts("idRule", "name", "group", "message", "ticketType", "translationKey"),
  conditions: many(recordOf(texts("ruleType", "dataType", "value"))),
  placeholders: parseJsonToStringList,
});
export type ClientConfigurationRules = Read<typeof ClientConfigurationRules>;

/**
 * One reader serves both directions of tax, pay-in and pay-out.
 */
const taxPolicy = one(recordOf({ ...texts("policy"), ...flags("value", "hideTax") }));

/**
 * `under` is used where the property is named differently from the key that is sent: `default`
 * becomes `defaultOdd`, and `payin` becomes `payIn`.
 */
export const ClientConfigurationResponse = recordOf({
  rules: many(ClientConfigurationRules),
  odds: one(
    recordOf({ defaultOdd: under("default", parseJsonToString), ...texts("active"), supported: parseJsonToStringList }),
  ),
  taxes: one(recordOf({ payIn: under("payin", taxPolicy), payOut: under("payout", taxPolicy) })),
  ticket: one(recordOf({ payInTypes: parseJsonToStringList })),
  ...texts("bonusConfigUrl", "baseUrl", "feedId"),
});
