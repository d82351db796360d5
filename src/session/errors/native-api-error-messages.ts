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

const textOfStatus: Record<number, TextKey | undefined> = {
  [PlayerStatus.created]: "confirmYourEmailMessage",
  [PlayerStatus.selfExcluded]: "suspendedAccountMessage",
  [PlayerStatus.suspended]: "suspendedAccountMessage",
  [PlayerStatus.closedByCompany]: "reopenAccountMessage",
  [PlayerStatus.closedByPlayer]: "reopenAccountMessage",
  [PlayerStatus.timedOut]: "timedOutPlayerMessage",
};

const textOfCode: Record<string, TextKey> = {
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

function keyOfCode(code: string): TextKey | undefined {
  if (Object.hasOwn(textOfCode, code)) return textOfCode[code];
  return code.includes("RateLimitExceeded") ? "nativeApiErrorMessageConnectionCouldNotBeMadeErrorText" : undefined;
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
};
