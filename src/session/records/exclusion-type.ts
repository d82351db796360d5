/*
 * Turns the text that names an account's exclusion into one of three fixed values, and finds the
 * screen texts for each of them. The route declared at the end carries such a value to the screen
 * for reopening an account.
 */
import { LumoraLocale } from "#/texts";

const values = { autoExclusion: "AUTO_EXCLUSION", closedAccount: "CLOSED_ACCOUNT", undefined: "undefined" } as const;

/** The kind of lock on an account, as it stands on the wire and in links. */
export type ExclusionType = (typeof values)[keyof typeof values];

export const ExclusionType = {
  ...values,
  // Matches exactly and with case: "CLOSED_ACCOUNT" is kept, while "closed_account" becomes the
  // string "undefined", not the missing value.
  fromString: (text: string): ExclusionType =>
    Object.values(values).find((value) => value === text) ?? values.undefined,
  title: (type: ExclusionType) =>
    ({
      AUTO_EXCLUSION: LumoraLocale.current.reopenAccountFormScreenExcludedUserTitle,
      CLOSED_ACCOUNT: LumoraLocale.current.reopenAccountFormScreenClosedUserTitle,
      undefined: "",
    })[type],
  informationText: (type: ExclusionType) =>
    ({
      AUTO_EXCLUSION: LumoraLocale.current.reopenAccountFormSCreenInformationText,
      CLOSED_ACCOUNT: LumoraLocale.current.reopenAccountFormSCreenClosedAccountInformationText,
      undefined: "",
    })[type],
};

declare global {
  interface RouteArguments {
    reopenAccountAppRoute: { exclusionType?: ExclusionType };
  }
}
