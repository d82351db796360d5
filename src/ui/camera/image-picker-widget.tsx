import { useSignal } from "@preact/signals";
import { runAlone } from "#/core";
import { lazyView, NavigatorService, useLayer } from "#/navigation";
import { pickFile, requestCameraPermission } from "#/platform";
import { LumoraLocale, UtilsLocale } from "#/texts";
import { OutlinedButton, TextButton } from "../buttons/buttons";
import { BottomSheet } from "../dialogs/bottom-sheet";
import { showCustomDialog } from "../dialogs/custom-dialog";
import { buildSnackBar } from "../snack-bars/snack-bar";
import css from "./image-picker.module.css";
import { PickedDocument } from "./picked-document";

const CameraPage = lazyView(() => import("./camera-page"));

interface Props {
  /** The sheet stays open until the caller closes it. */
  onDocumentPicked: (document: PickedDocument) => unknown;
  /** Without the dot, in lower case. */
  allowedExtensions: readonly string[];
  maxFileSizeInBytes: number;
  testId?: string;
}

async function takePicture() {
  const permission = await requestCameraPermission();
  if (permission === "granted")
    return NavigatorService.instance.push<File>({ kind: "page", name: "camera", View: CameraPage });
  if (permission === "permanentlyDenied") offerSettings();
  return undefined;
}

function offerSettings() {
  const texts = LumoraLocale.current;
  const key = "imagePickerCameraPermissionIsPermanentlyDeniedDialogButtonKey";
  void showCustomDialog(key, texts.documentUploadScreenOpenSettingsDialogText, "confirmation", {
    title: texts.documentUploadScreenOpenSettingsDialogTitle,
    animation: "08_documents_warning",
    cancelButtonText: texts.retryDialogNo,
    continueButtonText: texts.retryDialogYes,
    // A page cannot open the browser's settings: it can only say where they are.
    onContinue: () => buildSnackBar(UtilsLocale.current.allowCameraInSettings, "warning"),
  });
}

/** Phones name their pictures "IMG_0001.JPG". */
function withLowerCaseEnding(file: File) {
  const name = file.name.replace(/\.\w+$/, (ending) => ending.toLowerCase());
  return new File([file], name, { type: file.type, lastModified: file.lastModified });
}

/** The sheet, for `showBottomSheet`, that gets a document from the camera or from the phone's files. */
export function ImagePickerWidget({ onDocumentPicked, allowedExtensions, maxFileSizeInBytes, testId }: Props) {
  const { close } = useLayer();
  const isTakingPicture = useSignal(false);
  const texts = LumoraLocale.current;

  async function accept(file: File) {
    if (file.size <= maxFileSizeInBytes) return void onDocumentPicked(await PickedDocument.fromFile(file));
    close();
    buildSnackBar(texts.snackBarImagePickerTooBigImageSize, "error");
  }
  async function fromCamera() {
    const file = await runAlone(isTakingPicture, takePicture);
    if (file) await accept(file);
  }
  async function fromFiles() {
    const picked = await pickFile(allowedExtensions);
    const file = picked && withLowerCaseEnding(picked);
    if (file && allowedExtensions.some((ending) => file.name.endsWith(ending))) await accept(file);
  }

  return (
    <BottomSheet showHandle testId={testId}>
      <div class={css.choices}>
        <OutlinedButton
          isRound
          isBusy={isTakingPicture.value}
          testId="documentUploadScreenImagePickerPictureButton"
          onPressed={fromCamera}
        >
          {texts.documentUploadScreenImagePickerPictureButtonText}
        </OutlinedButton>
        <OutlinedButton isRound testId="documentUploadScreenImagePickerGalleryButton" onPressed={fromFiles}>
          {texts.documentUploadScreenImagePickerGalleryAndFilesButtonText}
        </OutlinedButton>
        <TextButton testId="documentUploadScreenImagePickerBackButton" onPressed={() => close()}>
          {texts.documentUploadScreenImagePickerBackButtonText}
        </TextButton>
      </div>
    </BottomSheet>
  );
}
