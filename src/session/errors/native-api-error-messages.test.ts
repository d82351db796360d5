import { expect, test } from "vitest";
import { NativeApiErrorMessages } from "./native-api-error-messages";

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
