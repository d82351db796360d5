/*
 * Pins which Romanian text a platform code and an account status give the player, and which pairs
 * count as a refusal. The second table goes the whole way through the exceptions that `isRefusal`
 * reads.
 */
import { expect, test, vi } from "vitest";
import { DetailedException, isRefusal, RestApiServerException } from "#/core";
import { ComtradeErrorMessage } from "./comtrade-rest-api-exception-handler";
import { NativeApiErrorMessages } from "./native-api-error-messages";

// A barring status goes before the code, so InvalidCredentials with 10 reads as the pause, while 4
// has no text and leaves it to the code. XRateLimitExceededY matches by a part, and "constructor"
// must not find a member that objects inherit.
test.each([
  ["InvalidCredentials", 4, "Credențiale invalide!"],
  ["InvalidCredentials", 10, "Ai ales să iei o pauză"],
  ["InvalidCredentials", 3, "Contul tău a fost creat."],
  ["", 6, "Contul este autoexclus"],
  ["", 8, "Accesul la contul tău a fost restricționat."],
  ["XRateLimitExceededY", -1, "Ups, conexiunea nu a putut fi stabilită."],
  ["CouponNotFound", -1, "codul bonus a expirat"],
  ["CouponCodeNotFound", 99, "Codul introdus nu este valid."],
  ["invalidcredentials", -1, "Ups, ceva nu a funcționat!"],
  ["constructor", -1, "Ups, ceva nu a funcționat!"],
])("%s with status %i reads %s", (code, statusId, text) => {
  expect(NativeApiErrorMessages.getMessageForErrorCode(code, statusId)).toContain(text);
});

test.each([
  ["InvalidCredentials", 4, true],
  ["", 5, true],
  ["Unheard", 4, false],
  ["LoginRateLimitExceeded", -1, false],
  ["LoginRateLimitExceeded", 5, false],
  ["InternalServerError", -1, false],
])("%s with status %i is a refusal also in a 500, whatever its text: %j", (errorMessage, statusId, expected) => {
  // With a text for every pair, a verdict drawn from the mere presence of one would fail on
  // "Unheard".
  vi.spyOn(NativeApiErrorMessages, "reasonOf").mockReturnValue("Revenim imediat.");
  const errorMap = { errorMessage, statusId, statusCode: 500 };
  const exception = new RestApiServerException(errorMap);
  expect(isRefusal(new DetailedException(errorMap, exception, ComtradeErrorMessage.fromJson(errorMap)))).toBe(expected);
});
