import { LumoraLocale } from "#/texts";

type Texts = typeof LumoraLocale.current;
type TextKey = { [Key in keyof Texts]: Texts[Key] extends string ? Key : never }[keyof Texts];

/** The platform's account states, by id. */
export const PlayerStatus = {
  initial: 1,
  incomplete: 2,
  created: 3,
  active: 4,
  selfExcluded: 5,
  suspended: 6,
  closedByCompany: 7,
  closedByPlayer: 8,
  awaitingVerification: 9,
  timedOut: 10,
  unknown: -1,
} as const;

/** States that bar the player: one of them in a failure is the platform's "no". */
const textOfStatus: Record<number, TextKey | undefined> = {
  [PlayerStatus.created]: "confirmYourEmailMessage",
  [PlayerStatus.selfExcluded]: "suspendedAccountMessage",
  [PlayerStatus.suspended]: "suspendedAccountMessage",
  [PlayerStatus.closedByCompany]: "reopenAccountMessage",
  [PlayerStatus.closedByPlayer]: "reopenAccountMessage",
  [PlayerStatus.timedOut]: "timedOutPlayerMessage",
};

/**
 * The platform's "no", whatever the HTTP status: nothing has been done, so the app may send the request again. A code
 * that leaves this open belongs to `textOfTrouble`.
 */
const textOfRefusal: Record<string, TextKey> = {
  MissingMandatoryField: "nativeApiErrorMessageMissingMandatoryField",
  InvalidEmail: "nativeApiErrorMessageInvalidEmail",
  InvalidUsername: "nativeApiErrorMessageInvalidUsername",
  CancelPlayLimitFailed: "nativeApiErrorMessageCancelPlayLimit",
  EmailExist: "nativeApiErrorMessageEmailExist",
  PlayerUnderAge: "nativeApiErrorMessagePlayerUnderAge",
  NicknameExist: "nativeApiErrorMessageNicknameExist",
  InvalidNickname: "nativeApiErrorMessageInvalidNickname",
  InvalidDateOfBirth: "nativeApiErrorMessageInvalidDateOfBirthFormat",
  InvalidPassword: "nativeApiErrorMessageInvalidPassword",
  InvalidLocale: "nativeApiErrorMessageInvalidLocale",
  PlayerDuplicate: "nativeApiErrorMessagePlayerCNPAlreadyInUse",
  PlayerAccountError: "nativeApiErrorMessagePlayerTimedOut",
  PlayerTimedOut: "nativeApiErrorMessagePlayerTimedOut",
  ChangePasswordRequired: "nativeApiErrorMessageChangePasswordRequired",
  InvalidOldCred: "nativeApiErrorMessageInvalidOldCredential",
  PrincipalExist: "nativeApiErrorMessagePrincipalExist",
  CountryNotAvailable: "nativeApiErrorMessageCountryNotAvailable",
  CurrencyNotAvailable: "nativeApiErrorMessageCurrencyNotAvailable",
  FailedLoginAttempt: "nativeApiErrorMessageFailedLoginAttempt",
  ChangePasswordTokenNotFound: "nativeApiErrorMessageChangePasswordTokenNotFound",
  VerifyPlayerCodeFailed: "nativeApiErrorMessageIncorrectVerificationCode",
  ContactInfoVerificationRequestFailed: "nativeApiErrorMessageMobileNumberAlreadyVerified",
  FraudRuleWithStopProcess: "nativeApiErrorMessageFraudRuleWithStopProcess",
  PlayerDataNotCorrect: "nativeApiErrorMessageIncorrectForgotPasswordEmail",
  CreatedUserForgotPassword: "nativeApiErrorMessageIncorrectForgotPasswordEmail",
  PlayerTokenNotFound: "disconnectInactivity",
  PlayerTokenExpired: "disconnectInactivity",
  PlayerSessionCheckFailed: "disconnectInactivity",
  PrincipalNotFound: "nativeApiErrorMessageInvalidCredential",
  InvalidCredentials: "nativeApiErrorMessageInvalidCredential",
  MobileNumberAlreadyVerifiedByAnotherPlayer: "nativeApiErrorMessageMobileNumberAlreadyVerifiedByAnotherPlayer",
  CreateMobilePhoneVerificationCodeLimitReached: "nativeApiErrorMessageCreateVerificationTokenLimitReached",
  CouponExists: "nativeApiErrorMessageCouponExists",
  PromotionNotFound: "nativeApiErrorMessageCouponNotFound",
  CouponEventNotFound: "nativeApiErrorMessageCouponNotFound",
  CouponCodeNotFound: "nativeApiErrorMessageCouponNotFound",
  UnableToResolveBrand: "nativeApiErrorMessageCouponNotFound",
  CouponNotFound: "nativeApiErrorMessageCouponExpired",
  GameRestricted: "nativeApiErrorMessageGameRestricted",
  RegistrationDenied: "autoExcludedCnpErrorMsg",
};

/** By a part of the code. The request may have been carried out all the same. */
const textOfTrouble: Record<string, TextKey> = {
  RateLimitExceeded: "nativeApiErrorMessageConnectionCouldNotBeMadeErrorText",
};

function keyOfCode(code: string): TextKey | undefined {
  if (Object.hasOwn(textOfRefusal, code)) return textOfRefusal[code];
  return Object.entries(textOfTrouble).find(([part]) => code.includes(part))?.[1];
}

export const NativeApiErrorMessages = {
  /** What the state of the account says goes before the code. */
  getMessageForErrorCode: (errorCode: string, statusId?: number): string =>
    NativeApiErrorMessages.reasonOf(errorCode, statusId) ??
    LumoraLocale.current.nativeApiErrorMessageSomethingWentWrong,

  /** The same, but undefined when neither says anything to the player. */
  reasonOf(errorCode: string, statusId = -1): string | undefined {
    const key = textOfStatus[statusId] ?? keyOfCode(errorCode);
    return key && LumoraLocale.current[key];
  },

  /** Whether the state of the account or the code is a "no" by itself. */
  isRefusal: (errorCode: string, statusId: number) =>
    textOfStatus[statusId] !== undefined || Object.hasOwn(textOfRefusal, errorCode),
};
