// Gives each test the storage of a fresh browser and new instances of every model.
import "fake-indexeddb/auto";
import { IDBFactory } from "fake-indexeddb";
import { afterEach, beforeEach, vi } from "vitest";
import { resetInstances } from "#/core";
import { appLifecycleSubject, SecureStorageService } from "#/platform";

// Node has no `location` of its own; `withSandbox` later replaces this one with its server's
// address.
Object.assign(globalThis, { location: new URL("http://localhost") });

beforeEach(() => {
  const items = new Map<string, string>();
  // A missing key gives null, as in a browser, while a stored empty string stays "".
  const localStorage = {
    getItem: (key: string) => items.get(key) ?? null,
    setItem: (key: string, value: string) => items.set(key, value),
    removeItem: (key: string) => items.delete(key),
  };
  Object.assign(globalThis, { localStorage, indexedDB: new IDBFactory() });
  // Made after the new storage is in place, so anything it reads there belongs to this test.
  SecureStorageService.instance = new SecureStorageService();
});

afterEach(() => {
  resetInstances();
  // A test that leaves the app in another state does not pass it on.
  appLifecycleSubject.next("resumed");
  vi.useRealTimers();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  vi.unstubAllEnvs();
});
