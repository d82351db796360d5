import { type Json, parseJsonToBool, parseJsonToString } from "#/core";

export interface TermsAndConditionsResponse {
  readonly version: string;
  readonly locale: string;
  readonly title: string;
  readonly content: string;
  readonly isHTML: boolean;
}

export const TermsAndConditionsResponse = {
  fromJson: (json: Json): TermsAndConditionsResponse => ({
    version: parseJsonToString(json, "version"),
    locale: parseJsonToString(json, "locale"),
    title: parseJsonToString(json, "termsAndConditionsTitle"),
    content: parseJsonToString(json, "termsAndConditionsContent"),
    isHTML: parseJsonToBool(json, "ishtmlcontent"),
  }),
};

declare global {
  interface RouteArguments {
    /** With new terms, the screen is their gate: the player accepts them or leaves. */
    termsAndConditionsRoute: { newTerms?: TermsAndConditionsResponse };
  }

  interface RouteResults {
    /** True when the player has left it by one of its own ways. */
    termsAndConditionsRoute: boolean;
  }
}
