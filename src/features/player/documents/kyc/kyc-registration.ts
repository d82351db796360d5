import { Brand } from "#/config";
import { formatDate } from "#/core";
import type { UserProfile } from "#/session";
import { KycDocumentType } from "./kyc-document";

/** Who a player is, for the KYC service. */
export interface KycRegistration {
  readonly username: string;
  readonly firstName: string;
  readonly lastName: string;
  readonly email: string;
  readonly dateOfBirth: string;
  readonly phone: string;
  readonly address: string;
  readonly city: string;
  readonly cnp: string;
  /** The picture of the identity card from which the data were read. */
  readonly file?: File;
  readonly documentExpiryDate?: Date;
}

export const KycRegistration = {
  fromProfile: (profile: UserProfile): KycRegistration => ({
    username: profile.userName,
    firstName: profile.firstName,
    lastName: profile.lastName,
    email: profile.eMail,
    dateOfBirth: profile.dateOfBirth,
    phone: profile.mobilePhone,
    address: profile.street,
    city: profile.city,
    cnp: profile.cnp,
  }),

  toJson: (data: KycRegistration, externalPlayerId: string) => ({
    externalPlayerId,
    firstName: data.firstName,
    lastName: data.lastName,
    email: data.email,
    dateOfBirth: data.dateOfBirth,
    phoneNumber: data.phone,
    street: data.address,
    town: data.city,
    country: "ROU",
    postcode: "123456",
    cageCode: Brand.fromEnvironment().cageCode,
    cnp: data.cnp,
    username: data.username,
    ...(data.file &&
      data.documentExpiryDate && {
        documentType: KycDocumentType.nationalIdentityCard,
        documentExpiryDate: formatDate(data.documentExpiryDate, "yyyy-MM-dd"),
      }),
  }),
};
