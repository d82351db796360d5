import { expect, test, vi } from "vitest";
import { NavigatorService, openRoute } from "#/navigation";
import { UserModel } from "#/session";
import { logIn, withSandbox } from "#test";
import { GameItem } from "../catalogue/game-item";
import { openLinkedGame } from "./launch-linked-game";
import { launchSelectedGame } from "./launch-selected-game";

const sandbox = withSandbox({ stopped: true });
const game = (id: string) => GameItem.fromJson({ external_game_id: id });
const layers = () => NavigatorService.instance.open.value.map(({ name }) => name);

async function chooseAnother() {
  void launchSelectedGame(game("sapte-de-foc"));
  await expect.poll(layers).toContain("playGameScreenRoute");
}

test.each([
  { meanwhile: "chooses another game", act: chooseAnother },
  { meanwhile: "opens another screen", act: () => void openRoute("depositRoute") },
  { meanwhile: "turns to the sports", act: () => (NavigatorService.instance.currentPage.value = "sport") },
  { meanwhile: "logs out", act: () => UserModel.instance.logout() },
])("a slow launch opens nothing when the player $meanwhile", async ({ act }) => {
  await logIn();
  await sandbox.rule({ match: "pre-game/orasul-neon", delay: 1000 });
  const slow = launchSelectedGame(game("orasul-neon"));
  await expect.poll(() => sandbox.calls("pre-game/orasul-neon")).toHaveLength(1);
  await act();
  const before = layers();

  await sandbox.run("advance", { ms: 1000 });
  await slow;
  expect(layers()).toEqual(before);
});

test("answers that are lost keep nobody from his game for long", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"], shouldAdvanceTime: true });
  await logIn();
  for (const match of ["search/popular", "pre-game"]) await sandbox.rule({ match, silent: true });
  void launchSelectedGame(game("orasul-neon"), { isFromSearch: true });
  await expect.poll(() => sandbox.calls("pre-game")).toHaveLength(1);
  await vi.advanceTimersByTimeAsync(10_000);
  await expect.poll(layers).toContain("playGameScreenRoute");
});

test("a link opens its game although the first search fails", async () => {
  await logIn();
  await sandbox.rule({ match: "gamecms/api/v1/search", status: 500, times: 1 });
  await openLinkedGame({ slug: "sapte-de-foc" });
  expect(layers()).toContain("playGameScreenRoute");
});

test("a link whose player leaves while its game is searched opens nothing, not even the login", async () => {
  const user = await logIn();
  const before = layers();
  await sandbox.rule({ match: "gamecms/api/v1/search", delay: 1000 });
  const opened = openLinkedGame({ slug: "sapte-de-foc" });
  await expect.poll(() => sandbox.calls("gamecms/api/v1/search")).toHaveLength(1);
  await user.logout();
  await sandbox.run("advance", { ms: 1000 });
  await opened;
  expect(layers()).toEqual(before);
});
