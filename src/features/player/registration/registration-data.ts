import { Brand } from "#/config";
import { Cnp, type KycRegistration } from "#/features/player/documents";
import { AppLanguageModel } from "#/texts";

export interface RegistrationData extends KycRegistration {
  readonly password: string;
  readonly acceptPromos: boolean;
}

const romania = 184;

export const RegistrationData = {
  toCtRegistrationJson: (data: RegistrationData) => ({
    firstName: data.firstName,
    lastName: data.lastName,
    eMail: data.email,
    mobilePhone: data.phone,
    countryCode: "RO",
    city: data.city,
    street: data.address,
    userName: data.username,
    password: data.password,
    currencyCode: "RON",
    locale: AppLanguageModel.instance.appLocale.peek().languageTag,
    portalId: Brand.fromEnvironment().portalId,
    documentIssuingCountryId: romania,
    documentNumber: data.cnp,
    documentTypeId: "CNP",
    dateOfBirth: data.dateOfBirth,
    gender: new Cnp(data.cnp).genderString,
    receiveNews: data.acceptPromos,
  }),
};
