import { useSignal } from "@preact/signals";
import { useRef } from "preact/hooks";
import { isRefusal } from "#/core";
import { NavigatorService, type ScreenProps } from "#/navigation";
import { showErrorRetryDialog, UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import {
  CustomDialog,
  CustomElevationButton,
  LumoraAppBar,
  type PickedDocument,
  showCustomDialog,
  SvgIcon,
  TextButton,
} from "#/ui";
import { DocumentsHeading } from "../documents-heading";
import page from "../documents.module.css";
import { textsOfType } from "../kyc/document-texts";
import { KycDocument } from "../kyc/kyc-document";
import { KycModel } from "../kyc/kyc-model";
import { DocumentFrame, DocumentInvitation, DocumentPreview, LegibilityWarning } from "./document-card";
import { showDocumentUploadDialog } from "./document-upload-dialog";
import css from "./document-upload.module.css";
import { pickDocument } from "./pick-document";

function confirmSending() {
  const message = LumoraLocale.current.documentUploadScreenConfirmSendDocumentsText;
  return showCustomDialog("documentUploadSubmitDocumentDialogButtonKey", message, "confirmation", {
    animation: "23_documents_hand_success",
  });
}

function LeavingDialog() {
  const texts = LumoraLocale.current;
  return (
    <CustomDialog
      testId="documentUploadConfirmExitDialogButtonKey"
      type="confirmation"
      message={texts.confirmationDialogDocumentUploadValidationBodyText}
      animation="08_documents_warning"
      cancelButtonText={texts.confirmationDialogDocumentUploadValidationCancel}
    />
  );
}

const confirmLeaving = () =>
  NavigatorService.instance.show<boolean>({
    kind: "dialog",
    label: LumoraLocale.current.confirmationDialogTitleText,
    View: LeavingDialog,
  });

export default function DocumentUploadScreen({ close, ...props }: ScreenProps<"documentUploadRoute">) {
  const [picked, isSending] = [useSignal<PickedDocument | undefined>(undefined), useSignal(false)];
  const leaving = useRef<ReturnType<typeof confirmLeaving>>(undefined);
  const document = props.document ?? KycDocument.initial();
  const texts = LumoraLocale.current;
  const { text, description } = textsOfType(document.documentType);

  async function pick() {
    if (!isSending.peek()) picked.value = (await pickDocument()) ?? picked.peek();
  }

  async function send() {
    const file = picked.peek()?.file;
    if (!file || isSending.peek()) return;
    isSending.value = true;
    // A slow upload can outlast its player's session: the next player must not be offered to send this file.
    const isSamePlayer = UserModel.instance.watchPlayer();
    let problem = "";
    try {
      await KycModel.instance.uploadDocument(file, document);
    } catch (failure) {
      // Only the service's "no" is about the document.
      problem = isRefusal(failure) ? texts.documentUploadUnrecognizedImageErrorMsg : texts.documentUploadNotSent;
    }
    isSending.value = false;
    if (!isSamePlayer()) return;
    if (problem) return void showErrorRetryDialog(problem, send, texts.dialogButtonRetryText);
    picked.value = undefined;
    // There is nothing left to abandon.
    leaving.current?.close();
    void showDocumentUploadDialog().then(() => close());
  }

  async function leave() {
    if (picked.peek()) {
      leaving.current = confirmLeaving();
      if (!(await leaving.current.result)) return;
    }
    close();
  }

  return (
    <LumoraAppBar
      screenName="documentUploadScreen"
      title={texts.documentUploadScreenAppBarTitleText}
      bodyClass={page.body}
      onWillPop={leave}
    >
      <DocumentsHeading text={texts.myAccountValidateIdentity} />
      <p class={css.information}>
        <SvgIcon name="ui/info" size={20} />
        {texts.uploadDocumentsScreenValidationInfo}
      </p>
      <h3 class={css.title}>{texts.uploadDocumentsScreenUploadTitle(text)}</h3>
      {picked.value && <p class={css.description}>{description}</p>}
      <DocumentFrame onDelete={picked.value && !isSending.value ? () => (picked.value = undefined) : undefined}>
        {picked.value ? (
          <DocumentPreview document={picked.value} />
        ) : (
          <DocumentInvitation
            label={texts.uploadDocumentsScreenUpload(text)}
            testId="documentUploadScreenDocumentUploadAddCardButton"
            onPressed={pick}
          />
        )}
      </DocumentFrame>
      <LegibilityWarning />
      {picked.value && (
        <>
          <CustomElevationButton
            isBusy={isSending.value}
            testId="documentUploadScreenSubmitElevationButton"
            onPressed={async () => (await confirmSending()) && send()}
          >
            <span data-testid="documentUploadScreenSubmitElevationButtonText">
              {texts.documentUploadScreenSendButtonText}
            </span>
          </CustomElevationButton>
          <TextButton class={css.another} onPressed={pick}>
            {texts.uploadDocumentsScreenUploadAnotherImageText}
          </TextButton>
        </>
      )}
    </LumoraAppBar>
  );
}
