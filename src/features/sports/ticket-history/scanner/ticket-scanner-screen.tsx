/*
 * Runs the camera scanner for ticket codes. The screen keeps the code handler and the failure
 * message, while the viewfinder runs a loop for its camera: read, hand the capture on, pause,
 * repeat. Failures come up through two callbacks and put an error message in the viewfinder's
 * place; a retry clears the message, which mounts the viewfinder afresh.
 */
import { useLayoutEffect, useRef, useState } from "preact/hooks";
import { delay } from "#/core";
import { NavigatorService, useIsOnTop } from "#/navigation";
import { log } from "#/platform";
import { SportsbookLocale, UtilsLocale } from "#/texts";
import { ErrorState, TextButton, useCamera } from "#/ui";
import { createBarcodeReader } from "./barcode-reader";
import { checkTicketCode } from "./check-ticket-code";
import { ScannedCodes } from "./scanned-codes";
import { ScannerPage } from "./scanner-page";
import css from "./scanner.module.css";
import { TicketCodeInputScreen } from "./ticket-code-input-screen";

const framePause = 40;

const enterSerial = () =>
  NavigatorService.instance.push({ kind: "page", name: "ticketCodeInputScreen", View: TicketCodeInputScreen });

export default function TicketScannerScreen() {
  const [texts, labels] = [SportsbookLocale.current, UtilsLocale.current];
  // The lazy initialiser runs once, so a viewfinder that is mounted again after a pause or a retry
  // goes on with the same handler.
  const [scannedCodes] = useState(() => new ScannedCodes(checkTicketCode));
  const [failure, setFailure] = useState<string>();
  // The camera rests under a ticket and under the code input.
  const isOnTop = useIsOnTop();
  return (
    <ScannerPage
      testId="ticketScannerScreen"
      title={texts.ticketScannerScreenTitle}
      action={
        <TextButton class={css.enterSerial} onPressed={enterSerial}>
          {texts.ticketScannerScreenEnterSerialText}
        </TextButton>
      }
    >
      {failure ? (
        <ErrorState message={failure} onRetry={() => setFailure(undefined)} />
      ) : (
        <div class={css.viewfinder}>
          {isOnTop && (
            <Viewfinder
              scannedCodes={scannedCodes}
              onNoCamera={() => setFailure(`${labels.cameraUnavailable}\n${labels.allowCameraInSettings}`)}
              onNoReader={() => setFailure(labels.loadFailed)}
            />
          )}
        </div>
      )}
    </ScannerPage>
  );
}

interface Props {
  scannedCodes: ScannedCodes;
  onNoCamera: () => void;
  onNoReader: () => void;
}

function Viewfinder({ scannedCodes, onNoCamera, onNoReader }: Props) {
  const camera = useCamera("back", onNoCamera);
  const [video, scanWindow] = [useRef<HTMLVideoElement>(null!), useRef<HTMLDivElement>(null!)];
  // Holds the callback of the first render. The parent passes a new arrow each time, which as a
  // dependency of the effect would restart the scan on each render.
  const failed = useRef(onNoReader);

  useLayoutEffect(() => {
    if (!camera) return undefined;
    const scanning = new AbortController();
    video.current.srcObject = camera.stream;
    async function scan() {
      const read = await createBarcodeReader(video.current, scanWindow.current);
      for (; !scanning.signal.aborted; await delay(framePause)) {
        const capture = await read();
        // The read may end after the cleanup, so a late capture is dropped. The handling is not
        // awaited, and the loop reads on meanwhile.
        if (!scanning.signal.aborted) void scannedCodes.handleDetection(capture);
      }
    }
    scan().catch((error: unknown) => {
      log.warn("Barcodes cannot be read", error);
      // A reader that fails after the cleanup must not put an error over a screen that has moved
      // on.
      if (!scanning.signal.aborted) failed.current();
    });
    return () => scanning.abort();
  }, [camera, scannedCodes, video, scanWindow]);

  return (
    <>
      <video ref={video} autoplay muted playsinline />
      <div ref={scanWindow} class={css.scanWindow} data-testid="scanWindow" />
    </>
  );
}
