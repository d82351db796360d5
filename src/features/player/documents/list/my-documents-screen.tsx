import { useLoad } from "#/core";
import { useReturn } from "#/navigation";
import { UserModel } from "#/session";
import { LumoraLocale } from "#/texts";
import { CenteredSpinner, LumoraAppBar, NoDataPlaceholder, OutlinedButton } from "#/ui";
import { DocumentsHeading } from "../documents-heading";
import page from "../documents.module.css";
import { KycModel } from "../kyc/kyc-model";
import { DocumentTile } from "./document-tile";
import css from "./my-documents.module.css";

export default function MyDocumentsScreen() {
  const title = LumoraLocale.current.myAccountMyDocuments;
  return (
    <LumoraAppBar screenName="myDocumentsScreen" title={title} bodyClass={page.body}>
      <DocumentsHeading text={title} />
      {UserModel.instance.visitor.value === "player" ? <Documents /> : <CenteredSpinner />}
    </LumoraAppBar>
  );
}

function Documents() {
  const [texts, model] = [LumoraLocale.current, KycModel.instance];
  const [{ status }, reload, renew] = useLoad(() => model.getKycDocuments({ ignoreErrors: false }));
  // A renewal fails in silence: it must not overtake a load that the player waits for.
  useReturn(() => status !== "loading" && renew());
  if (status === "loading") return <CenteredSpinner />;
  if (status === "failed") {
    return (
      <div class={css.failure} role="alert">
        <NoDataPlaceholder message={texts.kycDocumentFetchFailedMessageText} animation="35_identity_validation_error" />
        <OutlinedButton testId="kydDocumentTryAgainButton" onPressed={reload}>
          {texts.kycDocumentFetchTryAgainButtonText}
        </OutlinedButton>
      </div>
    );
  }
  if (model.documents.value.length === 0) return <NoDataPlaceholder message={texts.myDocumentsScreenEmptyListText} />;
  return (
    <ul class={css.list}>
      {model.documents.value.map((document) => (
        <DocumentTile key={document.id} document={document} />
      ))}
    </ul>
  );
}
