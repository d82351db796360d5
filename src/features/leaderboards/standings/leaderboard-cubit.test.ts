import { expect, onTestFinished, test } from "vitest";
import { withSandbox } from "#test";
import { RankingWS } from "../client/records";
import { aroundPlayer, LeaderboardCubit } from "./leaderboard-cubit";

const sandbox = withSandbox();

async function opened(username = "DEMO") {
  const cubit = new LeaderboardCubit({ username, externalGameId: "sapte-de-foc", languageCode: "ro" });
  onTestFinished(() => cubit.close());
  await cubit.fetchLeaderBoards();
  return cubit;
}

test.each([
  ["1* 2 3", "- - 1 2 3"],
  ["1 2* 3 4", "- 1 2 3 4"],
  ["1* 2 3 4", "- - 1 2 3"],
  ["1 2 3 4 5*", "3 4 5 - -"],
  ["1 2 3 4* 5", "2 3 4 5 -"],
  ["1* 2 3 4 5 6", "1 2 3 4 5 6"],
  ["1 2 3", "1 2 3"],
])("the rows %s are shown as %s", (pushed, shown) => {
  const rows = pushed
    .split(" ")
    .map((rank) => RankingWS.fromJson({ rank: Number.parseInt(rank), isUser: rank.endsWith("*") }));
  expect(aroundPlayer(rows).map(({ rank }) => rank)).toEqual(shown.split(" "));
});

test("the running leaderboard comes first, the ended one last", async () => {
  expect((await opened()).current.leaderboards.map(({ id }) => id)).toEqual([32, 33, 31]);
});

test("answers for a card that is no longer current are dropped", async () => {
  const cubit = await opened();
  await sandbox.rule({ match: "/31/ranking", delay: 3_600_000 });
  const late = cubit.setCurrentLeaderboardId(31);
  await cubit.setCurrentLeaderboardId(33);
  await expect.poll(() => sandbox.calls("/31/ranking")).toHaveLength(1);
  await sandbox.run("advance", { ms: 3_600_000 });
  await late;
  expect(cubit.current).toMatchObject({ ranking: [], rule: expect.stringContaining("Maratonul") });
});

test("a status other than 200 reads as an empty answer, and a lost answer is asked for again", async () => {
  const cubit = await opened();
  await sandbox.rule({ match: "prizeDistribution", status: 201, body: { data: [{ prize: "x" }] } });
  await sandbox.rule({ match: "/ranking", cut: true });
  const loaded = cubit.setCurrentLeaderboardId();
  await expect.poll(() => cubit.current.prizes).toEqual([]);
  expect(cubit.current).not.toHaveProperty("ranking");
  await loaded;
  expect(cubit.current.ranking).not.toEqual([]);
});

test("a player without points gets a row without a rank", async () => {
  const cubit = await opened("nimeni");
  await expect
    .poll(() => cubit.current.userRanking, { timeout: 15_000 })
    .toMatchObject({ rank: "-", username: "nimeni", points: 0 });
});

test("the player's rank moves on while another race is looked at", async () => {
  const cubit = await opened();
  await cubit.setCurrentLeaderboardId(33);
  await sandbox.run("ranking", { points: 1_000_000 });
  await expect.poll(() => cubit.current.userRanking?.rank, { timeout: 15_000 }).toBe("1");
  expect(cubit.current).not.toHaveProperty("highlighted.0");
});
