import { BehaviorSubject } from "rxjs";
import { latestWins, parseJsonToDouble, parseJsonToInt } from "#/core";
import { log } from "#/platform";
import { type RemoteConfigSource, remoteConfigSource } from "./sources";

const maintenanceKey = "appIsUnderMaintenance";

/** The values are fetched once and hold for the whole run. Only the maintenance flag follows later changes. */
export class BaseRemoteConfigService {
  /** Replays whether the app is under maintenance. */
  readonly maintenanceSubject = new BehaviorSubject(false);

  #configValues: Record<string, string | undefined> = {};
  #source: RemoteConfigSource | undefined;
  #stopWatching: (() => void) | undefined;

  /** Fails when the values cannot be fetched; every key then reads as its default. */
  async initialise() {
    const source = remoteConfigSource();
    this.#configValues = await source.fetch();
    this.#source = source;
    this.maintenanceSubject.next(this.appIsUnderMaintenance);
  }

  /** Starts following the maintenance flag, provided that `initialise` succeeded. */
  watchMaintenance() {
    const source = this.#source;
    const newest = latestWins();
    this.#stopWatching ??= source?.watch(() => {
      newest(source.fetch(), (values) => {
        this.#configValues[maintenanceKey] = values[maintenanceKey];
        if (this.appIsUnderMaintenance !== this.maintenanceSubject.value)
          this.maintenanceSubject.next(this.appIsUnderMaintenance);
      }).catch(log.warn);
    });
  }

  dispose() {
    this.#stopWatching?.();
  }

  get appIsUnderMaintenance() {
    return this.getBoolean(maintenanceKey);
  }

  // A default stands for an absent key only: a value that is present but unreadable is false or 0.

  protected getBoolean(key: string, defaultValue = false) {
    const text = this.#configValues[key];
    return text === undefined ? defaultValue : /^(true|1)$/i.test(text);
  }

  protected getInt(key: string, defaultValue: number) {
    return key in this.#configValues ? parseJsonToInt(this.#configValues, key, 0) : defaultValue;
  }

  protected getDouble(key: string, defaultValue: number) {
    return key in this.#configValues ? parseJsonToDouble(this.#configValues, key) : defaultValue;
  }

  protected getRemoteConfigStringValue(key: string) {
    return this.#configValues[key] ?? "";
  }
}
