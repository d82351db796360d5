// What the DOM of the oldest browsers lacks (tsconfig.browsers.json). Only what they ignore belongs here, or what is
// marked as optional and so must be asked for before use.

interface CheckVisibilityOptions {
  contentVisibilityAuto?: boolean;
  visibilityProperty?: boolean;
}

interface RequestInit {
  priority?: "auto" | "high" | "low";
}

interface HTMLVideoElement {
  /** An iPhone's only full screen. */
  webkitEnterFullscreen?: () => void;
  webkitExitFullscreen?: () => void;
  readonly webkitPresentationMode?: "inline" | "fullscreen" | "picture-in-picture";
}

// Never null in any browser, which only the newer types say.
interface HTMLElement {
  get textContent(): string;
  set textContent(text: string | null);
}
