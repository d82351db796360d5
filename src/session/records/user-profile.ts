/*
 * Translates between the platform's nested player record and the flat profile that the app uses.
 * Reading fills gaps with defaults and derives the full name, initials and address; writing builds
 * the platform's form again from the flat fields. The two are not mirror images: the house number
 * is joined to the street on reading and goes back as part of it.
 */
import { Brand } from "#/config";
import { type Json, parseJsonToMap, parseJsonToString } from "#/core";
import { AppLocale } from "#/texts";

export type Gender = "female" | "male";

export interface PlayerProperties {
  readonly mobilePhoneVerified: boolean;
  readonly cnp: string;
  /** The version of the terms that the player has accepted. */
  readonly acceptedTC: string;
}

export interface UserProfile {
  /** Empty for a guest, and until the profile has loaded. */
  readonly playerId: string;
  readonly userName: string;
  readonly firstName: string;
  readonly lastName: string;
  /**
   * First name, a blank, last name. The blank is there even when both are empty, so this is no
   * test for a loaded profile.
   */
  readonly fullName: string;
  readonly initials: string;
  readonly dateOfBirth: string;
  /** With the house number. */
  readonly street: string;
  readonly city: string;
  readonly fullAddress: string;
  readonly countryCode: string;
  /**
   * Anything but the exact wire text "Female" is read as "male", a missing value included.
   */
  readonly gender: Gender;
  readonly cnp: string;
  readonly eMail: string;
  readonly mobilePhone: string;
  readonly favouriteShopId: string;
  readonly properties: PlayerProperties;
  /**
   * English if the language tag matches exactly, otherwise Romanian.
   */
  readonly locale: AppLocale;
}

/**
 * Also runs on an empty object when the module loads, to make `initial`, so each reader here has
 * to bear a missing `player` or `properties`.
 */
function fromJson(json: Json): UserProfile {
  const text = (key: string) => parseJsonToString(json.player, key);
  const property = (key: string) => parseJsonToString(json.properties, key);
  const [firstName, lastName, city] = [text("firstName"), text("lastName"), text("city")];
  // "Str. Mare" and "5" give "Str. Mare 5". Without a number a blank is left at the end, which
  // `toJson` trims.
  const street = `${text("street")} ${text("houseNumber")}`;
  return {
    playerId: text("id"),
    userName: text("userName"),
    firstName,
    lastName,
    fullName: `${firstName} ${lastName}`,
    initials: firstName && lastName ? firstName.charAt(0) + lastName.charAt(0) : "",
    dateOfBirth: text("dateOfBirth"),
    street,
    city,
    fullAddress: `${city} ${street}`,
    countryCode: text("countryCode"),
    gender: text("gender") === "Female" ? "female" : "male",
    cnp: property("CNP"),
    eMail: text("eMail"),
    mobilePhone: text("mobilePhone"),
    favouriteShopId: parseJsonToString(parseJsonToMap(json.player, "customParameters"), "favouriteShopId"),
    properties: {
      mobilePhoneVerified: property("MobilePhoneVerified").toLowerCase() === "true",
      cnp: property("CNP"),
      acceptedTC: property("AcceptedTC"),
    },
    locale: text("locale") === AppLocale.en.languageTag ? AppLocale.en : AppLocale.ro,
  };
}

/**
 * For an unchanged number `withPhone` returns the same object, so a number that was verified stays
 * so. For another number it makes a copy and leaves the given profile as it was.
 */
export const UserProfile = {
  fromJson,
  initial: fromJson({}),
  /** A new number has yet to be verified. */
  withPhone: (profile: UserProfile, mobilePhone: string): UserProfile =>
    mobilePhone === profile.mobilePhone
      ? profile
      : { ...profile, mobilePhone, properties: { ...profile.properties, mobilePhoneVerified: false } },
  /** The platform replaces the whole profile with this. */
  toJson: (profile: UserProfile) => ({
    hasMadeDeposit: false,
    player: {
      id: profile.playerId,
      portalId: Brand.fromEnvironment().portalId,
      firstName: profile.firstName,
      lastName: profile.lastName,
      dateOfBirth: profile.dateOfBirth,
      countryCode: profile.countryCode,
      gender: profile.gender === "female" ? "Female" : "Male",
      city: profile.city,
      street: profile.street.trim(),
      eMail: profile.eMail,
      locale: profile.locale.languageTag,
      userName: profile.userName,
      geoLocCountryCode: "RO",
      nickname: "",
      mobilePhone: profile.mobilePhone,
      registrationPortalId: 3,
    },
  }),
};
