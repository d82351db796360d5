import { filter, timeInterval } from "rxjs";
import { expect, onTestFinished, test, vi } from "vitest";
import { appLifecycleSubject } from "#/platform";
import { echoFeed, withSandbox } from "#test";
import { BaseApiSocketHandler } from "./socket-handler";

const sandbox = withSandbox();
const host = echoFeed();

function open(protocol: 2 | 4 = 4) {
  const handler = new (class extends BaseApiSocketHandler {
    get host() {
      return host;
    }
    protected get protocol() {
      return protocol;
    }
  })();
  const heard: unknown[] = [];
  handler.listenToEvent("said", (json) => json).subscribe((json) => heard.push(json));
  onTestFinished(() => handler.dispose());
  return { handler, heard };
}

test.each([2, 4] as const)(
  "protocol %i: messages wait for the connection, and a bad payload costs only itself",
  async (protocol) => {
    const { handler, heard } = open(protocol);
    handler.sendMessage("say", { alive: true }, { volatile: true });
    for (const payload of ["{broken", "[1]", { a: 1 }]) handler.sendMessage("say", payload);
    await expect.poll(() => heard).toEqual([{ list: [1] }, { a: 1 }]);
  },
);

test.each([2, 4] as const)("protocol %i: a feed that refuses the open connection is tried again", async (protocol) => {
  await sandbox.rule({ match: "JOIN echo", status: 401 });
  const { handler, heard } = open(protocol);
  handler.sendMessage("say", { queued: true });
  await expect.poll(() => heard).toEqual([{ queued: true }]);
  expect(await sandbox.calls("OPEN echo")).toHaveLength(2);
});

test("a dropped feed returns after a pause, as one connection that subscribes first", async () => {
  const { handler, heard } = open();
  handler.connected$.subscribe((isConnected) => isConnected && handler.sendMessage("say", { subscribe: true }));
  await expect.poll(() => heard).toHaveLength(1);

  await sandbox.rule({ match: "OPEN echo", status: 503 });
  await sandbox.run("drop");
  await expect.poll(() => handler.connected$.value).toBe(false);
  handler.sendMessage("say", { queued: true });

  await expect.poll(() => heard.slice(1)).toEqual([{ subscribe: true }, { queued: true }]);
  expect(await sandbox.calls("OPEN echo")).toHaveLength(3);
  expect(await sandbox.read("connections")).toEqual(["echo/socket.io"]);
});

test("a feed that ends each connection at once is tried after growing pauses, and soon after the first", async () => {
  vi.spyOn(Math, "random").mockReturnValue(0);
  await sandbox.rule({ match: "OPEN echo", status: 503, times: 3 });
  const pauses: number[] = [];
  const connections = open().handler.connected$.pipe(
    timeInterval(),
    filter(({ value }) => value),
  );
  connections.subscribe(({ interval }) => (pauses.push(interval), sandbox.run("drop")));
  await expect.poll(() => pauses).toHaveLength(4);
  expect(pauses[1]).toBeLessThan(2000);
  expect(pauses[3]).toBeGreaterThan(1500);
});

test.each([
  [29, 1],
  [30, 2],
])("a return to the app after %i s leaves %i connection(s) made", async (seconds, connections) => {
  vi.useFakeTimers({ toFake: ["Date"] });
  const { handler, heard } = open();
  await expect.poll(() => handler.connected$.value).toBe(true);
  appLifecycleSubject.next("paused");
  vi.setSystemTime(Date.now() + seconds * 1000);
  appLifecycleSubject.next("resumed");
  handler.sendMessage("say", { back: true });
  await expect.poll(() => heard).toEqual([{ back: true }]);
  expect(await sandbox.calls("OPEN echo")).toHaveLength(connections);
});
