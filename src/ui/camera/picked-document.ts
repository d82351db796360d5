import { pictureSize } from "#/platform";

/** A file chosen for an upload. */
export interface PickedDocument {
  readonly file: File;
  /** In pixels; -1 by -1 when the file is no picture. */
  readonly size: { readonly width: number; readonly height: number };
  readonly orientation: "landscape" | "portrait" | undefined;
}

export const PickedDocument = {
  async fromFile(file: File): Promise<PickedDocument> {
    const size = /(png|jpe?g)$/.test(file.name) ? await pictureSize(file) : undefined;
    if (!size) return { file, size: { width: -1, height: -1 }, orientation: undefined };
    return { file, size, orientation: size.width > size.height ? "landscape" : "portrait" };
  },
};
