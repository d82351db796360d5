/*
 * Chooses the localised texts for a document: its names and descriptions by type, and the sentence
 * that explains why it was declined. Both functions read the current locale at each call, so they
 * keep no text from an earlier language. They expect values already mapped by the document parser,
 * which turns unrecognised types and reasons into "unknown".
 */
import { LumoraLocale } from "#/texts";
import type { KycDocument, KycDocumentStatusReason, KycDocumentType } from "./kyc-document";

interface DocumentTexts {
  /** Stands inside other texts. */
  text: string;
  description: string;
  title: string;
  subTitle: string;
}

/**
 * There is no default branch: a type added to the union without a case here is reported by the
 * type checker.
 */
export function textsOfType(type: KycDocumentType): DocumentTexts {
  const texts = LumoraLocale.current;
  switch (type) {
    case "nationalIdentityCard":
      return {
        text: texts.documentTypeIdentityCard,
        description: texts.uploadDocumentsScreenNextStepIdCard,
        title: texts.myDocumentsScreenIdentityCardTitle,
        subTitle: texts.myDocumentsScreenIdentityCardSubTitle,
      };
    case "proofOfAddress":
      return {
        text: texts.documentTypeProofOfAddress,
        description: texts.uploadDocumentsScreenNextStepProofOfAddressText,
        title: texts.myDocumentsScreenAddressTitle,
        subTitle: texts.myDocumentsScreenAddressSubTitle,
      };
    case "bankStatement":
      return {
        text: texts.documentTypeBankStatement,
        description: texts.uploadDocumentsScreenNextStepBankStatementText,
        title: texts.myDocumentsScreenBankAccountTitle,
        subTitle: texts.myDocumentsScreenBankAccountSubTitle,
      };
    case "selfie":
      return {
        text: texts.documentTypeSelfie,
        description: texts.uploadDocumentsScreenNextStepSelfieText,
        title: texts.myDocumentsScreenSelfieTitle,
        subTitle: texts.myDocumentsScreenSelfieSubTitle,
      };
    case "bankCard":
      return {
        text: texts.documentTypeBankCard,
        description: texts.uploadDocumentsScreenNextStepBankCardText,
        title: texts.myDocumentsScreenBankCardTitle,
        subTitle: texts.myDocumentsScreenBankCardSubTitle,
      };
    // A type that the parser did not recognise is presented like any other document.
    case "other":
    case "unknown":
      return {
        text: texts.documentTypeOther,
        description: texts.uploadDocumentsScreenNextStepOtherText,
        title: texts.myDocumentsScreenOtherTitle,
        subTitle: texts.myDocumentsScreenOtherSubTitle,
      };
  }
}

/**
 * Partial at both levels, as many pairs of type and reason have no sentence of their own.
 */
type Sentences = Partial<Record<KycDocumentType, Partial<Record<KycDocumentStatusReason, string>>>>;

/**
 * The checks run from the strongest to the weakest: expiry, the free text, the table, the default
 * sentence.
 */
export function getDeclineReason({ documentType, internalStatus, statusReason, otherReason }: KycDocument) {
  const texts = LumoraLocale.current;
  // Expiry is told by the status, so it wins whatever reason came along.
  if (internalStatus === "expired") return texts.kycDeclineReasonExpired;
  // With `otherReason` "Page 2 is cut", that text follows the fixed introduction after a space.
  // When it is empty, "other" has no entry in the table and ends at the default sentence.
  if (statusReason === "other" && otherReason) return `${texts.kycOtherReasonText} ${otherReason}`;
  // Some reasons share a sentence: an unclear and an incomplete identity card read the same.
  const sentences: Sentences = {
    nationalIdentityCard: {
      expiredDocument: texts.kycIdDeclineReasonExpiredDocument,
      unacceptedFormat: texts.kycIdDeclineReasonUnacceptedFormat,
      unclearDocument: texts.kycIdDeclineReasonUnclearOrIncompleteDocument,
      incomplete: texts.kycIdDeclineReasonUnclearOrIncompleteDocument,
    },
    proofOfAddress: {
      addressNotMatching: texts.kycProofOfAddressDeclineReasonAddressNotMatching,
      oldDocument: texts.kycProofOfAddressDeclineReasonOldDocument,
      unacceptedFormat: texts.kycProofOfAddressDeclineReasonUnacceptedFormat,
    },
    bankStatement: {
      missingName: texts.kycBankStatementDeclineReasonMissingName,
      incomplete: texts.kycBankStatementDeclineReasonMissingDigitsOrIncompleteDocument,
      missingLast4Digits: texts.kycBankStatementDeclineReasonMissingDigitsOrIncompleteDocument,
    },
    selfie: {
      smallResolution: texts.kycSelfieDeclineReasonSmallResolution,
      unclearDocument: texts.kycSelfieDeclineReasonUnclearDocumentOrUnclearImage,
      unclearImage: texts.kycSelfieDeclineReasonUnclearDocumentOrUnclearImage,
    },
    bankCard: {
      missingLast4Digits: texts.kycBankCardDeclineReasonMissingDigits,
      missingExpiryDate: texts.kycBankCardDeclineReasonMissingExpiryDate,
      missingName: texts.kycBankCardDeclineReasonMissingName,
      missingCvv: texts.kycBankCardDeclineReasonMissingCvv,
    },
  };
  // A selfie with "oldDocument" has a row but no such entry, and a document of type "unknown" has
  // no row; both get the default sentence.
  return sentences[documentType]?.[statusReason] ?? texts.kycDeclineReasonDefaultMessage;
}
