import { log } from "#/platform";
import { SportsbookLocale, UtilsLocale } from "#/texts";
import { buildSnackBar } from "#/ui";

export const SnackBarBuilder = {
  /** Replaces the snack bar on screen; `duration` is in milliseconds. */
  showSnackBar(
    this: void,
    text: string,
    { type = "success", duration = 5000 }: { type?: "success" | "error"; duration?: number } = {},
  ) {
    buildSnackBar(text, type, { duration, keyboardTop: 16, isPlain: true });
  },
};

/** For web views that refuse the clipboard to a page, but let it copy what is selected. */
function copyBySelection(text: string) {
  const field = Object.assign(document.createElement("textarea"), { value: text, readOnly: true });
  field.style.cssText = "position: fixed; top: 0; opacity: 0";
  document.body.append(field);
  field.select();
  const isCopied = document.execCommand("copy");
  field.remove();
  return isCopied;
}

export async function copyToClipBoard(text: string) {
  try {
    await navigator.clipboard.writeText(text);
  } catch (error) {
    log.warn("The clipboard was refused", error);
    if (!copyBySelection(text)) return SnackBarBuilder.showSnackBar(UtilsLocale.current.copyFailed, { type: "error" });
  }
  SnackBarBuilder.showSnackBar(SportsbookLocale.current.copiedToClipboard, { duration: 2000 });
}
