import { openRoute } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { IconButton, OutlinedButton, showCustomDialog } from "#/ui";
import { getDeclineReason, textsOfType } from "../kyc/document-texts";
import type { KycDocument } from "../kyc/kyc-document";
import css from "./my-documents.module.css";

export function DocumentTile({ document }: { document: KycDocument }) {
  const texts = LumoraLocale.current;
  const { title, subTitle } = textsOfType(document.documentType);
  const status = document.internalStatus;
  const statusTexts = {
    required: texts.myDocumentsScreenRequiredStatus,
    pending: texts.myDocumentsScreenPendingStatus,
    accepted: texts.myDocumentsScreenAcceptedStatus,
    declined: texts.myDocumentsScreenDeclinedStatus,
    expired: texts.myDocumentsScreenDeclinedStatus,
  };

  const upload = () => openRoute("documentUploadRoute", { document });
  const explain = () =>
    showCustomDialog("declinedDocumentInfoDialogButtonKey", getDeclineReason(document), "error", {
      title: texts.kycDeclineDialogTitle,
      animation: "08_documents_warning",
      continueButtonText: texts.myDocumentsScreenUploadDocument,
      onContinue: upload,
    });

  return (
    <li class={css.tile}>
      <h3>{title}</h3>
      <p>{document.requestDetail || subTitle}</p>
      <div class={css.state}>
        <span class={css.chip} data-status={status}>
          {statusTexts[status]}
        </span>
        {status === "declined" && <IconButton icon="ui/info" label={texts.kycOtherReasonText} onPressed={explain} />}
        {status !== "pending" && status !== "accepted" && (
          <OutlinedButton size="medium" class={css.upload} onPressed={upload}>
            {texts.myDocumentsScreenUploadDocument.toUpperCase()}
          </OutlinedButton>
        )}
      </div>
    </li>
  );
}
