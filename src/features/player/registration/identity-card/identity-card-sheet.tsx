import { useState } from "preact/hooks";
import { DocumentFrame, DocumentPreview, pickDocument } from "#/features/player/documents";
import { type Closable, useBack } from "#/navigation";
import { LumoraLocale, UtilsLocale } from "#/texts";
import {
  AnimatedPicture,
  BottomSheet,
  buildSnackBar,
  CustomElevationButton,
  IconButton,
  OutlinedButton,
  type PickedDocument,
  showBottomSheet,
  SnackBars,
} from "#/ui";
import type { RegistrationForm } from "../wizard/registration-form";
import css from "./identity-card-sheet.module.css";

const aboveContinueButton = { keyboardTop: 88 };

interface Props extends Closable<"tryAnother"> {
  picture: PickedDocument;
  form: RegistrationForm;
}

function IdentityCardSheet({ picture, form, close }: Props) {
  const [isSending, setSending] = useState(false);
  const texts = LumoraLocale.current;
  useBack(() => isSending);

  async function send() {
    setSending(true);
    const isRecognised = await form.handleOcr(picture.file);
    close();
    if (isRecognised) buildSnackBar(texts.ocrSuccessSnackbarText, "success", aboveContinueButton);
    else {
      const problem = isRecognised === false ? texts.ocrErrorCantRecogniseYourIdCard : texts.documentUploadNotSent;
      buildSnackBar(problem, "error", aboveContinueButton);
    }
  }

  return (
    <BottomSheet isExpanded maxHeight={100} isDismissible={false} enableDrag={false}>
      <div class={css.preview}>
        <IconButton
          icon="ui/close"
          label={UtilsLocale.current.close}
          class={css.close}
          isEnabled={!isSending}
          onPressed={() => close()}
        />
        <div class={css.introduction}>
          <AnimatedPicture name="21_documents_sent" size={100} />
          <h2>{texts.kycRegisterUploadIdCardText}</h2>
          <p>{texts.kycRegisterMakeSureText}</p>
        </div>
        <DocumentFrame>
          <DocumentPreview document={picture} fillsFrame />
        </DocumentFrame>
        <CustomElevationButton isRound isBusy={isSending} testId="bottomSheetSendImageButton" onPressed={send}>
          {texts.kycRegisterSendText}
        </CustomElevationButton>
        <OutlinedButton isRound isEnabled={!isSending} onPressed={() => close("tryAnother")}>
          {texts.kycRegisterTryAnotherImage}
        </OutlinedButton>
      </div>
    </BottomSheet>
  );
}

/** Gets a picture of the identity card, shows it, and has the form filled from it. */
export async function showImagePickerDialog(form: RegistrationForm) {
  // A field's complaint would lie over the picker's buttons.
  SnackBars.instance.dismiss();
  const picture = await pickDocument({ allowsPdf: false, testId: "registerScreenImagePickerWidget" });
  if (!picture || form.isLoading.peek()) return;
  const wish = await showBottomSheet<"tryAnother">(LumoraLocale.current.kycRegisterUploadIdCardText, ({ close }) => (
    <IdentityCardSheet picture={picture} form={form} close={close} />
  ));
  if (wish === "tryAnother") await showImagePickerDialog(form);
}
