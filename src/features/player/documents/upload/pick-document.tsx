import { RemoteConfig } from "#/config";
import { LumoraLocale } from "#/texts";
import { buildSnackBar, ImagePickerWidget, type PickedDocument, showBottomSheet } from "#/ui";

const pictures = ["png", "jpg", "jpeg"];

/** Gets a picture or a PDF from the camera or the phone's files. Undefined when there is none that can be sent. */
export async function pickDocument({ allowsPdf = true, testId = "documentUploadScreenImagePickerWidget" } = {}) {
  const texts = LumoraLocale.current;
  const picked = await showBottomSheet<PickedDocument>(texts.myDocumentsScreenUploadDocument, ({ close }) => (
    <ImagePickerWidget
      testId={testId}
      allowedExtensions={allowsPdf ? [...pictures, "pdf"] : pictures}
      maxFileSizeInBytes={RemoteConfig.instance.kycMaxFileSizeInBytes}
      onDocumentPicked={close}
    />
  ));
  if (!picked || picked.orientation || picked.file.name.endsWith("pdf")) return picked;
  buildSnackBar(texts.documentUploadUnrecognizedImageErrorMsg, "error");
  return undefined;
}
