/*
 * Loads the device module afresh in a faked window of a given size, then fires resize events to
 * see how it classes each new size.
 */
import { expect, test, vi } from "vitest";

/** The module as it starts in a window of this size. */
async function open(innerWidth: number, innerHeight: number, { hasMouse = false } = {}) {
  const window = new EventTarget();
  const field = { matches: () => true };
  const page = { activeElement: undefined as unknown };
  const matchMedia = () => ({ matches: hasMouse });
  const stubs = { innerWidth, innerHeight, matchMedia, document: page };
  for (const [name, value] of Object.entries(stubs)) vi.stubGlobal(name, value);
  vi.stubGlobal("addEventListener", window.addEventListener.bind(window));
  // The module looks for a mouse and takes its first measurement while loading, so the stubs come
  // first and a cached copy must not be reused.
  vi.resetModules();
  const device = await import("./device");
  function resize(width: number, height: number, { isTyping = false } = {}) {
    vi.stubGlobal("innerWidth", width);
    vi.stubGlobal("innerHeight", height);
    page.activeElement = isTyping ? field : undefined;
    window.dispatchEvent(new Event("resize"));
    return [device.isPhone() ? "phone" : "tablet", device.isLandscape() ? "on its side" : "upright"].join(" ");
  }
  return { device, resize };
}

test("the on-screen keyboard neither turns a phone nor makes one of a tablet", async () => {
  const phone = await open(360, 640);
  expect(phone.resize(360, 320, { isTyping: true })).toBe("phone upright");
  // The new width gets this past the typing check: 640 > 150 is landscape, and 150 is under 500.
  expect(phone.resize(640, 150, { isTyping: true })).toBe("phone on its side");
  expect(phone.resize(360, 640)).toBe("phone upright");

  const tablet = await open(1280, 800);
  // With the width unchanged, the module keeps the height of 800; 420 would fall below the phone
  // limit of 500.
  expect(tablet.resize(1280, 420, { isTyping: true })).toBe("tablet on its side");
});

test("the app fills a tablet, and is no wider than one on a desk", async () => {
  expect((await open(1366, 1024)).device.viewport.value.width).toBe(1366);
  expect((await open(1920, 1080, { hasMouse: true })).device.viewport.value.width).toBe(1180);
});
