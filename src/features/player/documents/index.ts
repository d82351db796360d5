export { KycModel } from "./kyc/kyc-model";
export type { KycRegistration } from "./kyc/kyc-registration";
export { KycRestApiDataProvider } from "./kyc/kyc-rest-api-data-provider";
export { Cnp, validateCnpLocally } from "./personal-code/cnp";
export { DocumentFrame, DocumentInvitation, DocumentPreview, LegibilityWarning } from "./upload/document-card";
export { pickDocument } from "./upload/pick-document";

/**
 * These three are imported only when called, so loading this index does not by itself load the
 * start code or the screens, as a plain re-export would.
 */
export const loadDocumentsStart = () => import("./start-documents");
export const loadMyDocumentsScreen = () => import("./list/my-documents-screen");
export const loadDocumentUploadScreen = () => import("./upload/document-upload-screen");
