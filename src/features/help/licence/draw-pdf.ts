import "./pdf-polyfills";
// The legacy build also runs in the browsers of older phones.
import {
  getDocument,
  GlobalWorkerOptions,
  type PDFDocumentLoadingTask,
  type PDFDocumentProxy,
  type PDFPageProxy,
} from "pdfjs-dist/legacy/build/pdf.mjs";
import { viaGateway } from "#/platform";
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

async function drawPages(pdf: PDFDocumentProxy) {
  const pages: HTMLCanvasElement[] = [];
  for (let number = 1; number <= pdf.numPages; number++) pages.push(await drawPage(await pdf.getPage(number)));
  return pages;
}

/** One canvas for each page of the document, which the browser's cache keeps. */
export async function drawPdf(url: string) {
  const response = await fetch(viaGateway(url), { signal: AbortSignal.timeout(60_000) });
  if (!response.ok) throw new Error(`The document's server answered ${response.status}`);
  const data = await response.arrayBuffer();

  // Left to start its own worker, the reader would never try again after one failed download.
  const worker = new Worker(new URL("./pdf-worker.ts", import.meta.url), { type: "module" });
  GlobalWorkerOptions.workerPort = worker;
  let task: PDFDocumentLoadingTask | undefined;
  try {
    return await new Promise<HTMLCanvasElement[]>((done, fail) => {
      worker.addEventListener("error", () => fail(new Error("The reader's worker has failed")));
      task = getDocument({ data, BinaryDataFactory: pictureDecoders(fail) });
      task.promise.then(drawPages).then(done, fail);
    });
  } finally {
    // A dead worker never confirms this.
    void task?.destroy().finally(() => worker.terminate());
  }
}
