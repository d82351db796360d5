import { signal } from "@preact/signals";
import { firstValueFrom, filter } from "rxjs";
import { instanceOf } from "#/core";
import { PushNotificationService } from "#/features/player/inbox";
import { NavigatorService, route } from "#/navigation";
import { StorageService, telemetry } from "#/platform";

/** Also the key of its stored answer. */
export type ConsentType = "analytics" | "crashlytics";

const givenKey = "consent_given";
const stored = (key: string) => StorageService.instance.getBoolean(key) ?? false;

/** What this device may report. The answers belong to the device, not to an account. */
export class ConsentModel {
  static get instance() {
    return instanceOf(this);
  }

  /** What the switches show; nothing holds until it is saved. */
  readonly consents = signal<Record<ConsentType, boolean>>({ analytics: false, crashlytics: false });

  /** Asks until there is an answer: neither the back button nor a link closes the question. */
  async checkConsent() {
    if (stored(givenKey)) return;
    const navigator = NavigatorService.instance;
    // An update or maintenance comes first.
    const isFree = () => !navigator.top.peek()?.pinned;
    if (!isFree()) await firstValueFrom(navigator.changes$.pipe(filter(isFree)));
    const question = route("consentManagementRoute", { isFromSettings: false });
    await navigator.push({ ...question, address: undefined, pinned: "question", closesOnBack: false });
  }

  initConsentValues() {
    this.consents.value = { analytics: stored("analytics"), crashlytics: stored("crashlytics") };
  }

  setConsent(type: ConsentType, isGiven: boolean) {
    this.consents.value = { ...this.consents.peek(), [type]: isGiven };
  }

  acceptAllConsents() {
    this.consents.value = { analytics: true, crashlytics: true };
  }

  saveConsentValues() {
    const { analytics, crashlytics } = this.consents.peek();
    telemetry.setAnalyticsCollectionEnabled(analytics);
    telemetry.setCrashlyticsCollectionEnabled(crashlytics);
    // Only with the first answer, and after its tap: without one a browser does not ask for the permission.
    if (!stored(givenKey)) void PushNotificationService.instance.setPushNotificationStatus(true, false);
    StorageService.instance.save(givenKey, true);
  }
}
