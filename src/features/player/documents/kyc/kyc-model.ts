import { batch } from "@preact/signals";
import { ReplaySubject } from "rxjs";
import { DetailedException, instanceOf, isRefusal, parseJsonToString, untilAnswered } from "#/core";
import { playerSignal, UserModel, UserRestApiDataProvider } from "#/session";
import { KycDocument } from "./kyc-document";
import { type KycEligibility, KycEligibilityDataProvider } from "./kyc-eligibility";
import { KycRegistration } from "./kyc-registration";
import { KycRestApiDataProvider } from "./kyc-rest-api-data-provider";

const isUnknownPlayer = (failure: unknown) =>
  failure instanceof DetailedException &&
  ["error", "message"].some((key) => /not found/i.test(parseJsonToString(failure.errorMap, key)));

/** A screen that follows a login at once is there before the profile is. */
async function profileOfPlayer() {
  const user = UserModel.instance;
  if (!(await user.whenKnown())) return undefined;
  return user.playerId.peek() ? user.profile.peek() : UserRestApiDataProvider.instance.getPlayer();
}

/** The documents that the player is asked for, and what the player may withdraw. */
export class KycModel {
  static get instance() {
    return instanceOf(this);
  }

  readonly documents = playerSignal<readonly KycDocument[]>([]);
  /** The identity card that is being checked, or else the first. */
  readonly documentToValidate = playerSignal<KycDocument | undefined>(undefined);
  readonly needsValidation = playerSignal(false);
  /** Undefined while it is not known. */
  readonly kycEligibility = playerSignal<KycEligibility | undefined>(undefined);
  /** Whether the last upload succeeded. */
  readonly kycDocumentUploadListener = new ReplaySubject<boolean>(1);

  /** Open it with `{ document: documentToValidate }`. */
  get routePathForIdentityValidation() {
    const status = this.documentToValidate.value?.internalStatus ?? "pending";
    return status === "pending" ? "myDocumentsRoute" : "documentUploadRoute";
  }

  followPlayers() {
    UserModel.instance.playerIdSubject.subscribe((playerId) => {
      if (!playerId) return;
      const isSamePlayer = UserModel.instance.watchPlayer();
      void untilAnswered(() => this.getKycDocuments(), isSamePlayer);
      void untilAnswered(() => this.getKycStatus(), isSamePlayer);
    });
  }

  /** The platform has said so. A player of whom nothing is known is let through: the platform checks again. */
  get isKnownUnverified() {
    return this.kycEligibility.value?.kycStatusPassed === false;
  }

  /** After a failure, what was known stays. Quietly, only a refusal gives an answer then: there are none. */
  async getKycDocuments({ ignoreErrors = true } = {}): Promise<readonly KycDocument[] | undefined> {
    const isSamePlayer = UserModel.instance.watchPlayer();
    const profile = await profileOfPlayer();
    if (!profile && !ignoreErrors) throw new Error("The player is not known");
    if (!profile || !isSamePlayer()) return undefined;
    const provider = KycRestApiDataProvider.instance;
    let documents;
    try {
      documents = await provider.getDocuments(profile.playerId);
    } catch (failure) {
      // The registration's own introduction may have been lost.
      if (isUnknownPlayer(failure)) void provider.sendUserData(KycRegistration.fromProfile(profile), profile.playerId);
      if (ignoreErrors) return isRefusal(failure) ? [] : undefined;
      throw failure;
    }
    if (!isSamePlayer()) return undefined;
    this.#take(documents);
    if (this.needsValidation.peek()) await this.getKycStatus();
    return documents;
  }

  /** Silent. After a failure, what was known stays. */
  async getKycStatus() {
    const isSamePlayer = UserModel.instance.watchPlayer();
    const eligibility = await KycEligibilityDataProvider.instance.getKycEligibility();
    if (eligibility && isSamePlayer()) this.kycEligibility.value = eligibility;
    return eligibility;
  }

  /** Ends once the list shows the upload. After a lost answer, the list tells whether it has arrived. */
  async uploadDocument(file: File, document: KycDocument) {
    const isSamePlayer = UserModel.instance.watchPlayer();
    try {
      const profile = await profileOfPlayer();
      if (!profile || !isSamePlayer()) throw new Error("The player is not known");
      await KycRestApiDataProvider.instance.uploadDocument(file, document, profile.playerId);
    } catch (failure) {
      const list = isRefusal(failure) ? [] : await this.getKycDocuments();
      const isMeant = ({ id, documentType }: KycDocument) =>
        document.id === -1 ? documentType === document.documentType : id === document.id;
      if (!list?.some((each) => isMeant(each) && each.internalStatus === "pending")) {
        this.kycDocumentUploadListener.next(false);
        throw failure;
      }
    }
    if (!(await this.getKycDocuments())) void untilAnswered(() => this.getKycDocuments(), isSamePlayer);
    this.kycDocumentUploadListener.next(true);
  }

  /** Asks anew and changes nothing here. A check that fails counts as passed. */
  async isKycPassed() {
    const profile = await UserRestApiDataProvider.instance.getPlayer();
    const documents = profile
      ? await KycRestApiDataProvider.instance.getDocuments(profile.playerId).catch(() => [])
      : [];
    return !documents.some(KycDocument.needsValidation);
  }

  #take(documents: readonly KycDocument[]) {
    const cards = documents.filter(({ documentType }) => documentType === "nationalIdentityCard");
    batch(() => {
      this.documents.value = documents;
      this.documentToValidate.value = cards.find(({ internalStatus }) => internalStatus === "pending") ?? cards[0];
      this.needsValidation.value = documents.some(KycDocument.needsValidation);
    });
  }
}
