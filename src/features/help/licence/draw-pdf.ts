import "./pdf-polyfills";
// The legacy build also runs in the browsers of older phones.
import { getDocument, GlobalWorkerOptions, type PDFPageProxy } from "pdfjs-dist/legacy/build/pdf.mjs";
import { viaGateway } from "#/platform";
// oxlint-disable-next-line import/default -- the bundler makes it
import workerAddress from "./pdf-worker?worker&url";
import { pictureDecoders } from "./picture-decoders";

/** Wide enough to stay sharp when the player zooms in. */
const pageWidth = 1200;

async function drawPage(page: PDFPageProxy) {
  const viewport = page.getViewport({ scale: pageWidth / page.getViewport({ scale: 1 }).width });
  const canvas = Object.assign(document.createElement("canvas"), { width: viewport.width, height: viewport.height });
  await page.render({ canvas, viewport }).promise;
  // Screen readers take the canvas's content in its place.
  const { items } = await page.getTextContent();
  canvas.textContent = items.map((item) => ("str" in item ? item.str : "")).join(" ");
  return canvas;
}

/** One canvas for each page of the document, which the browser's cache keeps. */
export async function drawPdf(url: string) {
  const response = await fetch(viaGateway(url), { signal: AbortSignal.timeout(60_000) });
  if (!response.ok) throw new Error(`The document's server answered ${response.status}`);
  GlobalWorkerOptions.workerSrc = workerAddress;
  const failures: unknown[] = [];
  const task = getDocument({
    data: await response.arrayBuffer(),
    BinaryDataFactory: pictureDecoders((error) => failures.push(error)),
  });
  try {
    const pdf = await task.promise;
    const pages: HTMLCanvasElement[] = [];
    for (let number = 1; number <= pdf.numPages; number++) pages.push(await drawPage(await pdf.getPage(number)));
    if (failures.length > 0) throw failures[0];
    return pages;
  } finally {
    await task.destroy();
  }
}
