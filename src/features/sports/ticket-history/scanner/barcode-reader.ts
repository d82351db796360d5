import type { BarcodeDetector } from "barcode-detector/ponyfill";
import readerAddress from "zxing-wasm/reader/zxing_reader.wasm?url";

const formats = ["code_128", "code_39", "qr_code"] as const;
const ourReader = { locateFile: () => readerAddress };

/** The phone's own detector where it knows our formats; the one in WebAssembly is a large download. */
async function createDetector() {
  const Native = (globalThis as { BarcodeDetector?: typeof BarcodeDetector }).BarcodeDetector;
  const known = await Native?.getSupportedFormats().catch(() => undefined);
  if (Native && formats.every((format) => known?.includes(format))) return new Native({ formats: [...formats] });

  const portable = await import("barcode-detector/ponyfill");
  try {
    await portable.prepareZXingModule({ overrides: ourReader, fireImmediately: true });
  } catch (error) {
    // A failed download would be remembered for the next try.
    portable.purgeZXingModule();
    throw error;
  }
  return new portable.BarcodeDetector({ formats: [...formats] });
}

/** Where a box on the screen lies in the frames of a video that covers its element. */
function regionIn(video: HTMLVideoElement, box: DOMRect) {
  const shown = video.getBoundingClientRect();
  const scale = Math.max(shown.width / video.videoWidth, shown.height / video.videoHeight);
  return {
    x: video.videoWidth / 2 + (box.left - shown.left - shown.width / 2) / scale,
    y: video.videoHeight / 2 + (box.top - shown.top - shown.height / 2) / scale,
    width: Math.round(box.width / scale),
    height: Math.round(box.height / scale),
  };
}

/** Gives a function that reads the barcodes which the video shows inside the window at that moment. */
export async function createBarcodeReader(video: HTMLVideoElement, scanWindow: HTMLElement) {
  const detector = await createDetector();
  const canvas = document.createElement("canvas");
  const context = canvas.getContext("2d", { willReadFrequently: true })!;

  return async () => {
    const { x, y, width, height } = regionIn(video, scanWindow.getBoundingClientRect());
    if (video.readyState < video.HAVE_CURRENT_DATA || !(width > 0 && height > 0)) return [];
    [canvas.width, canvas.height] = [width, height];
    context.drawImage(video, x, y, width, height, 0, 0, width, height);
    return (await detector.detect(context.getImageData(0, 0, width, height))).map(({ rawValue }) => rawValue);
  };
}
