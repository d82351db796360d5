/**
 * Holds the Romanian wording for identity checks by document: the list of documents with their
 * statuses, the reasons for a refusal, the upload steps and the messages after sending or leaving.
 * Callers read fixed strings by key, and two functions build upload labels from a document type
 * name. The type names at the top are lower case because they are made to stand inside such a
 * label, while the screen titles are separate, capitalised entries. Decline reasons are kept per
 * document type, so the same problem can be worded for an identity card, a bill or a bank card.
 * Without "as const", the texts are typed as plain string.
 */
export const documents = {
  // Document type names
  documentTypeIdentityCard: "carte de identitate",
  documentTypeSelfie: "selfie",
  documentTypeProofOfAddress: "act doveditor de adresă",
  documentTypeBankStatement: "extras de cont",
  documentTypeBankCard: "card bancar",
  documentTypeOther: "alte documente",

  // Documents screen
  myDocumentsScreenIdentityCardTitle: "Act doveditor de identitate",
  myDocumentsScreenIdentityCardSubTitle: "Carte de identitate.",
  myDocumentsScreenSelfieTitle: "Selfie",
  myDocumentsScreenSelfieSubTitle: "Un selfie clar, cu fața ta vizibilă.",
  myDocumentsScreenAddressTitle: "Act doveditor adresa",
  myDocumentsScreenAddressSubTitle:
    "Factură de utilități (electricitate, gaz, apă) cu numele, adresa și data vizibile.",
  myDocumentsScreenBankAccountTitle: "Extras de cont",
  myDocumentsScreenBankAccountSubTitle: "Extras cont bancar din luna în curs.",
  myDocumentsScreenBankCardTitle: "Card bancar",
  myDocumentsScreenBankCardSubTitle: "O fotografie clară cu partea din față a cardului tău.",
  myDocumentsScreenOtherTitle: "Alte documente",
  myDocumentsScreenOtherSubTitle: "Încarcă documentele solicitate.",
  myDocumentsScreenRequiredStatus: "Necesar",
  myDocumentsScreenPendingStatus: "În curs de verificare",
  myDocumentsScreenAcceptedStatus: "Acceptat",
  myDocumentsScreenDeclinedStatus: "Refuzat",
  myDocumentsScreenEmptyListText: "Nu sunt documente",
  myDocumentsScreenUploadDocument: "Încarcă document",
  kycDocumentFetchFailedMessageText: "Nu am putut încărca lista documentelor tale. Te rugăm, să încerci mai târziu.",
  kycDocumentFetchTryAgainButtonText: "Încearcă din nou",

  // Decline dialog
  kycDeclineDialogTitle: "Document refuzat!",
  kycDeclineReasonDefaultMessage: "Acest document a fost refuzat, te rugăm să încerci din nou!",
  kycDeclineReasonExpired: "Document expirat!",
  kycOtherReasonText: "Motivul refuzării:",
  kycIdDeclineReasonExpiredDocument: "Document expirat!",
  kycIdDeclineReasonUnacceptedFormat: "Format neacceptat (print screen, xerox, document alb-negru)!",
  kycIdDeclineReasonUnclearOrIncompleteDocument: "Document neclar și/sau incomplet!",
  kycProofOfAddressDeclineReasonAddressNotMatching: "Adresa nu corespunde cu cea din actul de identitate!",
  kycProofOfAddressDeclineReasonOldDocument: "Factura este mai veche de trei luni!",
  kycProofOfAddressDeclineReasonUnacceptedFormat: "Document neacceptat (Factura de utilități)!",
  kycBankStatementDeclineReasonMissingName: "Extrasul nu conține numele!",
  kycBankStatementDeclineReasonMissingDigitsOrIncompleteDocument:
    "În declarație nu este o tranzacție din care să se regăsească ultimele 4 cifre ale cardului (pentru a putea fi comparată cu datele din sistem)!",
  kycSelfieDeclineReasonSmallResolution: "Imaginea nu este clară (rezoluție mică)!",
  kycSelfieDeclineReasonUnclearDocumentOrUnclearImage:
    "Datele din actul de identitate nu sunt vizibile și/sau poza este în oglindă!",
  kycBankCardDeclineReasonMissingDigits: "Cardul nu îndeplinește cerințele (ultimele 4 cifre trebuie să fie vizibile)!",
  kycBankCardDeclineReasonMissingExpiryDate:
    "Cardul nu îndeplinește cerințele (data de expirare trebuie să fie vizibilă)",
  kycBankCardDeclineReasonMissingName:
    "Cardul nu îndeplinește cerințele (numele proprietarului trebuie să fie vizibil)!",
  kycBankCardDeclineReasonMissingCvv: "Cardul nu îndeplinește cerințele (CVV nu trebuie să fie prezent în imagine)!",

  // Upload screen
  documentUploadScreenAppBarTitleText: "Încarcă documente",
  myAccountValidateIdentity: "Validează identitate",
  uploadDocumentsScreenValidationInfo: "Validează-ți contul pentru a ridică restricțiile de depunere și retragere.",
  // Uses the noun "Încărcare", which suits a heading, and expects one of the lower-case type
  // names: "extras de cont" gives "Încărcare extras de cont". A capitalised screen title such as
  // "Extras de cont" would put a capital in the middle of the line. The parameter accepts any
  // string, so the compiler does not catch an internal type code passed by mistake; it would be
  // shown to the player as it is. The instruction for the next step is not built this way but has
  // a full sentence per document type, because each needs its own grammar and detail.
  uploadDocumentsScreenUploadTitle: (documentTypeName: string) => `Încărcare ${documentTypeName}`,
  uploadDocumentsScreenNextStepIdCard:
    "În pasul următor va trebui să încarci o poză cu buletinul pentru a-ți valida identitatea.",
  uploadDocumentsScreenNextStepSelfieText: "În pasul următor va trebui să încarci un selfie despre tine.",
  uploadDocumentsScreenNextStepProofOfAddressText:
    "În pasul următor va trebui să încarci dovada adresei tale de domiciliu.",
  uploadDocumentsScreenNextStepBankStatementText: "În pasul următor va trebui să încarci extrasul de cont solicitat.",
  uploadDocumentsScreenNextStepBankCardText: "În pasul următor va trebui să încarci cardul bancar solicitat.",
  uploadDocumentsScreenNextStepOtherText: "În pasul următor va trebui să încarci actele solicitate.",
  // The imperative counterpart of the title above, for inviting the player to act: "card bancar"
  // gives "Încarcă card bancar". Pass both functions the same type name so that heading and action
  // agree. Once an image has been chosen, uploadDocumentsScreenUploadAnotherImageText offers a
  // replacement without naming the type. The name is not inflected or given an article, so a new
  // document type needs a name that reads well after both "Încărcare" and "Încarcă", as "alte
  // documente" does.
  uploadDocumentsScreenUpload: (documentTypeName: string) => `Încarcă ${documentTypeName}`,
  uploadDocumentsScreenUploadAnotherImageText: "Încarcă altă imagine",
  documentUploadScreenSendButtonText: "Trimite",
  documentUploadScreenRemoveFile: "Șterge fișierul",
  documentUploadScreenConfirmSendDocumentsText:
    "Sunt documentele selectate corecte? Ești sigur că vrei să trimiți aceste documente?",

  // After sending
  documentUploadScreenOnSendDialogTitleText: "Documente trimise",
  documentUploadScreenOnSendDialogDescriptionText: "Documentele tale au fost trimise spre verificare.",
  documentUploadScreenOnSendDialogButtonText: "Ok",
  documentUploadNotSent: "Documentul nu a putut fi trimis. Verifică conexiunea la internet și încearcă din nou.",
  documentUploadUnrecognizedImageErrorMsg: "Acest document nu corespunde cerințelor. Te rugăm să încerci din nou. ",
  dialogButtonRetryText: "Reîncearcă",

  // Leaving an unfinished upload
  confirmationDialogDocumentUploadValidationBodyText:
    "Procesul de verificare a identității nu a fost încheiat. Ești sigur că vrei să abandonezi procesul de validare?",
  confirmationDialogDocumentUploadValidationCancel: "Renunță",
};
