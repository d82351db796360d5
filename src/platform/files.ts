/** Opens the system's picker for one file; undefined when it is cancelled. Call it straight from a tap. */
export function pickFile(extensions: readonly string[]) {
  const input = Object.assign(document.createElement("input"), {
    type: "file",
    accept: extensions.map((ending) => `.${ending}`).join(","),
    hidden: true,
  });
  // Some browsers report nothing for a field that is not in the page.
  document.body.append(input);
  return new Promise<File | undefined>((done) => {
    for (const event of ["change", "cancel"]) input.addEventListener(event, () => done(input.files?.[0]));
    input.click();
  }).finally(() => input.remove());
}

/** A picture's size in pixels, as it is shown; undefined when the file cannot be read as one. */
export async function pictureSize(file: Blob) {
  const picture = new Image();
  picture.src = URL.createObjectURL(file);
  await new Promise((done) => (picture.onload = picture.onerror = done));
  URL.revokeObjectURL(picture.src);
  return picture.naturalWidth ? { width: picture.naturalWidth, height: picture.naturalHeight } : undefined;
}
