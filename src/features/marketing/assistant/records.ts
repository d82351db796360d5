import { Brand } from "#/config";

/** A registration as far as it has been typed. `consent` is the state of the terms box. */
export interface IncompleteRegistrationData {
  readonly username: string;
  readonly email: string;
  readonly phone: string;
  readonly consent: boolean;
}

export const IncompleteRegistrationData = {
  toJson: ({ username, email, phone, consent }: IncompleteRegistrationData) => ({
    username,
    // The service refuses empty texts.
    email: email || " ",
    phone: phone || " ",
    consent,
    date: new Date().toISOString(),
    brand: Brand.fromEnvironment().cageCode,
    source: "app",
  }),
};

/** Who no longer wants marketing mails, and why. */
export interface UnsubscribeDataHolder {
  readonly username: string;
  readonly email: string;
  readonly tooMany: boolean;
  readonly irrelevant: boolean;
  readonly unhappy: boolean;
  readonly other: string;
}

export const UnsubscribeDataHolder = {
  toJson: ({ username, email, tooMany, irrelevant, unhappy, other }: UnsubscribeDataHolder) => ({
    username,
    email,
    brand: Brand.fromEnvironment().cageCode,
    reason: { tooMany, irrelevant, unhappy, other },
  }),
};
