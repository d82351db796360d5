// The legacy build also runs in the browsers of older phones.
import { getDocument, GlobalWorkerOptions, type PDFPageProxy } from "pdfjs-dist/legacy/build/pdf.mjs";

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
  const response = await fetch(url, { signal: AbortSignal.timeout(60_000) });
  if (!response.ok) throw new Error(`The document's server answered ${response.status}`);
  GlobalWorkerOptions.workerSrc = new URL("pdfjs-dist/legacy/build/pdf.worker.min.mjs", import.meta.url).href;
  const task = getDocument({ data: await response.arrayBuffer() });
  try {
    const pdf = await task.promise;
    const pages: HTMLCanvasElement[] = [];
    for (let number = 1; number <= pdf.numPages; number++) pages.push(await drawPage(await pdf.getPage(number)));
    return pages;
  } finally {
    await task.destroy();
  }
}
