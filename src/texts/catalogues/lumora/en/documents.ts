/*
 * Holds the English texts for identity documents: the type names, the document list with its
 * statuses, the reasons for refusal, and the upload steps up to sending or leaving. Nearly
 * everything is a fixed string looked up by key. The two exceptions are functions that build an
 * upload caption around a document type name. No logic here decides which status or reason
 * applies; the caller picks the key, and this group only supplies the words. The Romanian group is
 * used purely as a type, so it sets which entries are expected without being loaded at runtime.
 */
import type { Catalogue } from "../../catalogue";
import type { documents as ro } from "../ro/documents";

/**
 * Refusal reasons are grouped by the kind of document they concern, and the general ones come
 * first. Check the text, not just the key, before reusing a reason:
 * kycBankCardDeclineReasonMissingCvv tells the player that the CVV must not be in the image, while
 * the neighbouring bank card reasons ask for something to be visible. Some requirements are fixed
 * in the wording, such as the last 4 digits of the card and the 3-month age of an invoice, so
 * those sentences need editing if the requirements change.
 */
export const documents: Catalogue<typeof ro> = {
  // Document type names
  documentTypeIdentityCard: "ID card",
  documentTypeSelfie: "selfie",
  documentTypeProofOfAddress: "proof of address",
  documentTypeBankStatement: "bank statement",
  documentTypeBankCard: "bank card",
  documentTypeOther: "other documents",

  // Documents screen
  myDocumentsScreenIdentityCardTitle: "Proof of identity",
  myDocumentsScreenIdentityCardSubTitle: "ID card.",
  myDocumentsScreenSelfieTitle: "Selfie",
  myDocumentsScreenSelfieSubTitle: "A clear selfie with your face visible.",
  myDocumentsScreenAddressTitle: "Proof of address",
  myDocumentsScreenAddressSubTitle: "Utility bill (electricity, gas, water) with the name, address and date visible.",
  myDocumentsScreenBankAccountTitle: "Bank statement",
  myDocumentsScreenBankAccountSubTitle: "Bank account statement from the current month.",
  myDocumentsScreenBankCardTitle: "Bank card",
  myDocumentsScreenBankCardSubTitle: "A clear photo of the front side of your credit card.",
  myDocumentsScreenOtherTitle: "Other documents",
  myDocumentsScreenOtherSubTitle: "Upload the requested documents.",
  myDocumentsScreenRequiredStatus: "Required",
  myDocumentsScreenPendingStatus: "Being verified",
  myDocumentsScreenAcceptedStatus: "Accepted",
  myDocumentsScreenDeclinedStatus: "Declined",
  myDocumentsScreenEmptyListText: "There are no documents",
  myDocumentsScreenUploadDocument: "Upload document",
  kycDocumentFetchFailedMessageText: "We could not load your document list. Please try again later.",
  kycDocumentFetchTryAgainButtonText: "Try again",

  // Decline dialog
  kycDeclineDialogTitle: "Document refused!",
  kycDeclineReasonDefaultMessage: "This document has been refused, please try again!",
  kycDeclineReasonExpired: "Document expired!",
  kycOtherReasonText: "Reason for refusal:",
  kycIdDeclineReasonExpiredDocument: "Expired document!",
  kycIdDeclineReasonUnacceptedFormat: "Unsupported format (print screen/xerox/black and white document)!",
  kycIdDeclineReasonUnclearOrIncompleteDocument: "Unclear and/or incomplete document!",
  kycProofOfAddressDeclineReasonAddressNotMatching: "The address does not correspond to the one in the ID!",
  kycProofOfAddressDeclineReasonOldDocument: "The invoice is older than 3 months!",
  kycProofOfAddressDeclineReasonUnacceptedFormat: "Document not accepted (utility bill)!",
  kycBankStatementDeclineReasonMissingName: "The extract does not contain the name!",
  kycBankStatementDeclineReasonMissingDigitsOrIncompleteDocument:
    "In the statement, we do not have a transaction from which the last 4 digits of the card can be found (so that it can be compared with the data in the system)!",
  kycSelfieDeclineReasonSmallResolution: "Image is not clear (low resolution)!",
  kycSelfieDeclineReasonUnclearDocumentOrUnclearImage:
    "The data from the identity document are not visible and/or the picture is in the mirror!",
  kycBankCardDeclineReasonMissingDigits: "The card does not meet the requirements (the last 4 digits must be visible)!",
  kycBankCardDeclineReasonMissingExpiryDate:
    "The card does not meet the requirements (the expiry date must be visible)!",
  kycBankCardDeclineReasonMissingName: "The card does not meet the requirements (the owner's name must be visible)!",
  kycBankCardDeclineReasonMissingCvv: "The card does not meet the requirements (CVV must not be present in the image)!",

  // Upload screen
  documentUploadScreenAppBarTitleText: "Upload documents",
  myAccountValidateIdentity: "Validate identity",
  uploadDocumentsScreenValidationInfo: "Validate your account to lift the deposit and withdrawal restrictions.",
  // The type name lands in the middle of the caption, so it should be in the form used there:
  // "proof of address" gives "Upload proof of address". The documentType entries above are already
  // written that way, in lower case apart from "ID card", whereas the screen titles such as "Proof
  // of address" start with a capital and would look out of place.
  uploadDocumentsScreenUploadTitle: (documentTypeName) => `Upload ${documentTypeName}`,
  uploadDocumentsScreenNextStepIdCard:
    "In the next step you will have to upload a photo of your ID card to validate your identity.",
  uploadDocumentsScreenNextStepSelfieText: "In the next step you will have to upload a selfie of yourself.",
  uploadDocumentsScreenNextStepProofOfAddressText:
    "In the next step you will have to upload the proof of your home address.",
  uploadDocumentsScreenNextStepBankStatementText:
    "In the next step you will have to upload the requested bank statement.",
  uploadDocumentsScreenNextStepBankCardText: "In the next step you will have to upload the requested bank card.",
  uploadDocumentsScreenNextStepOtherText: "In the next step you will have to upload the requested documents.",
  // Gives the same result as uploadDocumentsScreenUploadTitle but under its own key, so the two
  // places can be reworded separately. A change meant for both has to be made twice.
  uploadDocumentsScreenUpload: (documentTypeName) => `Upload ${documentTypeName}`,
  uploadDocumentsScreenUploadAnotherImageText: "Upload another image",
  documentUploadScreenSendButtonText: "Send",
  documentUploadScreenRemoveFile: "Remove the file",
  documentUploadScreenConfirmSendDocumentsText:
    "Are the selected documents correct? Are you sure you want to send these documents?",

  // After sending
  documentUploadScreenOnSendDialogTitleText: "Documents sent",
  documentUploadScreenOnSendDialogDescriptionText: "Your documents have been sent for verification.",
  documentUploadScreenOnSendDialogButtonText: "Ok",
  documentUploadNotSent: "The document could not be sent. Check your internet connection and try again.",
  documentUploadUnrecognizedImageErrorMsg: "This document does not meet the requirements. Please try again",
  dialogButtonRetryText: "RETRY",

  // Leaving an unfinished upload
  confirmationDialogDocumentUploadValidationBodyText:
    "The identity verification process was not finished. Are you sure you want to interrupt this process?",
  confirmationDialogDocumentUploadValidationCancel: "Cancel",
};
