/*
 * Checks the readers and writers of the session's records on small pieces of JSON, without a
 * platform behind them. The inputs leave out nearly all fields on purpose, as the readers have to
 * cope with that.
 */
import { expect, test } from "vitest";
import { LoginResponse } from "./login-response";
import { NotificationItem } from "./notification-item";
import { UserConsent } from "./user-consent";
import { UserProfile } from "./user-profile";

test("a profile is read tolerantly, and goes back with street and number joined", () => {
  // There is no last name, so the initials stay empty. The gender is "female" and not the wire's
  // "Female", so it falls to the default, "male".
  const player = { id: 1234, firstName: "Ana", gender: "female", street: "Str. Mare", houseNumber: "5" };
  const profile = UserProfile.fromJson({ player, properties: { MobilePhoneVerified: "True" } });
  expect(profile).toMatchObject({
    playerId: "1234",
    initials: "",
    gender: "male",
    properties: { mobilePhoneVerified: true },
  });
  expect(UserProfile.toJson(profile).player).toMatchObject({
    street: "Str. Mare 5",
    portalId: "11",
    registrationPortalId: 3,
  });
});

// In the last row the terms message comes second, so its action 812 is not taken.
test.each([
  [[{ messageGroup: "15", actions: [{ id: 812 }] }], 812],
  [[{ messageGroup: "15" }], undefined],
  [[{ messageGroup: "2" }, { messageGroup: "15", actions: [{ id: 812 }] }], undefined],
])("only the first message's action asks for the terms: %j", (messages, actionId) => {
  expect(LoginResponse.fromJson({ messages }).termsActionId).toBe(actionId);
});

test.each([
  ["Promo [Display] 1", true],
  ["New T&C_4", true],
  ["new t&c_4", false],
  ["BonusIsAwarded", true],
])("the subtype %s is about a bonus: %s", (messageSubtype, isBonus) => {
  const item = NotificationItem.fromJson({ messageSubtype });
  expect(NotificationItem.messageSubtypeIsBonusRelated(item.messageSubtype)).toBe(isBonus);
});

test("offers are wanted exactly while one of the app's four channels is on", () => {
  // The incoming true is not kept. Post is on, but it is no channel of the app, so the flag goes
  // out as false until "phone" switches `telephone` on.
  const byPost = UserConsent.fromJson({ receiveExclusiveOffersAndBonuses: true, contactPrefChannels: { post: true } });
  const byPhone = UserConsent.withChannel(byPost, "phone", true);
  expect([byPost, byPhone].map((each) => UserConsent.toJson(each).receiveExclusiveOffersAndBonuses)).toEqual([
    false,
    true,
  ]);
});
