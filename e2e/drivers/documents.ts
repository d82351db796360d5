import type { Page } from "@playwright/test";

/** A real picture under any name: the sandbox reads identity cards by their file's name. */
export const picture = async (page: Page, name: string) => ({
  name,
  mimeType: "image/png",
  buffer: await page.screenshot({ clip: { x: 0, y: 0, width: 320, height: 200 }, scale: "css" }),
});

/** Chooses a file in the open picker sheet. */
export async function chooseFile(page: Page, file: Awaited<ReturnType<typeof picture>>) {
  const chooser = page.waitForEvent("filechooser");
  await page.getByTestId("documentUploadScreenImagePickerGalleryButton").click();
  await (await chooser).setFiles(file);
}
