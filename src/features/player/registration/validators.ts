import { DetailedException, parseJsonToString, RestApiServerException } from "#/core";
import { validateCnpLocally } from "#/features/player/documents";
import { AutoExclusionRestApiDataProvider, UserRestApiDataProvider, ValidationNeededField } from "#/session";
import { LumoraLocale } from "#/texts";
import { emailOfflineValidator } from "#/ui";

// Each validator answers the error text, "" when the value is valid. A server is asked only after the local rules.

async function askPlatform(field: ValidationNeededField, value: string) {
  const answer = await UserRestApiDataProvider.instance.validateField(field, value);
  const status = answer.find(({ type }) => type === field)?.message ?? "Error";
  // Without an answer the field passes: the platform checks it again when the account is opened.
  if (status === "Success" || status === "") return "";
  const texts = LumoraLocale.current;
  const messages = new Map([
    ["PrincipalExist", texts.snackBarUsernameAlreadyExistsText],
    ["EmailExist", texts.snackBarEmailAlreadyExists],
    ["InvalidApiKey", texts.snackBarInvalidApiKeyText],
    ["MissingMandatoryField", texts.snackBarMissingMandatoryFieldText],
    ["PortalNotActive", texts.snackBarPortalNotActiveText],
    ["PortalNotExist", texts.snackBarPortalNotExistText],
    ["InvalidPlayerDataType", texts.snackBarInvalidPlayerDataTypeText],
    ["InvalidEmail", texts.snackBarInvalidEmailFormatText],
    ["InvalidUsername", texts.snackBarInvalidUsernameText],
    ["PlayerDuplicate", texts.snackBarPlayerCNPAlreadyExist],
  ]);
  return messages.get(status) ?? texts.snackBarErrorText;
}

export async function usernameValidator(value: string) {
  if (value === "") return LumoraLocale.current.snackBarUsernameCannotBeEmptyText;
  if (value.length < 5) return LumoraLocale.current.snackBarUsernameIsTooShort;
  return askPlatform(ValidationNeededField.userName, value);
}

export async function emailValidator(value: string) {
  if (/[^a-zA-ZÀ-ž0-9_.@-]|[÷×Øø]/.test(value)) return LumoraLocale.current.snackBarInvalidEmailCharacters;
  if (/[À-ž]/.test(value)) return LumoraLocale.current.snackBarInvalidEmailDiacriticCharacters;
  return emailOfflineValidator(value) || askPlatform(ValidationNeededField.email, value);
}

const isRegistryDown = (failure: unknown) =>
  failure instanceof DetailedException &&
  failure.exception instanceof RestApiServerException &&
  parseJsonToString(failure.errorMap, "url").includes("autoexclusion");

/** Nobody passes without an answer of the self-exclusion registry. `onSilence` hears that there was none. */
export async function cnpValidator(value: string, onSilence?: () => unknown) {
  const texts = LumoraLocale.current;
  const localError = value === "" ? texts.snackBarCnpCannotBeEmptyText : validateCnpLocally(value);
  if (localError) return localError;
  try {
    const [platformError, isEmployee, status] = await Promise.all([
      askPlatform(ValidationNeededField.personalId, value),
      UserRestApiDataProvider.instance.isUserLumoraEmployee(value),
      AutoExclusionRestApiDataProvider.instance.getUserCnpValidationStatus(value),
    ]);
    if (isEmployee) return texts.lumoraEmployeeCnpError;
    if (status === "autoexcluded") return texts.autoExcludedCnpErrorMsg;
    return status === "restricted" ? texts.restrictedCnpError : platformError;
  } catch (failure) {
    onSilence?.();
    return isRegistryDown(failure) ? texts.autoExclusionBackendErrorMessage : texts.snackBarErrorText;
  }
}
