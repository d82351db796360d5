/*
 * Provides the Romanian wording for the signed-in user's own pages: account menu, personal data,
 * phone verification, settings, consents, unsubscribing and the message inbox. Nearly everything
 * is a fixed string that can be shown as it is. Two entries take in outside values, at different
 * times: the Crashlytics consent text embeds the imported documentation address while the object
 * is built, and the unsubscribe message receives its brand name when it is called. The module
 * holds wording and makes no decisions, so which message fits a state, such as a verified phone
 * number or an empty inbox, is settled by its callers.
 */
import { crashReporterDocsAddress } from "../../operator";

/**
 * Message ages are kept as loose unit words in singular and plural pairs, such as "minut" and
 * "minute" or "oră" and "ore", with no number and no function to join them. The caller picks the
 * form: an age of 1 hour needs "oră", 5 hours need "ore". Ages below a minute have complete
 * phrases of their own and need no figure. pleaseEnterSmsCode ends in a colon because the phone
 * number is meant to follow it. Several labels, "Schimbă parola" and "Setări" among them, exist
 * under two keys, so rewording one leaves the other as it was.
 */
export const selfService = {
  // Account menu
  myAccountScreenAppBarTitleText: "Contul meu",
  registerScreenPersonalInformations: "Informații personale",
  myAccountValidatePhone: "Validează telefon",
  myAccountMyDocuments: "Documentele mele",
  myAccountScreenDepositButtonText: "Depunere",
  myAccountScreenWithdrawalButtonText: "Retragere",
  myAccountScreenPendingWithdrawalButtonText: "Retrageri în așteptare",
  myAccountBalanceDetails: "Detalii sold",
  myAccountScreenBonusCodeButtonText: "Cod bonus",
  myAccountHistory: "Istoric",
  mainScreenDrawerSettingsText: "Setări",
  myAccountScreenChangePasswordButtonText: "Schimbă parola",

  // Personal data screen
  personalInfoScreenAppBarTitleText: "Detalii personale",
  personalInfoScreenUsernameDetailLabelText: "Nume utilizator",
  personalInfoScreenFirstNameDetailLabelText: "Prenume",
  personalInfoScreenLastNameDetailLabelText: "Nume",
  personalInfoScreenCityDetailLabelText: "Oraș",
  personalInfoScreenAddressDetailLabelText: "Adresă",
  personalInfoScreenCitizenshipDetailLabelText: "Naționalitate",
  personalInfoScreenGenderDetailLabelText: "Sex",
  personalInfoScreenGenderDetailFemaleGenderText: "Feminin",
  personalInfoScreenGenderDetailMaleGenderText: "Masculin",
  personalInfoScreenCNPDetailLabelText: "CNP",
  personalInfoScreenEmailAddressDetailLabelText: "Adresă de e-mail",
  personalInfoScreenPhoneDetailLabelText: "Telefon",
  personalInfoScreenPhoneValidatedLabelText: "Validat",

  // Changing the phone number
  changePhoneNumberDialogTitle: "Modifică numărul de telefon",
  changePhoneNumberDialogMessage: "Introdu noul număr de telefon. Vei primi un cod de verificare prin SMS.",
  registerScreenPhoneInputFieldLabelText: "Telefon",
  changePhoneNumberDialogButtonText: "Trimite cod",
  snackBarPhoneCannotBeEmptyText: "Numărul de telefon nu poate să lipsească",
  snackBarIncorrectPhoneNumberFormatText: "Formatul numărului de telefon este incorect.",
  changePhoneNumberAlreadyVerifiedError:
    "Acest număr de telefon este utilizat și verificat pe contul tău. Nu îl poți verifica încă o dată.",
  snackBarErrorText: "Eroare",
  foreignPhoneNumberVerificationInfo: "Vei fi contactat în scurt timp pentru a-ți verifica numărul de telefon",
  confirmationDialogDefaultContinueButtonText: "Continuă",

  // SMS verification dialog
  smsVerificationPopupTitle: "Verificarea prin SMS este necesară.",
  pleaseEnterSmsCode: "Introdu codul de verificare primit prin SMS la:",
  phoneNumberPopupEditButtonText: "Editează",
  sendSms: "TRIMITE COD",
  alreadyHaveAnSMSCode: "Am un cod",
  resendSms: "Retrimite cod",
  phoneVerificationDialogInfoText: "Numărul de verificări ale telefonului mobil este limitat pe zi.",
  personalInfoScreenVerificationSuccessful: "Numărul de telefon verificat cu succes",

  // Settings screen
  settingsScreenAppBarTitleText: "Setări",
  privacySettingsScreenChangePassword: "Schimbă parola",
  privacySettingsScreenChangeMarketingAgreements: "Acorduri de marketing",
  settingsScreenApplicationScreen: "Setări aplicație",
  settingsScreenPrivacySettingsButtonText: "CONFIDENȚIALITATE",
  settingsScreenBiometricSettingsButtonText: "Identificare biometrică",

  // Marketing agreements tab
  privacySettingsScreenMarketingAgreementsInfo:
    "Poți oricând să îți retragi acordul cu privire la procesarea datelor personale accesând contul de client. Retragerea acordului nu va afecta legalitatea procesării datelor efectuată până în momentul retragerii acordului.",
  personalInfoScreenEmailNotificationsCheckFieldLabelText: "Vreau să primesc velto oferte și informații pe e-mail",
  personalInfoScreenSMSNotificationsCheckFieldLabelText: "Vreau să primesc cele mai tari oferte prin SMS",
  personalInfoScreenPhoneContactCheckFieldLabelText: "Sunt de acord să fiu contactat telefonic",
  personalInfoScreenPushNotificationContactCheckFieldLabelText:
    "Vreau să primesc oferte speciale prin notificări push.",
  personalInfoScreenNotificationsCheckFieldSuccessfullyChangedMessage: "Preferințele alese au fost salvate!",

  // Consent screen
  consentManagementScreenAppBarTitleText: "Gestionarea consimțământului",
  consentManagementScreenAnalyticsHeaderText: "Analytics",
  consentManagementScreenAnalyticsBodyText:
    "Folosim Firebase Analytics (de la Google) pentru a colecta date analitice despre utilizarea aplicației, pentru a oferi o experiență mai bună pentru utilizator și o aplicație mai performantă. Aceste date ne ajută să înțelegem cum este utilizată aplicația noastră, astfel încât să putem lua decizii informate.",
  consentManagementScreenCrashlyticsHeaderText: "Crashlytics",
  consentManagementScreenCrashlyticsBodyText: `Folosim Firebase Crashlytics (de la Google) pentru a aduna date legate de erori, buguri și crash-uri pentru a înțelege ce s-a întâmplat în timpul problemei și ce dispozitiv și versiune a sistemului de operare a fost folosită. Pentru o descriere completă a Firebase Crashlytics consultați - ${crashReporterDocsAddress}. Aceste date ne ajută să înțelegem cum este utilizată aplicația noastră, astfel încât să putem lua decizii informate.`,
  consentManagementScreenFooterSaveButtonText: "Salvează",
  consentManagementScreenFooterSaveAllButtonText: "Acceptă-le pe toate",

  // Unsubscribe screen
  unsubscribeScreenTitleText: "Dezabonare",
  unsubscribeScreenHeaderText: "O să ne fie dor de tine.",
  unsubscribeScreenHelperText:
    "Și credem că și ție îți va fi dor de bonusurile, ofertele și promoțiile pe care le gandim special pentru tine. Așa că, înainte să te dezabonezi de la newsletterul nostru, te rugăm să ne faci despărțirea mai ușoară și să ne spui care sunt motivele pentru care ai luat această decizie.",
  unsubscribeScreenMotiveTooMuchMailText: "prea multe e-mail-uri",
  unsubscribeScreenMotiveIrrelevantText: "mesajele sunt irelevante pentru mine",
  unsubscribeScreenMotiveNotSatisfiedText: "nu mă mulțumesc bonusurile sau ofertele primite",
  unsubscribeScreenMotiveOtherText: "alt motiv (comunicarea este cheia, nu trebuie să ne despărțim; scrie-ne aici)",
  unsubscribeScreenCTAButtonText: "DEZABONARE",
  unsubscribeSuccessfulTitle: "Te-ai dezabonat de la Velto Oferte!",
  // The brand name is the last word before the full stop, so it should come without punctuation of
  // its own: "Exemplu" gives "promoțiile Exemplu." at the end of the sentence. Only this text
  // varies by brand; the title above it and the text about unsubscribing by mistake are fixed
  // strings, so a catalogue reused for another brand would need those edited by hand. An empty
  // name raises no error and leaves a space before the full stop. The message speaks of e-mail
  // alone, so it should not be shown as confirmation for SMS or push notifications.
  unsubscribeSuccessfulHelpingText: (brandName: string) =>
    `Ne pare rău, dar nu vei mai primi informații prin e-mail cu privire la ofertele speciale, bonusurile și promoțiile ${brandName}.`,
  unsubscribeAccidentalTitle: "Te-ai dezabonat din greșeală?",
  unsubscribeAccidentalHelpingText:
    "În cazul în care vrei să profiți în continuare de Velto Ofertele pe care le pregătim pentru tine, poți să îți modifici preferințele oricând de aici.",

  // Message inbox
  notificationScreenTitle: "Centru notificări",
  notificationScreenSubtitle: "Informații și oferte personalizate",
  notificationScreenDeleteAllButton: "Șterge toate",
  notificationDeleteAllPopupMessage: "Sigur dorești să ștergi toate notificările?",
  notificationDeleteAllPopupContinue: "Continuă ștergerea",
  notificationItemDeletedSuccessfullyText: "Notificare ștearsă cu succes",
  notificationItemDeletedSuccessfullyBackButtonText: "Anulează",
  notificationScreenEmptyTitle: "Ura! Ești la curent cu tot.",
  notificationScreenEmptySubTitle: "Chiar acum îți pregătim oferte noi și campanii exclusive cu sute de premii.",
  notificationScreenLessThanMinuteAgoLabel: "mai puțin de un minut",
  notificationScreenNowLabel: "acum",
  notificationScreenSpentMinutesAgoSingularLabel: "minut",
  notificationScreenSpentMinutesAgoLabel: "minute",
  notificationScreenSpentHoursAgoSingularLabel: "oră",
  notificationScreenSpentHoursAgoLabel: "ore",
  notificationScreenSpentDaysAgoSingularLabel: "zi",
  notificationScreenSpentDaysAgoLabel: "zile",
  notificationYesterdayAt: "Ieri",
  notificationUnreadLabel: "Necitit",

  // Push message dialog
  pushNotificationCTAButtonText: "Profită acum!",
};
