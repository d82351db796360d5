import { expect, test } from "vitest";
import { UserProfile } from "#/session";
import { openingCommands } from "./chat-page";

const player = { ...UserProfile.initial, eMail: "ana@players.example" };

test.each([
  ["a guest", UserProfile.initial, "vip4", ["setLocale", "open"]],
  ["a player", player, "vip3", ["setLocale", "identify", "prefill", "open"]],
  ["a player of the top level", player, "vip4", ["setLocale", "identify", "prefill", "chat:addTags", "open"]],
] as const)("what the chat is told of %s", (_who, profile, level, names) => {
  expect(openingCommands(profile, level).map(([name]) => name)).toEqual(names);
});
