import { firebaseApp, type FirebaseSettings } from "../firebase";
import { callService } from "../gateway";
import type { TelemetryTransport } from "./telemetry";

export function httpTelemetry(host: string): TelemetryTransport {
  const post = (path: string, body: unknown) =>
    callService(`https://${host}${path}`, {
      method: "POST",
      headers: { "Content-Type": "application/json" },
      body: JSON.stringify(body),
      keepalive: true,
    });
  return {
    sendEvent: (name, parameters) => post("/v1/events", { name, parameters }),
    sendCrash: (report) => post("/v1/crashes", report),
  };
}

/** Firebase has no crash reporter for the web, so crashes go to `crashes`. */
export function firebaseTelemetry(settings: FirebaseSettings, crashes: TelemetryTransport): TelemetryTransport {
  // Nothing is downloaded before the first event, which only consent lets through.
  let setCollecting: ((isOn: boolean) => void) | undefined;
  // Or each event would also tell which page is in front.
  const options = { config: { page_title: document.title } };
  return {
    async sendEvent(name, parameters) {
      const [app, { initializeAnalytics, logEvent, setAnalyticsCollectionEnabled }] = await Promise.all([
        firebaseApp(settings),
        import("firebase/analytics"),
      ]);
      const analytics = initializeAnalytics(app, options);
      setCollecting = (isOn) => setAnalyticsCollectionEnabled(analytics, isOn);
      logEvent(analytics, name, parameters);
    },
    setCollecting: (isOn) => setCollecting?.(isOn),
    sendCrash: (report) => crashes.sendCrash(report),
  };
}
