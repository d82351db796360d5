export type CameraFacing = "back" | "front";

/** What cameras on phones add to the standard. */
interface Extras {
  zoom?: { max: number };
  torch?: boolean;
}

/** Asks for the camera if the player has not decided yet. Only the browser's settings undo a permanent refusal. */
export async function requestCameraPermission(): Promise<"granted" | "denied" | "permanentlyDenied"> {
  const before = await navigator.permissions?.query({ name: "camera" as PermissionName }).catch(() => undefined);
  if (before?.state === "denied") return "permanentlyDenied";
  if (before?.state === "granted") return "granted";
  try {
    (await Camera.open("back")).close();
    return "granted";
  } catch (error) {
    // A camera that is missing or busy is not a refusal: opening it will tell.
    return error instanceof DOMException && error.name === "NotAllowedError" ? "denied" : "granted";
  }
}

/** A running camera, without sound. Whoever opens it closes it. */
export class Camera {
  /** Any camera serves when the device has none on that side. Fails when there is none, or it is refused. */
  static async open(side: CameraFacing) {
    const video = { facingMode: side === "back" ? "environment" : "user", width: 1920, height: 1080 };
    return new Camera(await navigator.mediaDevices.getUserMedia({ video, audio: false }), side);
  }

  readonly #track: MediaStreamTrack;
  readonly facing: CameraFacing;
  /** 0 for a camera that cannot zoom. */
  readonly maxZoom: number;
  readonly hasTorch: boolean;

  private constructor(
    /** For the `srcObject` of a muted, inline video. */
    readonly stream: MediaStream,
    asked: CameraFacing,
  ) {
    this.#track = stream.getVideoTracks()[0]!;
    const { facingMode } = this.#track.getSettings();
    const { zoom, torch } = (this.#track.getCapabilities?.() ?? {}) as Extras;
    this.facing = facingMode ? (facingMode === "user" ? "front" : "back") : asked;
    this.maxZoom = zoom?.max ?? 0;
    this.hasTorch = torch === true;
  }

  /** A camera that cannot do it goes on as it was. */
  async adjust(setting: { zoom: number } | { torch: boolean }) {
    await this.#track.applyConstraints({ advanced: [setting as MediaTrackConstraintSet] }).catch(() => undefined);
  }

  close() {
    this.#track.stop();
  }
}

/** The video's current frame as a JPEG, turned clockwise by a multiple of 90 degrees. */
export async function captureFrame(video: HTMLVideoElement, degrees: number) {
  const { videoWidth: width, videoHeight: height } = video;
  const canvas = document.createElement("canvas");
  [canvas.width, canvas.height] = degrees % 180 ? [height, width] : [width, height];
  const context = canvas.getContext("2d")!;
  context.translate(canvas.width / 2, canvas.height / 2);
  context.rotate((degrees * Math.PI) / 180);
  context.drawImage(video, -width / 2, -height / 2);
  const picture = await new Promise<Blob | null>((done) => canvas.toBlob(done, "image/jpeg", 1));
  if (!picture) throw new Error("The camera gave no picture.");
  return new File([picture], `photo-${Date.now()}.jpg`, { type: picture.type });
}

/**
 * Tells by how many quarter turns to the left the device is held against what its screen shows. A device that lies
 * flat keeps its last reading. Gives the way to stop.
 */
export function watchDeviceTurn(listener: (quarterTurns: number) => void) {
  const read = ({ beta, gamma }: DeviceOrientationEvent) => {
    const [tilt, roll] = [((beta ?? 0) * Math.PI) / 180, ((gamma ?? 0) * Math.PI) / 180];
    const [left, down] = [-Math.cos(tilt) * Math.sin(roll), Math.sin(tilt)];
    if (Math.hypot(left, down) < 0.5) return;
    const held = Math.round(Math.atan2(left, down) / (Math.PI / 2));
    listener((held - (screen.orientation?.angle ?? 0) / 90 + 8) % 4);
  };
  addEventListener("deviceorientation", read);
  return () => removeEventListener("deviceorientation", read);
}
