import { expect, test, vi } from "vitest";
import { appLifecycleSubject } from "#/platform";
import { logIn, withSandbox } from "#test";
import startDocuments from "../start-documents";
import { getDeclineReason } from "./document-texts";
import { KycDocument } from "./kyc-document";
import { KycModel } from "./kyc-model";
import { KycRestApiDataProvider } from "./kyc-rest-api-data-provider";

const sandbox = withSandbox();
const card = (status: string, id = 1) => ({ id, status, documentType: { name: "NATIONAL_IDENTITY_CARD" } });

test.each([
  ["BANK_CARD", "INVALID", "MISSING_LAST_4_DIGITS", "", /ultimele 4 cifre trebuie/],
  ["BANK_CARD", "INVALID", "UNCLEAR_IMAGE", "", /^Acest document a fost refuzat/],
  ["SELFIE", "INVALID", "OTHER", "Prea întunecat", /^Motivul refuzării: Prea întunecat$/],
  ["SELFIE", "INVALID", "OTHER", "", /^Acest document a fost refuzat/],
  ["SELFIE", "EXPIRED", "OTHER", "Prea întunecat", /^Document expirat!$/],
])("a %s that is %s for %s %s is explained", (name, status, statusReason, otherReason, sentence) => {
  const document = KycDocument.fromJson({ documentType: { name }, status, statusReason, otherReason });
  expect(getDeclineReason(document)).toMatch(sentence);
});

test.each([
  [[card("INVALID"), card("MANUAL_REVIEW", 2)], true, 2, "myDocumentsRoute"],
  [[card("valid")], true, 1, "documentUploadRoute"],
  [[card("VALID")], false, 1, "documentUploadRoute"],
  [[{ ...card("REQUESTED"), documentType: "NATIONAL_IDENTITY_CARD" }], false, undefined, "myDocumentsRoute"],
])("only the identity card decides on validation (%#)", async (list, needsValidation, id, route) => {
  await logIn();
  await sandbox.rule({ match: "playerDocuments", body: { list }, times: 2 });
  const model = KycModel.instance;
  await model.getKycDocuments();
  expect(model.needsValidation.value).toBe(needsValidation);
  expect([model.documentToValidate.value?.id, model.routePathForIdentityValidation]).toEqual([id, route]);
  expect(await model.isKycPassed()).toBe(!needsValidation);
});

test.each([true, false])("a player whom the service does not know is introduced, quietly %j", async (ignoreErrors) => {
  await logIn("novice");
  await sandbox.run("forget-identity");
  const load = KycModel.instance.getKycDocuments({ ignoreErrors });
  if (ignoreErrors) expect(await load).toEqual([]);
  else await expect(load).rejects.toThrow("404");
  await expect
    .poll(() => sandbox.read("documents"), { timeout: 10_000 })
    .toMatchObject({ novice: [{ status: "REQUESTED" }] });
});

test("an upload whose answer is lost has arrived, and one that never came has not", async () => {
  const model = KycModel.instance;
  await logIn("novice");
  const [document] = (await model.getKycDocuments())!;
  const file = new File(["%PDF"], "card.pdf");
  await sandbox.rule({ match: "kycDocuments", status: 503 });
  await expect(model.uploadDocument(file, document!)).rejects.toThrow("503");
  await sandbox.rule({ match: "kycDocuments", cut: true });
  await model.uploadDocument(file, document!);
  expect(model.documents.value[0]!.internalStatus).toBe("pending");

  await sandbox.rule({ match: "playerDocuments", status: 503 });
  await expect(model.getKycDocuments({ ignoreErrors: false })).rejects.toThrow("503");
  expect(model.documents.value, "what was known stays").toHaveLength(2);
});

test.each([
  ["fails", { status: 500 }, ""],
  ["takes too long", { silent: true }, ""],
  ["is cut off", { cut: true }, undefined],
])("only a lost connection is not the picture's fault: the reading %s", async (_, rule, personalNumber) => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"], shouldAdvanceTime: true });
  await sandbox.rule({ match: "document/ocr", ...rule });
  const reading = KycRestApiDataProvider.instance.getOcrExtractedData(new File(["%PDF"], "card.pdf"));
  await expect.poll(() => sandbox.calls("document/ocr")).toHaveLength(1);
  await vi.advanceTimersByTimeAsync(20_000);
  expect((await reading)?.personalNumber).toBe(personalNumber);
});

test("a player's eligibility outlasts a failure; the next gets neither that nor the last one's late documents", async () => {
  const model = KycModel.instance;
  const user = await logIn();
  await model.getKycStatus();
  await sandbox.rule({ match: "withdrawal/parameters", status: 500 });
  await model.getKycStatus();
  expect(model.kycEligibility.value?.kycStatusPassed).toBe(true);
  await sandbox.rule({ match: "playerDocuments", delay: 3_600_000, times: 1 });
  const late = model.getKycDocuments();
  await expect.poll(() => sandbox.calls("playerDocuments"), { timeout: 10_000 }).toHaveLength(1);

  await user.logout();
  await logIn("novice");
  await sandbox.rule({ match: "withdrawal/parameters", silent: true, times: 5 });
  model.followPlayers();
  await expect.poll(() => model.needsValidation.value, { timeout: 10_000 }).toBe(true);
  await sandbox.run("advance", { ms: 3_600_000 });
  await late;
  expect(model.documents.value.map(({ internalStatus }) => internalStatus)).toEqual(["required", "required"]);
  expect(model.kycEligibility.value).toBeUndefined();
});

test("a player who was verified while he was away may withdraw on his return", async () => {
  const model = KycModel.instance;
  startDocuments();
  await logIn("novice");
  await expect.poll(() => model.isKnownUnverified).toBe(true);
  appLifecycleSubject.next("paused");
  await sandbox.run("document", { player: "novice", status: "VALID" });
  appLifecycleSubject.next("resumed");
  await expect.poll(() => model.kycEligibility.value?.kycStatusPassed).toBe(true);
});
