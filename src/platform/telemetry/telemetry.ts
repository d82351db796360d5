import { log } from "../log";
import { StorageService } from "../storage/storage-service";

export interface CrashReport {
  message: string;
  stack: string;
  keys: Record<string, string>;
}

export interface TelemetryTransport {
  sendEvent(name: string, parameters: Record<string, string | number>): Promise<unknown>;
  sendCrash(report: CrashReport): Promise<unknown>;
  /** For a transport that also collects by itself. */
  setCollecting?(isOn: boolean): void;
}

let transport: TelemetryTransport | undefined;
const customKeys: Record<string, string> = {};

/** The player's stored answer is the switch: without it nothing leaves the device. */
function send(consent: "analytics" | "crashlytics", deliver: (to: TelemetryTransport) => Promise<unknown>) {
  if (!transport || !StorageService.instance.getBoolean(consent)) return;
  deliver(transport).catch((error: unknown) => log.warn("Telemetry was not delivered", error));
}

/** Analytics and crash reports. Nothing waits for them and nothing fails with them. */
export const telemetry = {
  connect: (to: TelemetryTransport) => void (transport = to),
  logEvent: (name: string, parameters: Record<string, string | number> = {}) =>
    send("analytics", (to) => to.sendEvent(name, parameters)),
  setAnalyticsCollectionEnabled(isOn: boolean) {
    StorageService.instance.save("analytics", isOn);
    transport?.setCollecting?.(isOn);
  },
  setCrashlyticsCollectionEnabled: (isOn: boolean) => StorageService.instance.save("crashlytics", isOn),
  setCustomKey: (key: string, value: string) => void (customKeys[key] = value),
};

/** Writes an unexpected error to the debug log and the crash reporter: its message and stack, never its fields. */
export function reportError(error: unknown) {
  log.warn(error);
  const { message, stack = "" } =
    error instanceof Error ? error : { message: typeof error === "string" ? error : "Unknown error" };
  send("crashlytics", (to) => to.sendCrash({ message, stack, keys: customKeys }));
}
