import { type Closable, useLayerTextId } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { AnimatedPicture, CustomElevationButton, DialogBuilder, DialogManager } from "#/ui";
import css from "./document-upload.module.css";

function DocumentUploadDialog({ close }: Closable) {
  const texts = LumoraLocale.current;
  const textId = useLayerTextId();
  return (
    <DialogBuilder testId="documentUploadScreenOnSendDocumentUploadDialog">
      <div class={css.sent}>
        <AnimatedPicture name="21_documents_sent" size={120} />
        <h2 data-testid="uploadDialogTitleText">{texts.documentUploadScreenOnSendDialogTitleText}</h2>
        <p id={textId} data-testid="uploadDialogDescriptionText">
          {texts.documentUploadScreenOnSendDialogDescriptionText}
        </p>
        <CustomElevationButton isRound testId="uploadDialogSubmitButton" onPressed={() => close()}>
          {texts.documentUploadScreenOnSendDialogButtonText.toUpperCase()}
        </CustomElevationButton>
      </div>
    </DialogBuilder>
  );
}

export const showDocumentUploadDialog = () =>
  DialogManager.show(LumoraLocale.current.documentUploadScreenOnSendDialogTitleText, DocumentUploadDialog);
