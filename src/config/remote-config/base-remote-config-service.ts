import { signal } from "@preact/signals";
import { BehaviorSubject, ReplaySubject } from "rxjs";
import { isJson, parseJsonToDouble, parseJsonToInt, untilAnswered } from "#/core";
import { StorageService } from "#/platform";
import { type RemoteConfigSource, remoteConfigSource } from "./sources";

type Values = Readonly<Record<string, string | undefined>>;

const maintenanceKey = "appIsUnderMaintenance";
const keptValues = "remoteConfig";
const pauses = { first: 1000, longest: 300_000 };

/**
 * The values are fetched once and hold for the whole run. Only the maintenance flag follows later changes. Until the
 * service answers, those of the last run hold.
 */
export class BaseRemoteConfigService {
  /** Replays whether the app is under maintenance. */
  readonly maintenanceSubject = new BehaviorSubject(false);
  /** The service has given this run its values. Replays. */
  readonly answered = new ReplaySubject<void>(1);

  readonly #configValues = signal<Values>({});
  #source: RemoteConfigSource | undefined;
  #stopWatching: (() => void) | undefined;

  /** Ends with the first answer or failure; after a failure it goes on asking. Fails if no values are at hand either. */
  initialise() {
    const source = (this.#source = remoteConfigSource());
    const kept = StorageService.instance.get(keptValues);
    // What kept the player out in the last run may be over.
    if (isJson(kept)) this.#configValues.value = { ...(kept as Values), [maintenanceKey]: undefined };
    return new Promise<void>((done, fail) => {
      const ask = async () => {
        try {
          this.#configValues.value = await this.#fetch(source);
        } catch (failure) {
          if (isJson(kept)) done();
          else fail(failure as Error);
          throw failure;
        }
        this.maintenanceSubject.next(this.appIsUnderMaintenance);
        this.answered.next();
        done();
        return true;
      };
      // Without any values, a remembered player is a guest meanwhile.
      void untilAnswered(ask, undefined, pauses);
    });
  }

  /** Starts following the maintenance flag. */
  watchMaintenance() {
    const source = this.#source;
    let announcements = 0;
    this.#stopWatching ??= source?.watch(async () => {
      const announced = ++announcements;
      const values = await untilAnswered(
        () => this.#fetch(source),
        () => announced === announcements,
        pauses,
      );
      if (!values) return;
      this.#configValues.value = { ...this.#configValues.peek(), [maintenanceKey]: values[maintenanceKey] };
      if (this.appIsUnderMaintenance !== this.maintenanceSubject.value)
        this.maintenanceSubject.next(this.appIsUnderMaintenance);
    });
  }

  dispose() {
    this.#stopWatching?.();
  }

  get appIsUnderMaintenance() {
    return this.getBoolean(maintenanceKey);
  }

  async #fetch(source: RemoteConfigSource): Promise<Values> {
    const values = await source.fetch();
    StorageService.instance.save(keptValues, values);
    return values;
  }

  // A default stands for an absent key only: a value that is present but unreadable is false or 0.

  protected getBoolean(key: string, defaultValue = false) {
    const text = this.#configValues.value[key];
    return text === undefined ? defaultValue : /^(true|1)$/i.test(text);
  }

  protected getInt(key: string, defaultValue: number) {
    const values = this.#configValues.value;
    return key in values ? parseJsonToInt(values, key, 0) : defaultValue;
  }

  protected getDouble(key: string, defaultValue: number) {
    const values = this.#configValues.value;
    return key in values ? parseJsonToDouble(values, key) : defaultValue;
  }

  protected getRemoteConfigStringValue(key: string) {
    return this.#configValues.value[key] ?? "";
  }
}
