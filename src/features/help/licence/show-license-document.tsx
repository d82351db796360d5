import { lazyView } from "#/navigation";
import { LumoraLocale } from "#/texts";
import { DialogBuilder, DialogManager } from "#/ui";

const PdfView = lazyView(() => import("./pdf-view"));

export const showLicenseDocument = (url: string) =>
  DialogManager.show(LumoraLocale.current.licenseScreenAppBarTitleText, () => (
    <DialogBuilder testId="licenseDocumentDialog">
      <PdfView url={url} />
    </DialogBuilder>
  ));
