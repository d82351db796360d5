import jbig2 from "pdfjs-dist/wasm/jbig2.wasm?url";
import openjpeg from "pdfjs-dist/wasm/openjpeg.wasm?url";

/** The first also reads fax compression. */
const addresses: Record<string, string> = { "jbig2.wasm": jbig2, "openjpeg.wasm": openjpeg };

async function download(address: string) {
  const response = await fetch(address, { signal: AbortSignal.timeout(60_000) });
  const bytes = new Uint8Array(await response.arrayBuffer());
  if (!WebAssembly.validate(bytes)) throw new Error(`${address} is no decoder that this browser can run`);
  return bytes;
}

/** Hands the reader a decoder when a scanned page asks for one. Without it the reader would leave the page blank. */
export const pictureDecoders = (onMissing: (error: unknown) => void) =>
  class {
    async fetch({ filename }: { filename: string }) {
      const address = addresses[filename];
      if (!address) throw new Error(`${filename} is not shipped`);
      const decoder = download(address);
      decoder.catch(onMissing);
      return decoder;
    }
  };
