import { readFileSync } from "node:fs";
import type { Page } from "@playwright/test";
import { prepareZXingModule, writeBarcode } from "zxing-wasm/writer";

/** A real picture of a code, as a PNG. */
export async function barcodePicture(text: string, format: "Code128" | "Code39" | "QRCode") {
  const wasmBinary = new Uint8Array(readFileSync("node_modules/zxing-wasm/dist/writer/zxing_writer.wasm")).buffer;
  prepareZXingModule({ overrides: { wasmBinary } });
  const { image } = await writeBarcode(text, { format, scale: 4 });
  return Buffer.from(await image!.arrayBuffer());
}

/** Gives the open page a camera that films a grey table, upright, in frames of 780 by 1600. */
export async function plugInCamera(page: Page) {
  const table = await page.evaluateHandle(() => {
    const canvas = Object.assign(document.createElement("canvas"), { width: 780, height: 1600 });
    const context = canvas.getContext("2d")!;
    const lying: { picture?: ImageBitmap; streams: MediaStream[] } = { streams: [] };
    setInterval(() => {
      context.fillStyle = "#bbb";
      context.fillRect(0, 0, canvas.width, canvas.height);
      if (!lying.picture) return;
      const scale = Math.min(640 / lying.picture.width, 260 / lying.picture.height);
      const [width, height] = [lying.picture.width * scale, lying.picture.height * scale];
      context.drawImage(lying.picture, (canvas.width - width) / 2, 640 - height / 2, width, height);
    }, 200);
    navigator.mediaDevices.getUserMedia = () => {
      const stream = canvas.captureStream();
      lying.streams.push(stream);
      return Promise.resolve(stream);
    };
    return lying;
  });

  return {
    /** Lays a picture where the scan window looks, or takes it away. */
    show: (png?: Buffer) =>
      table.evaluate(
        async (lying, bytes) => {
          lying.picture = bytes && (await createImageBitmap(new Blob([new Uint8Array(bytes)])));
        },
        png && [...png],
      ),
    isRunning: () => table.evaluate(({ streams }) => streams.some((stream) => stream.active)),
  };
}
